/*
 * Builds the popup that reports one catch, with the fish and two kinds of experience as gains, and
 * buttons to repeat or to finish. The number of fish alone picks the kind of popup: 0 gives
 * "nothing", 1 or more gives "gain", while the rows stay the same.
 */
import { actionPicture } from "../../formats/pictures";
import type { Fished } from "../../requests/replies/port";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { gains } from "../parts/gains";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { section } from "../parts/section";

/**
 * Both kinds of experience get their plus sign here, so 5 reads "+5"; the number of fish goes in
 * bare.
 */
export const fishingPopup = ({ fish_count, experience, fishing_exp }: Fished["fishing_report"]) =>
  rewardPopup({
    kind: fish_count > 0 ? "gain" : "nothing",
    sun: picture({ src: "./images/port/catch.png", size: 112 }),
    title: tr("Good catch!"),
    content: section(
      tr("You get"),
      gains([
        { src: "./images/port/fish.png", name: tr("Fish"), amount: fish_count, isMain: true },
        {
          src: actionPicture("experience"),
          name: tr("Experience"),
          amount: `+${experience}`,
          figure: "experience",
        },
        {
          src: actionPicture("profession"),
          name: tr("Experience in Fishing"),
          amount: `+${fishing_exp}`,
          figure: "profile",
        },
      ]),
    ),
    actions: [
      button({ hook: "js-repeat", text: tr("Repeat"), kind: "secondary" }),
      button({ hook: "js-back js-tutor-eat", text: tr("Well done") }),
    ],
  });
