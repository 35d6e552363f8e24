import type { OpenedPage } from "../platform/bridge";
import { json, partsOf } from "../requests/read";

/**
 * What the game server's page has to tell at the end of a way through other sites. On a phone it can send
 * no messages to the client: its word lies in its own storage.
 */
export async function leftWord(page: OpenedPage | undefined): Promise<unknown> {
  const results = await page?.run('localStorage.getItem("postMessage")').catch(() => undefined);
  const [stored] = Object.values(partsOf(results));
  return json(stored);
}
