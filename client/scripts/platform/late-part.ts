const failed = new WeakSet<object>();

/** Whether a new page would load; one that does not would leave the player without a game. */
async function canStartAnew(): Promise<boolean> {
  try {
    return (await fetch(location.href, { method: "HEAD" })).ok;
  } catch {
    return false;
  }
}

/**
 * Loads a part of the client that comes when it is first needed, and starts the client anew where that
 * has failed twice: some browsers never ask again, and a newer client may have taken the part's place.
 */
export async function loadPart<Loaded>(part: object, load: () => Promise<Loaded>): Promise<Loaded> {
  try {
    return await load();
  } catch (error) {
    if (failed.has(part) && (await canStartAnew())) {
      location.reload();
      return new Promise(() => {});
    }
    failed.add(part);
    throw error;
  }
}
