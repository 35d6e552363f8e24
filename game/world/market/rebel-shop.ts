import { said } from "../../words/said";
import { type ItemType, itemTypes } from "../item-types";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import { Stock } from "../stock";

interface Offer {
  readonly type: ItemType;
  /** In dAdizuro. */
  readonly price: number;
}

interface Shelf {
  readonly id: number;
  readonly name: string;
  readonly offers: readonly Offer[];
}

const { helmet, vest, boots, knife, pistol, firstAid } = itemTypes;

/** Ids from 17 to 19 are those of weapons that come with their ammunition. */
const shelves: readonly Shelf[] = [
  { id: 16, name: "Blades", offers: [{ type: knife, price: 180 }] },
  { id: 17, name: "Firearms", offers: [{ type: pistol, price: 940 }] },
  {
    id: 11,
    name: "Protection",
    offers: [
      { type: helmet, price: 360 },
      { type: vest, price: 15_000 },
      { type: boots, price: 210.5 },
    ],
  },
  { id: 25, name: "First aid", offers: [{ type: firstAid, price: 88 }] },
];

/** Sells to whoever stands by the rebels; what is bought goes to their war. */
export class RebelShop {
  readonly shelves = shelves;
  readonly #supplies = new Map<number, Stock>();

  /** What has been bought for a war, by its id. */
  suppliesOf(war: number): Stock {
    const supplies = this.#supplies.get(war) ?? new Stock();
    this.#supplies.set(war, supplies);
    return supplies;
  }

  shelf(id: number): Shelf {
    const shelf = shelves.find((one) => one.id === id);
    if (!shelf) throw new Refusal(said("No goods for sale"));
    return shelf;
  }

  buy(player: Player, typeId: number, war: number): void {
    const offer = shelves.flatMap(({ offers }) => offers).find(({ type }) => type.id === typeId);
    if (!offer) throw new Refusal(said("Nobody sells this now"));
    // One of them equips everybody.
    if (this.suppliesOf(war).count(offer.type) > 0)
      throw new Refusal("The partisans have this already");
    player.pay({ currency: "zd", amount: offer.price });
    this.suppliesOf(war).add(offer.type);
  }
}
