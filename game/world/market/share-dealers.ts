import { round } from "../../../client/scripts/formats/numbers";
import type { Currency } from "../../../client/scripts/requests/contract";
import type { Corporation } from "../corporation";
import type { Player } from "../player";
import type { World } from "../world";
import { deal, drifted, inDollars, worthOfGold } from "./dealings";
import type { ShareLot } from "./share-market";

/** The townspeople who own corporations sell some of their shares, and buy those of players. */
export function openStockExchange(world: World): void {
  const market = world.shareMarket;
  const luck = () => world.luck();
  /** Better or worse than what corporations own. */
  let mood = 1;
  /** Of a share, in dAdizuro. */
  const worthOf = ({ purse, shares }: Corporation) => (mood * purse.zd) / shares;

  /** Small shareholders ask more than large ones; the second largest sells for zGold. */
  const offer = (dealer: Player, corporation: Corporation) => {
    const index = corporation.shareholders.findIndex(([holder]) => holder === dealer);
    const currency: Currency = index % 3 === 1 ? "zg" : "zd";
    const value = worthOf(corporation) * (1.01 + 0.03 * index);
    const amount = round(currency === "zg" ? value / worthOfGold : value);
    const count = Math.ceil(40 * luck()) + 5;
    if (amount > 0 && count < market.spare(dealer, corporation))
      market.offer(dealer, corporation, count, { currency, amount });
  };

  deal<ShareLot>(world, {
    lots: market.lots,
    stalls: world.townspeople.map((dealer) => ({
      dealer,
      open: () => {
        for (const corporation of world.corporations) offer(dealer, corporation);
      },
    })),
    close: (lot) => market.lots.remove(lot),
    drift: () => {
      mood = drifted(mood, 1, luck);
    },
    isFair: ({ corporation, price }) => inDollars(price) < worthOf(corporation) * 1.05,
    take({ id, left, price: { currency, amount } }) {
      const count = luck() < 0.3 ? Math.ceil(left / 2) : left;
      const price = { currency, amount: amount * count };
      const buyer = world.townspeople.find(({ purse }) => purse.has(price));
      if (buyer) market.buy(buyer, id, count);
    },
  });
}
