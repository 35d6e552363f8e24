import { options as build } from "../options";
import { log } from "../platform/log";
import { isAction, outdatedBy, type RequestDescription } from "../requests/contract";
import { attempt } from "./attempt";
import type { Host } from "./host";
import { ReplyCache } from "./reply-cache";
import type { ServerRequest } from "./server-request";
import { type Answer, send } from "./transport";

const { defaultCacheValidityInMs = 60_000 } = build;

/** Gets answers to requests, and keeps track of which answers later ones have made out of date. */
export class Replies {
  readonly cache = new ReplyCache<Answer>();
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  /** Takes an answer that is at hand or on its way, else sends the request. */
  get(request: ServerRequest, doesNotReload = false): Promise<Answer> {
    const { pointer, key, method, description } = request;
    const entry = this.cache.entry(pointer, key);
    if (entry.answer && method === "GET" && !description.noRequestGrouping) {
      log.info(`return cached response for ${key}`);
      return entry.answer;
    }
    const answer = send(request).then((arrived) => {
      if (arrived.reply) {
        entry.keep(description.cacheValidityInMs ?? defaultCacheValidityInMs, {
          isForOthers: isReusable(description) && !arrived.reply.error,
        });
        this.#dropOutdated(request, { isAccepted: !arrived.reply.error, doesNotReload });
      } else {
        this.cache.invalidate(key);
        if (arrived.error.isOutcomeUnknown) this.doubtAll();
      }
      return arrived;
    });
    entry.expect(answer);
    return answer;
  }

  /** An action may have taken place: the player sees what the server has now. */
  doubtAll(): void {
    this.cache.invalidateAll();
    attempt(() => this.#host.reloadOutdated(false));
  }

  #dropOutdated(
    { description }: ServerRequest,
    { isAccepted, doesNotReload }: { isAccepted: boolean; doesNotReload: boolean },
  ): void {
    const outdated = outdatedBy(description);
    if (outdated === "everything") this.cache.invalidateAll();
    // A mere question must not make a screen load anew that has asked it.
    else if (!isAction(description)) for (const pointer of outdated) this.cache.forget(pointer);
    else for (const pointer of outdated) this.cache.invalidateRequest(pointer);
    // Whoever is refused stays, and reads why: the busy overlay would cover that.
    if (isAction(description) && !(isAccepted && doesNotReload))
      attempt(() => this.#host.reloadOutdated(isAccepted && description.showLoader !== false));
  }
}

const isReusable = ({ cache, required }: RequestDescription) => cache !== false && !required;
