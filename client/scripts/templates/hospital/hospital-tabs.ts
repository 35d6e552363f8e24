/*
 * Lists the hospital's tabs in order, with their links.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const hospitalTabs: readonly Tab[] = [
  { text: "Clinic", to: to("hospital") },
  { text: "Licenses", to: to("hospital/licenses") },
];
