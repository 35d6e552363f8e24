import type { Player } from "../player";
import type { Price } from "../purse";
import type { Trader } from "../trader";
import type { World } from "../world";
import type { Lot, Lots } from "./lots";

const minute = 60_000;

/** What 1 zGold usually counts for, in dAdizuro. */
export const worthOfGold = 120;

/** What a price counts for, in dAdizuro. */
export const inDollars = ({ currency, amount }: Price): number =>
  currency === "zg" ? amount * worthOfGold : amount;

/** How townspeople trade on one of the markets. */
interface Dealings<Kind extends Lot> {
  readonly lots: Lots<Kind>;
  /** Each puts up the lot of one dealer, at the price of the day. */
  readonly stalls: readonly { readonly dealer: Player; readonly open: () => void }[];
  /** Takes what a dealer has on offer back. */
  close(lot: Kind): void;
  /** Lets prices move a little. */
  drift(): void;
  isFair(lot: Kind): boolean;
  /** Buys a player's lot, or some of it. */
  take(lot: Kind): void;
}

/** Keeps a market alive: dealers change their prices now and then, and somebody takes what players sell at a fair one. */
export function deal<Kind extends Lot>(world: World, dealings: Dealings<Kind>): void {
  const { lots, stalls } = dealings;
  const isDealer = (seller: Trader) => world.townspeople.some((person) => person === seller);
  for (const { open } of stalls) open();
  world.calendar.every(10 * minute, () => {
    dealings.drift();
    for (const { dealer, open } of stalls) {
      const own = lots.of(dealer);
      // Whoever has sold everything comes back soon.
      if (world.luck() >= (own.length > 0 ? 0.1 : 0.5)) continue;
      for (const lot of own) dealings.close(lot);
      open();
    }
  });
  world.calendar.every(minute, () => {
    for (const lot of lots.onOffer)
      if (!isDealer(lot.seller) && dealings.isFair(lot) && world.luck() < 0.4) dealings.take(lot);
  });
}

/** The next value of something that wanders about its usual one. */
export const drifted = (value: number, usual: number, luck: () => number): number =>
  value + 0.05 * (usual - value) + 0.02 * usual * (luck() - 0.5);
