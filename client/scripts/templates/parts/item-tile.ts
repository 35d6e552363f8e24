import { html, nothing } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { type IconName, icon } from "./icon";
import { picture } from "./picture";

/** The sign that tells each state apart; what is broken has a crack. */
const signs = {
  chosen: "check-green",
  worn: "t-shirt",
  broken: undefined,
  warning: "exclaim",
  locked: "lock",
} as const satisfies Readonly<Record<string, IconName | undefined>>;

export interface Item {
  /** The address of its picture. */
  readonly src: string;
  readonly name: string;
  /** How many there are; none where that goes without saying. */
  readonly count?: Content;
  readonly state?: keyof typeof signs | undefined;
  /** With a hook the tile is a button. */
  readonly hook?: string;
  readonly data?: Data;
}

/** A thing that one can own: its picture, and how many there are of it. */
export function itemTile({ src, name, count, state, hook, data: values }: Item) {
  const sign = state && signs[state];
  const className = `c-item ${state ? `c-item--${state}` : ""}`;
  const content = html`
    ${picture({ src, alt: name, size: 64 })}
    ${count === undefined ? nothing : html`<span class="c-item__count">${count}</span>`}
    ${sign ? html`<span class="c-item__sign">${icon(sign)}</span>` : nothing}
  `;
  return hook
    ? html`
      <button
        type="button"
        class="${className} ${hook}"
        aria-pressed=${state === "chosen" ? "true" : nothing}
        ${data(values)}
      >
        ${content}
      </button>
    `
    : html`<span class=${className} ${data(values)}>${content}</span>`;
}

/** A place for a thing that is not there, with a sign where one can come. */
export const emptyTile = (sign: Content = nothing) =>
  html`<span class="c-item c-item--empty">${sign}</span>`;

interface AddTile {
  /** What a tap on it adds, for those who can't see it. */
  readonly label: string;
  readonly hook: string;
  readonly data?: Data;
}

export const addTile = ({ label, hook, data: values }: AddTile) => html`
  <button type="button" class="c-item c-item--add ${hook}" aria-label=${label} ${data(values)}>
    ${icon("add-amount")}
  </button>
`;

/** Tiles in rows of five or more; of so many `places`, those without a tile show empty. */
export const itemGrid = (tiles: readonly Content[], places = 0) => html`
  <div class="c-items">
    ${tiles} ${Array.from({ length: Math.max(0, places - tiles.length) }, () => emptyTile())}
  </div>
`;
