import { log } from "../platform/log";

/** What the game makes of an answer may go wrong; the call goes on. */
export function attempt(action: () => void): void {
  try {
    action();
  } catch (error) {
    log.error("exception after an answer of the server", error);
  }
}
