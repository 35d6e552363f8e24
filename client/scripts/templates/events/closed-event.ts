import { tr } from "../../texts";
import { card } from "../parts/card";
import { type LevelGate, levelGate } from "../parts/level-gate";
import { standIn } from "../parts/stand-in";

/** Stands where an event is closed to the player, most often for their level. */
export const closedEvent = (gate: LevelGate | undefined) =>
  card(gate ? levelGate(gate) : standIn({ picture: "locked", title: tr("Access is denied") }));
