const failed = new WeakSet<object>();

/**
 * Loads a part of the client that comes when it is first needed, and starts the client anew where that
 * has failed twice: some browsers never ask again, and a newer client may have taken the part's place.
 */
export async function loadPart<Loaded>(part: object, load: () => Promise<Loaded>): Promise<Loaded> {
  try {
    return await load();
  } catch (error) {
    // A page that does not load would leave the player without a game.
    const hasPage = () => fetch(location.href, { method: "HEAD" }).catch(() => undefined);
    if (failed.has(part) && (await hasPage())?.ok) {
      location.reload();
      return new Promise(() => {});
    }
    failed.add(part);
    throw error;
  }
}
