import { html } from "lit-html";
import { tr } from "../../../texts";
import type { Content } from "../../parts/content";
import { fold } from "../../parts/fold";
import { accountantPanel } from "./accountant";
import type { Bots } from "./bot-panel";
import { logisticianPanel } from "./logistician";

/** Whose panel is open. */
export interface OpenBots {
  readonly logistician: boolean;
  readonly accountant: boolean;
}

/** The helpers that a corporation can hire for one of its companies; they stand in a card. */
export const companyBots = (bots: Bots & { readonly open: OpenBots }): Content => [
  fold({
    title: tr("Hire logistician"),
    hook: "js-logistican-switcher",
    isOpen: bots.open.logistician,
    content: () => html`<div class="js-logistican">${logisticianPanel(bots)}</div>`,
  }),
  fold({
    title: tr("Hire accountant"),
    hook: "js-accountant-switcher",
    isOpen: bots.open.accountant,
    content: () => html`<div class="js-accountant">${accountantPanel(bots)}</div>`,
  }),
];
