import type { Currency } from "../../client/scripts/requests/contract";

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
  readonly renewal: { readonly currency: Currency; readonly cost: number };
}

export interface Licences {
  readonly doctor?: Licence;
  readonly coach?: Licence;
}
