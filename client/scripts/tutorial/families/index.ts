import type { Family } from "../family";
import { final, news } from "./final";
import { gangFight, gangFightQuest } from "./gang-fight";
import { initial } from "./initial";
import { job } from "./job";
import { quest } from "./quest";
import { randomItem } from "./random-item";
import { tradeCenter, tradeCenterQuest } from "./trade-center";
import { training } from "./training";
import { trauma, traumaQuest } from "./trauma";

/** In the order in which players go through them. */
export const families: readonly Family[] = [
  initial,
  quest,
  job,
  tradeCenterQuest,
  tradeCenter,
  gangFightQuest,
  gangFight,
  randomItem,
  traumaQuest,
  trauma,
  training,
  news,
  final,
];
