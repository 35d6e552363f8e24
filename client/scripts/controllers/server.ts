import { Events } from "../platform/events";
import { descriptions, type OptionsOf, type Pointer, type ReplyOf } from "../requests";
import { isAction, type Reply, type RequestValues } from "../requests/contract";
import { attempt } from "../server/attempt";
import {
  type Call,
  type Callbacks,
  type CallError,
  type CallOutcome,
  flashes,
  isRefused,
  moot,
} from "../server/call";
import { type ServerStates, stateBehind } from "../server/failures";
import { type Hook, hooks, refreshFrame } from "../server/hooks";
import type { Host, Unsettled } from "../server/host";
import { Replies } from "../server/replies";
import { reportCall, requestFor, type ServerRequest } from "../server/server-request";
import { Session } from "../server/session";
import { type Answer, asksForSignIn, lastWord } from "../server/transport";

/**
 * Speaks with the game server: sends any request of the table, by its pointer. What stops the game
 * itself is an event; everything else ends in the callbacks of the call.
 */
export class ServerController extends Events<ServerStates> {
  readonly #host: Host;
  readonly #replies: Replies;
  #session: Session;
  /** The player's actions whose outcome is not known, by what they are. */
  #unsettled = new Map<string, Unsettled>();
  /** How many calls are under way. */
  #calls = 0;

  constructor(host: Host) {
    super();
    this.#host = host;
    this.#replies = new Replies(host);
    this.#session = new Session(host);
  }

  /** Whether somebody waits for an answer. */
  get isAsked(): boolean {
    return this.#calls > 0;
  }

  /** Callbacks run later, never before this has returned. */
  call<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    callbacks: Callbacks<ReplyOf<P>> = {},
  ): Call {
    const request = requestFor(pointer, options as RequestValues);
    reportCall(request);
    this.#calls += 1;
    void this.#run(request, options, hooks[pointer] ?? {}, callbacks).finally(() => {
      this.#calls -= 1;
      callbacks.ended?.();
    });
    return { key: request.key };
  }

  /** Like `call`, but ends in one outcome: a moot one where the call means nothing any more. */
  ask<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    how: Omit<Callbacks<never>, "success" | "error" | "ended"> = {},
  ): Promise<CallOutcome<ReplyOf<P>>> {
    const ask = () =>
      new Promise<CallOutcome<ReplyOf<P>>>((resolve) => {
        this.call(pointer, options, {
          ...how,
          error: (error) => resolve({ error }),
          // A refusal has run `error` before.
          success: (reply) => resolve(isRefused(reply) ? { error: moot } : { reply }),
          ended: () => resolve({ error: moot }),
        });
      });
    return isAction(descriptions[pointer]) ? this.once({ pointer, options }, ask) : ask();
  }

  /** Sends what goes its own way to the game server, such as a picture, in the player's session like a call. */
  async inSession(send: () => Promise<Answer>): Promise<CallOutcome<Reply>> {
    const session = this.#session;
    const answer = await session.insist(send, () => {});
    if (!answer || session.hasEnded) return { error: moot };
    const { reply, error, status } = answer;
    if (!error) return { reply };
    const state = stateBehind(error, status);
    if (state) this.trigger(state);
    if (error.isOutcomeUnknown) this.#replies.doubtAll();
    return { error: state ? moot : error };
  }

  /** Does what the player wants. Whoever does the same again before its outcome is known is asked first. */
  async once<R>(what: object, act: () => Promise<CallOutcome<R>>): Promise<CallOutcome<R>> {
    const unsettled = this.#unsettled;
    const name = JSON.stringify(what);
    const former = unsettled.get(name);
    if (former && !(await this.#host.wantsRepeated(former))) return { error: moot };
    unsettled.set(name, "under way");
    const outcome = await act();
    if (outcome.error?.isOutcomeUnknown) unsettled.set(name, "lost");
    else unsettled.delete(name);
    return outcome;
  }

  /** The number of the latest answer at a key; none when it is out of date. */
  freshAnswer(key: string): number | undefined {
    return this.#replies.cache.freshAnswer(key);
  }

  /** Tells replies to a request from those before the last change of what they tell. */
  version(pointer: Pointer): number {
    return this.#replies.cache.version(pointer);
  }

  invalidateEntry(key: string): void {
    this.#replies.cache.invalidate(key);
  }

  invalidateCache(pointer: Pointer): void {
    this.#replies.cache.invalidateRequest(pointer);
  }

  invalidateAllCache(): void {
    this.#replies.cache.invalidateAll();
  }

  /** Nothing that was asked for until now is stored, shared or sent again. */
  newSession(): void {
    this.#session.hasEnded = true;
    this.#session = new Session(this.#host);
    this.#unsettled = new Map();
    this.invalidateAllCache();
  }

  async #run<P extends Pointer>(
    request: ServerRequest,
    options: OptionsOf<P>,
    hook: Hook<P>,
    callbacks: Callbacks<ReplyOf<P>>,
  ): Promise<void> {
    if (hook.startsSession) this.newSession();
    const session = this.#session;
    hook.before?.(options);
    const answer = await this.#answerTo(request, hook, callbacks);
    // What comes for somebody who has left concerns nobody.
    if (!answer || session.hasEnded) return;

    const error = isRefused(answer.reply) ? answer.reply : answer.error;
    if (error) this.#fail(request, error, answer.status, callbacks);
    if (error?.isOutcomeUnknown && !callbacks.skipAfter)
      refreshFrame(this.#host, request, "unknown");
    if (!answer.reply) return;
    // Read by this request's own reader.
    const reply = answer.reply as ReplyOf<P>;
    if (!error) attempt(() => hook.after?.(this.#host, reply, options));
    if (!callbacks.skipAfter) refreshFrame(this.#host, request, error ? "refused" : "accepted");
    callbacks.success?.(reply);
  }

  /** Gives nothing when the player has left while the call was under way. */
  async #answerTo(
    request: ServerRequest,
    { startsSession }: Pick<Hook<never>, "startsSession">,
    callbacks: Pick<Callbacks<never>, "reauth" | "doesNotReload">,
  ): Promise<Answer | undefined> {
    const get = () => this.#replies.get(request, callbacks.doesNotReload);
    if (!startsSession) return this.#session.insist(get, () => callbacks.reauth?.());
    const answer = await this.#session.begin(get);
    if (!answer) return undefined;
    // Whoever is signed out already has what a sign-out is for.
    const isDone = request.pointer === "logout" && asksForSignIn(answer);
    return isDone ? { status: 200, reply: {} } : lastWord(answer);
  }

  #fail(
    { pointer }: ServerRequest,
    error: CallError,
    status: number,
    callbacks: Pick<Callbacks<never>, "error">,
  ): void {
    // Whoever polls asks again by itself.
    if (pointer === "user.node.longpoll") return;
    const state = stateBehind(error, status);
    if (state) this.trigger(state);
    else if (callbacks.error) callbacks.error(error, { status });
    else for (const msg of flashes(error)) this.#host.showMessage(msg);
  }
}
