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
