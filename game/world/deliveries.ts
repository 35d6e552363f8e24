import { said } from "../words/said";
import { Refusal } from "./refusal";
import type { Stock } from "./stock";

/** Brings things of one type from one place to another, as far as there is room. */
export function deliver(typeId: number, quantity: number, from: Stock, to: Stock): void {
  const type = from.things.find((thing) => thing.type.id === typeId)?.type;
  if (!type) throw new Refusal(said("You have nothing of this left"));
  if (quantity === 0) throw new Refusal(said("EXCHANGES_FILL_NUMBER"));
  to.demandRoom(type, quantity);
  from.give(type, quantity, to);
}
