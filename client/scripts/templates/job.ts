/*
 * Draws the player's job screen: the company, the progress in the profession, and a panel to
 * choose the energy, see the salary and work or resign. A player without a job gets a card that
 * leads to the job center instead. A separate set of skeleton shapes takes the place of the card
 * while the job loads.
 */
import { html } from "lit-html";
import type { ProfessionInfo } from "../requests/player";
import { type CurrentWork, isEmployed, type Job } from "../requests/work";
import { tr } from "../texts";
import { companyRow } from "./job/company-row";
import { actions } from "./parts/actions";
import { data } from "./parts/attributes";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { type EnergyChoice, energyChoice } from "./parts/energy-choice";
import { figure } from "./parts/figure";
import { levelMeter } from "./parts/level-meter";
import { to } from "./parts/links";
import { currencyIcon } from "./parts/money";
import { buttonBones, rowBones, textBone } from "./parts/skeleton";

/**
 * The energy choice's own fields are included, so the whole object can be handed on to
 * energyChoice as it is.
 */
interface Shown extends EnergyChoice {
  readonly currentWork: CurrentWork;
  readonly info: ProfessionInfo;
}

/** A tap anywhere on it leads on, not only on its button. */
const unemployed = () =>
  card(html`
    <div class="js-goto-tab" ${data(to("job/job-center"))}>
      ${emptyText(
        tr("It looks like you're unemployed"),
        tr('Use the "Labour Exchange" to find a suitable job'),
        button({ hook: "", text: tr("Labor exchange") }),
      )}
    </div>
  `);

/**
 * The skill is matched by the id of the profession's type, not by its name. A player with no
 * record in that profession gets the bare name, since there is no level or experience to fill the
 * meter with.
 */
function profession({ profession_name, profession_type_id }: Job, { user }: ProfessionInfo) {
  const skill = user.UserProfession.find(({ type_id }) => type_id === profession_type_id);
  if (!skill) return panel(profession_name);
  return panel(
    levelMeter({
      name: profession_name,
      level: skill.level,
      experience: skill.experience,
      needed: skill.nextLevelExp,
    }),
  );
}

/** The shapes of a job that is on its way. */
export const jobBones = () =>
  card([
    rowBones(1, { picture: 48 }),
    panel([textBone(60), html`<i class="c-bone c-progress"></i>`]),
    panel([buttonBones(3), figure(textBone(30), 0), buttonBones(2)]),
  ]);

export function job(shown: Shown) {
  const { currentWork, info, chosen } = shown;
  // Everything below reads the job's company and salaries, so a player without a job has to leave
  // here.
  if (!isEmployed(currentWork)) return unemployed();
  // The salaries are looked up by the chosen energy; a choice without an entry counts as 0. The
  // fraction is dropped, not rounded, so 12.9 is shown as 12. When the choice is 0, the Work
  // button below is switched off.
  const salary = Math.trunc(currentWork.actual_salary[chosen] ?? 0);
  return card([
    companyRow({
      id: currentWork.company_id,
      name: currentWork.company_name,
      type: currentWork.company_type,
    }),
    profession(currentWork, info),
    panel([
      energyChoice(shown),
      figure(html`${currencyIcon("zd")} +<span class="js-salary-value">${salary}</span>`, salary),
      actions([
        button({ hook: "js-work", text: tr("Work"), isBig: true, isOff: chosen === 0 }),
        button({
          hook: "js-resign",
          text: tr("Resign"),
          kind: "quiet",
          data: { "worker-id": currentWork.company_worker_id },
        }),
      ]),
    ]),
  ]);
}
