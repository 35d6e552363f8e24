import type { Currency } from "../../client/scripts/requests/contract";
import { type Said, said } from "../words/said";
import { demandLevel } from "./features";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Refusal } from "./refusal";
import { practised } from "./skill";

/** A licence as it is sold. */
export interface LicenceType {
  readonly id: number;
  readonly name: Said;
  /** How much it allows when it is new: patients, or energy that others train with. */
  readonly capacity: number;
  readonly price: Price;
  readonly renewal: Price;
  /** By how much the holder's help is worth more. */
  readonly efficiency: number;
  /** By how much the holder learns faster from helping. */
  readonly experience: number;
}

type Row = readonly [
  name: Said,
  capacity: number,
  Currency,
  price: number,
  renewal: number,
  efficiency: number,
  experience: number,
];

const types = (rows: readonly Row[]) =>
  rows.map(
    ([name, capacity, currency, price, renewal, efficiency, experience], index): LicenceType => ({
      id: index + 1,
      name,
      capacity,
      price: { currency, amount: price },
      renewal: { currency, amount: renewal },
      efficiency,
      experience,
    }),
  );

/** From the simplest to the best. */
export const coachLicences = types([
  [said("Gym assistant"), 1000, "zd", 1500, 800, 1.2, 1],
  [said("Certified coach"), 2500, "zd", 6000, 3500, 1.5, 1.2],
  [said("Master of sports"), 5000, "zd", 24_000, 15_000, 2, 1.5],
  [said("Olympic coach"), 8000, "zg", 120, 70, 2.5, 2],
]);

export const doctorLicences = types([
  [said("Paramedic"), 10, "zd", 1800, 1000, 1, 1],
  [said("Physician"), 25, "zd", 7500, 4000, 1.2, 1.2],
  [said("Surgeon"), 50, "zg", 60, 40, 1.5, 1.5],
  [said("Professor"), 80, "zg", 140, 90, 2, 2],
]);

/** Lets a player treat or train others for money. */
export interface Licence {
  readonly id: number;
  readonly type: LicenceType;
  level: number;
  /** Gathered since the latest level. */
  experience: number;
  left: number;
  /** Whether others may come now. */
  isActive: boolean;
  /** What each of them pays. */
  price: number;
  currency: Currency;
}

export interface Licences {
  readonly doctor?: Licence;
  readonly coach?: Licence;
}

/** How much of a licence one patient takes, or one pupil's training. */
export const visit = { doctor: 1, coach: 100 } as const;

/** What somebody pays for that: enough for the next licence, and as much again. */
export const worthOf = ({ capacity, renewal }: LicenceType, kind: keyof Licences): Price => ({
  ...renewal,
  amount: (2 * renewal.amount * visit[kind]) / capacity,
});

const kinds = {
  doctor: { id: 1, types: doctorLicences, action: "UserDoctorLicenceCreate" },
  coach: { id: 2, types: coachLicences, action: "UserTrainerLicenceCreate" },
} as const;

/** Buys a licence in place of the present one; false when that one is better and the player is not sure. */
export function acquire(
  owner: Player,
  kind: keyof Licences,
  typeId: number,
  isSure: boolean,
): boolean {
  const { id, types, action } = kinds[kind];
  demandLevel(owner.level, action);
  const type = types.find((one) => one.id === typeId);
  if (!type) throw new Refusal();
  const { [kind]: present } = owner.licences;
  if (present?.type === type) throw new Refusal(said("LIBRARIES_ALREADY_HAVE_LICENSE"));
  if (present && present.type.id > type.id && !isSure) return false;
  owner.pay(type.price);
  const { amount: price, currency } = worthOf(type, kind);
  const { level = 1, experience = 0 } = present ?? {};
  const licence = { id, type, level, experience, price, currency };
  owner.licences = {
    ...owner.licences,
    [kind]: { ...licence, left: type.capacity, isActive: false },
  };
  return true;
}

export function held(licence: Licence | undefined): Licence {
  if (!licence) throw new Refusal(said("No licenses"));
  return licence;
}

/** Lets others come from now on, or sends them away. */
export function receive(licence: Licence, isActive: boolean): void {
  if (licence.left === 0) throw new Refusal(said("YOUR_LICENCE_EXPIRED"));
  licence.isActive = isActive;
}

/** What it takes to get better at helping than this. */
export const practiceFor = (level: number) => 100 * level;

/** Somebody has been helped: that uses up some of the licence, and all of it together is worth a level at first. */
export function practise(licence: Licence, used: number): void {
  const { capacity, experience } = licence.type;
  licence.left -= used;
  const points = Math.round((100 * experience * used) / capacity);
  Object.assign(licence, practised(licence, points, practiceFor));
}

export function renew(licence: Licence, owner: Player): void {
  const { capacity, renewal } = licence.type;
  if (licence.left === capacity) throw new Refusal(said("LIBRARIES_ALREADY_HAVE_LICENSE"));
  owner.pay(renewal);
  licence.left = capacity;
}
