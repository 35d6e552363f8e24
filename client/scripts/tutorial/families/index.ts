import type { Family } from "../family";
import { initial } from "./initial";
import { job } from "./job";
import { quest } from "./quest";
import { tradeCenter, tradeCenterQuest } from "./trade-center";

/** In the order in which players go through them. */
export const families: readonly Family[] = [initial, quest, job, tradeCenterQuest, tradeCenter];
