/*
 * Lists the offers for the shares of one corporation under a heading that counts them. Picture and
 * name come from corporation_info and are the same in each row, while number, price, seller and
 * city belong to the single offer.
 */
import { counted } from "../../formats/counts";
import { formatCurrency } from "../../formats/money";
import { corporationPicture } from "../../formats/pictures";
import type { ShareOffers } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { itemTile } from "../parts/item-tile";
import { money } from "../parts/money";
import { offer } from "../parts/offer";
import { priceTag } from "../parts/price";
import { section } from "../parts/section";
import { nothingOnSale } from "./nothing-on-sale";

/**
 * The heading is there for an empty list too, with a count of 0 above the text from nothingOnSale.
 * In a row, user_id travels with the seller's hook and id with the offer, so the two must not be
 * swapped.
 */
export const sharesOfCorporation = ({ corporation_info, offers }: ShareOffers) =>
  section(
    counted(offers.length, "{count} offers"),
    card(
      offers.length > 0
        ? offers.map(({ id, number, price, currency, seller, user_id, city }) =>
            offer({
              id,
              tile: itemTile({
                src: corporationPicture(corporation_info.image),
                name: corporation_info.name,
                count: formatCurrency(number),
              }),
              price: priceTag({
                now: money(Number(price), currency),
                unit: `/ ${tr("pcs")}`,
              }),
              currency,
              seller,
              sellerHook: "js-profile",
              sellerData: { "user-id": user_id },
              city,
            }),
          )
        : nothingOnSale(),
    ),
  );
