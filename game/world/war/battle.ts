import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import type { World } from "../world";
import type { Post } from "./posts";
import type { LogLine, PostResult } from "./round";
import type { Squad } from "./squad";
import { questions } from "./tactics";

const fullHealth = 12;

/** One of a squad. */
interface Clone {
  readonly name: string;
  readonly squad: Squad;
  health: number;
  hasBandage: boolean;
}

const enemyOf = { assailants: "defenders", defenders: "assailants" } as const;

const clonesOf = (squad: Squad): readonly Clone[] =>
  Array.from({ length: squad.count }, (_, index) => ({
    name: squad.owner ? `${squad.owner.name}'s clone ${index + 1}` : `Partisan ${index + 1}`,
    squad,
    health: fullHealth,
    hasBandage: true,
  }));

const { target, stance, bandage } = questions;

/** Lets both sides hit in turns until one of them is gone. */
class Battle {
  readonly log: LogLine[] = [];
  readonly damage: Record<Side, number> = { assailants: 0, defenders: 0 };
  readonly #luck: () => number;
  #clones: readonly Clone[];

  constructor(squads: readonly Squad[], luck: () => number) {
    this.#luck = luck;
    this.#clones = squads.flatMap(clonesOf);
  }

  fight(): Side {
    for (let turn = 0; !this.#winner; turn += 1) {
      const fighter = this.#clones[turn % this.#clones.length];
      if (fighter) this.#act(fighter);
      this.#clones = this.#clones.filter(({ health }) => health > 0);
    }
    return this.#winner;
  }

  get #winner(): Side | undefined {
    const [first, ...others] = this.#clones.map(({ squad }) => squad.side);
    return others.every((side) => side === first) ? first : undefined;
  }

  #act(clone: Clone): void {
    const { tactics } = clone.squad;
    const { tactic, parameter = 0 } = tactics.bandage;
    const isLow = clone.health < (fullHealth * parameter) / 100;
    if (tactic.id === bandage.answers.below.id && isLow && clone.hasBandage) {
      clone.hasBandage = false;
      clone.health = Math.min(fullHealth, clone.health + fullHealth / 2);
      this.#note(clone, "use", `${clone.name} binds up a wound`);
    } else this.#hit(clone, this.#targetOf(clone));
  }

  #targetOf({ squad }: Clone): Clone | undefined {
    const enemies = this.#clones.filter((other) => other.squad.side === enemyOf[squad.side]);
    const byHealth = enemies.toSorted((one, other) => one.health - other.health);
    const { id } = squad.tactics.target.tactic;
    if (id === target.answers.weakest.id) return byHealth[0];
    return id === target.answers.strongest.id ? byHealth.at(-1) : enemies[0];
  }

  #hit(clone: Clone, enemy: Clone | undefined): void {
    if (!enemy) return;
    const { values, tactics, side } = clone.squad;
    const isIn = (one: Clone) => one.squad.tactics.stance.tactic.id === stance.answers.cover.id;
    const dodge = enemy.squad.values.dodge + (isIn(enemy) ? 25 : 0) - values.antidodge;
    if (100 * this.#luck() < Math.min(80, dodge)) {
      this.#note(enemy, "move", `${enemy.name} gets out of the way of ${clone.name}`);
      return;
    }
    const range = values.max_damage - values.min_damage;
    const force = values.min_damage + this.#luck() * range;
    const stormed = tactics.stance.tactic.id === stance.answers.storm.id ? 1.25 : 1;
    const damage = Math.min(enemy.health, Math.max(1, Math.round(force * stormed)));
    enemy.health -= damage;
    this.damage[side] += damage;
    if (clone.squad.owner) clone.squad.owner.causedDamage += damage;
    this.#note(clone, "attack", `${clone.name} hits ${enemy.name}: ${damage}`);
    if (enemy.health <= 0) this.#note(enemy, "die", `${enemy.name} falls`);
  }

  #note({ squad }: Clone, type: LogLine["type"], message: string): void {
    this.log.push({ side: squad.side, type, message });
  }
}

/** Where only one side has come, it wins without a blow. */
export function fightForPost(post: Post, squads: readonly Squad[], { luck }: World): PostResult {
  const battle = new Battle(squads, luck);
  const winner = battle.fight();
  return { post, winner, log: battle.log, damage: battle.damage };
}
