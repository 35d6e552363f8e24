import type { Currency } from "../../client/scripts/requests/contract";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Refusal } from "./refusal";

/** Lets a player treat or train others for money. */
export interface Licence {
  readonly id: number;
  readonly name: string;
  readonly level: number;
  readonly experience: number;
  /** How much it allows when it is new: patients, or energy that others train with. */
  readonly capacity: number;
  left: number;
  /** Whether others may come now. */
  isActive: boolean;
  /** What each of them pays. */
  price: number;
  currency: Currency;
  readonly renewal: Price;
}

export interface Licences {
  readonly doctor?: Licence;
  readonly coach?: Licence;
}

export function held(licence: Licence | undefined): Licence {
  if (!licence) throw new Refusal("You don't have this licence");
  return licence;
}

/** Lets others come from now on, or sends them away. */
export function receive(licence: Licence, isActive: boolean): void {
  if (licence.left === 0) throw new Refusal("Your licence has ended");
  licence.isActive = isActive;
}

export function renew(licence: Licence, owner: Player): void {
  if (licence.left === licence.capacity) throw new Refusal("Your licence is as good as new");
  owner.pay(licence.renewal);
  licence.left = licence.capacity;
}
