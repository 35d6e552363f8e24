/*
 * Draws a card with a row for each kind of money to sell. The row's data carries `count` as it
 * came, while its text has the short form.
 */
import type { SellableMoney } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { shortMoney } from "../parts/money";
import { row } from "../parts/row";
import { moneyTile } from "./money-tile";

export const currenciesToSell = ({ items }: SellableMoney) =>
  card(
    items.map(({ type, name, count }) =>
      row({
        picture: moneyTile(type),
        title: tr(name),
        text: shortMoney(count, type, 2),
        hook: "js-items-lot",
        data: { currency: type, amount: count },
      }),
    ),
  );
