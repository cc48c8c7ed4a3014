import type { Essential } from "./theme";

/** Every sheet in its folder. The files leave out the "BACS_" of their theme's id. */
const files = import.meta.glob<Record<string, Essential>>("./essentials/*.ts", { eager: true });

const sheets = new Map(
  Object.entries(files).map(([path, file]) => {
    const name = path.replace(/.*\/|\.ts$/g, "");
    return [`BACS_${name}`.toLowerCase(), file[name]];
  }),
);

/** The sheet of an exam theme, in one of whose ids a Cyrillic letter stands for a c. */
export const essentialOf = (theme: string): Essential | undefined =>
  sheets.get(theme.replace("\u0441", "c").toLowerCase());
