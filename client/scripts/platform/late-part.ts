import { log } from "./log";
import { pause } from "./pause";
import { inTime, timeLimit } from "./time-limit";

const failed = new WeakSet<object>();

/** What has stalled for so long has failed: whoever waits for a part of the client can do nothing else. */
export const partPatience = 20_000;

/**
 * Loads a part of the client that comes when it is first needed, and starts the client anew where that
 * has failed twice: some browsers never ask again, and a newer client may have taken the part's place.
 */
export async function loadPart<Loaded>(part: object, load: () => Promise<Loaded>): Promise<Loaded> {
  try {
    return await inTime(partPatience, load);
  } catch (error) {
    // A page that does not load would leave the player without a game.
    const asking = { method: "HEAD", signal: timeLimit(partPatience) };
    const hasPage = () => fetch(location.href, asking).catch(() => undefined);
    if (failed.has(part) && (await hasPage())?.ok) {
      location.reload();
      return new Promise(() => {});
    }
    failed.add(part);
    throw error;
  }
}

/** How soon a part is asked for again that no tap asks for. */
const askAgainAfter = 5000;

/**
 * Loads a part that the client needs by itself, however often that fails. It never starts the client anew, which
 * would cut off what the player does, on and on where something blocks the part.
 */
export async function partComes<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  for (;;) {
    try {
      return await inTime(partPatience, load);
    } catch (error) {
      log.warn("A part of the client has not come yet", error);
      await pause(askAgainAfter);
    }
  }
}
