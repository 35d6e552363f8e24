/*
 * Lets a player spend energy on fishing and buy a single yacht, which makes catches bigger. Only
 * the yacht is kept here. The skill, the energy and the fish belong to the player's other parts,
 * so each method reads and changes them through the player it was built with.
 */
import { said } from "../words/said";
import { demandLevel } from "./features";
import { itemTypes } from "./item-types";
import type { Player } from "./player";
import { Refusal } from "./refusal";
import { beginner, practised, type Skill } from "./skill";

interface Yacht {
  readonly id: number;
  readonly prestige: number;
  name: string;
}

/** What one time of fishing has brought. */
interface Catch {
  readonly fish: number;
  readonly experience: number;
  readonly skill: number;
}

export const yachtOnSale = { price: { currency: "zg", amount: 90 }, prestige: 100 } as const;
export const energyPerFishing = 10;

/** What fits on the bow. */
const longestName = 30;

/** A player at the port. */
export class Angler {
  yacht: Yacht | undefined;

  readonly #player: Player;

  constructor(player: Player) {
    this.#player = player;
  }

  /** Whoever fishes for a company learns the same. */
  get skill(): Skill {
    return this.#player.career.skills.get("Fisher") ?? beginner;
  }

  fish(): Catch {
    const { belongings, career, city, energy, level, world } = this.#player;
    demandLevel(level, "UserFishing");
    this.#player.demandEnergy(energyPerFishing);
    // The demands come first, so no energy is spent if one of them throws.
    energy.change(-energyPerFishing);
    const help = world.takeovers.helps(city, "catches") ? 2 : 0;
    // This takes the skill from before this catch. At level 3 with a yacht and no help it is 8, so
    // a luck of 0.5 gives 1 + 4 = 5 fish.
    const most = this.skill.level + (this.yacht ? 5 : 2) + help;
    const result = { fish: 1 + Math.floor(world.luck() * most), experience: 4, skill: 2 };
    belongings.add(itemTypes.fish, result.fish);
    career.skills.set("Fisher", practised(this.skill, result.skill));
    this.#player.gainExperience(result.experience);
    this.#player.did({ fished: 1, energySpent: energyPerFishing });
    return result;
  }

  buyYacht(): void {
    demandLevel(this.#player.level, "UserBuyShip");
    // Checked before paying, so an owner is not charged again.
    if (this.yacht) throw new Refusal(said("USERS_YOU_HAVE_SHIP"));
    this.#player.pay(yachtOnSale.price);
    this.yacht = { id: this.#player.id, name: "", prestige: yachtOnSale.prestige };
  }

  rename(id: number, name: string): void {
    // Without a yacht the id is undefined, which is refused as well.
    if (this.yacht?.id !== id) throw new Refusal();
    if (name.trim().length > longestName)
      throw new Refusal(said("At most {count} letters, please", { count: longestName }));
    this.yacht.name = name.trim();
  }
}
