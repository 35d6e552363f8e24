import type { Deeds } from "./deeds";

type Row = readonly [
  name: string,
  description: string,
  picture: string,
  deed: keyof Deeds,
  count: number,
];

const rows: readonly Row[] = [
  ["First wages", "Work for a company", "wages", "worked", 1],
  ["Pillar of the economy", "Work fifty times", "work", "worked", 50],
  ["Never tired", "Spend a thousand energy", "energy", "energySpent", 1000],
  ["In good shape", "Train ten times", "training", "trained", 10],
  ["Brawler", "Win or lose ten fights", "fight", "fought", 10],
  ["Gourmet", "Eat or drink twenty times", "meal", "ate", 20],
  ["Voice of the city", "Write ten messages into the chat", "chat", "chatted", 10],
  ["On the way up", "Choose the awards of five new levels", "award", "awarded", 5],
];

export interface Medal {
  readonly name: string;
  readonly description: string;
  /** The picture's path on the game server. */
  readonly image: string;
  isDeserved(deeds: Deeds): boolean;
}

/** Everything that the city honours. */
export const medals: readonly Medal[] = rows.map(([name, description, picture, deed, count]) => ({
  name,
  description,
  image: `/img/medals/${picture}.png`,
  isDeserved: (deeds) => deeds[deed] >= count,
}));
