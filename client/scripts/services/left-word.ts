import type { OpenedPage } from "../platform/bridge";
import { json, partsOf } from "../requests/read";

/**
 * What the game server's page has to tell at the end of a way through other sites. On a phone it can send
 * no messages to the client: its word lies in its own storage. It is taken from there, so that it counts once.
 */
export async function leftWord(page: OpenedPage | undefined): Promise<unknown> {
  const results = await page?.run(takeWord).catch(() => undefined);
  const [stored] = Object.values(partsOf(results));
  return json(stored);
}

const takeWord = `(() => {
  const word = localStorage.getItem("postMessage");
  localStorage.removeItem("postMessage");
  return word;
})()`;
