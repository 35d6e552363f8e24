import { credentials } from "../platform/credentials";
import { log } from "../platform/log";
import { pause } from "../platform/pause";
import { timeLimit } from "../platform/time-limit";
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
 * The tabs of a browser share one session, which each sign-in replaces: they sign in one after the other, and hear
 * of it in between. A phone may have put the one before to sleep, so nobody waits for long.
 */
function inTurn(signIn: () => Promise<Answer | undefined> | undefined) {
  const { locks } = navigator;
  if (!locks) return signIn();
  return new Promise<Answer | undefined>((resolve) => {
    const take = async () => {
      resolve(await signIn());
      await pause(100);
    };
    locks.request("sign-in", { signal: timeLimit(15_000) }, take).catch(take);
  });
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

  /** Signs in or out; gives nothing when the player has chosen otherwise before this tab's turn came. */
  begin(signIn: () => Promise<Answer>) {
    return inTurn(() => (this.hasEnded ? undefined : signIn()));
  }

  /**
   * Sends a call, and again when the session had to be renewed first. Gives nothing when the
   * player has left meanwhile: a call is never sent again in the name of another one.
   */
  async insist(
    call: () => Promise<Answer>,
    onRenewal: () => void,
    isAgain = false,
  ): Promise<Answer | undefined> {
    const renewalsBefore = this.#endedRenewals;
    const { signInsElsewhere } = credentials;
    const answer = await call();
    if (!asksForSignIn(answer)) return answer;
    if (this.hasEnded) return undefined;

    // A renewal that is under way, or has ended since the call went out, serves this call too.
    if (this.#begunRenewals === renewalsBefore)
      this.#renewal = this.#renew(answer, signInsElsewhere, isAgain);
    const refusal = await this.#renewal;
    if (this.hasEnded) return undefined;
    if (refusal) return refusal;
    onRenewal();
    return this.insist(call, onRenewal, true);
  }

  /** Signs in where no other tab has since the call went out; gives the answer that lets nobody in. */
  async #renew(lost: Answer, signInsBefore: number, isAgain: boolean): Promise<Answer | undefined> {
    this.#begunRenewals += 1;
    const refusal = await inTurn(async () => {
      if (this.hasEnded || credentials.signInsElsewhere > signInsBefore) return undefined;
      const isElsewhere = lost.error && firstFlash(lost.error) === "not_last_session";
      return isElsewhere || isAgain ? lastWord(lost) : this.#signIn(lost);
    });
    this.#endedRenewals += 1;
    return refusal;
  }

  async #signIn(lost: Answer): Promise<Answer | undefined> {
    log.info("reauth");
    const signIn = savedSignIn();
    const answer = signIn && (await send(signIn));
    if (answer?.error) return answer;
    if (!answer || answer.reply.error) {
      attempt(() => this.#host.sessionLost());
      return asFailure(answer ?? lost);
    }
    if (this.hasEnded) return undefined;
    credentials.share();
    const { userId } = signedIn(answer.reply);
    attempt(() => this.#host.signedInAgain(userId));
    return undefined;
  }
}
