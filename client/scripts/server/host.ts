import type { Trade } from "../models/trades";
import type { Loading } from "../requests/contract";

export interface CompanyInBrief {
  readonly id: number;
  readonly trade: Trade | undefined;
}

/** An action without a known outcome: it has no answer yet, or its answer was lost. */
export type Unsettled = "under way" | "lost";

/** What the server client needs from the game around it. */
export interface Host {
  /** Parts of the frame load anew, where they stand. */
  reloadMenu(loading: Loading): void;
  reloadHeader(loading: Loading): void;
  /** Adds to the energy that the header shows. */
  changeEnergy(difference: number): void;
  /** What is known of the player's quests is out of date. */
  forgetQuests(): void;
  /** A reply has told what these companies make. */
  learnTrades(companies: readonly CompanyInBrief[]): void;
  /** What shows loads again where it is out of date. */
  reloadOutdated(showLoader: boolean): void;
  /** Whether the player wants to send an action again of whose outcome nothing is known yet, or ever will be. */
  wantsRepeated(former: Unsettled): Promise<boolean>;
  showMessage(msg: string): void;
  /** Shows the game in the player's language. */
  useLocale(locale: string): void;
  /**
   * The server knows the player by a new session: live events must be asked for anew. The id is 0 where nobody
   * has told it.
   */
  signedInAgain(userId: number): void;
  /** The session is lost, and nothing is saved that the server lets the player in with again. */
  sessionLost(): void;
  signedOut(): void;
}
