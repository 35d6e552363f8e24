import type { Said } from "../../words/said";
import { severities } from "../injuries";
import type { ItemType } from "../item-types";
import type { Player } from "../player";
import { rankFor } from "../ranks";
import type { Thing } from "../stock";
import type { Outcome } from "./fight";

type Severity = (typeof severities)[keyof typeof severities];

/** What a fight has changed for a player. */
export interface Aftermath {
  /** Below 0 for a loss. */
  readonly health: number;
  readonly injuries: readonly Severity[];
  /** The military rank that the player has reached by it. */
  readonly rank: Said | undefined;
  /** What was fired, thrown or used up. */
  readonly spent: ReadonlyMap<ItemType, number>;
  /** What has borne its last blow. */
  readonly broken: readonly ItemType[];
}

const pointsPerRank = 5;
/** A weapon loses a little of its strength with so many blows. */
const blowsPerWear = 3;
/** How likely a fight leaves an injury, in percent. */
const risk = { won: 12, lost: 60 };

/** Whoever goes down is hurt, and sometimes badly. */
function injuryFrom(hasWon: boolean, luck: () => number): Severity | undefined {
  if (100 * luck() >= (hasWon ? risk.won : risk.lost)) return undefined;
  if (hasWon) return severities.light;
  const fate = luck();
  if (fate < 0.1) return severities.severe;
  return fate < 0.4 ? severities.medium : severities.light;
}

function useUp({ belongings }: Player, used: Outcome["used"]): Aftermath["spent"] {
  const spent = [...used].filter(([type]) => type.strength === undefined);
  for (const [type, quantity] of spent) {
    let rest = quantity;
    for (const thing of belongings.things.filter((one) => one.type === type)) {
      const part = Math.min(rest, thing.quantity);
      if (part > 0) belongings.remove(thing, part);
      rest -= part;
    }
  }
  return new Map(spent);
}

/** Weapons wear by their blows, armour by every fight. */
function wearOut({ belongings }: Player, used: Outcome["used"]): readonly ItemType[] {
  const broken: Thing[] = [];
  for (const thing of belongings.worn) {
    if (thing.strength === undefined) continue;
    const isWeapon = thing.type.effects.max_damage !== undefined;
    const wear = isWeapon ? Math.ceil((used.get(thing.type) ?? 0) / blowsPerWear) : 1;
    thing.strength = Math.max(0, thing.strength - wear);
    if (thing.strength === 0) broken.push(thing);
  }
  for (const thing of broken) belongings.remove(thing);
  return broken.map(({ type }) => type);
}

/** Counts the damage that a player has done, and rewards a new rank, whose name it gives. */
export function gainRank(player: Player, dealt: number): Said | undefined {
  const before = rankFor(player.causedDamage);
  player.causedDamage += dealt;
  const rank = rankFor(player.causedDamage);
  const risen = rank.number - before.number;
  player.combatSkills.points += pointsPerRank * risen;
  return risen > 0 ? rank.name : undefined;
}

/** Lets a player bear and learn what has come of a fight: the same against bandits and players. */
export function comeThrough(player: Player, outcome: Outcome, hasWon: boolean): Aftermath {
  const { health, world } = player;
  const before = health.level;
  health.change(outcome.health - outcome.fighter.health);
  const injury = injuryFrom(hasWon, world.luck);
  if (injury) player.injuries.suffer(injury);
  const spent = useUp(player, outcome.used);
  const broken = wearOut(player, outcome.used);
  player.adjust();

  const rank = gainRank(player, outcome.dealt);
  player.did({ fought: 1 });
  return {
    health: health.level - before,
    injuries: injury ? [injury] : [],
    rank,
    spent,
    broken,
  };
}
