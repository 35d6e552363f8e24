import type { ServerResponse } from "node:http";
import { Refusal } from "../world/refusal";

export function send(response: ServerResponse, reply: object, status = 200): void {
  response
    .writeHead(status, { "Content-Type": "application/json", "Cache-Control": "no-store" })
    .end(JSON.stringify(reply));
}

/** Tells the player what was refused; anything else that was thrown is a fault of the game. */
export function sendFailure(response: ServerResponse, failure: unknown): void {
  const isRefusal = failure instanceof Refusal;
  if (!isRefusal) console.error(failure);
  const msg = isRefusal ? failure.message : "Something went wrong";
  send(response, { error: 1, setFlash: [{ msg }] }, isRefusal ? failure.status : 500);
}
