/*
 * Offers the energy amounts as a group of buttons, with those above what the player has disabled.
 */
import { html } from "lit-html";
import { energyAmounts } from "../../models/energy";
import { tr } from "../../texts";
import { buttonGroup } from "./button-group";
import { icon } from "./icon";

export interface EnergyChoice {
  /** How much the player has. */
  readonly energy: number;
  /** How much of it the action takes. */
  readonly chosen: number;
}

/**
 * The tutor hook is added only to the 50 button, and only while 50 is chosen; otherwise spreading
 * `false` adds nothing.
 */
export const energyChoice = ({ energy, chosen }: EnergyChoice) =>
  buttonGroup({
    label: tr("Energy"),
    hook: "js-energy-choice",
    selected: chosen,
    choices: energyAmounts.map((amount) => ({
      value: amount,
      text: html`${icon("energy")} <span class="js-energy-value">${amount}</span>`,
      disabled: amount > energy,
      ...(amount === 50 && chosen === 50 && { hook: "js-tutor-value" }),
    })),
  });
