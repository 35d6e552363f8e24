/*
 * Builds the popup that tells by how much energy comes back faster and which food brings that
 * about. `energyPopup` puts the total into a message and maps each effect through `effectCard`,
 * whose countdown runs to the end of that effect. The total and the effects arrive separately:
 * nothing here adds up the bonuses.
 */
import { html } from "lit-html";
import { inWords } from "../../formats/counts";
import { distanceTo } from "../../formats/durations";
import type { FoodEffect } from "../../requests/player";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { countdownTo } from "../parts/countdown";
import { message } from "../parts/message";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { section } from "../parts/section";

export interface EnergyRecovery {
  /** The seconds by which energy comes back faster. */
  readonly recoveryTime: number;
  readonly items: readonly FoodEffect[];
}

/**
 * Reads the first entry of `item` alone. If the list is empty, `food` is undefined and the card
 * still draws, without a product name or class.
 */
const effectCard = ({ classField, item: [food], end, bonus }: FoodEffect) =>
  card([
    row({ title: classField, value: food && tr(food.className) }),
    row({
      title: food?.name,
      text: html`${tr("Ends")} ${countdownTo({ until: end, form: distanceTo })}`,
      value: `- ${bonus} ${tr("s")}`,
    }),
  ]);

export const energyPopup = ({ recoveryTime, items }: EnergyRecovery) =>
  popup({
    title: tr("Energy recovery time reduced"),
    content: [
      message(`${tr("And is")} ${inWords(recoveryTime, "second")}`),
      section(tr("Due to the product"), items.map(effectCard)),
    ],
    actions: button({ hook: "js-back", text: tr("Close") }),
  });
