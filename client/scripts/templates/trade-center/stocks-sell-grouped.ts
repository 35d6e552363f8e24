/*
 * Lists the shares a player can sell, one row for each corporation, or offers a way to the stock
 * exchange when there are none.
 */
import { counted } from "../../formats/counts";
import { corporationPicture } from "../../formats/pictures";
import type { SellableShares } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { itemTile } from "../parts/item-tile";
import { to } from "../parts/links";
import { row } from "../parts/row";

/**
 * The undefined holds the place of the second text, so that the button lands in the third
 * argument.
 */
const none = () =>
  emptyText(
    tr("You have no shares to sell"),
    undefined,
    button({
      hook: "js-goto-dialog",
      text: tr("Corporations on the stock exchange"),
      data: to("trade-center/shares"),
    }),
  );

/**
 * A row's data holds the quantity, name and logo besides the id, so a handler has them without
 * asking for the corporation again.
 */
export const sharesToSell = ({ stocks }: SellableShares) =>
  card(
    stocks.length > 0
      ? stocks.map(({ Corporation: { id, name, logo }, CorporationStock: { stock_quantity } }) =>
          row({
            picture: itemTile({ src: corporationPicture(logo), name: "" }),
            title: name,
            text: counted(stock_quantity, "{count} pcs"),
            hook: "js-items-lot",
            data: { "corporation-id": id, amount: stock_quantity, name, logo },
          }),
        )
      : none(),
  );
