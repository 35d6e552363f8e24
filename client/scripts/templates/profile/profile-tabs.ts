/*
 * Gives the tabs of the profile in their order, each with its text and the screen it opens.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const profileTabs: readonly Tab[] = [
  { text: "Character", to: to("profile") },
  { text: "Awards", to: to("profile/awards") },
  { text: "Specifications", to: to("profile/attributes") },
  { text: "Fight", to: to("profile/combat") },
  { text: "Condition", to: to("profile/fortune") },
];
