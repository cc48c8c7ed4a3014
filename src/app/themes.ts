import type { ThemeId } from "../content/catalogue";
import { loadCatalogue } from "../content/revision";
import { VideoList } from "../content/VideoList";
import { element, setShown } from "../platform/page";
import { shareOnFacebook } from "./coachMenu";
import { EXAM_THEMES, TABS, type Tab } from "./examThemes";
import { app, MODE_TYPE } from "./mode";
import { showScreen, triggerModeWriting } from "./screens";
import { pressKeyRandom } from "./statement";

/** What a tap on each tab of an exam theme shows. */
const tabScreens: Readonly<Record<Tab, () => void>> = {
  videos() {
    app.MODE = MODE_TYPE.VIDEOS;
    showScreen("videos");
  },
  annales() {
    app.MODE = MODE_TYPE.VIDEOS;
    showScreen("annales");
  },
  essential() {
    app.MODE = MODE_TYPE.ESSENTIAL_LOADING;
    showScreen("essential");
    loadCatalogue().catch(console.error);
  },
  freecalculus() {
    triggerModeWriting();
    app.CANVAS_STATEMENT_TITLE = "Tape la touche jaune, puis Ok vert";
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
  const themes = document.createElement("optgroup");
  themes.label = "BAC S France";
  themes.append(...EXAM_THEMES.map(({ id, label }) => new Option(label, id)));
  element("math_theme_select").append(new Option("Solveur Step-By-Step", "Welcome"), themes);
  for (const [tab, label] of Object.entries(TABS)) {
    const button = document.createElement("button");
    button.id = `${tab}_button_div`;
    button.textContent = label;
    element("theme_selected_tabs").append(button);
  }
}

/** Opens the chosen exam theme with its lesson videos, or the solver alone. */
export function chooseMathTheme(): void {
  const chosen = element("math_theme_select").value;
  const theme = EXAM_THEMES.find(({ id }) => id === chosen);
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
  showFilms(theme.id);
}

/** The texts may come when the pupil has long chosen another theme. */
async function showFilms(theme: ThemeId): Promise<void> {
  const lists = Object.values(films);
  const isChosen = () => element("math_theme_select").value === theme;
  for (const list of lists) list.say("Chargement des vidéos...");
  try {
    const { lessons, pastPaper } = (await loadCatalogue())[theme];
    if (!isChosen()) return;
    films.videos.show(lessons);
    films.annales.show(pastPaper ? [pastPaper] : []);
  } catch (failure) {
    console.error(failure);
    if (!isChosen()) return;
    for (const list of lists) {
      list.say("Les vidéos n'ont pas pu être chargées.", () => showFilms(theme));
    }
  }
}
