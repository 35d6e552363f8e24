import { html } from "lit-html";
import { popup } from "../parts/popup";
import { selectList } from "./select-list";

export interface Values {
  /** The titles by their values. */
  readonly values: Readonly<Record<string, string>>;
  readonly selected?: string | number;
}

export const simpleSelectDialog = ({ values, selected }: Values) =>
  popup({
    hook: "js-select-popup",
    content: html`
      <div class="js-select-popup-elements">
        ${selectList(
          "js-custom-select",
          Object.entries(values).map(([id, title]) => ({
            id,
            title: html`<span id="js-select-item-${id}">${title}</span>`,
          })),
          selected,
        )}
      </div>
    `,
  });
