import { html } from "lit-html";
import { actions } from "./actions";
import { card, panel } from "./card";
import type { Content } from "./content";
import { itemGrid } from "./item-tile";
import { row } from "./row";
import { section } from "./section";

// The blocks of a screen whose texts and pictures are still on their way: grey shapes lie in the real
// blocks, and so have their size.

/** In the place of a text; `width` in percent of its line. */
export const textBone = (width: number) =>
  html`<i class="c-bone c-bone--text" style="width: ${width}%"></i>`;

/** In the place of a picture that is so many pixels wide. */
export const pictureBone = (size = 48, height = size) =>
  html`<i class="c-bone" style="width: ${size}px; height: ${height}px"></i>`;

/** Texts of one length would look like a pattern. */
const widths = [72, 56, 64, 80, 48];

const many = (count: number, bone: (width: number) => Content) =>
  Array.from({ length: count }, (_, index) => bone(widths[index % widths.length] ?? 0));

interface Rows {
  readonly picture?: number;
  readonly hasText?: boolean;
}

/** Rows for the card of a list. */
export const rowBones = (count: number, { picture, hasText = true }: Rows = {}) =>
  many(count, (width) =>
    row({
      title: textBone(width),
      ...(picture && { picture: pictureBone(picture) }),
      ...(hasText && { text: textBone(width / 2) }),
    }),
  );

/** Tiles for the grid of a backpack or a storage. */
export const itemBones = (count: number) =>
  itemGrid(Array.from({ length: count }, () => html`<i class="c-item c-bone"></i>`));

export const fieldBone = () => html`<i class="c-bone c-field__input"></i>`;

export const buttonBones = (count = 1) =>
  actions(Array.from({ length: count }, () => html`<i class="c-bone c-btn"></i>`));

/** A list under its title. */
export const listBones = (count: number, rows?: Rows) =>
  section(textBone(30), card(rowBones(count, rows)));

/** What stands for a screen that says nothing more of itself. */
export const screenBones = () => html`
  ${card(panel([textBone(45), buttonBones()]))} ${card(rowBones(4, { picture: 48 }))}
`;
