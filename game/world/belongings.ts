import { slotsFor } from "../../client/scripts/models/item-slots";
import { type Said, said } from "../words/said";
import { type Effect, type ItemType, itemTypes } from "./item-types";
import { useOf } from "./item-uses";
import type { Player } from "./player";
import { Refusal } from "./refusal";
import { Stock, type Thing } from "./stock";

/** What was eaten, and works until its time has come; in milliseconds since 1970. */
interface Meal {
  readonly type: ItemType;
  readonly end: number;
}

export const isInPocket = ({ slot = "" }: Thing) => slot.startsWith("quick");

const slotsPerPurchase = 5;

/** What a player owns, wears and has eaten. */
export class Belongings extends Stock {
  /** How many things the backpack has room for. */
  size = 20;
  readonly maxSize = 40;
  readonly expansion = { size: slotsPerPurchase, price: { currency: "zg", amount: 3 } } as const;

  readonly #owner: Player;
  #meals: readonly Meal[] = [];

  constructor(owner: Player) {
    super();
    this.#owner = owner;
  }

  get worn(): readonly Thing[] {
    return this.things.filter(({ slot }) => slot !== undefined);
  }

  get meals(): readonly Meal[] {
    const now = this.#owner.world.now();
    return this.#meals.filter(({ end }) => end > now);
  }

  /** What everything that is worn adds up to; what is in a pocket does nothing until it is used. */
  effect(name: Effect): number {
    return this.worn
      .filter((thing) => !isInPocket(thing))
      .reduce((sum, { type }) => sum + (type.effects[name] ?? 0), 0);
  }

  putOn(id: number, slot: string): void {
    const thing = this.thing(id);
    const slots = slotsFor({ type: thing.type.type, class: "" });
    if (!slots.some((one) => one === slot)) throw new Refusal(said("ITEMS_CANT_USE"));
    // A pocket holds as many as there are.
    this.wear(thing, slot, isInPocket({ ...thing, slot }) ? thing.quantity : 1);
    this.#owner.adjust();
    if (slot.includes("weapon")) this.#owner.did({ armed: 1 });
  }

  putOff(id: number): void {
    this.takeOff(this.thing(id));
    this.#owner.adjust();
  }

  eat(id: number): void {
    const thing = this.thing(id);
    const { type } = thing;
    if (type.type !== "food") throw new Refusal(said("ITEMS_NO_EATABLE"));
    this.#consume(thing, 1);
    const { energy_rest_speed_expire: seconds = 0 } = type.effects;
    if (seconds === 0) return;
    const end = this.#owner.world.now() + 1000 * seconds;
    this.#meals = [
      ...this.meals.filter((meal) => meal.type.category !== type.category),
      { type, end },
    ];
    this.#owner.adjust();
    this.#owner.world.calendar.at(end, () => this.#owner.adjust());
  }

  /** Energy drinks work at once, however many. */
  drink(id: number, count: number): void {
    const thing = this.thing(id);
    if (thing.type !== itemTypes.energyDrink) throw new Refusal();
    if (count === 0) throw new Refusal(said("DONATE_FILL_PRICE"));
    this.#consume(thing, count);
  }

  /** Gives what is to be told; the choice is of what the thing's use offers. */
  use(id: number, choice: { readonly type: string; readonly city: string }): Said {
    const thing = this.thing(id);
    const told = useOf(thing.type)?.use(this.#owner, choice);
    if (!told) throw new Refusal(said("ITEMS_CANT_USE"));
    this.remove(thing);
    return told;
  }

  throwAway(id: number): void {
    const thing = this.thing(id);
    this.remove(thing);
    this.#owner.adjust();
  }

  /** Things that are alike share a place. */
  override demandRoom(type: ItemType): void {
    const carried = this.things.filter(({ slot }) => !slot);
    if (carried.length >= this.size && !carried.some((one) => one.type === type))
      throw new Refusal(said("INV_FULL"));
  }

  expand(size: number): void {
    if (size !== this.size + slotsPerPurchase || size > this.maxSize)
      throw new Refusal(said("ALREADY MAX LVL"));
    this.#owner.pay(this.expansion.price);
    this.size = size;
  }

  #consume(thing: Thing, count: number): void {
    const { add_energy: energy = 0, hp_bonus: health = 0 } = thing.type.effects;
    this.remove(thing, count);
    this.#owner.energy.change(count * energy);
    this.#owner.health.change(count * health);
    this.#owner.did({ ate: count });
  }
}
