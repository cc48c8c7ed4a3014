import {
  type BinaryLabel,
  type ComparisonLabel,
  type MathExpr,
  MathExprBinaryComp,
  MathExprBinaryOp,
  MathExprFunction,
  MathExprUnaryMetaOp,
  MathExprUnaryOp,
  MathExprValue,
  newLetter,
  OpLabel,
} from "./nodes";
import {
  type ParsingEvent,
  ParsingEventId,
  ParsingEventSeverity,
  StatementFault,
  type Token,
  tokenize,
  UNARY_MINUS,
} from "./tokenizer";

/** What reading a statement gave: its trees, or the fault that stopped it. Nothing reads the counts yet. */
interface ParseResult {
  /** One tree for a well-formed statement; null when there was an error. */
  readonly exprArray: readonly MathExpr[] | null;
  readonly parsingLog: readonly ParsingEvent[];
  readonly nParsingWarnings: number;
  readonly nParsingErrors: number;
}

/** Reads a statement in its plain form. A faulty statement never throws. */
export function convertStringToMathExpr(statement: string): ParseResult {
  const parsingLog: ParsingEvent[] = [];
  let exprArray: readonly MathExpr[] | null = null;
  try {
    exprArray = shuntingyard(dropFinalEqualSign(tokenize(statement), parsingLog));
  } catch (fault) {
    if (!(fault instanceof StatementFault)) throw fault;
    parsingLog.push(fault.event);
  }
  const count = (severity: number) =>
    parsingLog.filter((event) => event.severity === severity).length;
  return {
    exprArray,
    parsingLog,
    nParsingWarnings: count(ParsingEventSeverity.WARNING),
    nParsingErrors: count(ParsingEventSeverity.ERROR),
  };
}

/** The tree of a statement that can be solved: one that reads without error as one expression. */
export function readSolvableStatement(statement: string): MathExpr | undefined {
  const { exprArray } = convertStringToMathExpr(statement);
  return exprArray?.length === 1 ? exprArray[0] : undefined;
}

/** A pupil who ends with "=" asks for the value. */
function dropFinalEqualSign(tokens: readonly Token[], log: ParsingEvent[]): readonly Token[] {
  const last = tokens.at(-1);
  if (tokens.length < 2 || last?.label !== OpLabel.EQUALS) return tokens;
  log.push({
    severity: ParsingEventSeverity.WARNING,
    msg: ParsingEventId.WARNING_FINAL_EQUAL_COMPARATOR_IGNORED,
    i0: last.i0,
    i1: last.i1,
  });
  return tokens.slice(0, -1);
}

const OPERATOR_PRECEDENCES: Readonly<Record<string, number>> = {
  "^": 40,
  "√": 40,
  "*": 30,
  "/": 30,
  "÷": 30,
  [UNARY_MINUS]: 20,
  "+": 10,
  "-": 10,
};

function getStackedTokenPrecedence({ category, label }: Token): number {
  switch (category) {
    case "function":
      return 100;
    case "derivative":
      return 99;
    case "operator":
      return OPERATOR_PRECEDENCES[label];
    case "comparator":
      return 0;
    default:
      return 5;
  }
}

/** Fractions are not: a/b/c is a/(b/c), and a·b/c is a·(b/c). But 100÷4÷5 is 25÷5. */
const isLeftAssociative = ({ label }: Token) => "*÷+-".includes(label);

const fail = (id: keyof typeof ParsingEventId, token: Token) =>
  new StatementFault(id, token.i0, token.i1);

/** What waits for the operand on its right. */
interface WaitingToken extends Token {
  /** How many operands were finished before it. */
  readonly operandsBefore: number;
}

/** Builds the trees with a stack of waiting operators and an output of finished operands. */
function shuntingyard(tokens: readonly Token[]): readonly MathExpr[] {
  const output: MathExpr[] = [];
  const waiting: WaitingToken[] = [];

  const applyWaitingOperators = (next: Token) => {
    for (let top = waiting.at(-1); top; top = waiting.at(-1)) {
      if (next.category === "comparator" && top.category === "comparator") {
        throw fail("ERROR_MULTIPLE_COMPARATORS_FOUND", next);
      }
      const difference = getStackedTokenPrecedence(top) - getStackedTokenPrecedence(next);
      if (difference < 0 || (difference === 0 && !isLeftAssociative(next))) return;
      applyOperator(output, waiting.pop()!);
    }
  };

  const closeBracket = (closing: Token) => {
    for (let top = waiting.pop(); top; top = waiting.pop()) {
      if (top.category !== "(" && top.category !== "{") {
        applyOperator(output, top);
        continue;
      }
      if ((top.category === "(") !== (closing.category === ")")) break;
      if (closing.category === ")") encloseOperand(output, top, closing);
      return;
    }
    throw fail("ERROR_MISMATCHED_PARENTHESIS", closing);
  };

  tokens.forEach((token, i) => {
    switch (token.category) {
      case "digit":
        output.push(readNumber(token.label));
        return;
      case "letter":
        output.push(newLetter(token.label));
        return;
      case ")":
      case "}":
        if (isEmptyExponent(tokens, i)) waiting.splice(-2);
        else closeBracket(token);
        return;
      case "operator":
      case "comparator":
      case "derivative":
        applyWaitingOperators(token);
    }
    waiting.push({ ...token, operandsBefore: output.length });
  });
  while (waiting.length > 0) applyOperator(output, waiting.pop()!);
  return output;
}

/** A number too large to be exact keeps all its digits, so that it never passes for its neighbour. */
function readNumber(digits: string): MathExprValue {
  const value = Number(digits);
  return new MathExprValue(value > Number.MAX_SAFE_INTEGER ? digits.replace(/^0+/, "") : value);
}

/** x^{} is x: the box of the exponent stands there before the pupil fills it. */
const isEmptyExponent = (tokens: readonly Token[], closing: number) =>
  tokens[closing].category === "}" &&
  tokens[closing - 1]?.category === "{" &&
  tokens[closing - 2]?.label === OpLabel.POW;

function encloseOperand(output: MathExpr[], opening: Token, closing: Token): void {
  const operand = output.pop();
  if (!operand) throw new StatementFault("ERROR_EMPTY_PARENTHESIS", opening.i0, closing.i1);
  output.push(new MathExprUnaryOp(OpLabel.UN_PARENTHESIS, operand));
}

function applyOperator(output: MathExpr[], token: WaitingToken): void {
  switch (token.category) {
    case "function": {
      const operand = takeOperand(output, "ERROR_MISSING_ARG_FOR_FUNCTION", token);
      output.push(new MathExprFunction(token.label, withoutParenthesis(operand)));
      return;
    }
    case "derivative": {
      const operand = takeOperand(output, "ERROR_MISSING_ARG_FOR_OPERATOR", token);
      output.push(new MathExprUnaryMetaOp(withoutParenthesis(operand)));
      return;
    }
    case "comparator": {
      const [left, right] = takeTwoOperands(output, "ERROR_MISSING_ARG_FOR_COMPARATOR", token);
      output.push(new MathExprBinaryComp(token.label as ComparisonLabel, left, right));
      return;
    }
    case "operator": {
      if (token.label === UNARY_MINUS) {
        const operand = takeOperand(output, "ERROR_MISSING_ARG_FOR_OPERATOR", token);
        output.push(new MathExprUnaryOp(OpLabel.UN_MINUS, operand));
        return;
      }
      const [left, right] = takeTwoOperands(output, "ERROR_MISSING_ARG_FOR_OPERATOR", token);
      const label = token.label === "÷" ? OpLabel.DIV : (token.label as BinaryLabel);
      output.push(new MathExprBinaryOp(label, left, right));
      return;
    }
    default:
      throw fail("ERROR_MISMATCHED_PARENTHESIS", token);
  }
}

/** The operand on the right of a token. One that stands before the token is none of its own. */
function takeOperand(
  output: MathExpr[],
  id: keyof typeof ParsingEventId,
  token: WaitingToken,
): MathExpr {
  if (output.length <= token.operandsBefore) throw fail(id, token);
  return output.pop()!;
}

function takeTwoOperands(
  output: MathExpr[],
  id: keyof typeof ParsingEventId,
  token: WaitingToken,
): [MathExpr, MathExpr] {
  const right = takeOperand(output, id, token);
  const left = output.pop();
  if (!left) throw fail(id, token);
  return [left, right];
}

function withoutParenthesis(operand: MathExpr): MathExpr {
  const isEnclosed = operand.label === OpLabel.UN_PARENTHESIS && "expr" in operand;
  return isEnclosed ? operand.expr : operand;
}
