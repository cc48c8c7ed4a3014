/*
 * Checks what a pupil reads and sees for the fraction rules. `told` takes a statement, an
 * operation type and a language and gives the list of messages; `marked` takes a statement and a
 * type and gives the statement before and after, with the changes marked. Both tables name the
 * operation type by its string, so a row picks one operation out of the work on its statement. The
 * wording table spreads its rows over English, French and Spanish, while the marking table needs
 * no language. Expected texts are literals, so a change of wording has to be made here too.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// Rows for the same type differ where the message depends on the statement. `{1}/{x}+{2}/{x}` has
// no minus and gets one message, while `{3}/{y}-{x+4}/{y}` also gets the warning about minus
// signs. That warning quotes the moved term, with parentheses for a sum, `(x+4)`, and without them
// for a single number, `1` in the Spanish row. With two minuses, as in the French row, it quotes
// the first, `-{x}/{y}`. General reminders such as `{-5}/{-6}` or `{A}/{B}` are fixed text and do
// not come from the statement.
test.each([
  [
    "{1}/{x}+{2}/{x}",
    "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
    "en",
    ["Let's write the fractions with the SAME denominator as ONE fraction!"],
  ],
  [
    "{3}/{y}-{x+4}/{y}",
    "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
    "en",
    [
      "Let's write the fractions with the SAME denominator as ONE fraction!",
      "Careful: a MINUS in front of a fraction goes up to the numerator, with parentheses if needed!<br>For example, the minus of the fraction -{x+4}/{y} now stands in front of (x+4) in the new numerator.",
    ],
  ],
  [
    "{x}/{3}-{1}/{3}",
    "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
    "es",
    [
      "¡Juntemos en UNA sola fracción las que tienen el MISMO denominador!",
      "¡Cuidado! El MENOS que está delante de una fracción pasa al numerador, con paréntesis si hace falta.<br>Por ejemplo, el menos de la fracción -{1}/{3} está ahora delante de 1 en el nuevo numerador.",
    ],
  ],
  [
    "{1}/{x}+{2}/{x}-{x}/{y}-{1}/{y}",
    "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
    "fr",
    [
      "Regroupons en UNE seule fraction les fractions qui sont sur le MÊME dénominateur !",
      "Attention à bien reporter au numérateur les MOINS qui sont devant les fractions, avec des parenthèses si besoin !<br>Par exemple, ici, nous avons bien reporté le moins de la fraction -{x}/{y} devant x au nouveau numérateur.",
      "On regroupe en une seule fraction les fractions qui ont le même dénominateur.",
    ],
  ],
  [
    "{x}/{4}*{1}/{y}",
    "MERGE_FRACTION_FACTORS",
    "fr",
    [
      "Multiplions les fractions ensemble : on multiplie les NUMÉRATEURS entre eux ET AUSSI les DÉNOMINATEURS entre eux !",
      "On rappelle qu'il n'y a PAS BESOIN de mettre les fractions au même dénominateur quand on les MULTIPLIE ;) !",
    ],
  ],
  [
    "2*{x}/{5}",
    "MERGE_FRACTION_BASE_NUMBER_FACTORS",
    "es",
    [
      "Multipliquemos el numerador de la fracción por el resto del producto.",
      "Todo lo que multiplica a la fracción pasa a su NUMERADOR: ¡así queda una sola fracción!",
      "Recuerda: no hace falta un denominador común cuando se MULTIPLICA.",
    ],
  ],
  [
    "{x}/{-3}",
    "PASS_DENO_MINUS_TO_FRACTION",
    "en",
    [
      "We move the MINUS from the denominator to the front of the fraction: nobody likes a minus down there!",
      "You don't have to do this, but it's a good habit.",
    ],
  ],
  [
    "{-1}/{-x}",
    "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS",
    "fr",
    [
      "Nous pouvons simplifier les moins sur la fraction.<br>Autant le faire, car cela enlève des MOINS gênants : c'est toujours ça de pris ;) !",
      "Rappel de 2 cas<br><br>Cas 1<br>On peut toujours sortir le MOINS du numérateur ou du dénominateur et le mettre devant la fraction.<br>Par exemple, {-1}/{3}=-{1}/{3}.<br>Donc si on a déjà un autre moins devant, comme dans -{-1}/{3}, on obtient -(-{1}/{3}), ce qui donne bien {1}/{3}.<br><br>Cas 2<br>Quand on a un MOINS en haut et un en bas, comme dans {-5}/{-6}, on peut enlever les deux : cela donne {5}/{6}.",
    ],
  ],
  [
    "{0}/{x}",
    "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING",
    "es",
    ["Cero dividido entre cualquier cosa (¡salvo 0!) es igual a 0."],
  ],
  [
    "{x}/{1}",
    "REMOVE_DIVIDE_BY_ONE",
    "fr",
    [
      "Une fraction dont le dénominateur vaut 1 est égale à son numérateur.",
      "On n'a donc jamais besoin d'écrire DIVISÉ PAR 1.",
    ],
  ],
  [
    "5+{x}/{-1}",
    "TRANSFORM_DIVIDE_BY_MINUS_ONE",
    "es",
    [
      "Dividir entre -1 equivale a multiplicar por -1, así que dejamos SOLO el numerador y ponemos un MENOS delante.",
      "En efecto, {NUMERADOR}/{-1}=-1*NUMERADOR.<br><br>Otro ejemplo: {4}/{-1}=-4, así de sencillo.",
    ],
  ],
  [
    "{{1}/{5}}/{x+1}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION",
    "fr",
    [
      "Diviser {1}/{5} par x+1 revient à multiplier {1}/{5} par l'inverse de x+1, qui est {1}/{x+1}.",
      "On rappelle que diviser par un nombre revient à MULTIPLIER par l'INVERSE de ce nombre. L'INVERSE de TRUC est {1}/{TRUC}.<br>À ne pas confondre avec l'OPPOSÉ de TRUC, qui est -TRUC ;] !<br><br>Un exemple tout simple de cette règle<br>4 divisé par 3 = 4 multiplié par {1}/{3}, c'est-à-dire que {4}/{3}=4*{1}/{3}.",
      "Nous appliquons cette règle pour redescendre la fraction {1}/{5} d'un niveau. C'est pratique, car cela permet d'enlever les étages de fractions :) !",
    ],
  ],
  [
    "{{1}/{5}}/{4}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION",
    "en",
    [
      "Dividing {1}/{5} by 4 is the same as multiplying {1}/{5} by the reciprocal of 4, which is {1}/{4}.",
      "Remember: dividing by a number means MULTIPLYING by its RECIPROCAL. The RECIPROCAL of THING is {1}/{THING}.<br>Don't confuse it with the OPPOSITE of THING, which is -THING ;]<br><br>A very simple example<br>4 divided by 3 is 4 multiplied by {1}/{3}: {4}/{3}=4*{1}/{3}.",
      "This rule brings the fraction {1}/{5} down one level. That's handy: fewer fractions on top of each other :)",
    ],
  ],
  [
    "{x}/{{3}/{4}}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO",
    "en",
    [
      "Dividing x by {3}/{4} is the same as multiplying x by the reciprocal of {3}/{4}, which is {4}/{3}.",
      "Remember: dividing by a fraction means MULTIPLYING by its RECIPROCAL. The RECIPROCAL of {A}/{B} is {B}/{A}.<br>Don't confuse it with the OPPOSITE of {A}/{B}, which is -{A}/{B} ;)<br><br>Another example<br>4 divided by {2}/{3} is 4 multiplied by {3}/{2}: {4}/{{2}/{3}}=4*{3}/{2}.",
      "This rule brings the fraction {3}/{4} up one level, turned upside down. That's handy: fewer fractions on top of each other :)",
    ],
  ],
  [
    "{x}/{{3}/{4}}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO",
    "es",
    [
      "Dividir x entre {3}/{4} equivale a multiplicar x por el inverso de {3}/{4}, que es {4}/{3}.",
      "Recuerda: dividir entre una fracción es MULTIPLICAR por su INVERSO. El INVERSO de {A}/{B} es {B}/{A}.<br>No lo confundas con el OPUESTO de {A}/{B}, que es -{A}/{B} ;)<br><br>Otro ejemplo de esta regla<br>4 dividido entre {2}/{3} = 4 multiplicado por {3}/{2}, es decir, {4}/{{2}/{3}}=4*{3}/{2}.",
      "Aplicamos esta regla para subir un nivel la fracción {3}/{4}, ¡y por eso hay que darle la vuelta! Es práctico, porque así quitamos pisos de fracciones :)",
    ],
  ],
  [
    "{5}/{{-3}/{x}}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO",
    "fr",
    [
      "Diviser 5 par {-3}/{x} revient à multiplier 5 par l'inverse de {-3}/{x}, qui est {x}/{-3}.",
      "On rappelle que diviser par une fraction revient à MULTIPLIER par l'INVERSE de cette fraction. L'INVERSE de {A}/{B} est {B}/{A}.<br>À ne pas confondre avec l'OPPOSÉ de {A}/{B}, qui est -{A}/{B} ;) !<br><br>Autre exemple de cette règle<br>4 divisé par {2}/{3} = 4 multiplié par {3}/{2}, c'est-à-dire que {4}/{{2}/{3}}=4*{3}/{2}.",
      "Nous appliquons cette règle pour remonter la fraction {-3}/{x} d'un niveau, du coup elle doit être INVERSÉE ! C'est pratique, car cela permet d'enlever les étages de fractions :) !",
    ],
  ],
  [
    "{2*x}/{x*y}",
    "REDUCE_PRODUCTS_WITH_FRACTIONS",
    "fr",
    [
      "On simplifie par x en haut et en bas.",
      "Pour rappel, on peut simplifier quand on a un PRODUIT en haut ET en bas (produit = multiplication entre des facteurs).<br><br>Par exemple, {2*x}/{2*y} se simplifie en {x}/{y}, MAIS {2+x}/{2+y} n'est pas simplifiable telle quelle : on ne peut PAS enlever les 2 ici !",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // `toEqual` compares the whole list, so the number of messages, their order, the `<br>` breaks
  // and the punctuation all count. An additional message fails the row just as a missing one does.
  // The test title is filled from the first three columns, which is why statement, type and
  // language come before the expected messages; moving a column would change both the title and
  // the arguments of the callback. `as const` keeps the types and languages as literal types
  // instead of widening them to `string`.
  expect(told(statement, type, language)).toEqual(said);
});

// In the expected strings, square brackets enclose what is highlighted and tildes enclose what is
// struck out; neither belongs to the maths. In `{x}/{-3}` the minus is highlighted in the
// denominator and again in front of the result, because it moves. In `1-{-x}/{-3}` the two inner
// minuses are struck out, because they cancel, and the remaining fraction is highlighted with its
// sign. In `5-{3}/{{2}/{-7}}` the minus passes two fraction levels, yet just its start and its
// final place are marked: the stop in front of the inner fraction shows up in neither string.
test.each([
  [
    "{1}/{x}+{2}/{x}+{3}/{y}-{x+4}/{y}",
    "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
    "[{1}/{x}]+[{2}/{x}]+[{3}/{y}][-{x+4}/{y}]",
    "[{1+2}/{x}]+[{3-(x+4)}/{y}]",
  ],
  ["x*{1}/{4}*{1}/{y}", "MERGE_FRACTION_FACTORS", "x*[{1}/{4}]*[{1}/{y}]", "x*[{1*1}/{4*y}]"],
  ["2*{x}/{5}*y", "MERGE_FRACTION_BASE_NUMBER_FACTORS", "[2]*{[x]}/{5}*[y]", "{[2*x*y]}/{5}"],
  ["{x}/{-3}", "PASS_DENO_MINUS_TO_FRACTION", "{x}/{[-]3}", "[-]{x}/{3}"],
  ["5-{3}/{{2}/{-7}}", "PASS_DENO_MINUS_TO_FRACTION", "5-{3}/{{2}/{[-]7}}", "5-([-]{3}/{{2}/{7}})"],
  [
    "1-{-1}/{2}-{1}/{-x}",
    "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS",
    "1~-~{~-~1}/{2}~-~{1}/{~-~x}",
    "1[+{1}/{2}][+{1}/{x}]",
  ],
  ["1-{-x}/{-3}", "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS", "1-{~-~x}/{~-~3}", "1[-{x}/{3}]"],
  ["{0}/{x}+1", "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING", "[{0}/{x}]+1", "[0]+1"],
  ["x+{y}/{1}", "REMOVE_DIVIDE_BY_ONE", "x+{[y]}/{~1~}", "x+[y]"],
  ["5+{x+1}/{-1}", "TRANSFORM_DIVIDE_BY_MINUS_ONE", "5+{x+1}/{[-1]}", "5+([-](x+1))"],
  [
    "{{1}/{5}}/{x+1}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION",
    "{[{1}/{5}]}/{[x+1]}",
    "[{1}/{5}]*[{1}/{x+1}]",
  ],
  [
    "x+{5}/{{-3}/{4}}",
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO",
    "x+{[5]}/{[{-3}/{4}]}",
    "x+[5]*[{4}/{-3}]",
  ],
  ["{(x+1)*3}/{2*(1+x)}", "REDUCE_PRODUCTS_WITH_FRACTIONS", "{~(x+1)~*3}/{2*~(1+x)~}", "[{3}/{2}]"],
] as const)("marks in %s what changes: %s", (statement, type, before, after) => {
  // The pair is compared in the order before, after. Both strings hold the complete statement, so
  // a row also pins down the result of the operation and the parts that stay unmarked, such as
  // `x*` in front of the two merged fractions or the `+1` after `{0}/{x}`. The brackets that the
  // result needs around a leading minus are checked the same way: `5+{x+1}/{-1}` has to become
  // `5+(-(x+1))`, with the highlight on the new minus and not on the brackets.
  expect(marked(statement, type)).toEqual([before, after]);
});
