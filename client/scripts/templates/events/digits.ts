import { html } from "lit-html";

/** A score as boards show it: one box for each digit. */
export const digits = (value: number) => html`
  <span class="c-digits" role="img" aria-label=${Math.floor(value)}>
    ${[...String(Math.floor(value))].map((digit) => html`<i>${digit}</i>`)}
  </span>
`;
