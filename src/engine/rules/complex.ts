import { CstLabel, isMinus, type MathExpr, MathExprConstant } from "../expression/nodes";
import {
  copy,
  fraction,
  neg,
  nodeidsOf,
  num,
  opposite,
  plus,
  power,
  product,
  sum,
  type Term,
  termsOf,
  withFactors,
  withTerms,
} from "./build";
import {
  type Fraction,
  type IntPower,
  is_fraction,
  is_nary_product,
  is_nary_sum,
  is_positive_int_pow,
  type Sum,
} from "./predicates";
import { on, singlePassRule } from "./rewriting";

export const newI = () => new MathExprConstant(CstLabel.I);

export const is_complex_i = (node: MathExpr) => node.label === CstLabel.I;

/** Whether i, or a letter that stands for a complex number, occurs anywhere in the expression. */
export const contains_complexes = (node: MathExpr) =>
  node.subconstants.includes(CstLabel.I) ||
  node.subvariables.includes("z") ||
  node.subvariables.includes("Z");

/** What i is multiplied by in a pure imaginary expression: 3 in 3i; nothing for any other. */
function get_pure_complex_factor(node: MathExpr): MathExpr | undefined {
  if (is_complex_i(node)) return num(1);
  if (is_nary_product(node)) {
    const others = node.args_expr.filter((factor) => !is_complex_i(factor));
    if (others.length !== node.args_expr.length - 1 || others.some(contains_complexes)) {
      return undefined;
    }
    return withFactors(node, others);
  }
  if (isMinus(node)) {
    const factor = get_pure_complex_factor(node.expr);
    return factor && node.rebuild([factor]);
  }
  if (is_fraction(node) && !contains_complexes(node.right)) {
    const factor = get_pure_complex_factor(node.left);
    return factor && node.rebuild([factor, node.right]);
  }
  return undefined;
}

const is_pure_complex = (node: MathExpr) => get_pure_complex_factor(node) !== undefined;

/** Whether an expression reads a+b·i, with b other than 0 and a possibly missing. */
export function isPureComplexOrSumOfRealsAndSinglePureComplex(node: MathExpr): boolean {
  if (!is_nary_sum(node)) return is_pure_complex(node);
  const complexTerms = node.args_expr.filter(contains_complexes);
  return complexTerms.length === 1 && is_pure_complex(complexTerms[0]);
}

const isPowerOfComplexI = (node: MathExpr): node is IntPower =>
  is_positive_int_pow(node) && is_complex_i(node.left) && node.right.value > 1;

/** i² is -1; a higher power is written with squares of i. */
export const simplifyPowersOfComplexI = singlePassRule(
  "SIMPLIFY_POWER_COMPLEX_I",
  on(isPowerOfComplexI, (node) => {
    const exponent = node.right.value;
    const result = exponent === 2 ? neg(num(1)) : product(asSquares(exponent));
    return {
      node: result,
      step: { power_val: exponent, old_nodeid: node.nodeid, new_nodeid: result.nodeid },
    };
  }),
);

function asSquares(exponent: number): readonly MathExpr[] {
  const square = () => power(newI(), num(2));
  const count = Math.floor(exponent / 2);
  const squares = count > 4 ? [power(square(), num(count))] : Array.from({ length: count }, square);
  return exponent % 2 === 1 ? [newI(), ...squares] : squares;
}

/** 4i+2-xi becomes 2+(4-x)i. */
export const factorSimpleComplexTerms = singlePassRule(
  "FACTOR_SIMPLE_COMPLEX_TERMS",
  on(is_nary_sum, (node) => {
    const terms = termsOf(node);
    const factors = terms.flatMap(({ expr, subtracted }): Term[] => {
      const factor = get_pure_complex_factor(expr);
      return factor ? [{ expr: factor, subtracted }] : [];
    });
    if (factors.length < 2) return undefined;
    const factored = product([sum(factors), newI()]);
    const others = terms.filter(({ expr }) => !is_pure_complex(expr));
    return {
      node: sum([...others, plus(factored)]),
      step: {
        old_factored_terms_nodeids: nodeidsOf(node.args_expr.filter(is_pure_complex)),
        new_term_nodeid: factored.nodeid,
      },
    };
  }),
);

const isFractionWithSimpleComplexDeno = (node: MathExpr): node is Fraction =>
  is_fraction(node) && isPureComplexOrSumOfRealsAndSinglePureComplex(node.right);

export const removeComplexesFromDeno = singlePassRule(
  "REMOVE_COMPLEXES_FROM_DENO",
  on(isFractionWithSimpleComplexDeno, (node) => {
    const denominator = is_nary_sum(node.right) ? imaginaryTermLast(node.right) : node.right;
    const factor = is_nary_sum(denominator) ? conjugateOf(denominator) : newI();
    const aboveBar = copy(factor);
    const terms = is_nary_sum(denominator) ? denominator.args_expr : [denominator];
    return {
      node: fraction(product([node.left, aboveBar]), product([denominator, factor])),
      step: {
        real_terms_old_nodeids: nodeidsOf(terms.slice(0, -1)),
        complex_term_old_nodeid: terms.at(-1)!.nodeid,
        multiplication_by_deno_conjugate: terms.length > 1,
        new_num_factor_nodeid: aboveBar.nodeid,
        new_den_factor_nodeid: factor.nodeid,
      },
    };
  }),
);

function imaginaryTermLast(node: Sum): MathExpr {
  const terms = termsOf(node);
  const ordered = [
    ...terms.filter(({ expr }) => !contains_complexes(expr)),
    ...terms.filter(({ expr }) => contains_complexes(expr)),
  ];
  return withTerms(node, ordered);
}

/** a+bi becomes a-bi, in new nodes. */
function conjugateOf(node: Sum): MathExpr {
  const last = node.args_expr.length - 1;
  const terms = termsOf(node).map((term) => ({ ...term, expr: copy(term.expr) }));
  return sum(terms.map((term, i) => (i === last ? opposite(term) : term)));
}
