/*
 * Names the market's two tabs and the path of each.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const marketTabs: readonly Tab[] = [
  { text: "Buy", to: to("trade-center") },
  { text: "Sale", to: to("trade-center/sell") },
];
