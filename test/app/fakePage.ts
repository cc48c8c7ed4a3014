import { vi } from "vitest";

/** Stands in for the page: every element that is asked for exists, and keeps what it is given. */
export function fakePage(values: Record<string, string> = {}): Map<string, HTMLElement> {
  const elements = new Map<string, HTMLElement>();
  const create = (id: string) => {
    const created = { hidden: true, style: {}, value: values[id] } as unknown as HTMLElement;
    elements.set(id, created);
    return created;
  };
  vi.stubGlobal("document", { getElementById: (id: string) => elements.get(id) ?? create(id) });
  return elements;
}
