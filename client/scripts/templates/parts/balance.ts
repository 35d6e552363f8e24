import { html } from "lit-html";
import type { Content } from "./content";
import { money } from "./money";

interface Balance {
  readonly zd: number;
  /** As `money` or `priced` show it; missing for whoever has no gold. */
  readonly zg?: Content;
  /** True: something waits for money. */
  readonly isShort?: boolean;
}

/** All the money that somebody has, as the most important thing of its card. */
export const balance = ({ zd, zg, isShort }: Balance) => html`
  <div class="c-balance js-currency-wrap ${isShort ? "c-balance--short" : ""}">
    ${money(zd, "zd", 2)} ${zg}
  </div>
`;
