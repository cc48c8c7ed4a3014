/*
 * Supplies the three-language wording for working with conditions: warning about forbidden values,
 * expanding an AND over ORs, and simplifying combined conditions. Fixed strings state the general
 * rules, and functions apply them to particular conditions handed in as finished text. No
 * condition is evaluated here, so choosing the message that is true for a given condition is left
 * to the code that reads the table.
 */
import type { Text } from "../language";

/**
 * The logical operators are written as words that differ by language: AND and OR, Y and O, ET and
 * OU. The functions translate none of their arguments, so a condition containing such a word must
 * arrive already in the language of the sentence around it.
 */
export const conditionsTexts = {
  CHECK_SOLUTION_valeursinterdites: {
    en: "Careful, there are values here that aren't allowed!",
    es: "Cuidado, ¡aquí hay valores prohibidos!",
    fr: "Attention, il y a ici des valeurs interdites !",
  },
  CHECK_SOLUTION_pour: {
    // The expression comes first and its restriction second: {1}/{x} with x≠0 gives "For {1}/{x},
    // x≠0." The template adds the full stop, so the restriction should come without one.
    en: (part, limit) => `For ${part}, ${limit}.`,
    es: (part, limit) => `Para ${part}, ${limit}.`,
    fr: (part, limit) => `Pour ${part}, ${limit}.`,
  },
  EXPAND_BOOLEAN_AND_OF_ORS_lebutestdesimplifier: {
    en: "The goal is to simplify all this!<br>It looks a bit complicated now, but don't worry: it gets simpler right after.",
    es: "¡El objetivo es simplificar todo esto!<br>Ahora parece un poco complicado, pero no te asustes: TODO se simplifica justo después.",
    fr: "Le but est de simplifier tout ça !<br>C'est un peu compliqué ici, mais pas de panique : TOUT se simplifie juste après.",
  },
  EXPAND_BOOLEAN_AND_OF_ORS_poursimplifierondeveloppe: {
    en: "To simplify, we expand AND like a TIMES, and OR like a PLUS!<br>(A OR B) AND C becomes (A AND C) OR (B AND C).<br><br>It's the distributive property that you know already, used this time with conditions.",
    es: "Para simplificar, ¡desarrollamos los Y como si fueran POR, y los O como si fueran MÁS!<br>(A O B) Y C se convierte en (A Y C) O (B Y C).<br><br>Es la propiedad distributiva que ya conoces, aplicada esta vez a condiciones.",
    fr: "Pour simplifier, on développe les ET comme des FOIS, et les OU comme des PLUS !<br>(A OU B) ET C devient (A ET C) OU (B ET C).<br><br>C'est la distributivité que tu connais déjà, appliquée cette fois à des conditions.",
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_onsimplifielesconditions: {
    en: "We simplify the conditions.",
    es: "Simplificamos las condiciones.",
    fr: "On simplifie les conditions.",
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_simplifions: {
    en: "Let's simplify the conditions!",
    es: "¡Simplifiquemos las condiciones!",
    fr: "Simplifions les conditions !",
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_et: {
    en: "With AND, BOTH conditions must be true at the same time.",
    es: "Con Y, LAS DOS condiciones tienen que ser verdaderas a la vez.",
    fr: "Avec ET, les DEUX conditions doivent être vraies en même temps.",
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_ou: {
    en: "With OR, it's enough if ONE of the conditions is true.",
    es: "Con O, basta con que UNA de las condiciones sea verdadera.",
    fr: "Avec OU, il suffit qu'UNE des conditions soit vraie.",
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_revienta: {
    // Both sides must have the same solutions, as the sentence claims equivalence and not just
    // that one implies the other. For example, "x>2 AND x>5" is the same as "x>5", since any
    // number above 5 is also above 2.
    en: (before, after) => `${before} is the same as ${after}.`,
    es: (before, after) => `${before} equivale a ${after}.`,
    fr: (before, after) => `${before} revient à ${after}.`,
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_jamaisvrai: {
    // Fits a condition with no solutions, such as "x<1 AND x>2": no number is below 1 and above 2
    // at once.
    en: (condition) => `${condition} is never true: no number works.`,
    es: (condition) => `${condition} nunca es verdad: ningún número sirve.`,
    fr: (condition) => `${condition} n'est jamais vrai : aucun nombre ne convient.`,
  },
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_toujoursvrai: {
    // The opposite case, for a condition that all numbers meet, such as "x<2 OR x>1": a number
    // that fails the first part is at least 2, so it passes the second.
    en: (condition) => `${condition} is always true: every number works.`,
    es: (condition) => `${condition} siempre es verdad: todos los números sirven.`,
    fr: (condition) => `${condition} est toujours vrai : tous les nombres conviennent.`,
  },
} satisfies Record<string, Text>;
