import type { ServerResponse } from "node:http";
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

export function send(response: ServerResponse, reply: object, status = 200): void {
  response
    .writeHead(status, { "Content-Type": "application/json", "Cache-Control": "no-store" })
    .end(JSON.stringify(reply, asPhp));
}

/** Tells the player what was refused; anything else that was thrown is a fault of the game. */
export function sendFailure(response: ServerResponse, failure: unknown): void {
  const isRefusal = failure instanceof Refusal;
  if (!isRefusal) console.error(failure);
  const msg = isRefusal ? failure.message : "Something went wrong";
  send(response, { error: 1, setFlash: [{ msg }] }, isRefusal ? failure.status : 500);
}
