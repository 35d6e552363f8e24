import type { Content } from "./content";
import { standIn } from "./stand-in";

/** Says that there is nothing here, and what the player can do about it: a button that leads there. */
export const emptyText = (title: Content, text?: Content, action?: Content) =>
  standIn({ title, text, action });
