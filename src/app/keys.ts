/** What a key does that writes nothing by itself. */
export type KeyAction = "random" | "backspace" | "advancedPage" | "simplePage";

export interface Key {
  id: string;
  /** Shown on the key, or read aloud where it shows a picture. */
  label: string;
  picture?: string;
  /** The page's element that holds the label, where the language rewrites it. */
  labelId?: string;
  /** The text that the key hands to the statement: its label, if nothing else is said. */
  writes?: string;
  does?: KeyAction;
  /** Goes back to the first page of keys, where what comes next is. */
  thenSimplePage?: true;
  /** Only tells what the app will do one day. */
  isDisabled?: true;
}

const digits = Array.from("0123456789", (digit) => ({ id: `key${digit}`, label: digit }));
const backspace = { label: "⌫", picture: "img/backspace3_.png", does: "backspace" } as const;

/** The rows of keys by the page's element that holds them, from left to right. */
export const KEY_ROWS: Readonly<Record<string, readonly Key[]>> = {
  virtual_keyboard_maths_tab: [
    { id: "keyopenparenthesis", label: "(" },
    ...digits,
    { id: "keycomma", label: "." },
    { id: "keycloseparenthesis", label: ")" },
  ],
  table_operators: [
    { id: "keyrandom", label: "?", picture: "img/des8__.png", does: "random" },
    { id: "keypower2", label: "²" },
    { id: "keyplus", label: "+" },
    { id: "keyminus", label: "-" },
    { id: "keytimes", label: "×", picture: "img/times_key.png" },
    { id: "keyfraction", label: "/", picture: "img/fraction_key2.png" },
    { id: "keysquareroot", label: "√", picture: "img/squareroot_key.png", writes: "sqrt" },
    { id: "keyequals", label: "=" },
  ],
  virtual_keyboard_letters_1_tab: [
    { id: "keyadvanced", label: "...", does: "advancedPage" },
    { id: "keyx", label: "x" },
    { id: "keya", label: "a" },
    { id: "keyb", label: "b" },
    { id: "keyn", label: "n" },
    { id: "keylesser", label: "≤" },
    { id: "keystrictlylesser", label: "<" },
    { id: "keystrictlygreater", label: ">" },
    { id: "keygreater", label: "≥" },
    { id: "keybackspace", ...backspace },
  ],
  virtual_keyboard_advanced_1_tab: [
    {
      id: "keyprimitive",
      label: "Primitive&Integral (coming soon)",
      labelId: "primitive_key_div",
      isDisabled: true,
    },
  ],
  virtual_keyboard_advanced_2_tab: [
    {
      id: "keyderivative",
      label: "Derivative()",
      labelId: "derivative_key_div",
      writes: "∂",
      thenSimplePage: true,
    },
  ],
  virtual_keyboard_advanced_3_tab: [
    { id: "keysimple", label: "...", does: "simplePage" },
    { id: "keyi", label: "i" },
    { id: "keye", label: "e" },
    { id: "keypi", label: "π" },
    {
      id: "keypower",
      label: "Power",
      labelId: "power_key_div",
      writes: "^",
      thenSimplePage: true,
    },
    { id: "keyexp", label: "exp()", writes: "exp", thenSimplePage: true },
    { id: "keyln", label: "ln()", writes: "ln", thenSimplePage: true },
    { id: "keybackspace2", ...backspace },
  ],
};

/** The signs of a physical keyboard that stand for a key's text, or for nothing. */
export const TYPED_SIGNS: Readonly<Record<string, string>> = {
  "*": "×",
  ",": ".",
  ":": "÷",
  "−": "-",
  "√": "sqrt",
  "%": "",
  "{": "",
  "}": "",
  // Written where it comes down, unless it presses a button.
  " ": "",
};
