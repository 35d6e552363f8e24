import { options as build } from "../options";
import { log } from "../platform/log";
import { outdatedBy, type RequestDescription } from "../requests/contract";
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
        this.#dropOutdated(request, doesNotReload);
      } else {
        this.cache.invalidate(key);
        // It may have taken place: whatever the player looks at next is what the server has now.
        if (arrived.error.isOutcomeUnknown) this.cache.invalidateAll();
      }
      return arrived;
    });
    entry.expect(answer);
    return answer;
  }

  #dropOutdated({ description }: ServerRequest, doesNotReload: boolean): void {
    const { invalidate, showLoader = true } = description;
    const outdated = outdatedBy(description);
    if (outdated === "everything") this.cache.invalidateAll();
    else for (const pointer of outdated) this.cache.invalidateRequest(pointer);
    if (invalidate && !doesNotReload) attempt(() => this.#host.recheck(showLoader));
  }
}

const isReusable = ({ cache, required }: RequestDescription) => cache !== false && !required;
