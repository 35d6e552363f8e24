/*
 * Lays out the section where whoever runs a company works in it: first their level in the job's
 * profession, then the choice of energy and the button that begins the work. What remains after
 * `companyId` and `job` goes whole to `energyChoice`, and its `chosen` also rules the button,
 * which is off at 0. The click handler finds the company in the button's data.
 */
import type { OwnJob } from "../../requests/replies/companies";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { type EnergyChoice, energyChoice } from "../parts/energy-choice";
import { levelMeter } from "../parts/level-meter";
import { section } from "../parts/section";

interface Shown extends EnergyChoice {
  readonly companyId: number;
  readonly job: OwnJob;
}

/** Whoever runs a company can lend a hand. */
export const ownShift = ({ companyId, job, ...energy }: Shown) =>
  section(
    tr("Work itself"),
    card([
      panel(
        levelMeter({
          name: job.profession_name,
          level: job.profession_level,
          experience: job.experience,
          needed: job.nextLevelExp,
        }),
      ),
      panel([
        energyChoice(energy),
        actions(
          button({
            hook: "js-begin-work",
            text: tr("Work"),
            isBig: true,
            isOff: energy.chosen === 0,
            data: { "company-id": companyId },
          }),
        ),
      ]),
    ]),
  );
