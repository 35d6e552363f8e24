import { said } from "../words/said";
import type { ItemType } from "./item-types";
import { Refusal } from "./refusal";

/** Something that somebody owns, or as many of them as are exactly alike. */
export interface Thing {
  readonly id: number;
  readonly type: ItemType;
  quantity: number;
  /** How much use it still bears; none where it never wears out. */
  strength: number | undefined;
  /** Where it is worn or stands. */
  slot: string | undefined;
}

/** What a player, a company, a party, a corporation or a city owns besides money. */
export class Stock {
  things: readonly Thing[] = [];
  #lastId = 0;

  thing(id: number): Thing {
    const thing = this.things.find((one) => one.id === id);
    if (!thing) throw new Refusal(said("ITEMS_HAVE_NOT_SUCH_ITEM"));
    return thing;
  }

  count(type: ItemType): number {
    return this.things.reduce((sum, one) => sum + (one.type === type ? one.quantity : 0), 0);
  }

  add(type: ItemType, quantity = 1, strength = type.strength): void {
    const alike = this.things.find(
      (one) => one.type === type && one.strength === strength && !one.slot,
    );
    if (alike) alike.quantity += quantity;
    else this.#put({ type, quantity, strength, slot: undefined });
  }

  /** Takes some of a thing away, as when it is eaten, sold or thrown away. */
  remove(thing: Thing, quantity = 1): void {
    if (quantity > thing.quantity) throw new Refusal(said("ITEMS_DONT_HAVE_SO_MUCH"));
    thing.quantity -= quantity;
    this.things = this.things.filter((one) => one.quantity > 0);
  }

  move(thing: Thing, quantity: number, to: Stock): void {
    this.remove(thing, quantity);
    to.add(thing.type, quantity, thing.strength);
  }

  /** How many of a type can be given away: what is worn can't. */
  spare(type: ItemType): number {
    return this.#spareThings(type).reduce((sum, { quantity }) => sum + quantity, 0);
  }

  /** Hands over so many of a type, the best of them first. */
  give(type: ItemType, quantity: number, to: Stock): void {
    if (quantity > this.spare(type)) throw new Refusal(said("ITEMS_DONT_HAVE_SO_MUCH"));
    let rest = quantity;
    for (const thing of this.#spareThings(type)) {
      const part = Math.min(rest, thing.quantity);
      if (part > 0) this.move(thing, part, to);
      rest -= part;
    }
  }

  /** What goes into a product lies nowhere any more. */
  useUp(type: ItemType, quantity: number): void {
    this.give(type, quantity, new Stock());
  }

  /** Refuses what doesn't fit in; most stocks have room for everything. */
  demandRoom(_type: ItemType, _quantity: number): void {}

  #spareThings(type: ItemType): readonly Thing[] {
    return this.things
      .filter((one) => one.type === type && !one.slot)
      .toSorted((one, other) => (other.strength ?? 0) - (one.strength ?? 0));
  }

  /** Puts some of a thing into a slot; what was there comes back to the others. */
  wear(thing: Thing, slot: string, quantity = 1): void {
    if (thing.slot === slot) return;
    for (const worn of this.things) if (worn.slot === slot) this.takeOff(worn);
    this.remove(thing, quantity);
    this.#put({ ...thing, quantity, slot });
  }

  takeOff(thing: Thing): void {
    this.things = this.things.filter((one) => one !== thing);
    this.add(thing.type, thing.quantity, thing.strength);
  }

  #put(thing: Omit<Thing, "id">): void {
    this.#lastId += 1;
    this.things = [...this.things, { ...thing, id: this.#lastId }];
  }
}
