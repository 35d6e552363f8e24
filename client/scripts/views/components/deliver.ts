import type { OptionsOf, Pointer, ReplyOf } from "../../requests";
import type { CallOutcome } from "../../server/call";
import type { QMItemView } from "../base/item-view";

type Screen = Pick<
  QMItemView,
  "isLoaded" | "problem" | "loadEnds" | "outcomeOf" | "showFailure"
> & {
  readonly holdsWriting: true;
};

interface Sending {
  /** Whether what was sent is among what the screen has loaded. */
  readonly isShown: () => boolean;
  readonly doesNotReload?: boolean;
}

interface Delivery<Reply> extends CallOutcome<Reply> {
  readonly hasArrived: boolean;
}

/**
 * Sends what a player has written. After a lost answer the screen loads anew, and only where that shows that
 * the words have arrived may the player lose sight of them.
 */
export async function deliver<P extends Pointer>(
  screen: Screen,
  pointer: P,
  options: OptionsOf<P>,
  { isShown, ...how }: Sending,
): Promise<Delivery<ReplyOf<P>>> {
  const outcome = await screen.outcomeOf(pointer, options, how);
  const { reply, error } = outcome;
  if (error) screen.showFailure(error);
  if (!error?.isOutcomeUnknown) return { ...outcome, hasArrived: reply !== undefined };
  await screen.loadEnds();
  return { ...outcome, hasArrived: screen.isLoaded && !screen.problem && isShown() };
}
