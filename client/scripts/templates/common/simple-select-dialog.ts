import { html, nothing } from "lit-html";
import { guard } from "lit-html/directives/guard.js";
import { icon } from "../parts/icon";
import { popup } from "../parts/popup";

export interface Values {
  /** The titles by their values. */
  readonly values: Readonly<Record<string, string>>;
  readonly selected?: string | number;
}

interface Shown extends Values {
  /** So many parts of a long list are drawn to either side of the selected row. */
  readonly reach?: number;
}

/** So many rows are drawn and laid out together. */
export const rowsPerPart = 20;

const sign = icon("check-green");

/** There may be a thousand of them: each is a single template. */
const row = (id: string, title: string, isSelected: boolean) => html`
  <button
    type="button"
    class="c-panel js-custom-select"
    data-id=${id}
    aria-current=${isSelected ? "true" : nothing}
  ><span id="js-select-item-${id}">${title}</span> ${isSelected ? sign : nothing}</button>
`;

export function simpleSelectDialog({ values, selected, reach = Number.POSITIVE_INFINITY }: Shown) {
  const rows = Object.entries(values);
  const start = rows.findIndex(([id]) => id === String(selected)) / rowsPerPart;
  const parts = Array.from({ length: Math.ceil(rows.length / rowsPerPart) }, (_, index) => {
    const isDrawn = Math.abs(index - start) <= reach;
    const part = rows.slice(index * rowsPerPart, (index + 1) * rowsPerPart);
    const draw = () => part.map(([id, title]) => row(id, title, id === String(selected)));
    return html`<div class="c-choices">${guard([isDrawn], () => (isDrawn ? draw() : nothing))}</div>`;
  });
  return popup({
    hook: "js-select-popup",
    content: html`<div class="c-card js-select-popup-elements">${parts}</div>`,
  });
}
