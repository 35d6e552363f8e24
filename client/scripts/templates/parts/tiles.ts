import { html, nothing } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { icon } from "./icon";

interface Tile {
  readonly picture: Content;
  readonly text?: Content;
  /** With a hook the tile is a button. */
  readonly hook?: string;
  readonly data?: Data;
  readonly isDone?: boolean;
}

const tile = ({ picture, text, hook, data: values, isDone }: Tile) => {
  const content = html`
    ${picture} ${isDone ? icon("check-green") : nothing}
    <span class="c-tile__text">${text}</span>
  `;
  const name = `c-tile ${isDone ? "c-tile--done" : ""}`;
  return hook
    ? html`<button type="button" class="${name} ${hook}" ${data(values)}>${content}</button>`
    : html`<div class=${name}>${content}</div>`;
};

/** Pictures side by side, each with a few words below it. */
export const tiles = (all: readonly Tile[]) => html`<div class="c-tiles">${all.map(tile)}</div>`;
