import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { type LevelGate, levelGate } from "../parts/level-gate";

/** Stands where an event is closed to the player, most often for their level. */
export const closedEvent = (gate: LevelGate | undefined) =>
  card(gate ? levelGate(gate) : emptyText(tr("Access is denied")));
