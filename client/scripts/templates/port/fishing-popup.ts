import type { Fished } from "../../requests/replies/port";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { picture } from "../parts/picture";
import { gains, rewardPopup } from "../parts/reward";
import { section } from "../parts/section";

const sign = (name: string) => `./images/icons/action/${name}.png`;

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
          src: sign("experience"),
          name: tr("Experience"),
          amount: `+${experience}`,
          figure: "experience",
        },
        {
          src: sign("profession"),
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
