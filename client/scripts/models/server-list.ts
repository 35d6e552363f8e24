import { timeLimit } from "../platform/time-limit";
import { onServer } from "./server-address";

/** Nobody waits for a list as long as this, but a late one still serves. */
const patience = 60_000;

/**
 * Reads one of the lists that the game server gives to everyone, signed in or not: they need
 * neither the reply cache nor a session. Fails when the answer is anything but a list.
 */
export async function serverList<Item>(
  path: string,
  form?: Record<string, string>,
): Promise<Item[]> {
  const reply = await fetch(onServer(path), {
    ...(form && { method: "POST", body: new URLSearchParams(form) }),
    signal: timeLimit(patience),
  });
  const list: unknown = await reply.json();
  if (!reply.ok || !Array.isArray(list)) throw new Error(`${path} gave no list`);
  // One empty entry must not cost the whole list.
  return list.filter((item) => item !== null);
}
