import type { Rule } from "./rewriting";

export const mergeChainedUnaryMinus: Rule<"MERGE_CHAINED_UNARY_MINUS"> = () => undefined;
export const simplifyProductSign: Rule<"SIMPLIFY_PRODUCT_SIGN"> = () => undefined;
