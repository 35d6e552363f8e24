import { fighterOf } from "../combat/fighter";
import type { World } from "../world";
import type { Round } from "./round";
import { presets } from "./tactics";
import type { Takeover } from "./takeover";

/** How likely somebody of a city comes to a post, and how many clones they bring at most. */
const [zeal, mostClones] = [0.7, 4];

/** Townspeople of both cities send clones to most of the posts that are fought for, now and then until the fight. */
export function sendVolunteers(takeover: Takeover, round: Round, world: World): void {
  const { calendar, luck, now, oneOf, townspeople } = world;
  for (const post of takeover.front)
    for (const side of ["assailants", "defenders"] as const) {
      const owner = oneOf(townspeople.filter(({ city }) => takeover.sideOf(city) === side));
      if (!owner || luck() > zeal) continue;
      const { tactics } = oneOf(presets) ?? presets[0];
      const count = 1 + Math.floor(luck() * mostClones);
      const squad = { side, post, count, tactics, owner, fighter: fighterOf(owner) };
      const time = now() + luck() * (round.fightAt - now());
      calendar.at(time, () => takeover.send(squad));
    }
}
