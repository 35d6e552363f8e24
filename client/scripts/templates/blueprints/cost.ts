import { html } from "lit-html";
import { formatNumber } from "../../formats/numbers";
import type { Cost } from "../../models/blueprints/values";
import { icon } from "../parts/icon";
import { priced } from "../parts/money";

/** With all its decimals; what costs nothing has none. */
export const inFull = (amount: number) => (amount ? formatNumber(amount, 2) : 0);

export const points = (amount: number | string) =>
  html`<span class="c-money">${icon("gear")}${amount}</span>`;

/** A production point of the game server is the fifth part of one that players count. */
export const pointsToMake = ({ productionPoints }: Pick<Cost, "productionPoints">) =>
  points(inFull(productionPoints * 0.2));

export const cost = (one: Cost) => html`${pointsToMake(one)} ${priced(inFull(one.price), "zd")}`;
