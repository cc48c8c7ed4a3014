// Sets the maths in the texts of the page by the app's own writer.
import "@fontsource/hammersmith-one/index.css";
import { maths } from "../src/content/maths";
import { bindBlanks } from "../src/mathtext/script";

const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
const found = [];
// The nodes are gathered before any is replaced, since replacing the walker's current node would
// take it out of the page and end the walk early.
while (texts.nextNode()) found.push(texts.currentNode);
for (const text of found) text.replaceWith(...maths(bindBlanks(text.data)));

for (const system of document.querySelectorAll(".system")) {
  system.insertAdjacentHTML(
    "beforeend",
    `<svg viewBox="0 0 10 100" preserveAspectRatio="none">
      <path vector-effect="non-scaling-stroke" d="M9 1Q5 1 5 10V40Q5 50 1 50Q5 50 5 60V90Q5 99 9 99" />
    </svg>`,
  );
}

// Waiting for the fonts before raising the flag keeps fallback letters out of the pictures.
await document.fonts.ready;
document.body.dataset.ready = "";
