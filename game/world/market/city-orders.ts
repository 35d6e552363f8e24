/*
 * Lets cities buy goods from traders at a fixed price per piece, paid from the city's own purse. A
 * proposal is checked against a price limit and the city's money, then goes to the bills, and
 * becomes an order only when its bill is carried out. Players fill orders themselves, while a
 * timer lets townspeople fill those that were added after the start. Both ways end in the same
 * method, which moves money and goods and counts what has come. Nothing is set aside for an order,
 * so the city must be able to pay at each delivery.
 */
import { labelled, said, withFacts } from "../../words/said";
import type { City } from "../city";
import { Motions } from "../city-hall/motions";
import { type ItemType, itemTypes } from "../item-types";
import type { Player } from "../player";
import { inWords, type Price } from "../purse";
import { Refusal } from "../refusal";
import type { Trader } from "../trader";
import type { World } from "../world";
import { inDollars } from "./dealings";
import { usualPrice } from "./usual-prices";

const minute = 60_000;

interface Wish {
  readonly type: ItemType;
  /** How many pieces. */
  readonly need: number;
  /** For a piece. */
  readonly price: Price;
}

/** Something that a city buys, from its purse, of whoever brings it. */
export class CityOrder {
  readonly id: number;
  readonly city: City;
  readonly type: ItemType;
  readonly need: number;
  readonly price: Price;
  delivered = 0;
  isPaused = false;

  constructor(id: number, city: City, { type, need, price }: Wish) {
    this.id = id;
    this.city = city;
    this.type = type;
    this.need = need;
    this.price = price;
  }

  /**
   * An order for 60 pieces with 45 delivered still wants 15.
   */
  get wanted(): number {
    return this.need - this.delivered;
  }

  /**
   * A completed order stays in the list until it is cancelled, so being listed doesn't mean that
   * it takes goods.
   */
  get isOpen(): boolean {
    return this.wanted > 0 && !this.isPaused;
  }

  /**
   * The count goes up last, so a refusal at any earlier step leaves the order as it was. Part
   * deliveries are welcome: 10 of 60 loaves at 16.5 zd bring 165 zd and leave 50 wanted.
   */
  fill(count: number, { purse, stock, city: home, ledger }: Trader): void {
    const { city, type, price } = this;
    if (count === 0) throw new Refusal();
    if (home !== city) throw new Refusal("Your city doesn't buy this");
    if (this.isPaused) throw new Refusal(said("Purchase is paused"));
    if (count > this.wanted) throw new Refusal(said("CIP_ERROR_NOT_SUCH_NUMBER"));
    if (count > stock.spare(type)) throw new Refusal(said("ITEMS_DONT_HAVE_SO_MUCH"));
    const sum = { ...price, amount: count * price.amount };
    city.purse.pay(purse, sum, said("CIP_ERROR_NOT_ENOUGH_MONEY"));
    stock.give(type, count, city.stock);
    // Not every trader keeps a ledger; without one the sale goes through unrecorded.
    ledger?.note({ sold: type, count, price: sum });
    this.delivered += count;
  }
}

/** How many times the usual price a city pays at most. */
const mostMargin = 2;

/** What the cities have saved until now. */
const savings = [
  { currency: "zd", amount: 400_000 },
  { currency: "zg", amount: 800 },
] as const satisfies readonly Price[];

/**
 * Amount and currency stand apart here to keep the table short; the constructor joins them into a
 * price.
 */
type Row = readonly [
  city: keyof World["cities"],
  ItemType,
  need: number,
  price: number,
  Price["currency"],
];

const rows: readonly Row[] = [
  ["lindholm", itemTypes.bread, 60, 16.5, "zd"],
  ["lindholm", itemTypes.apple, 200, 6, "zd"],
  ["lindholm", itemTypes.helmet, 12, 3, "zg"],
  ["lindholm", itemTypes.firstAid, 40, 95, "zd"],
  ["portAvera", itemTypes.bread, 90, 15.5, "zd"],
  ["portAvera", itemTypes.coffee, 80, 22.5, "zd"],
  ["portAvera", itemTypes.steak, 30, 44, "zd"],
  ["portAvera", itemTypes.pistol, 6, 9, "zg"],
  ["greystone", itemTypes.bullets, 5_000, 2.2, "zd"],
  ["greystone", itemTypes.croissant, 45, 24, "zd"],
  ["greystone", itemTypes.vitamins, 20, 1.5, "zg"],
  ["greystone", itemTypes.vest, 10, 620, "zd"],
];

/** What the cities buy. */
export class CityOrders {
  /** What the cities may buy besides. */
  readonly bills: Motions;
  readonly #world: World;
  /**
   * Replaced by a new array at each change, never altered in place: the constructor holds on to an
   * earlier one, and the timer may be walking through it.
   */
  #all: readonly CityOrder[] = [];
  /**
   * Only goes up, so the id of a cancelled order never comes to mean another one.
   */
  #lastId = 0;

  constructor(world: World) {
    this.#world = world;
    this.bills = new Motions(world);
    // Each city gets both sums, 400,000 zd and 800 zg, before there are any orders to pay for.
    for (const { purse } of Object.values(world.cities))
      for (const price of savings) world.bank.pay(purse, price);
    for (const [city, type, need, amount, currency] of rows)
      this.#place(world.cities[city], { type, need, price: { currency, amount } });
    // The orders from the table, as the list stands now. Later orders go into new arrays, so this
    // one doesn't grow; if it did, townspeople would never supply anything.
    const leftToPlayers = this.#all;
    world.calendar.every(minute, () => {
      for (const order of this.#all) if (!leftToPlayers.includes(order)) this.#supply(order);
    });
  }

  /**
   * Paused and completed orders are among these, too.
   */
  of(city: City): readonly CityOrder[] {
    return this.#all.filter((order) => order.city === city);
  }

  order(id: number): CityOrder {
    const order = this.#all.find((one) => one.id === id);
    if (!order) throw new Refusal(said("Purchase has been deleted"));
    return order;
  }

  /** The mayor stops an order for a while, or lets it go on. */
  pause(player: Player, id: number): void {
    const order = this.#orderOfMayor(player, id);
    if (order.wanted === 0) throw new Refusal(said("Purchase completed"));
    order.isPaused = !order.isPaused;
  }

  /**
   * Only the list changes: what has been delivered stays with the city, and what has been paid
   * stays paid.
   */
  cancel(player: Player, id: number): void {
    const cancelled = this.#orderOfMayor(player, id);
    this.#all = this.#all.filter((order) => order !== cancelled);
  }

  /**
   * The order is looked up first, so an unknown id is refused as deleted, whoever asks.
   */
  #orderOfMayor(player: Player, id: number): CityOrder {
    const order = this.order(id);
    if (order.city.government.mayor !== player) throw new Refusal(said("CITYEVO_USER_NO_MAYOR"));
    return order;
  }

  /** Townspeople are for whatever the city can pay. */
  propose(city: City, wish: Wish): void {
    const { need, price, type } = wish;
    // The limit is in zd, so a price in zg is converted before it is compared. For something that
    // usually costs 50 zd the limit is 100: 0.8 zg counts as 96 and passes, 0.9 zg counts as 108
    // and doesn't.
    const most = mostMargin * usualPrice(type);
    if (inDollars(price) > most)
      throw new Refusal(
        labelled(said("Price per piece"), ["≤ ", inWords({ currency: "zd", amount: most })]),
      );
    const sum = { ...price, amount: need * price.amount };
    // Written as a negation so that it refuses NaN as well as zero and less.
    if (!(sum.amount > 0)) throw new Refusal();
    // A function, not a value: the bill gets it too, and each call looks at the purse as it is by
    // then.
    const canPay = () => city.purse.has(sum);
    if (!canPay()) throw new Refusal(said("CITY_NOT_ENOUGH_BALANCE"));
    this.bills.propose({
      city,
      description: withFacts(
        `${need} × ${type.name}`,
        labelled(said("Price per piece"), inWords(price)),
      ),
      pleases: canPay,
      carryOut: () => this.#place(city, wish),
    });
  }

  #place(city: City, wish: Wish): void {
    this.#lastId += 1;
    this.#all = [...this.#all, new CityOrder(this.#lastId, city, wish)];
  }

  /** Some of the townspeople bring a part of it, if that is worth their while. */
  #supply(order: CityOrder): void {
    const { city, type, price } = order;
    // A third of the whole need, rounded up, but no more than is wanted. A need of 100 comes as
    // 34, 34 and 32 if nobody else delivers.
    const count = Math.min(order.wanted, Math.ceil(order.need / 3));
    const seller = this.#world.townspeople.find((person) => person.city === city);
    const canPay = city.purse.has({ ...price, amount: count * price.amount });
    // All this is tested before the seller gets any pieces, since they would keep them if the
    // order then refused. A completed order has a count of 0 here and stops at the first test.
    if (!order.isOpen || !seller || !canPay || inDollars(price) < usualPrice(type)) return;
    // The pieces are new, not taken from anybody; the seller has to hold them because filling an
    // order takes them from the seller's stock.
    seller.stock.add(type, count);
    order.fill(count, seller);
  }
}
