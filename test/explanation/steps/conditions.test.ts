import { expect, test } from "vitest";
import { told } from "../told";

test("says how conditions are expanded", () => {
  expect(told("{{x}^{2}-4}/{x}＞0", "EXPAND_BOOLEAN_AND_OF_ORS", "en")).toEqual([
    "The goal is to simplify all this!<br>It looks a bit complicated now, but don't worry: it gets simpler right after.",
    "To simplify, we expand AND like a TIMES, and OR like a PLUS!<br>(A OR B) AND C becomes (A AND C) OR (B AND C).<br><br>" +
      "It's the distributive property that you know already, used this time with conditions.",
  ]);
});

test("says what AND and OR make of the conditions at hand, and later the result alone", () => {
  expect(told("{{x}^{2}-4}/{x}＞0", "SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS")).toEqual([
    "On simplifie les conditions.",
    "Avec ET, les DEUX conditions doivent être vraies en même temps.<br>" +
      "→ x＜-2 ET x＞0 n'est jamais vrai : aucun nombre ne convient.<br>" +
      "→ x＞2 ET x＞0 revient à x＞2.<br>" +
      "→ (x＞-2 ET x＜2) ET x＜0 revient à x＞-2 ET x＜0.",
    "Simplifions les conditions !<br>→ FAUX OU x＞2 revient à x＞2.",
  ]);
  expect(told("(x-1)(2x-2)=0", "SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS", "es")[1]).toBe(
    "Con O, basta con que UNA de las condiciones sea verdadera.<br>→ x=1 O x=1 equivale a x=1.",
  );
});
