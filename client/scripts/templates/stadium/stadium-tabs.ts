/*
 * Lists the tabs of the stadium and the screens they open.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const stadiumTabs: readonly Tab[] = [
  { text: "Workout", to: to("stadium") },
  { text: "License", to: to("stadium/licenses") },
];
