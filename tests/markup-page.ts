import { html, render } from "lit-html";
import { markup } from "../client/scripts/formats/markup";

/** Draws a formatted text as a screen does and tells what became of it. */
const draw = (text: string): string => {
  render(html`${markup(text)}`, document.body);
  return document.body.innerHTML.replace(/<!--.*?-->/g, "");
};

declare global {
  var drawMarkup: typeof draw;
}

globalThis.drawMarkup = draw;
