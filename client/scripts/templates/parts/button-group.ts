import { html, nothing } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";

interface Choice {
  readonly value: string | number;
  readonly text: Content;
  /** What it is called where the text is only a sign. */
  readonly name?: string;
  readonly disabled?: boolean;
  readonly hook?: string;
  readonly data?: Data;
}

interface ButtonGroup {
  /** What is chosen here, for those who can't see it. */
  readonly label: string;
  readonly hook: string;
  readonly selected: Choice["value"] | undefined;
  readonly choices: readonly Choice[];
}

/** A choice of a few values that are all in view; a tap finds its value in `data-value`. */
export const buttonGroup = ({ label, hook, selected, choices }: ButtonGroup) => html`
  <div class="c-btn-group" role="group" aria-label=${label}>
    ${choices.map(
      ({ value, text, name, disabled, hook: own = "", data: values }) => html`
        <button
          type="button"
          class="c-btn-group__button ${hook} ${own}"
          data-value=${value}
          ?disabled=${disabled}
          aria-label=${name ?? nothing}
          aria-pressed=${value === selected ? "true" : "false"}
          ${data(values)}
        >
          ${text}
        </button>
      `,
    )}
  </div>
`;
