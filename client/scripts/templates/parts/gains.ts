import { html, nothing } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { picture } from "./picture";

/** The places of the status header to which gains fly up. */
export type Figure = "zd" | "zg" | "health" | "energy" | "experience" | "profile";

const pictured: Readonly<Record<string, Figure>> = {
  money: "zd",
  zgold: "zg",
  energy: "energy",
  experience: "experience",
};

/** Where something goes that the game server tells only with its picture: what isn't counted is a thing. */
export const figureOf = (image: string): Figure =>
  pictured[/(\w+)\.\w+$/.exec(image)?.[1] ?? ""] ?? "profile";

export interface Gain {
  /** The address of its picture. */
  readonly src: string;
  readonly name: Content;
  /** With its sign: "+54". */
  readonly amount?: Content;
  readonly isLoss?: boolean;
  /** What it was all for: it has a line of its own. */
  readonly isMain?: boolean;
  /** Where it goes; what the player hasn't got yet goes nowhere. */
  readonly figure?: Figure | undefined;
  /** With a hook the tile is a button. */
  readonly hook?: string;
  readonly data?: Data;
}

function tile(gain: Gain, index: number) {
  const { src, name, amount, isLoss, isMain, figure, hook, data: values } = gain;
  const className = `c-gain ${isLoss ? "c-gain--loss" : ""} ${isMain ? "c-gain--main" : ""}`;
  const order = `--nth: ${index}`;
  const all = data({ ...values, figure });
  const content = html`
    ${picture({ src, size: 48 })}
    ${amount === undefined ? nothing : html`<strong>${amount}</strong>`}
    <span>${name}</span>
  `;
  return hook
    ? html`<button type="button" class="${className} ${hook}" style=${order} ${all}>${content}</button>`
    : html`<div class=${className} style=${order} ${all}>${content}</div>`;
}

/** What was won or lost, as tiles that land one after the other. */
export const gains = (all: readonly Gain[]) => html`<div class="c-gains">${all.map(tile)}</div>`;

/** Tiles of which the player may choose: nothing of theirs is on its way yet. */
export const offers = (all: readonly Gain[]) => gains(all.map(({ figure: _, ...offer }) => offer));
