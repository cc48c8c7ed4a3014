/** What a key does beside writing. */
export type KeyAction = "random" | "backspace" | "advancedPage" | "simplePage" | "nothing";

export interface Key {
  id: string;
  /** The key's text, or the path of its picture. */
  label: string;
  /** The page's element that holds the label, where the language rewrites it. */
  labelId?: string;
  look: "digit" | "operator" | "page" | "random";
  /** The text that the key hands to the statement, or what it does instead. */
  press: { writes: string; thenSimplePage?: true } | { does: KeyAction };
}

const writing = (look: Key["look"], id: string, label: string, writes = label): Key => ({
  id,
  label,
  look,
  press: { writes },
});

const structure = (id: string, label: string, writes: string, labelId?: string): Key => ({
  id,
  label,
  labelId,
  look: "operator",
  press: { writes, thenSimplePage: true },
});

const acting = (look: Key["look"], id: string, label: string, does: KeyAction): Key => ({
  id,
  label,
  look,
  press: { does },
});

const BACKSPACE_PICTURE = "img/backspace3_.png";

/** The rows of keys by the page's element that holds them, from left to right. */
export const KEY_ROWS: Readonly<Record<string, readonly Key[]>> = {
  virtual_keyboard_maths_tab: [
    writing("digit", "keyopenparenthesis", "("),
    ...Array.from("0123456789", (digit) => writing("digit", `key${digit}`, digit)),
    writing("digit", "keycomma", "."),
    writing("digit", "keycloseparenthesis", ")"),
  ],
  table_operators: [
    acting("random", "keyrandom", "img/des8__.png", "random"),
    writing("operator", "keypower2", "²"),
    writing("operator", "keyplus", "+"),
    writing("operator", "keyminus", "-"),
    writing("operator", "keytimes", "img/times_key.png", "×"),
    writing("operator", "keyfraction", "img/fraction_key2.png", "/"),
    writing("operator", "keysquareroot", "img/squareroot_key.png", "sqrt"),
    writing("operator", "keyequals", "="),
  ],
  virtual_keyboard_letters_1_tab: [
    acting("page", "keyadvanced", "...", "advancedPage"),
    writing("digit", "keyx", "x"),
    writing("digit", "keya", "a"),
    writing("digit", "keyb", "b"),
    writing("digit", "keyn", "n"),
    writing("operator", "keylesser", "≤"),
    writing("operator", "keystrictlylesser", "<", "＜"),
    writing("operator", "keystrictlygreater", ">", "＞"),
    writing("operator", "keygreater", "≥"),
    acting("page", "keybackspace", BACKSPACE_PICTURE, "backspace"),
  ],
  virtual_keyboard_advanced_1_tab: [
    {
      ...acting("page", "keyprimitive", "Primitive&Integral (coming soon)", "nothing"),
      labelId: "primitive_key_div",
    },
  ],
  virtual_keyboard_advanced_2_tab: [
    structure("keyderivative", "Derivative()", "∂", "derivative_key_div"),
  ],
  virtual_keyboard_advanced_3_tab: [
    acting("page", "keysimple", "...", "simplePage"),
    writing("digit", "keyi", "i"),
    writing("digit", "keye", "e"),
    writing("digit", "keypi", "π"),
    structure("keypower", "Power", "^", "power_key_div"),
    structure("keyexp", "exp()", "exp"),
    structure("keyln", "ln()", "ln"),
    acting("page", "keybackspace2", BACKSPACE_PICTURE, "backspace"),
  ],
};

/** Typed signs that stand for a key's text. */
export const TYPED_SIGNS: Readonly<Record<string, string>> = {
  "*": "×",
  "<": "＜",
  ">": "＞",
  ",": ".",
  "√": "sqrt",
};
