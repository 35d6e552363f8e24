import type { Bonus } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { offers } from "../parts/gains";
import { popup } from "../parts/popup";
import { bonusGain } from "./bonus-gain";

/** Only whoever was refused an award needs a way out: all others would throw theirs away. */
export const levelUpAdditionBonuses = (
  bonuses: Readonly<Record<string, Bonus>>,
  wasRefused = false,
) =>
  popup({
    title: tr("Select additional award"),
    content: offers(Object.values(bonuses).map((bonus) => bonusGain(bonus, "js-select-bonus"))),
    actions: wasRefused
      ? button({ hook: "js-back", text: tr("Close"), kind: "secondary" })
      : undefined,
  });
