import type { ServerController } from "../../controllers/server";
import { log } from "../../platform/log";
import { descriptions, type Pointer } from "../../requests";
import { emptyReply } from "../../requests/reply";
import { type CallError, isRefused, moot } from "../../server/call";
import { type DataMap, isDispensable, requestOf } from "./data-map";

type Replies = Readonly<Record<string, unknown>>;

interface Outcome {
  /** One of the replies is there, whatever becomes of the others. */
  arrived?(name: string, reply: unknown): void;
  completed(): void;
  failed(error: CallError): void;
}

/** What the screen does without. */
interface Gap {
  readonly reason: CallError;
  /** Nothing stands there, not even what came before. */
  readonly isEmpty: boolean;
}

/** An exception is the client's own fault; the player learns that something went wrong. */
function reasonFor(failure: unknown): CallError {
  if (!(failure instanceof Error)) return failure as CallError;
  log.error("exception while loading data", failure);
  return { error: 1 };
}

/** Loads a screen's data map, all requests at once; the newest load wins over those under way. */
export class DataLoad {
  /** The replies of the last completed load; they stay until a newer load has completed. */
  replies: Replies | undefined;
  /** Why the last load failed, if it did. */
  error: CallError | undefined;
  isRunning = false;
  #gaps: readonly Gap[] = [];

  readonly #server: ServerController;
  #latest = 0;
  /** The answers to the last load, by their keys in the cache; none where one has failed. */
  #sources: ReadonlyMap<string, number | undefined> = new Map();
  /** What has been asked for last, with its versions then. */
  #versions: ReadonlyMap<Pointer, number> = new Map();

  constructor(server: ServerController) {
    this.#server = server;
  }

  /** Why the last completed load leaves the screen with nothing to show, if it does. */
  get refusal(): CallError | undefined {
    const replies = Object.values(this.replies ?? {});
    const empty = this.#gaps.filter(({ isEmpty }) => isEmpty);
    return (
      replies.find(isRefused) ?? (empty.length === replies.length ? empty[0]?.reason : undefined)
    );
  }

  /** Why something is missing that the screen can do without. */
  get gaps(): readonly CallError[] {
    return this.#gaps.map(({ reason }) => reason).filter(({ isMoot }) => !isMoot);
  }

  /** An action or a live event has changed what was asked for, even if that has not come yet or has failed. */
  get isOutdated(): boolean {
    return [...this.#versions].some(
      ([pointer, version]) => this.#server.version(pointer) !== version,
    );
  }

  /** True also when the replies have grown old, one has failed, or somebody else has got a later answer. */
  get isStale(): boolean {
    const isOld = ([key, answer]: [string, number | undefined]) =>
      answer === undefined || this.#server.freshAnswer(key) !== answer;
    return this.isOutdated || (!this.isRunning && [...this.#sources].some(isOld));
  }

  invalidate(): void {
    for (const source of this.#sources.keys()) this.#server.invalidateEntry(source);
  }

  /** Whatever is still under way comes too late. */
  stop(): void {
    this.#latest += 1;
    this.isRunning = false;
  }

  start(map: DataMap, outcome: Outcome, isRestart = false): void {
    this.stop();
    const number = this.#latest;
    this.isRunning = true;
    const pointers = Object.values(map).flatMap((entry) => requestOf(entry)?.pointer ?? []);
    this.#versions = new Map(pointers.map((one) => [one, this.#server.version(one)]));
    const sources = new Map<string, number | undefined>();
    let signedInAgain = false;
    const onSignIn = () => {
      signedInAgain = true;
    };

    const gaps: Gap[] = [];
    const entries = Object.entries(map).map(async ([key, entry]) => {
      const request = isDispensable(entry) && requestOf(entry);
      const { reply, source, failure } = await this.#load(entry, onSignIn);
      if (source) sources.set(source, this.#server.freshAnswer(source));
      if (failure && !request) throw failure;
      if (!failure && number === this.#latest) outcome.arrived?.(key, reply);
      const reason = failure ?? (isRefused(reply) ? reply : undefined);
      if (!request || !reason) return [key, reply];
      // A failure says nothing about what the screen had before.
      const former = failure && this.replies?.[key];
      gaps.push({ reason, isEmpty: !former });
      if (former) return [key, former];
      const empty = emptyReply(descriptions[request.pointer]);
      // What would read it may be what has failed.
      return [key, await empty.catch(() => Promise.reject(reason))];
    });

    const fail = (failure: unknown) => {
      this.error = reasonFor(failure);
      outcome.failed(this.error);
    };
    const settle = (end: () => void) => {
      if (number !== this.#latest) return;
      this.isRunning = false;
      this.#sources = sources;
      end();
    };
    Promise.all(entries).then(
      (pairs) =>
        settle(() => {
          // After a re-sign-in some replies may still be those of the lost session.
          if (signedInAgain && !isRestart) return this.start(map, outcome, true);
          const former = this.replies;
          this.error = undefined;
          this.replies = Object.fromEntries(pairs);
          this.#gaps = gaps;
          try {
            outcome.completed();
          } catch (failure) {
            this.replies = former;
            // The next load must not find the same replies in the cache.
            this.invalidate();
            fail(failure);
          }
        }),
      (failure: unknown) => settle(() => fail(failure)),
    );
  }

  async #load(
    entry: DataMap[string],
    reauth: () => void,
  ): Promise<{ reply?: unknown; source?: string; failure?: CallError }> {
    const request = requestOf(entry);
    if (!request) return { reply: await (entry as () => unknown)() };
    return new Promise((resolve) => {
      let isTold = false;
      const { key } = this.#server.call(request.pointer, request.fields, {
        reauth,
        // A refusal that nobody was told of has stopped the game.
        success: (reply) =>
          resolve(isRefused(reply) && !isTold ? { failure: moot } : { reply, source: key }),
        error: (error, http) => {
          // A reply that the server refused still arrives through `success`, to be shown as such.
          isTold = http.status === 200 && !error.isConnectionError;
          if (!isTold) resolve({ failure: error, source: key });
        },
        ended: () => resolve({ failure: moot }),
      });
    });
  }
}
