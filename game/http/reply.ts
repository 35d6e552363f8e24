import type { ServerResponse } from "node:http";
import type { LiveEvent } from "../../client/scripts/requests/live-events";
import { translated } from "../words/said";
import { Refusal } from "../world/refusal";

/**
 * The shapes that the game server, written in PHP, gives to what it sends: numbers and flags are texts,
 * an empty record is `[]`, and so is a map a list when its keys count from 0.
 */
function asPhp(name: string, value: unknown): unknown {
  if (typeof value === "number" && name !== "error") return String(value);
  if (typeof value === "boolean") return value ? "1" : "0";
  if (typeof value !== "object" || value === null) return value;
  const isList = Object.keys(value).every((key, index) => key === String(index));
  return isList ? Object.values(value) : value;
}

function sendJson(response: ServerResponse, json: string, status = 200): void {
  response
    .writeHead(status, { "Content-Type": "application/json", "Cache-Control": "no-store" })
    .end(json);
}

export const send = (response: ServerResponse, reply: object, status?: number) =>
  sendJson(response, JSON.stringify(reply, asPhp), status);

/** Live events come from a server of their own, which is not written in PHP. */
export const sendEvent = (response: ServerResponse, data: LiveEvent) =>
  sendJson(response, JSON.stringify({ data }));

/** Tells the player what was refused; anything else that was thrown is a fault of the game. */
export function sendFailure(response: ServerResponse, failure: unknown, locale?: string): void {
  const isRefusal = failure instanceof Refusal;
  if (!isRefusal) console.error(failure);
  const { reason, status } = isRefusal ? failure : new Refusal(undefined, 500);
  send(response, { error: 1, setFlash: [{ msg: translated(reason, locale) }] }, status);
}
