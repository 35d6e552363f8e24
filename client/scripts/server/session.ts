import { credentials } from "../platform/credentials";
import { log } from "../platform/log";
import { signedIn } from "../requests/sign-in";
import { attempt } from "./attempt";
import { firstFlash } from "./call";
import type { Host } from "./host";
import { requestFor, type ServerRequest } from "./server-request";
import { type Answer, asFailure, asksForSignIn, lastWord, send } from "./transport";

/** A sign-in with what the player's last one has left behind. */
function savedSignIn(): ServerRequest | undefined {
  const auth = credentials.get("auth");
  const auth_token = credentials.get("auth_token");
  if (auth) return requestFor("reauth", auth);
  return auth_token ? requestFor("auth_token", { auth_token }) : undefined;
}

/**
 * One player's time between signing in and signing out. The server may forget it before; however
 * many calls notice that, it is renewed once for all of them.
 */
export class Session {
  hasEnded = false;
  readonly #host: Host;
  #renewal: Promise<Answer | undefined> = Promise.resolve(undefined);
  #begunRenewals = 0;
  #endedRenewals = 0;

  constructor(host: Host) {
    this.#host = host;
  }

  /**
   * Sends a call, and once more when the session had to be renewed first. Gives nothing when the
   * player has left meanwhile: a call is never sent again in the name of another one.
   */
  async insist(call: () => Promise<Answer>, onRenewal: () => void): Promise<Answer | undefined> {
    const renewalsBefore = this.#endedRenewals;
    const answer = await call();
    if (!asksForSignIn(answer)) return answer;
    if (this.hasEnded) return undefined;
    // A renewal that is under way, or has ended since the call went out, serves this call too.
    const isRenewed = this.#begunRenewals > renewalsBefore;
    const isElsewhere = answer.error && firstFlash(answer.error) === "not_last_session";
    if (isElsewhere && !isRenewed) return answer;

    onRenewal();
    if (!isRenewed) this.#renewal = this.#renew(answer);
    const refusal = await this.#renewal;
    if (this.hasEnded) return undefined;
    if (refusal) return refusal;
    return lastWord(await call());
  }

  /** Signs in silently; gives the server's answer when it lets nobody in. */
  async #renew(lost: Answer): Promise<Answer | undefined> {
    log.info("reauth");
    this.#begunRenewals += 1;
    const signIn = savedSignIn();
    const answer = signIn && (await send(signIn));
    this.#endedRenewals += 1;
    if (answer?.error) return answer;
    if (!answer || answer.reply.error) {
      attempt(() => this.#host.sessionLost());
      return asFailure(answer ?? lost);
    }
    const { userId } = signedIn(answer.reply);
    if (!this.hasEnded) attempt(() => this.#host.signedInAgain(userId));
    return undefined;
  }
}
