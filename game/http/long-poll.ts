import type { ServerResponse } from "node:http";
import type { LiveEvent } from "../../client/scripts/requests/live-events";
import type { Player } from "../world/player";
import { sendEvent } from "./reply";

/** Shorter than what proxies and phones allow a request to take. */
const patience = 25_000;

/** Answers with the player's next live event, or with nothing when none comes in time. */
export function longPoll({ mailbox, energy, health }: Player, response: ServerResponse): void {
  const answer = (event?: LiveEvent) => {
    stop();
    if (event) sendEvent(response, event);
    else response.writeHead(204).end();
  };
  const timers = [setTimeout(answer, patience)];
  for (const [type, gauge] of [
    ["energy_notify", energy],
    ["health_notify", health],
  ] as const) {
    const tell = () => answer({ type, level: gauge.level });
    if (gauge.untilNextPoint < patience) timers.push(setTimeout(tell, gauge.untilNextPoint));
  }
  const stop = () => {
    mailbox.leave(answer);
    for (const timer of timers) clearTimeout(timer);
  };
  response.once("close", stop);
  mailbox.listen(answer);
}
