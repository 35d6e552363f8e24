import { type Said, said } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { Ballot } from "./ballot";
import { tellOfBill } from "./citizens";

interface Plan {
  readonly city: City;
  readonly description: Said;
  /** Whether most townspeople are for it, when they come to vote. */
  readonly pleases: () => boolean;
  /** True: whoever stays away doesn't stop it. */
  readonly isUrgent?: boolean;
  /** What has become impossible meanwhile is refused, and so not done. */
  readonly carryOut: () => void;
}

interface Motion extends Plan {
  readonly id: number;
  readonly ballot: Ballot;
}

/** What a city does once those who govern it are for it, such as a purchase or a war. */
export class Motions {
  readonly #world: World;
  #open: readonly Motion[] = [];
  #lastId = 0;

  constructor(world: World) {
    this.#world = world;
  }

  /** Those that are not decided yet. */
  of(city: City): readonly Motion[] {
    return this.#open.filter((motion) => motion.city === city);
  }

  vote(player: Player, id: number, isFor: boolean): void {
    const motion = this.of(player.city).find((one) => one.id === id);
    if (!motion) throw new Refusal(said("CITY_EVOLUTIONS_VOTING_END"));
    motion.ballot.vote(player, isFor);
  }

  propose(plan: Plan): void {
    this.#lastId += 1;
    const id = this.#lastId;
    const { city, description, pleases, isUrgent = false } = plan;
    const onDecision = (isAccepted: boolean, isUndecided: boolean) => {
      this.#open = this.#open.filter((motion) => motion.id !== id);
      const isDone = (isAccepted || (isUndecided && isUrgent)) && this.#carryOut(plan);
      tellOfBill(
        this.#world,
        city,
        isDone ? "city_bill_approved" : "city_bill_rejected",
        description,
      );
    };
    const ballot = new Ballot(this.#world, { city, pleases, onDecision });
    this.#open = [...this.#open, { ...plan, id, ballot }];
    tellOfBill(this.#world, city, "city_bill_added", description);
  }

  #carryOut({ carryOut }: Plan): boolean {
    try {
      carryOut();
      return true;
    } catch (failure) {
      if (failure instanceof Refusal) return false;
      throw failure;
    }
  }
}
