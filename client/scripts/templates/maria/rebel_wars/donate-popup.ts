/*
 * Builds the popup with the result of a donation to a rebel war: what was given in each currency,
 * then what the war now holds. donated() makes the rows apart from the popup, so the agitation
 * popup can show the same ones above its own.
 */
import { html } from "lit-html";
import type { Donation } from "../../../requests/replies/rebel-war";
import { tr } from "../../../texts";
import { button } from "../../parts/button";
import { shortMoney } from "../../parts/money";
import { popup } from "../../parts/popup";
import { sum } from "../../parts/sum";

/** Gold has cents, and nothing is just that. */
const gold = (amount: number) => shortMoney(amount, "zg", amount ? 2 : 0);

/**
 * Sums of 0 are listed too, so a gift in one currency still has a row for the other.
 */
export const donated = ({ zdAmount, zgAmount, zdBalance, zgBalance }: Donation) => [
  sum(tr("Dadizuro donated"), shortMoney(zdAmount, "zd")),
  sum(tr("Zgold donated"), gold(zgAmount)),
  sum(tr("Rebel war balance"), html`${shortMoney(zdBalance, "zd")} / ${gold(zgBalance)}`),
];

export const donatePopup = (donation: Donation) =>
  popup({
    title: tr("Donate result"),
    content: donated(donation),
    actions: button({ hook: "js-close", text: tr("Ok") }),
  });
