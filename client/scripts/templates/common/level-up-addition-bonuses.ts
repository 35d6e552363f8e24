import type { Bonus } from "../../requests/bonuses";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { popup } from "../parts/popup";
import { bonusRow } from "./bonus-row";

export const levelUpAdditionBonuses = (bonuses: Readonly<Record<string, Bonus>>) =>
  popup({
    title: tr("Select additional award"),
    content: card(Object.values(bonuses).map((bonus) => bonusRow(bonus, "js-select-bonus"))),
  });
