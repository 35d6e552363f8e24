/*
 * Builds the reward popup that shows what a player gets for registering, with one button to accept
 * it.
 */
import type { Bonus } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { gains } from "../parts/gains";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { section } from "../parts/section";
import { bonusGain } from "./bonus-gain";

interface Shown {
  readonly bonuses: Readonly<Record<string, Bonus>>;
}

/**
 * The arrow around `bonusGain` matters: passed to `map` directly, it would receive the index as
 * its second argument, which is the hook.
 */
export const registrationBonus = ({ bonuses }: Shown) =>
  rewardPopup({
    sun: picture({ src: "./images/menu/avatar.png", size: 112 }),
    title: tr("Registration bonus"),
    content: section(tr("You get"), gains(Object.values(bonuses).map((bonus) => bonusGain(bonus)))),
    actions: button({ hook: "js-apply", text: tr("Well done") }),
  });
