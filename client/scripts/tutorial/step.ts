import type { Milestone } from "../platform/attribution";
import type { ScreenId } from "../screens";
import type { Tutor } from "./tutor";

export type StepId = `tutor${string}`;

/**
 * One thing that the player is told or shown. A step with a target goes on when that is tapped; all
 * others go on with a tap anywhere.
 */
export interface Step {
  /** The screen or popup over which it stands; without one, any full screen. */
  readonly on?: ScreenId;
  /** Where the target lies, unless on the screen. The menu opens for it, with its group. */
  readonly in?: "menu" | "header";
  readonly group?: string;
  /** The target's selector; of several, the first that finds something. */
  readonly at?: string | readonly string[];
  /** Everything that is found is a target, and not only the first. */
  readonly isEach?: true;
  /** A tap beside the target counts, too. */
  readonly goesOnAnywhere?: true;

  /** The selector of what her words are about, where that is not the target. */
  readonly about?: string;
  /** The text keys of what the guide says, and of what she adds. */
  readonly says?: string;
  readonly adds?: string;
  /** Her text has formatting, and perhaps a link to the handbook. */
  readonly hasMarkup?: true;
  /** She offers to leave the player alone. */
  readonly offersEnd?: true;

  /** The only quest that the list of quests shows meanwhile, by its code. */
  readonly quest?: string;
  /** The most energy that there is to spend meanwhile. */
  readonly energy?: number;

  /** The number under which the tap is remembered, to go on from there after a restart. */
  readonly saves?: number;
  /** Remembered as soon as the step shows. */
  readonly savesAtOnce?: number;
  /** What analytics and attribution hear of the tap. */
  readonly page?: string;
  readonly milestone?: Milestone;

  /** What the tap does in place of what the target does by itself. */
  readonly instead?: (tutor: Tutor, target: HTMLElement | undefined) => unknown;
  /**
   * Comes next: of several, the first that the player comes to. Without one, something that the player
   * does brings the next step.
   */
  readonly next?: StepId | readonly StepId[];
}

/** In the order in which they come. */
export type Steps = Readonly<Record<StepId, Step>>;

/** For a target that is only shown. */
export const noAction = () => {};
