import type { Currency } from "../../client/scripts/requests/contract";
import { said } from "../words/said";
import { demandLevel } from "./features";
import { coachLicences, type Licence, practise, visit } from "./licences";
import type { Player } from "./player";
import { Purse } from "./purse";
import { Refusal } from "./refusal";

/** The energy that a trainer's price is for. */
export const basicEnergy = visit.coach;

/** Somebody who lets others train with them, for money. */
interface Person {
  readonly id: number;
  readonly name: string;
  readonly avatar: string;
  readonly energy: { readonly level: number };
  readonly purse: Purse;
}

export class Trainer {
  readonly person: Person;
  readonly licence: Licence;

  constructor(person: Person, licence: Licence) {
    this.person = person;
    this.licence = licence;
  }

  /** By how much a training is worth more. */
  get coefficient(): number {
    return this.licence.type.efficiency;
  }

  /** Nobody pays for their own advice. */
  priceFor(pupil: Player): number {
    return pupil === this.person ? 0 : this.licence.price;
  }

  teach(pupil: Player, energy: number): void {
    demandLevel(pupil.level, "UserTrainerRequest");
    const { licence } = this;
    if (energy > licence.left) throw new Refusal(said("COACH_NO_LEFT_ENERGY_TO_TRAIN_COACH"));
    const amount = (energy * this.priceFor(pupil)) / basicEnergy;
    pupil.purse.pay(this.person.purse, { currency: licence.currency, amount });
    practise(licence, energy);
  }
}

type Row = readonly [name: string, avatar: string, type: number, price: number, Currency];

const rows: readonly Row[] = [
  ["Bruno", "11", 0, 12, "zd"],
  ["Selma", "14", 0, 14, "zd"],
  ["Piotr", "7", 0, 15, "zd"],
  ["Nadia", "12", 0, 18, "zd"],
  ["Old Tom", "1", 1, 24, "zd"],
  ["Greta", "22", 1, 25.5, "zd"],
  ["Yusuf", "21", 1, 29, "zd"],
  ["Mira Holt", "8", 1, 32, "zd"],
  ["Emil", "15", 1, 3, "zg"],
  ["Ada Brink", "10", 2, 60, "zd"],
  ["Viktor", "23", 2, 72.5, "zd"],
  ["Hana", "18", 2, 5, "zg"],
  ["Coach Adler", "19", 3, 150, "zd"],
  ["Zoe", "4", 3, 9, "zg"],
];

/** Far from the ids of players and of those who chat. */
const firstId = 2_000_001;

/** Townspeople who never get tired of it. */
export const townTrainers = (): readonly Trainer[] =>
  rows.flatMap(([name, avatar, index, price, currency], at) => {
    const type = coachLicences[index];
    if (!type) return [];
    const person = { id: firstId + at, name, avatar, energy: { level: 100 }, purse: new Purse() };
    const left = Number.POSITIVE_INFINITY;
    const licence = { id: person.id, type, level: 1 + (at % 5), experience: 0, left };
    return new Trainer(person, { ...licence, isActive: true, price, currency });
  });

/** The player as a trainer, with a licence. */
export const trainerIn = (player: Player): Trainer | undefined =>
  player.licences.coach && new Trainer(player, player.licences.coach);

/** All others who take pupils now. */
export const trainersFor = (pupil: Player): readonly Trainer[] => [
  ...pupil.world.trainers,
  ...pupil.world.players
    .filter((player) => player !== pupil)
    .flatMap((player) => trainerIn(player) ?? [])
    .filter(({ licence }) => licence.isActive && licence.left > 0),
];
