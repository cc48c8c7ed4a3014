import { moveHome, moveToEnd } from "../mathtext/editing";
import { create, element, setShown } from "../platform/page";
import { dim } from "./fading";
import { KEY_ROWS, type Key, type KeyAction, TYPED_SIGNS } from "./keys";
import { mathTextControllerStatement } from "./mathTexts";
import { app } from "./mode";
import { clickOkTickImage } from "./screens";
import { doBackspace, doLeftKey, doRightKey, pressKeyRandom, writeCharacter } from "./statement";

const actions: Record<KeyAction, () => void> = {
  random: () => pressKeyRandom(),
  backspace: doBackspace,
  advancedPage: () => showKeyPage("advanced"),
  simplePage: () => showKeyPage("simple"),
};

/** Makes the keys of the table, each in its row of the page. */
export function buildKeyboard(): void {
  for (const [row, keys] of Object.entries(KEY_ROWS)) element(row).append(...keys.map(buildKey));
  const keyboard = element("virtual_keyboard");
  keyboard.addEventListener("touchend", clickWhereTouched);
  keyboard.addEventListener("click", dropLateTap, { capture: true });
}

/** While the keyboard slides out, the statement is already being explained. */
function dropLateTap(event: MouseEvent): void {
  if (app.mode !== "STATEMENT_WRITING") event.stopPropagation();
}

/**
 * Browsers make no clicks of taps that overlap, as those of two quick thumbs do. A finger that has
 * left its key taps nothing.
 */
function clickWhereTouched(event: TouchEvent): void {
  if (event.cancelable) event.preventDefault();
  for (const { target, clientX, clientY } of event.changedTouches) {
    const key = (target as HTMLElement).closest<HTMLElement>("button, input");
    if (key?.contains(document.elementFromPoint(clientX, clientY))) key.click();
  }
}

function buildKey(key: Key): HTMLElement {
  const { id, label, labelId, picture, does = "writing", isDisabled = false } = key;
  return create(
    "button",
    {
      type: "button",
      id,
      className: `key ${does}_key`,
      disabled: isDisabled,
      onclick: () => press(key),
    },
    picture
      ? create("img", { src: picture, alt: label })
      : create("span", labelId ? { id: labelId } : {}, label),
  );
}

function press({ id, label, writes = label, does, thenSimplePage }: Key): void {
  if (does) actions[does]();
  else writeCharacter(writes);
  if (thenSimplePage) showKeyPage("simple");
  dim(id);
}

export function showKeyPage(page: "simple" | "advanced"): void {
  setShown("virtual_keyboard__simpleoperations", page === "simple");
  setShown("virtual_keyboard__advancedoperations", page === "advanced");
}

/** The last two keys that are a sign or an accent. */
let lastKeys = ["", ""];
const isAfterAccent = () => lastKeys[0] === "Dead";

const editingKeys: Readonly<Record<string, () => void>> = {
  Backspace: doBackspace,
  " "() {
    if (!isAfterAccent()) writeCharacter(" ");
  },
  /** The "^" of many keyboards is an accent. No other one has a meaning here. */
  Dead: () => writeCharacter("^"),
  Home: () => mathTextControllerStatement.edit(moveHome),
  End: () => mathTextControllerStatement.edit(moveToEnd),
  ArrowLeft: doLeftKey,
  ArrowRight: doRightKey,
  Enter() {
    if (!element("ok_tick_ask_div").hidden) clickOkTickImage();
  },
};

/** Serves the keys of a physical keyboard that write no sign of their own. */
export function onKeydown(event: KeyboardEvent): void {
  const { key } = event;
  const target = event.target as HTMLElement;
  // The Tab key may have chosen a button, which the browser presses, or the statement.
  if (/^(Enter| )$/.test(key) && target.matches("button, input")) return;
  if (app.mode !== "STATEMENT_WRITING") {
    if (key === "Enter" && target === element("canvas_statement")) target.click();
    return;
  }
  // A sign is meant for the statement, also where a button or the list of themes was used last.
  if (key.length === 1) target.blur();
  if (key.length === 1 || key === "Dead") lastKeys = [lastKeys[1], key];
  const edit = editingKeys[key];
  if (!edit) return;
  event.preventDefault();
  edit();
}

/** Writes what is typed on a physical keyboard. No sign of it can be read as a tag. */
export function onKeypress(event: KeyboardEvent): void {
  const { altKey, ctrlKey, metaKey } = event;
  // After an accent, the browser may make "²" of "2" or "^" and "x" of "x".
  const key = isAfterAccent() && event.key !== "^" ? lastKeys[1] : event.key;
  const text = TYPED_SIGNS[key] ?? key;
  // The AltGr key, which writes signs, counts as Ctrl with Alt.
  const isShortcut = metaKey || (ctrlKey && !altKey);
  if (app.mode !== "STATEMENT_WRITING" || key.length > 1 || !text || isShortcut) return;
  // A browser may search the page from "/" on, and take the rest of the statement.
  event.preventDefault();
  writeCharacter(text);
}
