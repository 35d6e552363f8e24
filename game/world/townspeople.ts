import { randomUUID } from "node:crypto";
import { equip, outfitFor } from "./outfit";
import { Player } from "./player";
import { professions } from "./trades";
import type { World } from "./world";

type Row = readonly [name: string, avatar: string, level: number, city: keyof World["cities"]];

const rows: readonly Row[] = [
  ["Rosa", "20", 9, "lindholm"],
  ["Tomas", "9", 6, "lindholm"],
  ["Ida", "14", 12, "lindholm"],
  ["Captain Brandt", "13", 21, "lindholm"],
  ["Klara", "16", 4, "lindholm"],
  ["Henrik", "7", 17, "lindholm"],
  ["Salma", "18", 14, "lindholm"],
  ["Oskar", "5", 8, "greystone"],
  ["Greta", "22", 19, "greystone"],
  ["Mathis", "23", 11, "portAvera"],
  ["Claire", "2", 16, "portAvera"],
  ["Old Piet", "1", 25, "portAvera"],
  ["Bruno", "11", 5, "lindholm"],
  ["Mila", "6", 10, "lindholm"],
  ["Emil", "15", 7, "lindholm"],
  ["Edda", "8", 15, "lindholm"],
  ["Nadia", "12", 18, "lindholm"],
];

/** Far from the ids of players, who are numbered from 1. */
const firstId = 1_000_001;

/** Those who live here without anybody playing them. */
export const residents = rows.map(([name, avatar, level, city], index) => ({
  id: firstId + index,
  name,
  avatar,
  level,
  city,
}));

/** The parliaments at the start; players join those of their cities. */
export function seatDeputies({ cities, townspeople }: World): void {
  for (const city of Object.values(cities)) {
    const citizens = townspeople.filter((person) => person.city === city);
    city.government.deputies = citizens
      .toSorted((one, other) => other.level - one.level)
      .slice(0, 3);
  }
  cities.lindholm.government.mayor = cities.lindholm.government.deputies[0];
}

/** They have a living and a past, so that players can trade and compare themselves with them. */
export const settleTownspeople = (world: World): readonly Player[] =>
  residents.map(({ id, level, city, ...looks }, index) => {
    const account = { ...looks, level, city: world.cities[city], password: randomUUID() };
    const person = new Player(world, id, { ...account, zd: 250_000, zg: 2_000 });
    const profession = professions[index % professions.length] ?? "Baker";
    person.career.skills.set(profession, { level: 1 + Math.floor(level / 4), experience: level });
    person.causedDamage = 40 * level ** 2;
    equip(person, outfitFor(level));
    // They buy whatever players sell at a fair price, and never tidy up.
    person.belongings.size = Number.POSITIVE_INFINITY;
    return person;
  });
