import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { priced } from "../parts/money";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";

export interface Cost {
  readonly price: number;
  readonly currency: string;
}

/** Says nothing where the server has not told the price. */
export const procedureCosts = (cost: Cost | undefined) =>
  cost && row({ title: tr("The procedure costs"), value: priced(cost.price, cost.currency) });

/** What a proposal consists of, above the button that makes it. */
export const proposalForm = (content: Content) => [
  content,
  screenFooter(button({ hook: "js-propose", text: tr("Make a suggestion"), isBig: true })),
];
