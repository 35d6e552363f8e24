import type { Area } from "./targets";

/** Where the guide stands. */
export interface Stand {
  /** Above the targets, and not below them. */
  readonly isHigh: boolean;
  /** From the targets to the edge of the window, in pixels. */
  readonly room: number;
  /** How much of it is left beside her. */
  readonly spare: number;
}

/** So far she keeps from the glow around the targets, and from the edge. */
const distance = 12;

/**
 * What a button is about lies above it, and stays in sight while the guide is below. Where she doesn't
 * fit there, she goes to the side that has more room.
 */
export function standBeside(
  areas: readonly Area[],
  height: number,
  windowHeight = innerHeight,
): Stand {
  const above = Math.min(windowHeight, ...areas.map(({ top }) => top)) - distance;
  const lowest = Math.max(0, ...areas.map(({ top, height }) => top + height));
  const below = windowHeight - lowest - distance;
  const isHigh = height + distance > below && above > below;
  const room = isHigh ? above : below;
  return { isHigh, room, spare: room - height };
}
