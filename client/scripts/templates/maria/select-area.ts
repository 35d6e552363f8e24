/*
 * Lists the districts that can be attacked, a card for each with its title, effects, price and
 * button, or a single notice when there are none to choose from.
 */
import type { Goal } from "../../requests/replies/districts";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { money } from "../parts/money";
import { row } from "../parts/row";
import { standIn } from "../parts/stand-in";
import { sum } from "../parts/sum";
import { effects } from "./districts";

interface Choice extends Goal {
  /**
   * Travels in the data of the Attack button. The buttons share one hook, so this is what tells
   * them apart.
   */
  readonly id: number;
  /**
   * Put together by the caller and shown as it is.
   */
  readonly title: string;
}

export const selectArea = (choices: readonly Choice[]) =>
  choices.length > 0
    ? choices.map(({ id, title, CitiesArea: area, CityAreaBonus }) =>
        card([
          row({ picture: icon("shield"), title }),
          effects(CityAreaBonus),
          panel([
            sum(tr("Price"), money(area.takeover_price, area.takeover_currency)),
            actions(button({ hook: "js-select-area", text: tr("Attack"), data: { id } })),
          ]),
        ]),
      )
    : card(standIn({ picture: "tent", title: tr("There is nothing to capture now") }));
