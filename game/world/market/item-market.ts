import { said } from "../../words/said";
import type { ItemType } from "../item-types";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import { Stock } from "../stock";
import type { Trader } from "../trader";
import type { World } from "../world";
import { demandPrice, type Lot, Lots } from "./lots";
import { addressed, runnersOf, seesOwnLots } from "./on-behalf";
import { soldTo } from "./sold";

export interface ItemLot extends Lot {
  readonly type: ItemType;
  /** What nobody has bought yet. */
  readonly goods: Stock;
  /** For each piece. */
  price: Price;
}

export const leftOf = ({ goods, type }: ItemLot): number => goods.spare(type);

const times = ({ currency, amount }: Price, count: number): Price => ({
  currency,
  amount: amount * count,
});

/** What the seller's city takes for a lot, of what it is to bring. */
export const feeFor = ({ city }: Trader, price: Price, count: number): Price =>
  times(price, (count * city.laws.tradeFee) / 100);

/** Where players, companies and corporations sell what they own. */
export class ItemMarket {
  readonly lots: Lots<ItemLot>;
  /** Whatever has been on offer, by its id. */
  readonly #types = new Map<number, ItemType>();

  constructor(world: World) {
    this.lots = new Lots(world);
  }

  offer(seller: Trader, type: ItemType, count: number, price: Price): void {
    demandPrice(price.amount);
    if (count < 1) throw new Refusal(said("EXCHANGES_FILL_NUMBER"));
    if (count > seller.stock.spare(type)) throw new Refusal(said("ITEMS_DONT_HAVE_SO_MUCH"));
    payFee(seller, feeFor(seller, price, count));
    const goods = new Stock();
    seller.stock.give(type, count, goods);
    this.lots.add({ seller, type, goods, price });
    this.#types.set(type.id, type);
  }

  typeWith(id: number): ItemType {
    const type = this.#types.get(id);
    if (!type) throw new Refusal(said("Nobody sells this now"));
    return type;
  }

  /** A higher price costs the difference, one in the other currency the whole fee. */
  change(seller: Trader, id: number, price: Price): void {
    const lot = this.lots.toChange(id, seller);
    demandPrice(price.amount);
    const fee = feeFor(seller, price, leftOf(lot));
    const paid =
      price.currency === lot.price.currency ? feeFor(seller, lot.price, leftOf(lot)).amount : 0;
    const amount = Math.max(0, fee.amount - paid);
    payFee(seller, { ...fee, amount });
    lot.price = price;
    this.lots.renew(lot);
  }

  buy(buyer: Trader, id: number, count: number): ItemLot {
    const lot = this.lots.toBuy(id, buyer);
    if (count < 1) throw new Refusal(said("EXCHANGES_FILL_NUMBER"));
    if (count > leftOf(lot)) throw new Refusal(said("EXCHANGES_NOT_SUCH_NUMBER"));
    buyer.stock.demandRoom(lot.type, count);
    const price = times(lot.price, count);
    buyer.purse.pay(lot.seller.purse, price, addressed(buyer, said("NOT_ENOUGHT_MONEY")));
    lot.seller.ledger?.note({ sold: lot.type, count, price });
    lot.goods.give(lot.type, count, buyer.stock);
    if (leftOf(lot) === 0) this.lots.remove(lot);
    for (const player of runnersOf(lot.seller))
      player.news.tell("sold_goods", soldTo(buyer, String(count), lot.type.name, price));
    return lot;
  }

  /** The seller gets back what nobody has bought. */
  close(lot: ItemLot): void {
    lot.goods.give(lot.type, leftOf(lot), lot.seller.stock);
    this.lots.remove(lot);
  }

  /** Where nobody sees the lots of a seller, those that are over end by themselves. */
  tidyUp(): void {
    for (const lot of this.lots.over) if (!seesOwnLots(lot.seller)) this.close(lot);
  }
}

function payFee(seller: Trader, price: Price): void {
  const { purse, city, ledger } = seller;
  purse.pay(city.purse, price, addressed(seller, said("EXCHANGES_NOT_MONEY_ON_COMISSION")));
  if (price.amount > 0) ledger?.note({ tax: "commission", price });
}
