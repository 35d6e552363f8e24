import type { Reply } from "../requests/contract";

/** Why a call failed, always as a record: the server's refusal, or the connection's trouble. */
export interface CallError extends Reply {
  readonly error: number | string;
  readonly isConnectionError?: boolean;
}

/** The HTTP side of a reply. */
export interface HttpStatus {
  readonly status: number;
}

/**
 * What a caller of a request wants to hear. A refused reply (`error` 1) runs `error` and then, like
 * any reply, `success`; screens that send an action use their `send`, which ends in one outcome.
 */
export interface Callbacks<R> {
  success?(reply: R, fromCache: false): void;
  error?(error: CallError, http?: HttpStatus): void;
  /** A silent re-sign-in has started for this call. */
  reauth?(): void;
  /** The current screen does not recheck its data after this call. */
  readonly doesNotReload?: boolean;
  /** The frame does not load anew after this call. */
  readonly skipAfter?: boolean;
}

/** The first message for the player, if there is one. */
export const firstFlash = ({ setFlash }: Reply): string | undefined =>
  setFlash && Object.values(setFlash)[0]?.msg;
