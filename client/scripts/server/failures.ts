import { type CallError, firstFlash } from "./call";

/** Failures that stop the game itself, whichever call meets them. */
export interface ServerStates {
  /** The game is closed for a while. */
  "app:locked": undefined;
  /** The player has signed in on another device. */
  "app:need_reauth": undefined;
  /** A guest must register before the game goes on. */
  "app:quick_reg_lock": undefined;
  "app:ban": undefined;
}

const closed = [402, 503, 521];

/** The state that a failure means; none when it is only its caller's concern. */
export function stateBehind(error: CallError, status: number): keyof ServerStates | undefined {
  const reason = firstFlash(error);
  // A session that was only lost has been renewed before.
  if (status === 403) return reason === "not_last_session" ? "app:need_reauth" : "app:ban";
  if (closed.includes(status)) return "app:locked";
  return reason === "quick_reg_lock" ? "app:quick_reg_lock" : undefined;
}
