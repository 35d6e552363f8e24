/*
 * Turns a table of deeds and thresholds into medals that can judge a player's deeds. No medal
 * remembers who has it: each compares a counter with its count whenever it is asked.
 */
import { type Said, said } from "../words/said";
import type { Deeds } from "./deeds";

type Row = readonly [
  name: Said,
  description: Said,
  picture: string,
  deed: keyof Deeds,
  count: number,
];

/**
 * Several medals may share one counter: "worked" earns the first at 1 and another at 50.
 */
const rows: readonly Row[] = [
  [said("First wages"), said("Work for a company"), "wages", "worked", 1],
  [said("Pillar of the economy"), said("Work fifty times"), "work", "worked", 50],
  [said("Never tired"), said("Spend a thousand energy"), "energy", "energySpent", 1000],
  [said("In good shape"), said("Train ten times"), "training", "trained", 10],
  [said("Brawler"), said("Win or lose ten fights"), "fight", "fought", 10],
  [said("Gourmet"), said("Eat or drink twenty times"), "meal", "ate", 20],
  [said("Voice of the city"), said("Write ten messages into the chat"), "chat", "chatted", 10],
  [said("On the way up"), said("Choose the awards of five new levels"), "award", "awarded", 5],
];

export interface Medal {
  readonly name: Said;
  readonly description: Said;
  /** The picture's path on the game server. */
  readonly image: string;
  isDeserved(deeds: Deeds): boolean;
}

/** Everything that the city honours. */
export const medals: readonly Medal[] = rows.map(([name, description, picture, deed, count]) => ({
  name,
  description,
  image: `/img/medals/${picture}.png`,
  // Reaching the count is enough: 49 times worked is too few for fifty, 50 will do, and more still
  // counts.
  isDeserved: (deeds) => deeds[deed] >= count,
}));
