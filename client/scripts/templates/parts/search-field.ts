import { html, noChange, nothing } from "lit-html";
import { tr } from "../../texts";
import { icon } from "./icon";

interface SearchField {
  /** What can be looked for; it stands in the field until the player types. */
  readonly label: string;
  readonly hook: string;
  /** For one that stands in a form. */
  readonly name?: string;
  /** What was looked for, until the player types something else. */
  readonly value?: string | undefined;
  /** True: one or two letters find nobody, and the field says so. */
  readonly needsThreeLetters?: boolean;
}

/** A field tells of its change when it is left, unless it stands in a form. */
function search({ currentTarget }: Event) {
  const input = (currentTarget as Element).parentElement?.querySelector("input");
  if (!input?.value) input?.focus();
  else if (input.form) input.form.requestSubmit();
  else input.blur();
}

/** Narrows or fills the list below it. */
export const searchField = ({ label, hook, name, value, needsThreeLetters }: SearchField) => html`
  <div class="c-search">
    <input
      type="search"
      name=${name ?? nothing}
      .value=${value ?? noChange}
      class="c-field__input ${hook}"
      placeholder=${label}
      aria-label=${label}
      autocomplete="off"
      enterkeyhint="search"
      pattern=${needsThreeLetters ? "\\s*\\S.+\\S\\s*" : nothing}
    />
    ${
      needsThreeLetters
        ? html`<span class="c-search__hint" role="status">${tr("Type at least 3 letters")}</span>`
        : nothing
    }
    <button type="button" class="c-search__button" aria-label=${tr("Search")} @click=${search}>
      ${icon("search")}
    </button>
  </div>
`;
