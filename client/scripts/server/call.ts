import type { Reply } from "../requests/contract";
import { tr } from "../texts";

/** Why a call failed, always as a record: the server's refusal, or the connection's trouble. */
export interface CallError extends Reply {
  readonly error: number;
  readonly isConnectionError?: boolean;
  /** The action was sent, and nobody knows whether it took place. */
  readonly isOutcomeUnknown?: boolean;
  /** The game has stopped, or the player has left it: there is nothing to tell. */
  readonly isMoot?: boolean;
}

export const moot: CallError = { error: 1, isMoot: true };

/** There was no way to the server, or none back. */
export const connectionError = (): CallError => ({
  error: 1,
  isConnectionError: true,
  setFlash: [{ msg: tr("Server connection error") }],
});

/** An action was sent, and its answer was lost. The player must learn of it, so that nothing is paid twice. */
export const unknownOutcome = (): CallError => ({
  error: 1,
  isConnectionError: true,
  isOutcomeUnknown: true,
  setFlash: [{ msg: tr("Nobody knows whether this took place") }],
});

/** Whether the server said no; whoever asked gets such a reply, too. */
export const isRefused = (reply: unknown): reply is CallError =>
  (reply as Reply | null)?.error === 1;

/** The HTTP side of a reply. */
interface HttpStatus {
  /** 0 where no answer to the call itself came. */
  readonly status: number;
}

/**
 * What a caller of a request wants to hear. A refused reply (`error` 1) runs `error` and then, like
 * any reply, `success`; whoever wants one outcome uses `ask`, and screens their `send`.
 */
export interface Callbacks<R> {
  success?(reply: R): void;
  /** Without it the server's messages open as popups. */
  error?(error: CallError, http: HttpStatus): void;
  /** Runs last, and alone where a failure has stopped the game or the player has left it. */
  ended?(): void;
  /** A silent re-sign-in has started for this call. */
  reauth?(): void;
  /** The current screen does not recheck its data once this call is accepted. */
  readonly doesNotReload?: boolean;
  /** The frame does not load anew after this call. */
  readonly skipAfter?: boolean;
}

/** How a call has ended: with an accepted reply, or with the reason why there is none. */
export type CallOutcome<R> =
  | { readonly reply: R; readonly error?: never }
  | { readonly error: CallError; readonly reply?: never };

/** A call that is under way. */
export interface Call {
  /** Names the reply in the cache, to ask later whether it is still fresh. */
  readonly key: string;
}

/**
 * Whether the server itself says no, and why. All else is a failure: of the connection, of the server, or of
 * the client.
 */
export const saysNo = (error: CallError): boolean =>
  !error.isConnectionError && firstFlash(error) !== undefined;

/** The texts for the player, in their order. */
export const flashes = ({ setFlash }: Reply): string[] =>
  Object.values(setFlash ?? []).map(({ msg }) => msg);

/** The first message for the player, if there is one. */
export const firstFlash = (reply: Reply): string | undefined => flashes(reply)[0];

/** What to tell the player: the server's own words, or a text of the client when it said none. */
export const wordsOf = (reply: Reply, otherwise = "Something went wrong"): string =>
  firstFlash(reply) ?? tr(otherwise);
