import type { Goal } from "../../requests/replies/districts";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { icon } from "../parts/icon";
import { money } from "../parts/money";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { effects } from "./districts";

interface Choice extends Goal {
  readonly id: number;
  readonly title: string;
}

export const selectArea = (choices: readonly Choice[]) =>
  choices.length > 0
    ? choices.map(({ id, title, CitiesArea: area, CityAreaBonus }) =>
        card([
          row({
            picture: icon("shield"),
            title,
            value: priceTag({ now: money(area.takeover_price, area.takeover_currency, 2) }),
          }),
          effects(CityAreaBonus),
          panel(actions(button({ hook: "js-select-area", text: tr("Attack"), data: { id } }))),
        ]),
      )
    : card(emptyText(tr("There is nothing to capture now")));
