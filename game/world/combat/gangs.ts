import { said } from "../../words/said";
import { demandLevel } from "../features";
import { type ItemType, itemTypes } from "../item-types";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import { type Aftermath, comeThrough } from "./aftermath";
import { type Fight, fight } from "./fight";
import { armedWith, type Fighter, fighterOf } from "./fighter";
import { lessonsLeft, luckiest, promote, wound } from "./first-fights";
import { type Gang, gangs } from "./gang-list";

/** Each gang sends its people at several levels, each with four grades. */
const [mostLevels, grades] = [3, 4];
/** So many wins at a grade open the next one. */
const winsToGoOn = 3;

/** Somebody whom a gang sends. */
export interface GangMember extends Fighter {
  readonly name: string;
}

/** Whom a gang sends, and what it takes and brings to fight them. */
export interface Challenge {
  readonly gang: Gang;
  readonly level: number;
  /** From 1 to 4. */
  readonly grade: number;
  readonly fighters: readonly GangMember[];
  readonly energy: number;
  readonly zd: number;
  readonly experience: number;
  readonly loot: readonly Loot[];
}

interface Loot {
  readonly type: ItemType;
  readonly quantity: number;
  /** In percent. */
  readonly chance: number;
}

export interface GangFight extends Fight, Aftermath {
  readonly challenge: Challenge;
  readonly hasWon: boolean;
  readonly zd: number;
  readonly experience: number;
  readonly energy: number;
  readonly found: ReadonlyMap<ItemType, number>;
}

/** The first gang's first grade is for newcomers; all that follows is harder than what came before. */
export function challengeOf(gang: Gang, level: number, grade: number): Challenge {
  const step = (level - 1) * grades + grade - 1;
  const force = 6 * (gang.difficulty - 1) + step;
  const count = Math.min(gang.members.length, 1 + Math.floor(step / 4));
  // Of several, each is weaker.
  const each = Math.floor(force / count);
  const weapon = gang.weapons[Math.min(gang.weapons.length - 1, Math.floor(step / 3))];
  const supplies = new Map([
    [itemTypes.bullets, 30],
    ...(step >= 6 ? ([[itemTypes.firstAid, 1]] as const) : []),
    ...(force >= 16 ? ([[itemTypes.grenade, 1]] as const) : []),
  ]);
  const fighters = gang.members.slice(0, count).map((name) => ({
    name,
    health: Math.round((26 + 5 * force) / count),
    weapons: armedWith(weapon ? [weapon] : [], Math.floor(each / 4)),
    supplies,
    weakened: 0,
    critical: 1 + each,
    anticritical: each,
    dodge: 1 + each,
    antidodge: each,
    dmg_absorb: each,
  }));
  const chances = [60, 30, 20, 8];
  return {
    gang,
    level,
    grade,
    fighters,
    energy: Math.min(40, 10 + force),
    zd: 12 + 6 * force,
    experience: 8 + 2 * force,
    loot: gang.loot.map((type, index) => ({
      type,
      quantity: type === itemTypes.bullets ? 10 : 1,
      chance: chances[index] ?? 0,
    })),
  };
}

/** What a player has won against a gang at one of its levels. */
export interface LevelProgress {
  /** The highest grade that is open. */
  readonly openGrades: number;
  /** By grades. */
  readonly wins: readonly number[];
  /** What each grade takes of wins at the one before; the last opens the next level. */
  readonly winsToOpen: readonly number[];
  readonly challenges: readonly Challenge[];
}

const winsToOpen = [0, ...Array.from({ length: grades }, () => winsToGoOn)];
const allGrades = Array.from({ length: grades }, (_, index) => index + 1);
/** Nobody fights who can hardly stand. */
const leastHealth = 20;

/** How far one player has got against the gangs. */
export class GangFights {
  readonly #player: Player;
  /** By the gang's id, the level and the grade. */
  readonly #wins = new Map<string, number>();

  constructor(player: Player) {
    this.#player = player;
  }

  /** The levels that are open, from the first up. */
  progress(gangId: number): readonly LevelProgress[] {
    const gang = gangWith(gangId);
    const levels: LevelProgress[] = [];
    for (let level = 1; level <= mostLevels; level += 1) {
      const wins = allGrades.map((grade) => this.#winsAt(gang, level, grade));
      const beaten = wins.findIndex((count) => count < winsToGoOn);
      levels.push({
        openGrades: beaten < 0 ? grades : beaten + 1,
        wins,
        winsToOpen,
        challenges: allGrades.map((grade) => challengeOf(gang, level, grade)),
      });
      if (beaten >= 0) break;
    }
    return levels;
  }

  fight(gangId: number, level: number, grade: number): GangFight {
    const player = this.#player;
    demandLevel(player.level, "UserBandsList");
    const open = this.progress(gangId)[level - 1];
    const challenge = open?.challenges[grade - 1];
    if (!challenge || grade > open.openGrades) throw new Refusal(said("BANDS_LVL_LOCK"));
    if (player.health.level < leastHealth) throw new Refusal(said("FIGHTS_LOW_HP"));
    player.demandEnergy(challenge.energy);

    const { gang, fighters, energy } = challenge;
    const lessons = lessonsLeft(player);
    const bout = () => fight(fighterOf(player), fighters, player.world.luck);
    const outcome = lessons > 0 ? luckiest(bout) : bout();
    const [own] = outcome.assailants;
    if (!own) throw new Error("Nobody has fought");
    const hasWon = outcome.winner === "assailant";
    const isLastLesson = hasWon && lessons === 1;
    player.energy.change(-energy);
    if (isLastLesson) promote(player, own.dealt);
    player.did({ energySpent: energy, beaten: hasWon ? 1 : 0 });
    const fought = comeThrough(player, own, hasWon);
    const aftermath = isLastLesson ? wound(player, fought) : fought;
    if (hasWon) {
      const key = keyOf(gang, level, grade);
      this.#wins.set(key, (this.#wins.get(key) ?? 0) + 1);
    }
    return {
      ...outcome,
      ...aftermath,
      challenge,
      hasWon,
      energy,
      ...this.#reward(challenge, hasWon),
    };
  }

  /** Whoever loses has learnt something at least. */
  #reward({ zd, experience, loot }: Challenge, hasWon: boolean) {
    const player = this.#player;
    const learnt = hasWon ? experience : Math.ceil(experience / 4);
    const found = new Map(
      loot
        .filter(({ chance }) => hasWon && 100 * player.world.luck() < chance)
        .map(({ type, quantity }) => [type, quantity]),
    );
    for (const [type, quantity] of found) player.belongings.add(type, quantity);
    if (hasWon) player.receive({ kind: "zd", amount: zd });
    player.gainExperience(learnt);
    return { zd: hasWon ? zd : 0, experience: learnt, found };
  }

  #winsAt(gang: Gang, level: number, grade: number): number {
    return this.#wins.get(keyOf(gang, level, grade)) ?? 0;
  }
}

const keyOf = ({ id }: Gang, level: number, grade: number) => `${id}/${level}/${grade}`;

function gangWith(id: number): Gang {
  const gang = gangs.find((one) => one.id === id) ?? gangs[0];
  if (!gang) throw new Refusal();
  return gang;
}
