import { html } from "lit-html";
import { soldBy } from "../../models/money-lots";
import { tr } from "../../texts";
import { priced, shortMoney } from "../parts/money";

interface Rate {
  readonly currency_type: number;
  readonly price: number;
}

/** The rate of a lot; it begins with what the player gets: the buyer of a lot, or its seller. */
export function exchangeRate({ currency_type, price }: Rate, player: "buyer" | "seller") {
  const dollars = shortMoney(price, "zd", 2);
  const gold = priced("1", "zg");
  const getsGold = (soldBy({ currency_type }) === "zg") === (player === "buyer");
  const rate = getsGold
    ? html`<small>${gold} ${tr("currency:for")}</small> ${dollars}`
    : html`${dollars} <small>${tr("currency:for")} ${gold}</small>`;
  return html`<span class="c-price c-price--rate">${rate}</span>`;
}
