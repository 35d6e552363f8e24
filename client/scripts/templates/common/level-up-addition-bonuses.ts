/*
 * Offers a choice of extra awards, each hooked to `js-select-bonus`; unless `canLeave` is set, the
 * popup is given no button to close it.
 */
import type { Bonus } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { offers } from "../parts/gains";
import { popup } from "../parts/popup";
import { bonusGain } from "./bonus-gain";

/**
 * Takes the bonuses in the order of the record and drops its keys.
 */
export const levelUpAdditionBonuses = (
  bonuses: Readonly<Record<string, Bonus>>,
  canLeave = false,
) =>
  popup({
    title: tr("Select additional award"),
    content: offers(Object.values(bonuses).map((bonus) => bonusGain(bonus, "js-select-bonus"))),
    actions: canLeave
      ? button({ hook: "js-back", text: tr("Close"), kind: "secondary" })
      : undefined,
  });
