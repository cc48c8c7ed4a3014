export type FaultMessage =
  | "Unsupported character found"
  | "Malformed number"
  | "Could not find the arguments for an operator"
  | "Could not find the arguments for a function"
  | "Could not find the arguments for a comparator"
  | "Misplaced operator"
  | "Mismatched parenthesis"
  | "Empty parenthesis"
  | "Missing binary operator"
  | "Multiple comparators were found";

/** Why a statement can't be read, and the characters at fault, both ends included. */
export class StatementFault extends Error {
  constructor(
    message: FaultMessage,
    readonly first: number,
    readonly last: number,
  ) {
    super(message);
  }
}

type CharacterCategory =
  "digit" | "letter" | "operator" | "comparator" | "derivative" | "(" | ")" | "{" | "}" | "blank";

export interface Token {
  readonly category: Exclude<CharacterCategory, "blank"> | "function";
  /** The token's characters; for operators the one sign that stands for all their spellings. */
  readonly label: string;
  readonly first: number;
  readonly last: number;
}

/** The sign of an operator that has only an operand on its right. */
export const UNARY_MINUS = "n";

const FUNCTION_NAMES = new Set([
  "f",
  "g",
  "sin",
  "cos",
  "tan",
  "asin",
  "acos",
  "atan",
  "ln",
  "exp",
  "log",
]);

const SIGNS: Readonly<Record<string, CharacterCategory>> = {
  " ": "blank",
  "(": "(",
  ")": ")",
  "{": "{",
  "}": "}",
  "∂": "derivative",
};

function getCharacterCategory(character: string): CharacterCategory | undefined {
  if (/[0-9.]/.test(character)) return "digit";
  if (/[A-Za-zπ]/.test(character)) return "letter";
  if ("*+-/^×÷√".includes(character)) return "operator";
  if ("=≤≥＜＞".includes(character)) return "comparator";
  return SIGNS[character];
}

type Meeting = "multiply" | "error";

/** What is meant where two tokens meet without an operator: 2x is a product, x2 is a fault. */
const MEETINGS: Readonly<Record<string, Readonly<Record<string, Meeting>>>> = {
  digit: { letter: "multiply", "(": "multiply", "{": "multiply", derivative: "multiply" },
  letter: { digit: "error", "(": "multiply", "{": "multiply", derivative: "multiply" },
  ")": {
    letter: "multiply",
    digit: "error",
    "(": "multiply",
    "{": "multiply",
    derivative: "multiply",
  },
  "}": {
    letter: "multiply",
    digit: "error",
    "(": "multiply",
    "{": "multiply",
    derivative: "multiply",
  },
};

/** The statement's tokens, with the multiplication signs that pupils leave out. */
export function tokenize(statement: string): Token[] {
  const tokens: Token[] = [];
  let i = 0;
  while (i < statement.length) {
    const category = categoryAt(statement, i);
    if (category === "blank") {
      i++;
      continue;
    }
    addImplicitMultiplication(tokens, category, i);
    const end = endOfToken(statement, i, category);
    const label = statement.slice(i, end);
    if (category === "letter") splitLetters(tokens, label, i, statement[end] === "(");
    else tokens.push(readToken(tokens.at(-1), category, label, i));
    i = end;
  }
  return tokens;
}

function categoryAt(statement: string, i: number): CharacterCategory {
  const category = getCharacterCategory(statement[i]);
  if (!category) throw new StatementFault("Unsupported character found", i, i);
  return category;
}

/** Numbers and letters run on; every other token is one character. */
function endOfToken(statement: string, start: number, category: CharacterCategory): number {
  let end = start + 1;
  if (category !== "digit" && category !== "letter") return end;
  while (end < statement.length && categoryAt(statement, end) === category) end++;
  return end;
}

function addImplicitMultiplication(tokens: Token[], next: CharacterCategory, i: number): void {
  const previous = tokens.at(-1);
  const meeting = previous && MEETINGS[previous.category]?.[next];
  if (meeting === "error") throw new StatementFault("Missing binary operator", i, i);
  if (meeting === "multiply") tokens.push(multiplication(i));
}

const multiplication = (i: number): Token => ({
  category: "operator",
  label: "*",
  first: i,
  last: i,
});

/** Digits with one point at most. Longer ones would count as infinite, or as 0. */
const NUMBER = /^(?=.{1,300}$)(\d+\.?\d*|\.\d+)$/;

function readToken(
  previous: Token | undefined,
  category: Token["category"],
  characters: string,
  first: number,
): Token {
  const last = first + characters.length - 1;
  if (category === "digit" && !NUMBER.test(characters)) {
    throw new StatementFault("Malformed number", first, last);
  }
  const label = category === "operator" ? readOperator(previous, characters, first) : characters;
  return { category, label, first, last };
}

function readOperator(previous: Token | undefined, sign: string, i: number): string {
  const isUnary = !previous || ["(", "{", "comparator"].includes(previous.category);
  if (isUnary && sign === "-") return UNARY_MINUS;
  if (isUnary || previous.category === "operator") {
    throw new StatementFault("Misplaced operator", i, i);
  }
  return { "×": "*", "÷": "/" }[sign] ?? sign;
}

/** A run of letters is a product of single letters, which may end in the name of a function. */
function splitLetters(tokens: Token[], letters: string, start: number, isCalled: boolean): void {
  for (let i = 0; i < letters.length; i++) {
    const rest = letters.slice(i);
    const first = start + i;
    if (i > 0) tokens.push(multiplication(first));
    if (isCalled && FUNCTION_NAMES.has(rest)) {
      tokens.push({ category: "function", label: rest, first, last: first + rest.length - 1 });
      return;
    }
    tokens.push({ category: "letter", label: letters[i], first, last: first });
  }
}
