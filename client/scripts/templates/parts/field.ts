import { html, nothing } from "lit-html";
import { attributes } from "./attributes";
import type { Content } from "./content";

interface Field {
  readonly label: Content;
  /** Attributes of the input: name, type, value, maxlength and their like. */
  readonly input: Readonly<Record<string, string | number | boolean | undefined>>;
  readonly hook?: string;
  readonly hint?: Content;
  /** Why what was typed can't be taken. */
  readonly error?: Content;
}

export const field = ({ label, input, hook = "", hint, error }: Field) => html`
  <label class="c-field ${error ? "c-field--wrong" : ""}">
    <span class="c-field__label">${label}</span>
    <input class="c-field__input ${hook}" ${attributes(input)} />
    ${error ? html`<span class="c-field__error" role="alert">${error}</span>` : nothing}
    ${hint ? html`<span class="c-field__hint">${hint}</span>` : nothing}
  </label>
`;
