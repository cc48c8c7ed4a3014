/** The page's elements that are more than a block. */
interface ElementKinds {
  canvas_statement: HTMLCanvasElement;
  canvas_conversation: HTMLCanvasElement;
  canvas_firework: HTMLCanvasElement;
  /** Pictures that are buttons are inputs of the type "image". */
  coachimage: HTMLInputElement;
  voiceimage: HTMLInputElement;
  vibrationimage: HTMLInputElement;
  new_message_notification_icon: HTMLInputElement;
  math_theme_select: HTMLSelectElement;
}

type ElementOf<Id> = Id extends keyof ElementKinds ? ElementKinds[Id] : HTMLElement;

/** The page's element of that id, which must be there. */
export function element<Id extends string>(id: Id): ElementOf<Id> {
  const found = document.getElementById(id);
  if (!found) throw new Error(`The page has no element "${id}"`);
  return found as ElementOf<Id>;
}

/** Shows an element, or takes it out of the page's flow: hidden, it has no room and no taps. */
export function setShown(id: string, shown: boolean): void {
  element(id).hidden = !shown;
}

/** Makes an element visible or invisible; either way it keeps its room. */
export function setVisible(id: string, visible: boolean): void {
  element(id).style.visibility = visible ? "visible" : "hidden";
}

/** What is brought into sight keeps so far from the window's edges. */
const SIGHT_MARGIN = 16;

/**
 * Scrolls, as far as it takes, to where the window shows all that lies between two heights of an
 * element. The pupil can stop it; what is higher than the window leaves the page where it is.
 */
export function scrollIntoSight(element: HTMLElement, top: number, bottom: number): void {
  const start = element.getBoundingClientRect().top;
  const above = start + top - SIGHT_MARGIN;
  const below = start + bottom + SIGHT_MARGIN - window.innerHeight;
  if (below - above > 0 || (above >= 0 && below <= 0)) return;
  window.scrollBy({ top: above < 0 ? above : below, behavior: "smooth" });
}

/** A new element, not yet in the page. */
export function create<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...content: readonly (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const created = Object.assign(document.createElement(tag), properties);
  created.append(...content);
  return created;
}

const fetchedPictures: HTMLImageElement[] = [];

/** Fetches pictures that the page shows later, and keeps them: the connection may drop. */
export function fetchPictures(paths: readonly string[]): void {
  fetchedPictures.push(...paths.map((src) => create("img", { src })));
}
