import { type Said, said } from "../../words/said";
import type { Cities, City } from "../city";
import type { Price } from "../purse";

/** What a district does for the city that holds it. */
interface DistrictBonus {
  readonly name: Said;
  /** Whether it helps by itself, without anybody doing anything. */
  readonly isPassive: boolean;
}

interface Facts {
  readonly name: string;
  readonly bonuses: readonly DistrictBonus[];
  /** What a city pays to attack it. */
  readonly price: Price;
}

/** A part of a city. */
export class District {
  readonly id: number;
  readonly name: string;
  readonly bonuses: readonly DistrictBonus[];
  readonly price: Price;
  /** To which it belongs. */
  readonly city: City;
  /** Another city after a lost war. */
  holder: City;

  constructor(id: number, city: City, { name, bonuses, price }: Facts) {
    this.id = id;
    this.name = name;
    this.bonuses = bonuses;
    this.price = price;
    this.city = city;
    this.holder = city;
  }
}

/** What districts do for the citizens of whoever holds them. */
export const bonuses = {
  crossings: { name: said("Cheaper crossings"), isPassive: true },
  catches: { name: said("Bigger catches"), isPassive: true },
} as const satisfies Readonly<Record<string, DistrictBonus>>;

const zd = (amount: number): Price => ({ currency: "zd", amount });
const zg = (amount: number): Price => ({ currency: "zg", amount });

type Row = readonly [
  city: keyof Cities,
  name: string,
  Price,
  bonuses: readonly DistrictBonus[],
  heldBy?: keyof Cities,
];

const rows: readonly Row[] = [
  ["lindholm", "Old Harbor", zd(12_000), [bonuses.crossings]],
  ["lindholm", "Mill Quarter", zd(9_500), []],
  ["lindholm", "Weavers' Row", zd(8_000), [], "greystone"],
  ["lindholm", "Botanic Hill", zg(15), []],
  ["portAvera", "Lighthouse Hill", zd(14_000), []],
  ["portAvera", "Fish Market", zd(10_500), [bonuses.catches]],
  ["portAvera", "Sailmakers' Yard", zd(7_800), []],
  ["portAvera", "Palm Gardens", zg(20), [], "greystone"],
  ["greystone", "Quarry Heights", zd(16_000), []],
  ["greystone", "Bell Tower", zd(9_000), []],
  ["greystone", "Iron Gate", zd(13_500), []],
  ["greystone", "Coal Street", zd(6_900), [], "portAvera"],
];

/** Some have been lost in earlier wars. */
export const layOutDistricts = (cities: Cities): readonly District[] =>
  rows.map(([city, name, price, bonuses, holder = city], index) => {
    const district = new District(index + 1, cities[city], { name, price, bonuses });
    district.holder = cities[holder];
    return district;
  });
