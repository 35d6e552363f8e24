/*
 * Lets townspeople change money on the currency market, some selling zg and others zd. All share
 * one rate that drifts about the usual worth of gold. A lot takes its rate when its stall opens
 * and keeps it until the stall opens anew, while what counts as fair follows the current rate.
 */
import { round } from "../../../client/scripts/formats/numbers";
import type { Currency } from "../../../client/scripts/requests/contract";
import type { World } from "../world";
import { type CurrencyLot, costOf, restOf } from "./currency-market";
import { deal, drifted, worthOfGold } from "./dealings";

type Row = readonly [name: string, sells: Currency, margin: number, worth: number];

/** What each earns by a change, in percent, and how much zGold the lot is worth. */
const rows: readonly Row[] = [
  ["Salma", "zg", 0.8, 15],
  ["Ida", "zg", 1.6, 60],
  ["Henrik", "zg", 2.4, 140],
  ["Old Piet", "zg", 3.8, 420],
  ["Tomas", "zd", 0.7, 12],
  ["Claire", "zd", 1.5, 45],
  ["Captain Brandt", "zd", 2.2, 260],
  ["Greta", "zd", 3.5, 700],
];

export function openExchangeOffices(world: World): void {
  const market = world.currencyMarket;
  const luck = () => world.luck();
  /** In dAdizuro for 1 zGold. */
  let rate = worthOfGold;

  const open = (name: string, sells: Currency, margin: number, worth: number) => {
    const dealer = world.townsperson(name);
    // The margin favours the dealer both ways: at a rate of 120, one selling zg at 0.8 percent
    // asks 120.96 before rounding, one selling zd at 1.5 percent gives 118.2.
    const asked = round(rate * (1 + (sells === "zg" ? margin : -margin) / 100), 1);
    // How much of the sold currency makes 1 zg; it turns the worth into an amount.
    const forGold = sells === "zg" ? 1 : asked;
    // No more than the dealer owns; less than 1 zg's worth isn't put up at all.
    const amount = Math.min(Math.ceil(worth * (0.5 + luck())) * forGold, dealer.purse[sells]);
    if (amount >= forGold) market.offer(dealer, { currency: sells, amount }, asked);
  };

  deal<CurrencyLot>(world, {
    lots: market.lots,
    stalls: rows.map(([name, ...stall]) => ({
      dealer: world.townsperson(name),
      open: () => open(name, ...stall),
    })),
    close: (lot) => market.close(lot),
    drift: () => {
      rate = drifted(rate, worthOfGold, luck);
    },
    /** Nearly as good as at a dealer's. */
    isFair: (lot) => (lot.sells === "zg" ? lot.rate < rate * 1.03 : lot.rate > rate * 0.97),
    take(lot) {
      const rest = restOf(lot);
      // Half of a tiny rest can round to nothing, hence the test for an amount before buying.
      const amount = luck() < 0.3 ? round(rest / 2) : rest;
      const buyer = world.townspeople.find(({ purse }) => purse.has(costOf(lot, amount)));
      if (buyer && amount > 0) market.buy(buyer, lot.id, amount);
    },
  });
}
