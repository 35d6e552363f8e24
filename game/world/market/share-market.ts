/*
 * Lets players sell corporation shares to one another through lots that reserve shares without
 * moving them. An offer is checked against what the seller holds minus their open lots, and a
 * purchase then moves money, shares and the lot's count together. The lots themselves are kept by
 * the shared lot store.
 */
import { said } from "../../words/said";
import type { Corporation } from "../corporation";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { demandPrice, type Lot, Lots } from "./lots";

/** The shares stay their seller's until somebody buys them. */
export interface ShareLot extends Lot {
  readonly seller: Player;
  readonly corporation: Corporation;
  left: number;
  /** For each share. */
  price: Price;
}

/** Where the shareholders of corporations sell their shares. */
export class ShareMarket {
  readonly lots: Lots<ShareLot>;

  constructor(world: World) {
    this.lots = new Lots(world);
  }

  /** How many shares somebody could put up besides those that are on offer. */
  spare(holder: Player, corporation: Corporation): number {
    // Holding 100 shares with lots of 30 and 20 open leaves 50 to offer.
    const lots = this.lots.of(holder).filter((lot) => lot.corporation === corporation);
    return lots.reduce((spare, { left }) => spare - left, corporation.sharesOf(holder));
  }

  offer(seller: Player, corporation: Corporation, left: number, price: Price): void {
    demandPrice(price.amount);
    if (left < 1) throw new Refusal(said("EXCHANGES_FILL_NUMBER"));
    if (left > this.spare(seller, corporation)) throw new Refusal(said("ITEMS_DONT_HAVE_SO_MUCH"));
    this.lots.add({ seller, corporation, left, price });
  }

  change(seller: Player, id: number, price: Price): void {
    // The lookup gets the seller, so it comes before anything on the lot is touched.
    const lot = this.lots.toChange(id, seller);
    demandPrice(price.amount);
    lot.price = price;
    this.lots.renew(lot);
  }

  buy(buyer: Player, id: number, count: number): ShareLot {
    const lot = this.lots.toBuy(id, buyer);
    if (count < 1) throw new Refusal(said("EXCHANGES_FILL_NUMBER"));
    if (count > lot.left) throw new Refusal(said("EXCHANGES_NOT_SUCH_NUMBER"));
    const { currency, amount } = lot.price;
    // Payment comes first: if it throws, shares and lot stay as they were. Four shares at 3 each
    // cost 12.
    buyer.purse.pay(lot.seller.purse, { currency, amount: amount * count });
    lot.corporation.moveShares(count, lot.seller, buyer);
    // The count was checked against what is left, so this can't fall below zero; at zero the lot
    // goes.
    lot.left -= count;
    if (lot.left === 0) this.lots.remove(lot);
    lot.seller.news.tell(
      "city_corporation_stock_sold",
      said("STOCKS_YOU_SOLD_{{amount}}_STOCKS_OF_{{corporation}}_TO_{{buyer}}", {
        amount: count,
        corporation: lot.corporation.name,
        buyer: buyer.name,
      }),
    );
    return lot;
  }
}
