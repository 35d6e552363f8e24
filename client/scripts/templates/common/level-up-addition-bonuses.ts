import type { Bonus } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { popup } from "../parts/popup";
import { bonusRow } from "./bonus-row";

/** Only whoever was refused an award needs a way out: all others would throw theirs away. */
export const levelUpAdditionBonuses = (
  bonuses: Readonly<Record<string, Bonus>>,
  wasRefused = false,
) =>
  popup({
    title: tr("Select additional award"),
    content: card(Object.values(bonuses).map((bonus) => bonusRow(bonus, "js-select-bonus"))),
    actions: wasRefused
      ? button({ hook: "js-back", text: tr("Close"), kind: "secondary" })
      : undefined,
  });
