import { html, nothing } from "lit-html";
import { icon } from "./icon";

interface SearchField {
  /** What can be looked for; it stands in the field until the player types. */
  readonly label: string;
  readonly hook: string;
  /** For one that stands in a form. */
  readonly name?: string;
}

/** Narrows or fills the list below it. */
export const searchField = ({ label, hook, name }: SearchField) => html`
  <label class="c-search">
    ${icon("search")}
    <input
      type="search"
      name=${name ?? nothing}
      class="c-field__input ${hook}"
      placeholder=${label}
      aria-label=${label}
      autocomplete="off"
      enterkeyhint="search"
    />
  </label>
`;
