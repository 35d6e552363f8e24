import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

/** What a player owns: companies, and corporations with their companies. */
export const businessTabs: readonly Tab[] = [
  { text: "My Company", to: to("business") },
  { text: "My corporation", to: to("business/corporations") },
];
