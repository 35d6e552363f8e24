import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import { said } from "../../words/said";
import { fight } from "../combat/fight";
import type { Fighter } from "../combat/fighter";
import { itemTypes } from "../item-types";
import type { World } from "../world";
import type { Post } from "./posts";
import type { PostResult } from "./round";
import type { Squad } from "./squad";
import { questions } from "./tactics";

const { target, stance, bandage } = questions;

/** How much of the health of whom they are made after clones have, in percent. */
const frailty = 30;

/** By how many percent points whoever keeps to cover dodges better, and how much harder a storm hits. */
const [cover, storm] = [15, 1.25];

const aims = new Map<number, Fighter["aim"]>([
  [target.answers.weakest.id, "weakest"],
  [target.answers.strongest.id, "strongest"],
]);

/** The clones of a squad, as they have been told to fight. */
function clonesOf({ owner, fighter, count, tactics }: Squad): readonly Fighter[] {
  const aim = aims.get(tactics.target.tactic.id);
  const storms = tactics.stance.tactic.id === stance.answers.storm.id;
  const hasBandage = tactics.bandage.tactic.id === bandage.answers.below.id;
  const force = storms ? storm : 1;
  const clone = {
    ...fighter,
    health: Math.ceil((fighter.health * frailty) / 100),
    dodge: fighter.dodge + (storms ? 0 : cover),
    weapons: fighter.weapons.map((weapon) => ({
      ...weapon,
      min: weapon.min * force,
      max: weapon.max * force,
    })),
    supplies: new Map([...fighter.supplies, [itemTypes.firstAid, hasBandage ? 1 : 0]]),
    healsBelow: tactics.bandage.parameter ?? 0,
    ...(aim && { aim }),
  };
  return Array.from({ length: count }, (_, index) => ({
    ...clone,
    name: owner
      ? said("{owner}'s clone {number}", { owner: owner.name, number: index + 1 })
      : said("Partisan {number}", { number: index + 1 }),
  }));
}

const sideOf = { assailant: "assailants", defender: "defenders" } as const;

/** Where only one side has come, it wins without a blow. */
export function fightForPost(post: Post, squads: readonly Squad[], { luck }: World): PostResult {
  const clones = new Map(squads.flatMap((squad) => clonesOf(squad).map((one) => [one, squad])));
  const on = (side: Side) =>
    [...clones].flatMap(([one, squad]) => (squad.side === side ? one : []));
  const { winner, log, assailants, defenders } = fight(on("assailants"), on("defenders"), luck);
  return {
    post,
    winner: sideOf[winner],
    log: log.map((line) => ({ ...line, side: sideOf[line.side] })),
    clones: [...assailants, ...defenders].flatMap(({ fighter, dealt, health }) => {
      const squad = clones.get(fighter);
      return squad ? { squad, dealt, isDown: health === 0 } : [];
    }),
  };
}
