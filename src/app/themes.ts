import type { Catalogue } from "../content/catalogue";
import CatalogueWorker from "../content/catalogueWorker?worker";
import { toTaggedSheet } from "../content/sheet";
import { VideoList } from "../content/VideoList";
import { toTaggedText } from "../mathtext/script";
import { create, element, setShown } from "../platform/page";
import { shareOnFacebook } from "./coachMenu";
import { EXAM_THEMES, type ExamTheme, TABS, type Tab } from "./examThemes";
import { showKeyPage } from "./keyboard";
import { mathTextControllerConversation } from "./mathTexts";
import { app } from "./mode";
import { showScreen, triggerModeWriting } from "./screens";
import { pressKeyRandom } from "./statement";

/** The exam theme that the pupil has chosen: none while he uses the solver alone. */
const chosenTheme = () => EXAM_THEMES.find(({ id }) => id === element("math_theme_select").value);

let catalogue: Catalogue | undefined;

/**
 * The texts of all themes, fetched when they are first asked for, and again after a failure. Browsers
 * never fetch a module again that has failed, but each worker has modules of its own.
 */
async function loadCatalogue(): Promise<Catalogue> {
  catalogue ??= await new Promise<Catalogue>((resolve, reject) => {
    const worker = new CatalogueWorker();
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = reject;
  });
  return catalogue;
}

/** What a tap on each tab of an exam theme shows. */
const tabScreens: Readonly<Record<Tab, () => void>> = {
  videos() {
    app.mode = "VIDEOS";
    showScreen("videos");
  },
  annales() {
    app.mode = "VIDEOS";
    showScreen("annales");
  },
  essential() {
    app.mode = "ESSENTIAL";
    showScreen("essential");
    showSheet();
  },
  freecalculus() {
    triggerModeWriting();
    app.canvasStatementTitle = "Tape la touche jaune, puis Ok vert";
    showKeyPage("simple");
    pressKeyRandom();
  },
};

/** The films of the chosen theme, by the tab that shows them. */
const films = {
  videos: new VideoList("videos_div", shareOnFacebook),
  annales: new VideoList("annales_div", shareOnFacebook),
};

/** Stops what plays, but for the films of a tab that stays. */
function stopFilms(staying?: Tab): void {
  for (const [tab, list] of Object.entries(films)) if (tab !== staying) list.stop();
}

export function chooseTab(chosen: Tab): void {
  stopFilms(chosen);
  tabScreens[chosen]();
  for (const tab of Object.keys(TABS)) {
    element(`${tab}_button_div`).className = tab === chosen ? "link_chosen" : "link_not_chosen";
  }
}

/** Makes the list of exam themes, and their tabs. */
export function buildThemeList(): void {
  const themes = create(
    "optgroup",
    { label: "BAC S France" },
    ...EXAM_THEMES.map(({ id, label }) => new Option(label, id)),
  );
  element("math_theme_select").append(new Option("Solveur Step-By-Step", "Welcome"), themes);
  for (const [tab, label] of Object.entries(TABS)) {
    element("theme_selected_tabs").append(create("button", { id: `${tab}_button_div` }, label));
  }
}

/** Opens the chosen exam theme with its lesson videos, or the solver alone. */
export function chooseMathTheme(): void {
  const theme = chosenTheme();
  setShown("theme_selected_tabs", theme !== undefined);
  if (!theme) {
    stopFilms();
    triggerModeWriting();
    return;
  }
  for (const tab of Object.keys(TABS)) {
    setShown(`${tab}_button_div`, theme.tabs.includes(tab as Tab));
  }
  chooseTab("videos");
  showFilms(theme);
}

/** The texts may come when the pupil has long chosen another theme. */
async function showFilms(theme: ExamTheme): Promise<void> {
  const lists = Object.values(films);
  for (const list of lists) list.say("Chargement des vidéos...");
  try {
    const { lessons, pastPaper } = (await loadCatalogue())[theme.id];
    if (theme !== chosenTheme()) return;
    films.videos.show(lessons);
    films.annales.show(pastPaper ? [pastPaper] : []);
  } catch (failure) {
    console.error(failure);
    if (theme !== chosenTheme()) return;
    for (const list of lists) {
      list.say("Les vidéos n'ont pas pu être chargées.", () => showFilms(theme));
    }
  }
}

const SHEET_FAILURE = "La fiche n'a pas pu être chargée. Touche « Essentiel » pour réessayer.";

/** Writes the chosen theme's sheet in the place of the wait sign, unless the pupil has left it. */
async function showSheet(): Promise<void> {
  const theme = chosenTheme()!;
  const text = await loadCatalogue().then(
    (catalogue) => toTaggedSheet(catalogue[theme.id].essential!),
    (failure) => {
      console.error(failure);
      return toTaggedText({ bubble: SHEET_FAILURE });
    },
  );
  if (theme !== chosenTheme() || element("interface").dataset.screen !== "essential") return;
  mathTextControllerConversation.resetText();
  mathTextControllerConversation.writeTaggedText(text);
  mathTextControllerConversation.updateModel();
  setShown("wait_image", false);
  setShown("canvas_table_div", true);
}
