/*
 * Draws a row for each exchange of money, with its title and its number of lots. Type 1 gives
 * "zGold by dAdizuro" and `js-goto-zg2zd`, other types the reverse; title and hook test this
 * separately, so they must change together.
 */
import { counted } from "../../formats/counts";
import { soldBy } from "../../models/money-lots";
import type { MoneyOnOffer } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { row } from "../parts/row";
import { moneyTile } from "./money-tile";

/** The title of the lots that sell zGold, or of those that sell dAdizuro. */
export const exchangeTitle = (currencyType: number) =>
  currencyType === 1 ? "zGold by dAdizuro" : "dAdizuro by zGold";

/**
 * `CurrencyExchange` and `currencyexchange` are two different keys of one entry.
 */
export const currencies = ({ exchanges }: MoneyOnOffer) =>
  card(
    exchanges.map(({ CurrencyExchange: lots, currencyexchange: { count } }) =>
      row({
        picture: moneyTile(soldBy(lots)),
        title: tr(exchangeTitle(lots.currency_type)),
        text: counted(count, "{count} lots of money"),
        hook: lots.currency_type === 1 ? "js-goto-zg2zd" : "js-goto-zd2zg",
      }),
    ),
  );
