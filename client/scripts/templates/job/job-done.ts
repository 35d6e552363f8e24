import { html } from "lit-html";
import { round } from "../../formats/numbers";
import type { WorkDone } from "../../requests/work";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { message } from "../parts/message";
import { priced } from "../parts/money";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { section } from "../parts/section";

const sign = (name: string, size = 40) =>
  picture({ src: `./images/icons/action/${name}.png`, size });

export const jobDone = (done: WorkDone["short_work_report"]) =>
  popup({
    icon: sign("money", 96),
    title: `${tr("Good job")}!`,
    content: [
      message(html`
        ${tr("Your total contribution for today")}
        <strong>${round(done.today_production_points, 0)}</strong> ${tr("production points")}
      `),
      section(
        tr("You get"),
        card([
          row({
            picture: sign("money"),
            title: "dAdizuro",
            value: priced(`+${round(done.salary, 0)}`, "zd"),
          }),
          row({ picture: sign("experience"), title: tr("Experience"), value: `+${done.exp}` }),
          row({
            picture: sign("experience"),
            title: tr("The experience in the profession"),
            value: `+${done.profession_exp}`,
          }),
          row({ title: tr("Read more"), hook: "js-goto-details" }),
        ]),
      ),
    ],
    actions: [
      button({ hook: "js-repeat", text: tr("Repeat"), kind: "secondary" }),
      button({ hook: "js-back", text: tr("Well done"), data: { "reset-energy": 1 } }),
    ],
  });
