import { html, nothing } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { icon } from "./icon";

interface Fold {
  readonly title: Content;
  /** How much there is inside. */
  readonly count?: number | undefined;
  /** The hook classes of its taps; the screen keeps whether it is open. */
  readonly hook: string;
  readonly data?: Data | undefined;
  readonly isOpen: boolean;
  /** Panels and rows; it shows only while the fold is open. */
  readonly content: () => Content;
}

/** A line of a card that a tap opens and closes. */
export const fold = ({ title, count, hook, data: values, isOpen, content }: Fold) => html`
  <button
    type="button"
    class="c-panel ${hook}"
    aria-expanded=${isOpen ? "true" : "false"}
    ${data(values)}
  >
    <span class="c-row">
      <span class="c-row__texts c-row__title">
        ${title}${count === undefined ? nothing : html` <span class="c-title__count">(${count})</span>`}
      </span>
      ${icon(isOpen ? "up-arrow" : "down-arrow")}
    </span>
  </button>
  ${isOpen ? html`<div class="c-fold">${content()}</div>` : nothing}
`;
