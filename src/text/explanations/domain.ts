/*
 * Supplies the sentences for finding which values of the unknown are allowed, before the main
 * problem is solved. They follow three sources of restriction: denominators must differ from 0,
 * what stands under a square root must be at least 0, and what stands inside an ln must be greater
 * than 0. Many entries are fragments without a capital or full stop, meant to fill the slots of
 * the bold framing sentences. Results follow the same pattern: a short verdict goes into a closing
 * sentence that leads on to solving or simplifying.
 */
import type { Text } from "../language";

export const domainTexts = {
  DEFINITION_DOMAIN_trouvonsledomainededefinitiondictepar: {
    // `parts` takes noun phrases such as "the denominator x-2", joined with the separator entry
    // below, whose words already have a space on both sides. The phrases must not be in bold
    // themselves, as the whole sentence is.
    en: (parts) =>
      `<b>Which values are allowed? Let's find the domain of definition, by looking at ${parts}.</b>`,
    es: (parts) => `<b>Encontremos el dominio de definición determinado por ${parts}.</b>`,
    fr: (parts) => `<b>Trouvons le domaine de définition dicté par ${parts}.</b>`,
  },
  DEFINITION_DOMAIN_et: { en: " AND ", es: " Y ", fr: " ET " },
  DEFINITION_DOMAIN_ledenominateur: {
    // This has no capital and no full stop because it continues the opening sentence: with `x-2`
    // that one ends "by looking at the denominator x-2."
    en: (denominator) => `the denominator ${denominator}`,
    es: (denominator) => `el denominador ${denominator}`,
    fr: (denominator) => `le dénominateur ${denominator}`,
  },
  DEFINITION_DOMAIN_lesdenominateurs: {
    // The plural fragment takes a list that is already joined, not separate arguments, so the
    // joining word must be in the right language before the call.
    en: (denominators) => `the denominators ${denominators}`,
    es: (denominators) => `los denominadores ${denominators}`,
    fr: (denominators) => `les dénominateurs ${denominators}`,
  },
  DEFINITION_DOMAIN_enmathtoutdenominateur: {
    en: "A denominator must NEVER be 0, simply because we can't divide by zero!",
    es: "Todo denominador debe ser distinto de 0: ¡no se puede dividir entre cero!",
    fr: "En maths, tout dénominateur doit être différent de 0, tout simplement parce qu'on ne peut pas diviser par zéro !",
  },
  DEFINITION_DOMAIN_le_denominateur: {
    // The equation sets the denominator to 0, so its solutions are the values to exclude. For
    // `x-2` the equation is `x-2=0`, and 2 is ruled out. Roots and logarithms work the other way
    // round, with a condition that yields the allowed values.
    en: (denominator, equation) =>
      `For the denominator ${denominator}, we solve ${equation}: that gives the values that are ruled out.`,
    es: (denominator, equation) =>
      `El denominador ${denominator} debe ser distinto de 0, así que resolvemos ${equation} para encontrar los valores imposibles de la incógnita.`,
    fr: (denominator, equation) =>
      `Pour le dénominateur ${denominator}, résolvons ${equation} : cela donnera les valeurs interdites.`,
  },
  DEFINITION_DOMAIN_laracinecarreede: {
    en: (radicand) => `the square root of ${radicand}`,
    es: (radicand) => `la raíz cuadrada de ${radicand}`,
    fr: (radicand) => `la racine carrée de ${radicand}`,
  },
  DEFINITION_DOMAIN_lesracinescarreesde: {
    en: (radicands) => `the square roots of ${radicands}`,
    es: (radicands) => `las raíces cuadradas de ${radicands}`,
    fr: (radicands) => `les racines carrées de ${radicands}`,
  },
  DEFINITION_DOMAIN_toutcequilyasouslaracine: {
    en: "What stands UNDER a square root must be ≥0, because a negative number has no real square root!",
    es: "Todo lo que está BAJO una raíz cuadrada debe ser ≥ 0:<br>¡ningún número real es la raíz cuadrada de un número negativo!",
    fr: "Tout ce qu'il y a SOUS une racine carrée doit être ≥ 0 !<br>En effet, on ne peut pas calculer {2}√{Nombre strictement négatif} !",
  },
  DEFINITION_DOMAIN_leln: {
    en: (argument) => `the ln of ${argument}`,
    es: (argument) => `el ln de ${argument}`,
    fr: (argument) => `le Ln de ${argument}`,
  },
  DEFINITION_DOMAIN_lesln: {
    // The parameter is called `args` because a module is strict code, where `arguments` is not
    // permitted as a parameter name.
    en: (args) => `the ln of ${args}`,
    es: (args) => `los ln de ${args}`,
    fr: (args) => `les Ln de ${args}`,
  },
  DEFINITION_DOMAIN_toutcequilyadansunln: {
    en: "What stands inside an ln must be greater than 0!",
    es: "Todo lo que hay dentro de un ln debe ser ＞ 0.",
    fr: "Tout ce qu'il y a dans un Ln doit être strictement ＞ 0 !",
  },
  DEFINITION_DOMAIN_doncresolvons: {
    // Here the solutions are kept, not excluded. For the square root of `x-3` the condition is
    // `x-3≥0`, which allows x≥3; for an ln it must be strict, `x-3` greater than 0, so 3 itself
    // drops out.
    en: (condition) => `So let's solve ${condition}: that gives the values that are allowed.`,
    es: (condition) =>
      `Así que resolvamos ${condition}: esto dará una condición que la incógnita debe cumplir.`,
    fr: (condition) =>
      `Donc résolvons ${condition} : cela donnera une condition que l'inconnue doit respecter.`,
  },
  DEFINITION_DOMAIN_RESULT_parlasuitenousdevonsavoir: {
    en: (condition) => `<b>So from now on, we must have ${condition}.</b>`,
    es: (condition) => `<b>Así que, a partir de ahora, debemos tener ${condition}.</b>`,
    fr: (condition) => `<b>Par la suite, nous devons avoir ${condition}.</b>`,
  },
  DEFINITION_DOMAIN_RESULT_ici: {
    // `verdict` is a fragment such as "no value is ruled out", which gives "Here, no value is
    // ruled out." The same fragments fit the three closing sentences below.
    en: (verdict) => `<b>Here, ${verdict}.</b>`,
    es: (verdict) => `<b>Aquí, ${verdict}.</b>`,
    fr: (verdict) => `<b>Ici, ${verdict}.</b>`,
  },
  DEFINITION_DOMAIN_RESULT_equation: {
    // The closing sentence exists in three versions because the noun and the next task change with
    // the problem. Equations and inequalities go on to SOLVE, whereas an expression goes on to
    // SIMPLIFY, since it has no solutions to look for.
    en: (result) => `<b>So for this equation, ${result}.<br><br>Now let's SOLVE it!</b>`,
    es: (result) =>
      `<b>En resumen, para esta ecuación, ${result}.<br><br>¡Pasemos ahora a RESOLVER la ecuación principal!</b>`,
    fr: (result) =>
      `<b>Finalement, pour cette équation, ${result} !<br><br>Passons maintenant à la RÉSOLUTION de l'équation principale !</b>`,
  },
  DEFINITION_DOMAIN_RESULT_inequation: {
    en: (result) => `<b>So for this inequality, ${result}.<br><br>Now let's SOLVE it!</b>`,
    es: (result) =>
      `<b>En resumen, para esta inecuación, ${result}.<br><br>¡Pasemos ahora a RESOLVER la inecuación principal!</b>`,
    fr: (result) =>
      `<b>Finalement, pour cette inéquation, ${result} !<br><br>Passons maintenant à la RÉSOLUTION de l'inéquation principale !</b>`,
  },
  DEFINITION_DOMAIN_RESULT_expression: {
    en: (result) => `<b>So for this expression, ${result}.<br><br>Now let's SIMPLIFY it!</b>`,
    es: (result) =>
      `<b>En resumen, para esta expresión, ${result}.<br><br>¡Pasemos ahora a SIMPLIFICAR la expresión principal!</b>`,
    fr: (result) =>
      `<b>Finalement, pour cette expression, ${result} !<br><br>Passons maintenant à la SIMPLIFICATION de l'expression principale !</b>`,
  },
  DEFINITION_DOMAIN_RESULT_nousdevonsavoir: {
    // This lower-case twin of the bold "from now on" sentence is the fragment to nest: its result
    // goes into a closing sentence, which supplies the capital, the full stop and the bold tags.
    en: (condition) => `we must have ${condition}`,
    es: (condition) => `debemos tener ${condition}`,
    fr: (condition) => `nous devons avoir ${condition}`,
  },
  DEFINITION_DOMAIN_RESULT_aucunevaleurnestinterdite: {
    en: "no value is ruled out",
    es: "no hay ningún valor prohibido",
    fr: "aucune valeur n'est interdite",
  },
  DEFINITION_DOMAIN_RESULT_aucunevaleurnestpossible: {
    en: "no value is possible",
    es: "no hay ningún valor posible",
    fr: "aucune valeur n'est possible",
  },
  DEFINITION_DOMAIN_RESULT_onprecisebienquecenesontpaslessolutionsnonaucontraireilfaudrabienverifierquenossolutionsrespectent:
    {
      // `condition` is the domain found earlier, not the solution set. If the domain is x≥3 and
      // solving gives 1 and 5, the check at the end keeps 5 and rejects 1.
      en: (condition) =>
        `Careful, these aren't the solutions yet! At the end, we will have to check that our solutions satisfy ${condition}.`,
      es: (condition) =>
        `Cuidado, ¡estas no son las soluciones! Al final habrá que comprobar que nuestras soluciones cumplen ${condition}.`,
      fr: (condition) =>
        `Attention, ce ne sont pas encore les solutions ! À la fin, il faudra vérifier que nos solutions respectent bien ${condition}.`,
    },
} satisfies Record<string, Text>;
