/*
 * Builds the reward popup shown after work, with the salary and both kinds of experience as gains
 * and the day's total of production points below them. From here the player can open the details,
 * repeat the work or go back. Going back carries a reset-energy mark in the button's data, which
 * repeating does not.
 */
import { html } from "lit-html";
import { round } from "../../formats/numbers";
import { actionPicture } from "../../formats/pictures";
import { exclaimed } from "../../formats/punctuation";
import type { WorkDone } from "../../requests/work";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { boldCount } from "../parts/filled";
import { type Gain, gains } from "../parts/gains";
import { message } from "../parts/message";
import { currencyName } from "../parts/money";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { section } from "../parts/section";

/**
 * Made only for a salary above 0. It is the one gain marked as main, and its sum is shown without
 * decimals, unlike the experience, which is printed just as it arrives.
 */
const salary = ({ salary: amount }: WorkDone["short_work_report"]): Gain => ({
  src: actionPicture("money"),
  name: currencyName("zd"),
  amount: `+${round(amount, 0)}`,
  figure: "zd",
  isMain: true,
});

/**
 * The test for the salary uses the sum before rounding, so even a small fraction above 0 gets its
 * tile. At exactly 0 the spread adds nothing, and the gains begin with the experience.
 */
export const jobDone = (done: WorkDone["short_work_report"]) =>
  rewardPopup({
    sun: picture({ src: actionPicture("pay"), size: 112 }),
    title: exclaimed(tr("Good job")),
    content: [
      section(
        tr("You get"),
        gains([
          // Nobody pays owners for the work at their own companies.
          ...(done.salary > 0 ? [salary(done)] : []),
          {
            src: actionPicture("experience"),
            name: tr("Experience"),
            amount: `+${done.exp}`,
            figure: "experience",
          },
          {
            src: actionPicture("profession"),
            name: tr("The experience in the profession"),
            amount: `+${done.profession_exp}`,
            figure: "profile",
          },
        ]),
      ),
      message(html`
        ${tr("Your total contribution for today")}
        ${boldCount(round(done.today_production_points, 0), "{count} production points")}
      `),
      html`<button type="button" class="c-link c-center js-goto-details">${tr("Read more")}</button>`,
    ],
    actions: [
      button({ hook: "js-repeat", text: tr("Repeat"), kind: "secondary" }),
      button({ hook: "js-back", text: tr("Well done"), data: { "reset-energy": 1 } }),
    ],
  });
