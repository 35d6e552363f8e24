/*
 * Draws the summary of the city hall: the budget, what the city pays, its active citizens and its
 * taxes. One reply supplies the whole screen, and the bones stand for its first parts until that
 * reply is there.
 */
import { measured } from "../formats/punctuation";
import type { CityHall } from "../requests/replies/city-hall";
import { tr } from "../texts";
import { till } from "./business/balance";
import { actions } from "./parts/actions";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { priced, shortMoney } from "./parts/money";
import { row } from "./parts/row";
import { section } from "./parts/section";
import { buttonBones, listBones, textBone } from "./parts/skeleton";

/** The shapes of the budget, and of what the city pays. */
export const mariaBones = () => [
  section(textBone(30), card(panel([till([textBone(60), textBone(60)]), buttonBones()]))),
  listBones(4, { hasText: false }),
];

/**
 * Balances are rounded but rates and taxes are cut off: 12.7 shows as 13 in the budget and as 12
 * in the lists below. Descriptions come from the reply and are shown as they are, without passing
 * through tr.
 */
export const maria = ({
  dadizuroBalance: zd,
  zgoldBalance: zg,
  payments,
  activeCitizens,
  taxes,
}: CityHall) => [
  section(
    tr("City budget"),
    card(
      panel([
        till([shortMoney(Math.round(zd), "zd"), shortMoney(Math.round(zg), "zg")]),
        actions(button({ hook: "js-donate", text: tr("Donations"), kind: "green", isBig: true })),
      ]),
    ),
  ),
  section(
    tr("Rates"),
    card(
      payments.map(({ description, value }) =>
        row({ title: description, value: priced(Math.trunc(value), "zd") }),
      ),
    ),
  ),
  section(tr("CITIZENS"), card(row({ title: tr("ACTIVE_CITIZENS"), value: activeCitizens }))),
  section(
    tr("Taxes"),
    card(
      taxes.map(({ description, value, measure }) =>
        row({ title: description, value: measured(Math.trunc(value), measure) }),
      ),
    ),
  ),
];
