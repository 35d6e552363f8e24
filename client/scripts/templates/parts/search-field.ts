import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { icon } from "./icon";

interface SearchField {
  /** What can be looked for; it stands in the field until the player types. */
  readonly label: string;
  readonly hook: string;
  /** For one that stands in a form. */
  readonly name?: string;
}

/** A field tells of its change when it is left, unless it stands in a form. */
function search({ currentTarget }: Event) {
  const input = (currentTarget as Element).parentElement?.querySelector("input");
  if (!input?.value) input?.focus();
  else if (input.form) input.form.requestSubmit();
  else input.blur();
}

/** Narrows or fills the list below it. */
export const searchField = ({ label, hook, name }: SearchField) => html`
  <div class="c-search">
    <input
      type="search"
      name=${name ?? nothing}
      class="c-field__input ${hook}"
      placeholder=${label}
      aria-label=${label}
      autocomplete="off"
      enterkeyhint="search"
    />
    <button type="button" class="c-search__button" aria-label=${tr("Search")} @click=${search}>
      ${icon("search")}
    </button>
  </div>
`;
