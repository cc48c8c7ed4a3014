/*
 * Checks how two preparatory fraction steps are told and marked: splitting factors so that a
 * fraction can be simplified, and bringing terms over a common denominator. The step type is part
 * of each row, so one callback serves both kinds. The first table compares complete lists of texts
 * from told in a given language, and the second compares the marked statement before and after
 * from marked. Several statements occur in both tables, so a change in how a step is computed is
 * likely to show up in its words and in its marks.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// Bullets cover just what is rewritten. In {12}/{18} the common factor 6 gives 6*2 and 6*3, but in
// {6*y}/{12*x} the top already shows 6, so 12 alone is split and the headline changes. Likewise,
// in 3-{1}/{2}+{x}/{6} the denominator is 6: 3 is multiplied by 6 and {1}/{2} by 3, while {x}/{6}
// gets no bullet. The two sides of an equation are handled apart: {x}/{2}+{x}/{3} needs 6 and
// 1+{1}/{5} needs 5, so the headline gives no count and each side has its own text.
test.each([
  [
    "{12}/{18}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "fr",
    [
      "On décompose les facteurs pour pouvoir simplifier la fraction.",
      "Quand il y a des facteurs en commun en haut et en bas, la fraction est RÉDUCTIBLE.<br><br>On fait apparaître en haut et en bas le plus possible de facteurs ÉGAUX. Donc :<br>- on décompose 12 en 6*2.<br>- on décompose 18 en 6*3.",
    ],
  ],
  [
    "{12}/{18}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "es",
    [
      "Descomponemos los factores para poder simplificar la fracción.",
      "Cuando arriba y abajo hay factores comunes, la fracción se puede SIMPLIFICAR.<br><br>Para que se vean todos los factores IGUALES:<br>- descomponemos 12 en 6*2.<br>- descomponemos 18 en 6*3.",
    ],
  ],
  [
    "{6*y}/{12*x}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "en",
    [
      "We look for common factors, so that we can simplify the fraction.",
      "When the top and the bottom have a factor in common, the fraction can be SIMPLIFIED.<br><br>To bring out the largest COMMON factor:<br>- we write 12 as 6*2.",
    ],
  ],
  [
    "{{x}^{2}-1}/{x+1}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "fr",
    [
      "On décompose les facteurs pour pouvoir simplifier la fraction.",
      "Quand il y a des facteurs en commun en haut et en bas, la fraction est RÉDUCTIBLE.<br><br>On fait apparaître en haut et en bas le plus possible de facteurs ÉGAUX. Donc :<br>- on décompose {x}^{2}-1 en (1+x)*(-1+x).<br>- on décompose x+1 en (1+x)*1.",
      "On rappelle qu'on peut souvent décomposer un polynôme A{X}^{2}+BX+C en produit de facteurs.<br>Pour y arriver, on calcule {B}^{2}-4AC :<br>- SI {B}^{2}-4AC ＞ 0, on calcule les 'racines' X₁={-B-{2}√{{B}^{2}-4AC}}/{2A} et X₂={-B+{2}√{{B}^{2}-4AC}}/{2A}. À la fin, on factorise : A{X}^{2}+BX+C=A*(X-X₁)*(X-X₂).<br>- SI {B}^{2}-4AC = 0, on calcule l'unique racine X₁={-B}/{2A}. À la fin, on factorise : A{X}^{2}+BX+C=A*{(X-X₁)}^{2}.<br><br>Bien sûr, si tu développes la forme factorisée, tu retombes sur A{X}^{2}+BX+C, donc c'est bien égal. Magique, non ?",
    ],
  ],
  [
    "{{x}^{2}+x}/{x}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "es",
    [
      "Descomponemos los factores para poder simplificar la fracción.",
      "Cuando arriba y abajo hay factores comunes, la fracción se puede SIMPLIFICAR.<br><br>Para que se vean todos los factores IGUALES:<br>- descomponemos {x}^{2}+x en x*(1+x).<br>- descomponemos x en x*1.",
    ],
  ],
  [
    "x*{1}/{x}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "fr",
    [
      "On rajoute un FOIS 1 pour bien montrer comment se passe la réduction de la fraction.",
      "Ici, on pourrait aller plus vite, bien sûr.<br><br>Mais on veut te montrer qu'il reste un 1 quand, à l'étape d'après, les mêmes facteurs se simplifient en haut et en bas.<br><br>En maths, il faut toujours y aller étape par étape, pour être sûr d'écrire quelque chose de VRAI, ou de pas FAUX au moins ;) !",
    ],
  ],
  [
    "3-{1}/{2}+{x}/{6}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "fr",
    [
      "On met les 3 termes au même dénominateur.",
      "Le plus petit dénominateur commun de 3, {1}/{2} et {x}/{6} est 6.<br><br>Pour avoir tous ces termes au MÊME DÉNOMINATEUR :<br>- on écrit 3 sous la forme {3}/{1}, que l'on multiplie en haut et en bas par 6.<br>- on multiplie {1}/{2} en haut et en bas par 3.",
      "On rappelle que multiplier une fraction en haut et en bas par LE MÊME NOMBRE ne la change pas : elle reste ÉGALE.<br><br>Et cherche toujours le PLUS PETIT dénominateur commun : pour le trouver, prends l'habitude de bien regarder les dénominateurs en présence.",
    ],
  ],
  [
    "{1}/{2*(x+1)}+{1}/{4}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "en",
    [
      "We put the 2 terms over the same denominator.",
      "The least common denominator of {1}/{2*(x+1)} and {1}/{4} is 4*(1+x).<br><br>To get there:<br>- we multiply the top and the bottom of {1}/{2*(x+1)} by 2.<br>- we multiply the top and the bottom of {1}/{4} by (1+x).",
      "Remember: when you multiply the top and the bottom of a fraction by THE SAME NUMBER, its value doesn't change.<br><br>And always look for the LEAST common denominator: it keeps the calculations simple.",
    ],
  ],
  [
    "y+{1}/{x}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "es",
    [
      "Escribimos los 2 términos con el mismo denominador.",
      "El mínimo común denominador de y y {1}/{x} es x.<br><br>Para que todos tengan el MISMO DENOMINADOR:<br>- escribimos y como {y}/{1}, que multiplicamos arriba y abajo por x.",
      "Recuerda: si multiplicas una fracción por EL MISMO NÚMERO arriba y abajo, sigue siendo IGUAL.<br><br>Y busca siempre el MÍNIMO común denominador: así los números son más pequeños y se calcula mejor.",
    ],
  ],
  [
    "{x}/{2}+{x}/{3}=1+{1}/{5}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "fr",
    [
      "Mettons les termes au même dénominateur.",
      "Le plus petit dénominateur commun de {x}/{2} et {x}/{3} est 6.<br><br>Pour avoir tous ces termes au MÊME DÉNOMINATEUR :<br>- on multiplie {x}/{2} en haut et en bas par 3.<br>- on multiplie {x}/{3} en haut et en bas par 2.",
      "Le plus petit dénominateur commun de 1 et {1}/{5} est 5.<br><br>Pour avoir tous ces termes au MÊME DÉNOMINATEUR :<br>- on écrit 1 sous la forme {1}/{1}, que l'on multiplie en haut et en bas par 5.",
      "On rappelle que multiplier une fraction en haut et en bas par LE MÊME NOMBRE ne la change pas : elle reste ÉGALE.<br><br>Et cherche toujours le PLUS PETIT dénominateur commun : pour le trouver, prends l'habitude de bien regarder les dénominateurs en présence.",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // Whole lists are compared, which also pins the closing reminders. The one on factoring a
  // polynomial of degree 2 is expected for {x}^{2}-1, but not for {x}^{2}+x, where taking out x is
  // enough. For x*{1}/{x} the usual texts give way to a pair about writing the factor 1.
  expect(told(statement, type, language)).toEqual(said);
});

// Before a split, the marks surround the factors about to change, and afterwards their products:
// in {4*x}/{6}, 4 and 6 share 2 and become [2*2] and [2*3], while x stays unmarked. For a common
// denominator, underscores first surround each term, with a leading minus inside and a plus
// outside. Afterwards, brackets surround the multipliers. Where old denominator and multiplier
// have merged, as 2*(x+1) times 2 does in 4*(1+x), the whole new denominator is marked. {x}/{6}
// has nothing to gain, so it ends without marks.
test.each([
  [
    "{12}/{18}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "{[12]}/{[18]}",
    "{[6*2]}/{[6*3]}",
  ],
  [
    "{4*x}/{6}+{5}/{10}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "{[4]*x}/{[6]}+{[5]}/{[10]}",
    "{[2*2]*x}/{[2*3]}+{[5*1]}/{[5*2]}",
  ],
  ["x*{1}/{x}", "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY", "x*{1}/{x}", "x*{1}/{x*1}"],
  [
    "{6*y}/{12*x}",
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
    "{6*y}/{[12]*x}",
    "{6*y}/{[6*2]*x}",
  ],
  [
    "3-{1}/{2}+{x}/{6}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "_3__-{1}/{2}_+_{x}/{6}_",
    "{3*[6]}/{[6]}-{1*[3]}/{2*[3]}+{x}/{6}",
  ],
  [
    "{1}/{2*(x+1)}+{1}/{4}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "_{1}/{2*(x+1)}_+_{1}/{4}_",
    "{1*[2]}/{[4*(1+x)]}+{1*[(1+x)]}/{4*[(1+x)]}",
  ],
] as const)("marks in %s what changes: %s", (statement, type, before, after) => {
  // The pair is compared as plain text, so a mark moved by one character fails even when the maths
  // is right. That holds for x*{1}/{x} too, whose added 1 must stay unmarked.
  expect(marked(statement, type)).toEqual([before, after]);
});
