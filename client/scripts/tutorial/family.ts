import type { AppEvents } from "../app";
import type { ScreenId } from "../screens";
import type { StepId, Steps } from "./step";
import type { Tutor } from "./tutor";

/** Steps that belong together: the player learns one thing. */
export type FamilyId =
  | "initial"
  | "quest"
  | "tutorial_job"
  | "tutorial_tradecenter"
  | "tradecenter"
  | "tutorial_gangfight"
  | "gangfight"
  | "useRandom"
  | "tutorial_trauma"
  | "trauma"
  | "tutorial_training"
  | "news"
  | "final";

/** Where a step goes on: its screen, and the step that stands there. */
export type Place = readonly [screen: ScreenId, step: StepId];

type Hears = {
  readonly [Name in keyof AppEvents]?: (tutor: Tutor, event: AppEvents[Name]) => unknown;
};

/** How far a player has come in a family. */
interface Progress {
  /** The number of the saved step. */
  readonly saved: number;
  /** The quest's conditions are met. */
  readonly isDone: boolean;
}

export interface Family {
  readonly id: FamilyId;
  readonly start: Place;
  /** What analytics hears of the start. */
  readonly page?: string;
  readonly steps: Steps;
  /**
   * Where a player goes on who has come back, by the number of the saved step. "ask": the tap may or may
   * not have had its effect, so that the game server says how to go on. A missing number starts anew.
   */
  readonly resume: Readonly<Record<number, Place | "ask">>;

  /** The code of the quest that the steps are about, and what happens to it at their end. */
  readonly quest?: string;
  readonly endsWhen?: "taken" | "completed";
  /** The family starts when its quest is offered. */
  readonly isOffered?: true;
  /**
   * Where the player stands in what there is to do, as the game server knows it. Nothing: where the saved
   * step says, which is never to be done again.
   */
  readonly task?: (tutor: Tutor, so: Progress) => Promise<Place | undefined>;
  /** Where the player collects the award. */
  readonly award?: Place;
  /** True: the player may leave the tutorial from here on. */
  readonly canSkip?: boolean;
  /** What the player does on the screens, and what follows from it while the family is under way. */
  readonly hears?: Hears;
}
