import type { Essential, Film, Lesson } from "./theme";

/** What an exam theme holds for revision. */
export interface Theme {
  readonly essential?: Essential;
  readonly lessons: readonly Lesson[];
  readonly pastPaper?: Film;
}

/** By file name: the files leave out the "BACS_" of their theme's id. */
function byName<Content>(files: Record<string, Record<string, Content>>): Map<string, Content> {
  const entries = Object.entries(files).map(([path, file]): [string, Content] => {
    const name = path.replace(/.*\/|\.ts$/g, "");
    return [name.toLowerCase(), file[name]];
  });
  return new Map(entries);
}

const essentials = byName(
  import.meta.glob<Record<string, Essential>>("./essentials/*.ts", { eager: true }),
);
const lessons = byName(
  import.meta.glob<Record<string, Lesson[]>>("./lessons/*.ts", { eager: true }),
);

export function themeOf(id: string): Theme {
  const name = id.replace("\u0441", "c").replace("BACS_", "").toLowerCase();
  return { essential: essentials.get(name), lessons: lessons.get(name) ?? [] };
}
