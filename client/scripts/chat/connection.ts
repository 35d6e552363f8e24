import { Events } from "../platform/events";
import type { ChatRequest } from "./frames";

interface ConnectionEvents {
  opened: undefined;
  closed: undefined;
  heard: string;
}

/** A connection that has held this long was a good one. */
const goodAfter = 10_000;
const longestPause = 30_000;

/** The first attempt after a good connection comes at once, the others later and later. */
function pauseBefore(attempt: number): number {
  if (attempt === 0) return 0;
  // Not all players at the same moment, when the server has been away.
  const jitter = 1 - Math.random() / 4;
  return Math.min(longestPause, 1000 * 2 ** (attempt - 1)) * jitter;
}

/** The one socket to the chat server; it opens again whenever it closes, until `close`. */
export class Connection extends Events<ConnectionEvents> {
  readonly #address: string;
  #socket: WebSocket | undefined;
  /** Ends what belongs to the current socket. */
  #life = new AbortController();
  #attempts = 0;

  constructor(address: string) {
    super();
    this.#address = address;
  }

  get isOpen(): boolean {
    return this.#socket?.readyState === WebSocket.OPEN;
  }

  /** Opens a socket, in the place of the one there is. */
  open(): void {
    this.close();
    this.#life = new AbortController();
    const { signal } = this.#life;
    const socket = new WebSocket(this.#address);
    this.#socket = socket;
    let openedAt = Number.POSITIVE_INFINITY;
    const opened = () => {
      openedAt = Date.now();
      this.trigger("opened");
    };
    const closed = () => {
      if (Date.now() - openedAt >= goodAfter) this.#attempts = 0;
      const timer = setTimeout(() => this.open(), pauseBefore(this.#attempts));
      signal.addEventListener("abort", () => clearTimeout(timer));
      this.#attempts += 1;
      this.trigger("closed");
    };
    socket.addEventListener("open", opened, { signal });
    socket.addEventListener("close", closed, { signal });
    socket.addEventListener("message", ({ data }) => this.trigger("heard", data), { signal });
  }

  close(): void {
    this.#life.abort();
    this.#socket?.close();
  }

  /** False when there is nobody to hear it. */
  send(frame: ChatRequest): boolean {
    if (!this.isOpen) return false;
    this.#socket?.send(JSON.stringify(frame));
    return true;
  }
}
