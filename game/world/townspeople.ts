import { randomUUID } from "node:crypto";
import { Player } from "./player";
import type { World } from "./world";

type Row = readonly [name: string, avatar: string, level: number, city: keyof World["cities"]];

/** Those who live here without anybody playing them; the first five like to talk, too. */
const rows: readonly Row[] = [
  ["Rosa", "20", 9, "lindholm"],
  ["Tomas", "9", 6, "lindholm"],
  ["Ida", "14", 12, "lindholm"],
  ["Captain Brandt", "11", 21, "lindholm"],
  ["Lena", "16", 4, "lindholm"],
  ["Henrik", "7", 17, "lindholm"],
  ["Salma", "18", 14, "lindholm"],
  ["Oskar", "5", 8, "greystone"],
  ["Greta", "15", 19, "greystone"],
  ["Mathis", "10", 11, "portAvera"],
  ["Claire", "19", 16, "portAvera"],
  ["Old Piet", "8", 25, "portAvera"],
];

/** Far from the ids of players, who are numbered from 1. */
const firstId = 1_000_001;

/** They have a living, so that they can trade with the players. */
export const settleTownspeople = (world: World): readonly Player[] =>
  rows.map(([name, avatar, level, city], index) => {
    const account = { name, avatar, level, city: world.cities[city], password: randomUUID() };
    return new Player(world, firstId + index, { ...account, zd: 250_000, zg: 2_000 });
  });
