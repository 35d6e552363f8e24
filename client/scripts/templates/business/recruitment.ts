/*
 * Lays out the terms on which a company hires: fields for salary and lowest skill level, the
 * switch that opens or closes recruitment, and the button that saves. The values come in as typed
 * text and go back into the fields unchanged; only the comparison with the recommended salary
 * reads a number from them.
 */
import { sumIn } from "../../models/amount";
import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { priced } from "../parts/money";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { switchControl } from "../parts/switch-control";

export interface Terms {
  /** As they were typed. */
  readonly salary: string;
  readonly level: string;
  readonly isHiring: boolean;
}

interface Shown extends Terms {
  /** No company needs to pay more. */
  readonly recommended: string;
  /** Whether the player has just switched the recruitment. */
  readonly wasSwitched: boolean;
}

/**
 * The same advice appears either as a hint or as an error, depending on the salary. With 2.5
 * recommended, 2.5 keeps the hint and 3 turns it into an error. A recommendation that is not a
 * number leaves the hint, since no comparison with NaN holds.
 */
export function recruitment({ salary, level, isHiring, recommended, ...state }: Shown) {
  const advice = [tr("The recommended salary - below"), " ", priced(recommended, "zd")];
  // A text key for the closed state, worded differently right after the player has used the
  // switch.
  const closed = state.wasSwitched ? "There is no recruitment" : "No set";
  return [
    card([
      panel(
        amountField({
          label: tr("Salary for 1 pp"),
          name: "salary",
          hook: "js-salary",
          value: salary,
          min: 1,
          step: 0.01,
          tapStep: 0.5,
          ...(sumIn(salary) > Number(recommended) ? { error: advice } : { hint: advice }),
        }),
      ),
      panel(
        amountField({
          label: tr("Min. skill level"),
          name: "level",
          hook: "js-level",
          value: level,
          min: 1,
        }),
      ),
    ]),
    section(
      tr("Recruitment of new employees"),
      card(
        panel(
          switchControl({
            hook: "o-switcher-small",
            text: tr(isHiring ? "Recruitment open" : closed),
            on: isHiring,
          }),
        ),
      ),
    ),
    screenFooter(
      button({
        hook: "js-save-vacancy",
        text: tr("Save Changes"),
        busyText: tr("Saving"),
        isBig: true,
      }),
    ),
  ];
}
