import type { ServerController } from "../controllers/server";
import type { Reply } from "../requests/contract";
import type { CallError } from "../server/call";
import { type DataEntry, type DataMap, requestOf } from "./data-map";

type Replies = Readonly<Record<string, unknown>>;

interface Outcome {
  completed(): void;
  failed(error: CallError): void;
}

/** Loads a screen's data map, all requests at once; the newest load wins over those under way. */
export class DataLoad {
  /** The replies of the last completed load; they stay until a newer load has completed. */
  replies: Replies | undefined;
  /** Why the last load failed, if it did. */
  error: CallError | undefined;

  readonly #server: ServerController;
  #latest = 0;
  #running = false;
  /** The cache entries behind `replies`. */
  #sources: readonly string[] = [];

  constructor(server: ServerController) {
    this.#server = server;
  }

  /** A reply of the last completed load that the server refused. */
  get refusal(): Reply | undefined {
    return Object.values(this.replies ?? {}).find(
      (reply): reply is Reply => (reply as Reply | null)?.error === 1,
    );
  }

  /** While a load runs nothing counts as out of date: its replies must not start another one. */
  get isStale(): boolean {
    return !this.#running && this.#sources.some((source) => !this.#server.isFresh(source));
  }

  invalidate(): void {
    for (const source of this.#sources) this.#server.invalidateEntry(source);
  }

  start(map: DataMap, outcome: Outcome, isRestart = false): void {
    const number = ++this.#latest;
    const isCurrent = () => number === this.#latest;
    this.#running = true;
    const sources: string[] = [];
    let signedInAgain = false;

    const entries = Object.entries(map).map(async ([key, entry]) => {
      const { reply, source } = await this.#ask(entry, () => {
        signedInAgain = true;
      });
      if (source) sources.push(source);
      return [key, reply];
    });

    Promise.all(entries).then(
      (pairs) => {
        if (!isCurrent()) return;
        // After a re-sign-in some replies may still be those of the lost session.
        if (signedInAgain && !isRestart) {
          this.#server.invalidateAllCache();
          this.start(map, outcome, true);
          return;
        }
        this.#running = false;
        this.error = undefined;
        this.replies = Object.fromEntries(pairs);
        this.#sources = sources;
        outcome.completed();
      },
      (error: CallError) => {
        if (!isCurrent()) return;
        this.#running = false;
        this.error = error;
        this.#sources = [];
        outcome.failed(error);
      },
    );
  }

  async #ask(entry: DataEntry, reauth: () => void): Promise<{ reply: unknown; source?: string }> {
    const request = requestOf(entry);
    if (!request) return { reply: await (entry as () => unknown)() };
    return new Promise((resolve, reject) => {
      const { key } = this.#server.call(request.pointer, request.fields, {
        reauth,
        success: (reply) => resolve({ reply, source: key }),
        error: (error, http) => {
          // A reply that the server refused still arrives through `success`, to be shown as such.
          const willArrive = http.status === 200 && !error.isConnectionError;
          if (!willArrive) reject(error);
        },
      });
    });
  }
}
