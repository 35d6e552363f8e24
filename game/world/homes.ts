/*
 * Describes the homes on offer and keeps those that a player owns. Homes checks a purchase, takes
 * the payment and appends a Home; furniture then moves piece by piece between the player's
 * belongings and the stock of that home. A flat can also come from a lot that is worked out from
 * the clock alone, with nothing stored. Checks come before payment and movement, so a request that
 * fails them changes nothing.
 */
import { said } from "../words/said";
import type { City } from "./city";
import { itemTypes } from "./item-types";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Refusal } from "./refusal";
import { Stock } from "./stock";

interface HomeType {
  readonly id: number;
  readonly name: string;
  /** Players sell flats to each other, too. */
  readonly kind: "flat" | "house";
  readonly picture: string;
  readonly description: string;
  readonly prestige: number;
  readonly price: Price;
  readonly slots: number;
}

export const homeTypes: readonly HomeType[] = [
  {
    id: 1,
    name: "Apartment above the bakery",
    kind: "flat",
    picture: "/house/flat.png",
    description: "It smells of bread from four in the morning",
    prestige: 5,
    price: { currency: "zg", amount: 4 },
    slots: 3,
  },
  {
    id: 2,
    name: "House with a garden",
    kind: "house",
    picture: "/house/house.png",
    description: "Room for a piano, and for whoever listens",
    prestige: 25,
    price: { currency: "zd", amount: 9_500 },
    slots: 5,
  },
  {
    id: 3,
    name: "Villa on the hill",
    kind: "house",
    picture: "/house/villa.png",
    description: "The whole city lies at its feet",
    prestige: 120,
    price: { currency: "zg", amount: 160 },
    slots: 8,
  },
];

/** What somebody asks for a flat in dAdizuro: two days in three there is one on sale. */
export const flatOnSale = (now: number) => {
  // The day number decides everything. Day 10 leaves 1 when divided by 3, so there is a lot with
  // id 10 for 450 + 25 * 3 = 525; day 11 leaves 2 and has none.
  const day = Math.floor(now / (24 * 60 * 60_000));
  return day % 3 === 2 ? undefined : { id: day, price: 450 + 25 * (day % 7) };
};

const mostHomes = 2;
const mostSlots = 10;
export const slotsOnSale = { count: 1, price: { currency: "zd", amount: 300 } } as const;

export class Home {
  readonly type: HomeType;
  readonly city: City;
  readonly furniture = new Stock();
  slots: number;

  constructor(type: HomeType, city: City) {
    this.type = type;
    this.city = city;
    // Copied, because a home can grow while its type is shared by all homes of that kind.
    this.slots = type.slots;
  }

  get prestige(): number {
    // The sum starts from the prestige of the type, so an empty home still counts; furniture
    // without such an effect adds 0.
    return this.furniture.things.reduce(
      (sum, { type }) => sum + (type.effects.prestige ?? 0),
      this.type.prestige,
    );
  }

  get canGrow(): boolean {
    return this.slots < mostSlots;
  }
}

/** Where a player lives. */
export class Homes {
  all: readonly Home[] = [];
  readonly #player: Player;

  constructor(player: Player) {
    this.#player = player;
  }

  get prestige(): number {
    return this.all.reduce((sum, home) => sum + home.prestige, 0);
  }

  buy(typeId: number, currency: string, lotId: number): void {
    const type = homeTypes.find(({ id }) => id === typeId);
    if (!type) throw new Refusal();
    if (this.all.some((home) => home.type === type))
      throw new Refusal(said("HOMES_ALREADY_HAVE_HOME"));
    if (this.all.length >= mostHomes) throw new Refusal(said("HOMES_LIMIT_REACHED"));
    // With "zd" the player takes the lot on sale, with anything else the type's own price applies.
    this.#player.pay(currency === "zd" ? this.#priceOfLot(type, lotId) : type.price);
    this.all = [...this.all, new Home(type, this.#player.city)];
    // The former owner has left it at the door.
    this.#player.belongings.add(itemTypes.sofa);
  }

  /** Another player's flat costs what that player asks for. */
  #priceOfLot({ kind }: HomeType, lotId: number): Price {
    const lot = flatOnSale(this.#player.world.now());
    // The id of a lot is its day, so an offer seen yesterday is refused today, as is any id on a
    // day without a lot.
    if (kind !== "flat" || lot?.id !== lotId) throw new Refusal(said("EXCHANGES_NO_LOT"));
    return { currency: "zd", amount: lot.price };
  }

  homeAt(place: number): Home {
    // Places count from 1; 0 or a place beyond the last finds nothing and is refused.
    const home = this.all[place - 1];
    if (!home) throw new Refusal(said("HOMES_HAVE_NOT_SUCH_HOME"));
    return home;
  }

  furnish(home: Home, thingId: number, slot: string): void {
    const { belongings } = this.#player;
    const thing = belongings.thing(thingId);
    const isTaken = home.furniture.things.some((other) => other.slot === slot);
    // A slot name of another form gives NaN, which fails both comparisons below and is refused
    // like a number out of range.
    const number = Number(/^furniture_slot(\d+)$/.exec(slot)?.[1]);
    if (thing.type.type !== "furniture" || isTaken || !(number >= 1 && number <= home.slots))
      throw new Refusal(said("ITEMS_CANT_USE"));
    belongings.move(thing, 1, home.furniture);
    // The piece just moved in is recognised by having no slot yet. This relies on all other
    // furniture of the home being in a slot, so nothing else should put things into this stock
    // without wearing them.
    const moved = home.furniture.things.find((one) => one.slot === undefined);
    if (moved) home.furniture.wear(moved, slot);
  }

  clear(home: Home, slot: string): void {
    const thing = home.furniture.things.find((one) => one.slot === slot);
    if (!thing) throw new Refusal(said("ITEMS_EMPTY_SLOT"));
    home.furniture.move(thing, 1, this.#player.belongings);
  }

  grow(home: Home): void {
    if (!home.canGrow) throw new Refusal(said("ALREADY MAX LVL"));
    this.#player.pay(slotsOnSale.price);
    // A type with 3 slots can grow seven times, until canGrow stops it at 10.
    home.slots += slotsOnSale.count;
  }
}
