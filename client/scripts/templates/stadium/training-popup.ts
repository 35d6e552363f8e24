/*
 * Builds the popup for a finished training, with the gain in the skill first and the general
 * experience after it. It reads the practice report from the same kind of reply that gives the
 * injury popup its effect.
 */
import { actionPicture } from "../../formats/pictures";
import type { Trained } from "../../requests/replies/stadium";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { gains } from "../parts/gains";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { section } from "../parts/section";

/**
 * Both buttons leave the popup in different ways: "Well done" carries `reset-energy` as data,
 * while "Repeat" carries none.
 */
export const trainingPopup = ({ practice_report: report }: Trained) =>
  rewardPopup({
    sun: picture({ src: actionPicture("strength"), size: 112 }),
    title: tr("You've trained"),
    content: section(
      tr("You get"),
      gains([
        {
          src: actionPicture("strength"),
          name: tr("Sports experience"),
          amount: `+${report.skill_exp}`,
          figure: "profile",
          isMain: true,
        },
        {
          src: actionPicture("experience"),
          name: tr("Experience"),
          amount: `+${report.experience}`,
          figure: "experience",
        },
      ]),
    ),
    actions: [
      button({ hook: "js-repeat", text: tr("Repeat"), kind: "secondary" }),
      button({ hook: "js-back", text: tr("Well done"), data: { "reset-energy": 1 } }),
    ],
  });
