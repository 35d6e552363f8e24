import type { Bonus } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { section } from "../parts/section";
import { bonusRow } from "./bonus-row";

interface Shown {
  readonly bonuses: Readonly<Record<string, Bonus>>;
  readonly busy: string | undefined;
}

export const registrationBonus = ({ bonuses, busy }: Shown) =>
  popup({
    icon: picture({ src: "./images/menu/avatar.png", size: 96 }),
    title: tr("Registration bonus"),
    content: section(tr("You get"), card(Object.values(bonuses).map((bonus) => bonusRow(bonus)))),
    actions: button({ hook: "js-apply", text: tr("Well done"), busy }),
  });
