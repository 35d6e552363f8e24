import { log } from "../../platform/log";
import type { Content } from "./content";

/**
 * Draws a part of something that stands without it, such as one line of the menu. Where that fails,
 * only the part is missing.
 */
export function ifPossible<Part extends Content | object>(draw: () => Part): Part | undefined {
  try {
    return draw();
  } catch (error) {
    log.error("a part could not be drawn", error);
    return undefined;
  }
}
