/*
 * Lists the tabs of the media center with their addresses.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const mediaTabs: readonly Tab[] = [
  { text: "Polls", to: to("media-center") },
  { text: "Advertising", to: to("media-center/ad") },
];
