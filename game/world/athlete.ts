import { energyAmounts } from "../../client/scripts/models/energy";
import { gainOf } from "../../client/scripts/models/trainer-program";
import { said } from "../words/said";
import { demandLevel } from "./features";
import { Gauge } from "./gauge";
import { severities } from "./injuries";
import type { Player } from "./player";
import { Refusal } from "./refusal";
import { beginner, practised, type Skill } from "./skill";
import type { Trainer } from "./trainers";

/** What can be trained, and what each level brings. */
export const sports = [
  { id: 1, title: said("statName_strength"), bonus: "damage", perLevel: 1 },
  { id: 2, title: said("statName_agility"), bonus: "dodge", perLevel: 1 },
  { id: 3, title: said("Endurance"), bonus: "health", perLevel: 5 },
] as const;

type Sport = (typeof sports)[number];

/** What it takes to get better than this. */
export const trainingFor = (level: number) => 150 * level;

/** What a training has brought. */
export interface Training {
  readonly experience: number;
  readonly skill: number;
  /** By how many percent a fresh injury weakens the player. */
  readonly injury: number;
}

/** So much energy can be trained off before the body needs a rest. */
const [stamina, staminaEvery] = [100, 12_000];

/** A player at the stadium. */
export class Athlete {
  readonly #player: Player;
  readonly #skills = new Map<Sport, Skill>();
  readonly #stamina: Gauge;

  constructor(player: Player) {
    this.#player = player;
    this.#stamina = new Gauge(stamina, staminaEvery, player.world.now);
  }

  skillAt(sport: Sport): Skill {
    return this.#skills.get(sport) ?? beginner;
  }

  /** By how much training has made the player better at something. */
  bonus(wanted: Sport["bonus"]): number {
    return sports
      .filter(({ bonus }) => bonus === wanted)
      .reduce((sum, sport) => sum + sport.perLevel * (this.skillAt(sport).level - 1), 0);
  }

  /** Whoever trains alone and without a rest gets hurt. */
  train(sportId: number, energy: number, trainer?: Trainer): Training {
    const player = this.#player;
    demandLevel(player.level, "UserTraining");
    const sport = sports.find(({ id }) => id === sportId);
    if (!sport || !energyAmounts.includes(energy)) throw new Refusal();
    player.demandEnergy(energy);
    trainer?.teach(player, energy);

    player.energy.change(-energy);
    const skill = gainOf(energy, trainer ?? { coefficient: 1 });
    this.#skills.set(sport, practised(this.skillAt(sport), skill, trainingFor));
    const injury = trainer ? 0 : this.#tire(energy);
    player.adjust();
    const isFirstLesson = player.quests.taken.some(
      ({ quest }) => quest.cid === "tutorial_training",
    );
    // The first steps teach most.
    const experience = isFirstLesson
      ? player.experienceToNextLevel - player.experience
      : energy / 5;
    player.gainExperience(experience);
    player.did({ trained: 1, energySpent: energy });
    return { experience, skill, injury };
  }

  #tire(energy: number): number {
    const isTooMuch = energy > this.#stamina.level;
    this.#stamina.change(-energy);
    if (!isTooMuch) return 0;
    const { injuries } = this.#player;
    // A hurt body is hurt worse.
    const severity = [severities.light, severities.light, severities.medium][injuries.all.length];
    const suffered = severity ?? severities.severe;
    injuries.suffer(suffered);
    return suffered.weakens;
  }
}
