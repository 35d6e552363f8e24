/*
 * Gives townspeople stalls on the item market and lets them buy there from players. The table of
 * merchants, with materials added for some, becomes a list of stalls whose opening puts up fresh
 * lots. Opening, closing, drifting prices and buying are handed to the shared dealing routine,
 * which decides when each happens. One map of trends lies behind both the prices that merchants
 * ask and those that they find fair, so the two move together.
 */
import { round } from "../../../client/scripts/formats/numbers";
import { type ItemType, itemTypes } from "../item-types";
import { materials } from "../materials";
import type { Player } from "../player";
import type { Price } from "../purse";
import type { World } from "../world";
import { deal, drifted, inDollars, worthOfGold } from "./dealings";
import { feeFor, type ItemLot, leftOf } from "./item-market";
import { usualPrice, usualPrices } from "./usual-prices";

interface Merchant {
  readonly name: string;
  /** What they add to the price of the day, in percent. */
  readonly margin: number;
  readonly currency: Price["currency"];
  readonly goods: readonly (readonly [ItemType, count: number])[];
}

/**
 * After the first three entries comes any number of pairs of goods and count.
 */
type Row = readonly [
  name: string,
  margin: number,
  currency: Price["currency"],
  ...Merchant["goods"],
];

const {
  bread,
  croissant,
  apple,
  steak,
  fish,
  coffee,
  energyDrink,
  helmet,
  mask,
  vest,
  trousers,
  boots,
  baton,
  knife,
  pistol,
  rifle,
  bullets,
  grenade,
  firstAid,
  vitamins,
  ring,
  necklace,
  earrings,
  watch,
  shirt,
  hat,
  dress,
  armchair,
  sofa,
  bookshelf,
  piano,
} = itemTypes;

const rows: readonly Row[] = [
  ["Rosa", 0, "zd", [bread, 40], [croissant, 25], [coffee, 30], [shirt, 6]],
  ["Tomas", 4, "zd", [fish, 35], [bread, 12], [boots, 5], [knife, 4], [bullets, 400]],
  ["Ida", 3, "zd", [firstAid, 15], [vitamins, 8], [apple, 60], [energyDrink, 5], [dress, 2]],
  ["Captain Brandt", 9, "zd", [fish, 80], [mask, 3], [watch, 2], [rifle, 1], [bullets, 1200]],
  ["Klara", 1, "zd", [apple, 45], [croissant, 8], [shirt, 4], [baton, 3], [trousers, 3]],
  ["Henrik", 6, "zd", [armchair, 4], [sofa, 2], [bookshelf, 3], [hat, 2], [bread, 20]],
  ["Salma", 8, "zg", [ring, 3], [necklace, 2], [earrings, 2], [energyDrink, 12], [dress, 1]],
  ["Oskar", 2, "zd", [steak, 18], [trousers, 8], [helmet, 4], [baton, 6], [grenade, 12]],
  ["Greta", 5, "zd", [vest, 4], [pistol, 3], [helmet, 2], [steak, 10], [ring, 1]],
  ["Mathis", 3, "zd", [coffee, 50], [boots, 9], [knife, 7], [grenade, 30], [firstAid, 6]],
  ["Claire", 11, "zd", [dress, 3], [hat, 4], [earrings, 1], [croissant, 60], [watch, 1]],
  ["Old Piet", 7, "zg", [piano, 1], [rifle, 2], [vest, 6], [mask, 2], [pistol, 4]],
];

/** Who deals in what things are made of, each at their own price. */
const suppliers = ["Tomas", "Klara", "Mathis", "Greta", "Henrik"];

/**
 * Suppliers at even places in their list get the materials with an even index, the others those
 * with an odd one, so every material has more than one supplier. The cheaper it is, the more they
 * have: 1,000 pieces at a price of 2, but 100 at 38.
 */
const suppliesOf = (name: string): Merchant["goods"] =>
  materials
    .filter((_, index) => (index + suppliers.indexOf(name)) % 2 === 0)
    .map((material) => [material, Math.ceil(4_000 / (2 + material.price))]);

const merchants = rows.map(
  ([name, margin, currency, ...goods]): Merchant => ({
    name,
    margin,
    currency,
    goods: suppliers.includes(name) ? [...goods, ...suppliesOf(name)] : goods,
  }),
);

/** The townspeople sell what they make, and buy what players sell at a fair price. */
export function openStalls(world: World): void {
  const market = world.itemMarket;
  // Wrapped in a function so that it can be handed on and still be called on its world.
  const luck = () => world.luck();
  /** By how much more or less things cost than usual. */
  const trends = new Map<ItemType, number>();
  // Until prices first drift there is no trend, and the usual price holds.
  const priceOf = (type: ItemType) => usualPrice(type) * (trends.get(type) ?? 1);

  const putUp = (
    dealer: Player,
    { margin, currency }: Merchant,
    [type, most]: Merchant["goods"][number],
  ) => {
    // The margin and up to a few percent of luck are added together: with a margin of 4 and luck
    // of 0.5, something worth 100 zd is asked at 105.5.
    const asked = priceOf(type) * (1 + (margin + 3 * luck()) / 100);
    const price = { currency, amount: round(currency === "zg" ? asked / worthOfGold : asked) };
    // Of at most 40 loaves, luck of 0.5 puts up 28. Rounding up keeps even a single piano on
    // offer.
    const count = Math.ceil(most * (0.4 + 0.6 * luck()));
    // Putting up a lot costs this fee. The test comes before the goods are added, so a dealer
    // short of money skips this lot without piling up stock, and goes on to the next.
    if (!dealer.purse.has(feeFor(dealer, price, count))) return;
    // The market takes the goods out of the dealer's stock, so they have to be there first.
    dealer.stock.add(type, count);
    market.offer(dealer, type, count, price);
  };

  deal<ItemLot>(world, {
    lots: market.lots,
    stalls: merchants.map((merchant) => {
      const dealer = world.townsperson(merchant.name);
      return {
        dealer,
        open: () => {
          for (const goods of merchant.goods) putUp(dealer, merchant, goods);
        },
      };
    }),
    close: (lot) => market.close(lot),
    // Each type wanders by itself but is drawn back towards 1: a trend of 1.2 with luck of 0.5
    // becomes 1.19.
    drift: () => {
      for (const type of usualPrices.keys())
        trends.set(type, drifted(trends.get(type) ?? 1, 1, luck));
    },
    /** The dearer, the longer it takes; nobody pays half as much again as elsewhere. */
    isFair: ({ type, price }) => inDollars(price) < priceOf(type) * (1.5 - 0.5 * luck()),
    take(lot) {
      const left = leftOf(lot);
      // Sometimes only half is bought, rounded up: 4 of 7 pieces, and 1 of 1, never none.
      const count = luck() < 0.3 ? Math.ceil(left / 2) : left;
      const sum = { ...lot.price, amount: lot.price.amount * count };
      // Only those who can pay the whole sum are asked; if there are none, the lot stays on offer.
      const buyers = world.townspeople.filter(({ purse }) => purse.has(sum));
      const buyer = world.oneOf(buyers);
      if (buyer) market.buy(buyer, lot.id, count);
    },
  });
}
