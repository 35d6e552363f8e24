import { html } from "lit-html";
import { money, priced } from "./money";

interface Balance {
  readonly zd: number;
  readonly zg: number;
}

/** All the money that somebody has, as the most important thing of its card. */
export const balance = ({ zd, zg }: Balance) => html`
  <div class="c-balance js-currency-wrap">
    ${money(zd, "zd", 2)}
    ${priced(html`<span class="js-currency-zg">${zg}</span>`, "zg")}
  </div>
`;
