export const ParsingEventSeverity = { WARNING: 1, ERROR: 2 } as const;

export const ParsingEventId = {
  WARNING_FINAL_EQUAL_COMPARATOR_IGNORED: "Final 'equal' comparator was ignored",
  ERROR_UNSUPPORTED_CHARACTER_FOUND: "Unsupported character found",
  ERROR_MALFORMED_NUMBER_TOKEN: "Malformed number",
  ERROR_MISSING_ARG_FOR_OPERATOR: "Could not find the arguments for an operator",
  ERROR_MISSING_ARG_FOR_FUNCTION: "Could not find the arguments for a function",
  ERROR_MISSING_ARG_FOR_COMPARATOR: "Could not find the arguments for a comparator",
  ERROR_MISPLACED_OPERATOR: "Misplaced operator",
  ERROR_MISMATCHED_PARENTHESIS: "Mismatched parenthesis",
  ERROR_EMPTY_PARENTHESIS: "Empty parenthesis",
  ERROR_MISSING_BINARY_OPERATOR: "Missing binary operator",
  ERROR_MULTIPLE_COMPARATORS_FOUND: "Multiple comparators were found",
} as const;

/** Something to say of a statement, with the characters that it is about, both ends included. */
export interface ParsingEvent {
  readonly severity: (typeof ParsingEventSeverity)[keyof typeof ParsingEventSeverity];
  readonly msg: (typeof ParsingEventId)[keyof typeof ParsingEventId];
  readonly i0: number;
  readonly i1: number;
}

/** Ends the reading of a statement that can't be read. Only the reader's entry catches it. */
export class StatementFault extends Error {
  readonly event: ParsingEvent;

  constructor(id: keyof typeof ParsingEventId, i0: number, i1: number) {
    super(ParsingEventId[id]);
    this.event = { severity: ParsingEventSeverity.ERROR, msg: ParsingEventId[id], i0, i1 };
  }
}

type CharacterCategory =
  "digit" | "letter" | "operator" | "comparator" | "derivative" | "(" | ")" | "{" | "}" | "blank";

export interface Token {
  readonly category: Exclude<CharacterCategory, "blank"> | "function";
  /** The token's characters; * also stands for ×. */
  readonly label: string;
  readonly i0: number;
  readonly i1: number;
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
  if (!category) throw new StatementFault("ERROR_UNSUPPORTED_CHARACTER_FOUND", i, i);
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
  if (meeting === "error") throw new StatementFault("ERROR_MISSING_BINARY_OPERATOR", i, i);
  if (meeting === "multiply") tokens.push(multiplication(i));
}

const multiplication = (i: number): Token => ({ category: "operator", label: "*", i0: i, i1: i });

/** Digits with one point at most. Longer ones would count as infinite, or as 0. */
const NUMBER = /^(?=.{1,300}$)(\d+\.?\d*|\.\d+)$/;

function readToken(
  previous: Token | undefined,
  category: Token["category"],
  characters: string,
  i0: number,
): Token {
  const i1 = i0 + characters.length - 1;
  if (category === "digit" && !NUMBER.test(characters)) {
    throw new StatementFault("ERROR_MALFORMED_NUMBER_TOKEN", i0, i1);
  }
  const label = category === "operator" ? readOperator(previous, characters, i0) : characters;
  return { category, label, i0, i1 };
}

function readOperator(previous: Token | undefined, sign: string, i: number): string {
  const isUnary = !previous || ["(", "{", "comparator"].includes(previous.category);
  if (isUnary && sign === "-") return UNARY_MINUS;
  if (isUnary || previous.category === "operator") {
    throw new StatementFault("ERROR_MISPLACED_OPERATOR", i, i);
  }
  return sign === "×" ? "*" : sign;
}

/** A run of letters is a product of single letters, which may end in the name of a function. */
function splitLetters(tokens: Token[], letters: string, start: number, isCalled: boolean): void {
  for (let i = 0; i < letters.length; i++) {
    const rest = letters.slice(i);
    const i0 = start + i;
    if (i > 0) tokens.push(multiplication(i0));
    if (isCalled && FUNCTION_NAMES.has(rest)) {
      tokens.push({ category: "function", label: rest, i0, i1: i0 + rest.length - 1 });
      return;
    }
    tokens.push({ category: "letter", label: letters[i], i0, i1: i0 });
  }
}
