import { html, render } from "lit-html";
import { articleMarkup, markup } from "../client/scripts/formats/markup";

/** Draws a formatted text as a screen does and tells what became of it. */
const draw = (text: string, isArticle = false): string => {
  render(html`${isArticle ? articleMarkup(text) : markup(text)}`, document.body);
  return document.body.innerHTML.replace(/<!--.*?-->/g, "");
};

declare global {
  var drawMarkup: typeof draw;
}

globalThis.drawMarkup = draw;
