/*
 * Pairs each tab of the military base with the route it leads to; only one also carries a hook.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const baseTabs: readonly Tab[] = [
  { text: "Against player", to: to("military-base/pvp") },
  { text: "Shop", to: to("military-base/store") },
  { text: "Urban gangs", to: to("military-base/gangs"), hook: "js-tutor-urban-gangs" },
  { text: "Capture blocks", to: to("military-base/areas-takeover") },
];
