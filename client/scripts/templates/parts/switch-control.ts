import { html } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";

interface Switch {
  readonly hook: string;
  readonly text: Content;
  readonly on: boolean;
  readonly disabled?: boolean;
  readonly data?: Data;
}

/** A line that is switched on and off by a tap anywhere on it. */
export const switchControl = ({ hook, text, on, disabled, data: values }: Switch) => html`
  <button
    type="button"
    class="o-switcher ${hook}"
    role="switch"
    aria-checked=${on ? "true" : "false"}
    ?disabled=${disabled}
    ${data(values)}
  >
    <span class="o-switcher__text">${text}</span>
    <span class="o-switcher__track"></span>
  </button>
`;
