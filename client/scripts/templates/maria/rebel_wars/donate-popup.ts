import { html } from "lit-html";
import type { Donation } from "../../../requests/replies/rebel-war";
import { tr } from "../../../texts";
import { button } from "../../parts/button";
import { money } from "../../parts/money";
import { popup } from "../../parts/popup";
import { sum } from "../../parts/sum";

export const donated = ({ zdAmount, zgAmount, zdBalance, zgBalance }: Donation) => [
  sum(tr("Dadizuro donated"), money(zdAmount, "zd")),
  sum(tr("Zgold donated"), money(zgAmount, "zg", 2)),
  sum(tr("Rebel war balance"), html`${money(zdBalance, "zd")} / ${money(zgBalance, "zg", 2)}`),
];

export const donatePopup = (donation: Donation) =>
  popup({
    title: tr("Donate result"),
    content: donated(donation),
    actions: button({ hook: "js-close", text: tr("Ok") }),
  });
