import { said } from "../../words/said";
import type { Player } from "../player";
import { Refusal } from "../refusal";

/** What can be learnt for fights, by the ids that the client has pictures for, and what a level adds. */
const combatSkills = [
  {
    id: 1,
    title: said("statName_strength"),
    description: said("Makes every hit harder"),
    adds: "damage",
    perLevel: 1,
  },
  {
    id: 2,
    title: said("skill:Guard"),
    description: said("Protects from critical hits"),
    adds: "anticritical",
    perLevel: 4,
  },
  {
    id: 3,
    title: said("statName_agility"),
    description: said("Lets hits go past"),
    adds: "dodge",
    perLevel: 3,
  },
  {
    id: 4,
    title: said("skill:Precision"),
    description: said("Finds where it hurts most"),
    adds: "critical",
    perLevel: 4,
  },
  {
    id: 5,
    title: said("skill:Toughness"),
    description: said("Takes the force out of hits"),
    adds: "dmg_absorb",
    perLevel: 3,
  },
  {
    id: 6,
    title: said("skill:Grip"),
    description: said("Lets nobody slip away"),
    adds: "antidodge",
    perLevel: 3,
  },
] as const;

type CombatSkill = (typeof combatSkills)[number];

export const beginner = 1;

/** How well one player has learnt to fight. */
export class CombatSkills {
  /** What a new level or rank has brought, until it is put into a skill. */
  points = 0;

  readonly #levels = new Map<CombatSkill, number>();

  /** Whoever has a past has learnt from it, a little of everything. */
  constructor({ level }: Pick<Player, "level">) {
    const learnt = level - 1;
    for (const [index, skill] of combatSkills.entries())
      this.#levels.set(
        skill,
        beginner + Math.floor((learnt + combatSkills.length - 1 - index) / combatSkills.length),
      );
  }

  get all(): readonly (CombatSkill & { readonly level: number })[] {
    return combatSkills.map((skill) => ({ ...skill, level: this.#levelOf(skill) }));
  }

  /** By how much all that was learnt makes the player better at something. */
  bonus(wanted: CombatSkill["adds"]): number {
    return combatSkills
      .filter(({ adds }) => adds === wanted)
      .reduce((sum, skill) => sum + skill.perLevel * (this.#levelOf(skill) - beginner), 0);
  }

  /** Puts points into skills, by their ids: all of them or none. */
  learn(wanted: ReadonlyMap<number, number>): void {
    const spent = [...wanted.values()].reduce((sum, points) => sum + points, 0);
    const known = [...wanted.keys()].every((id) => combatSkills.some((skill) => skill.id === id));
    if (!known || spent === 0) throw new Refusal();
    if (spent > this.points) throw new Refusal(said("FIGHT_SKILLS_NOT_ENOUGH_EXPERIENCE"));
    for (const skill of combatSkills)
      this.#levels.set(skill, this.#levelOf(skill) + (wanted.get(skill.id) ?? 0));
    this.points -= spent;
  }

  /** Gives all points back. */
  forget(): void {
    for (const skill of combatSkills) this.points += this.#levelOf(skill) - beginner;
    this.#levels.clear();
  }

  #levelOf(skill: CombatSkill): number {
    return this.#levels.get(skill) ?? beginner;
  }
}
