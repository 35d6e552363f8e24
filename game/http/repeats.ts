import { createHash } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";

/** Browsers repeat at once what they repeat by themselves; players first read that something is wrong. */
const atOnce = 1_000;

interface Exchange {
  readonly request: IncomingMessage;
  readonly body: Buffer;
  readonly response: ServerResponse;
}

interface Unheard {
  readonly reply: Promise<object>;
  readonly since: number;
}

const fingerprint = ({ request: { headers, method, url }, body }: Exchange) =>
  createHash("sha256")
    .update(JSON.stringify([headers.cookie, method, url]))
    .update(body)
    .digest("base64");

/**
 * A browser sends a request again, byte for byte, when the connection that it had kept open breaks
 * before any answer. The player has acted once: the repetition gets the answer that was not heard.
 */
export class Repeats {
  readonly #now: () => number;
  readonly #unheard = new Map<string, Unheard>();

  constructor(now: () => number) {
    this.#now = now;
  }

  /** Lets an action take place, unless this is only its repetition, and gives the reply. */
  once(exchange: Exchange, act: () => Promise<object>): Promise<object> {
    const { response } = exchange;
    const key = fingerprint(exchange);
    const reply = this.#take(key) ?? act();
    response.once("close", () => {
      if (!response.headersSent) this.#unheard.set(key, { reply, since: this.#now() });
    });
    return reply;
  }

  #take(key: string): Promise<object> | undefined {
    const unheard = this.#unheard.get(key);
    this.#unheard.delete(key);
    return unheard && this.#now() - unheard.since < atOnce ? unheard.reply : undefined;
  }
}
