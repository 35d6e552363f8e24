import type { Currency } from "../../../client/scripts/requests/contract";
import { said } from "../../words/said";
import type { Player } from "../player";
import { currencyNames, type Price, Purse } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { demandPrice, type Lot, Lots } from "./lots";
import { soldTo } from "./sold";

export interface CurrencyLot extends Lot {
  readonly seller: Player;
  readonly sells: Currency;
  /** What is still to be had. */
  readonly till: Purse;
  /** In dAdizuro for 1 zGold, whichever of them is sold. */
  rate: number;
}

const smallestPayment = 0.01;

/** How much of a lot is left. */
export const restOf = ({ sells, till }: CurrencyLot): number => till[sells];

/** What so much of a lot costs, in the other currency. */
export const costOf = ({ sells, rate }: Pick<CurrencyLot, "sells" | "rate">, amount: number) =>
  sells === "zg"
    ? ({ currency: "zd", amount: amount * rate } as const)
    : ({ currency: "zg", amount: amount / rate } as const);

const isWorthNothing = ({ amount }: Price) => amount < smallestPayment;

/** Where dAdizuro and zGold are changed into each other. */
export class CurrencyMarket {
  readonly lots: Lots<CurrencyLot>;

  constructor(world: World) {
    this.lots = new Lots(world);
  }

  offer(seller: Player, { currency, amount }: Price, rate: number): void {
    demandPrice(rate);
    if (isWorthNothing(costOf({ sells: currency, rate }, amount)) || !(amount > 0))
      throw new Refusal(said("SHOULD_BE_ABLE_TO_BUY_WITH_1_CENT"));
    const till = new Purse();
    seller.purse.pay(till, { currency, amount }, said("NO_CASH"));
    this.lots.add({ seller, sells: currency, till, rate });
  }

  change(seller: Player, id: number, rate: number): void {
    const lot = this.lots.toChange(id, seller);
    demandPrice(rate);
    lot.rate = rate;
    this.lots.renew(lot);
  }

  /** Gives what the buyer has got and paid. */
  buy(buyer: Player, id: number, wanted: number): readonly [got: Price, paid: Price] {
    const lot = this.lots.toBuy(id, buyer);
    const rest = restOf(lot);
    // A whole payment may buy a little more than there is; it takes the rest then.
    if (!(wanted > 0) || !isWorthNothing(costOf(lot, wanted - rest)))
      throw new Refusal(said(wanted > 0 ? "EXCHANGES_NOT_SUCH_NUMBER" : "EXCHANGES_FILL_NUMBER"));
    const got = { currency: lot.sells, amount: Math.min(wanted, rest) };
    const { currency, amount } = costOf(lot, wanted);
    const paid = { currency, amount: Math.max(smallestPayment, amount) };
    buyer.purse.pay(lot.seller.purse, paid);
    lot.till.pay(buyer.purse, got);
    if (isWorthNothing(costOf(lot, restOf(lot)))) this.close(lot);
    lot.seller.news.tell(
      "sold_goods",
      soldTo(buyer, got.amount.toFixed(2), currencyNames[lot.sells], paid),
    );
    return [got, paid];
  }

  /** The seller gets back what nobody has bought. */
  close(lot: CurrencyLot): void {
    lot.till.pay(lot.seller.purse, { currency: lot.sells, amount: restOf(lot) });
    this.lots.remove(lot);
  }
}
