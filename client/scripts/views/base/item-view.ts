import { log } from "../../platform/log";
import { descriptions, type OptionsOf, type Pointer, type ReplyOf } from "../../requests";
import { isAction } from "../../requests/contract";
import { type CallError, type CallOutcome, firstFlash, saysNo, wordsOf } from "../../server/call";
import type { InfoPopup } from "../../templates/common/info-popup";
import { type Done, subjectOf } from "../../templates/parts/while-busy";
import { tr } from "../../texts";
import { baseHooks } from "./base-hooks";
import { LoadedView } from "./loaded-view";
import { type EventMap, listenToTaps, type Tap } from "./taps";

/** Options that any screen takes from the one that opens it. */
export interface CommonOptions {
  /** Runs after the screen has gone back. */
  readonly onBack?: () => unknown;
  /** Runs after the screen was closed. */
  readonly onClose?: () => unknown;
  /** Performs the player's last action again. */
  readonly repeat?: () => unknown;
  readonly screen_options?: string;
}

/**
 * What loads anew after an action. By itself all that the request has made out of date does: the screen's own data,
 * and the frame around it, which is the menu and the status header.
 */
interface Sending {
  /** What the action ends with: the button shows its work until this view, which the request loads anew, is in. */
  readonly shownBy?: Pick<LoadedView<object>, "loadEnds"> | undefined;
  /** The screen does not load anew: the player leaves it next, unless the server says no. */
  readonly doesNotReload?: boolean;
  /** The frame does not load anew: what is sent next does that. */
  readonly skipAfter?: boolean;
}

const unlockAfter = 20_000;

/** So long a button shows that its tap has had its effect. */
const signStays = 1200;

/**
 * The base of every screen, of the side menu and of the status header. A screen declares what it
 * loads (`data`), what its taps do (`events`) and what it shows (`template`); handlers change its
 * fields and call `render`, which redraws in place what differs.
 */
export abstract class QMItemView<Extra extends object = object> extends LoadedView<
  CommonOptions & Extra
> {
  /** True: the screen stands outside the game, without status header, menu swipes and back key. */
  readonly hidesFrame: boolean = false;
  /** Which popups and dialogs may open over it: where the game has stopped, only its own or none. */
  readonly popups: "all" | "own" | "none" = "all";
  /** True: the popup tells what no screen brought about, so that a new main screen leaves it open. */
  readonly isNews: boolean = false;
  /** True: once it has sent something, it stays until the answer, or for a while. */
  readonly waitsForAnswer: boolean = this.type === "modal";
  /** True: the player may write the next words while the last ones are on their way. */
  readonly writesOn: boolean = false;
  /** False: whoever comes back finds the screen as it was, however old, unless something has changed. */
  readonly reloadOnScreensBack: boolean = true;

  /** The element whose tap is being answered. */
  tapped: HTMLElement | undefined;
  busyElement: HTMLElement | undefined;
  done: Done | undefined;

  /** The full screen on which this one opened: itself, or the one below a popup. */
  #home: QMItemView | undefined;
  /** True while an action has no answer. */
  #isActing = false;
  /** True while something goes ahead of the form that it belongs to. */
  #isUploading = false;
  /** True: the popup has sent something, which leaving it would not take back. */
  #staysOpen = false;
  /** True while a screen opens. */
  #isHeld = false;
  #unlockTimer: ReturnType<typeof setTimeout> | undefined;
  #stayTimer: ReturnType<typeof setTimeout> | undefined;
  #signTimer: ReturnType<typeof setTimeout> | undefined;

  override initialize(): void {
    this.#home = this.app.screens.fullScreen;
    listenToTaps(this);
    this.sendGAView();
    super.initialize();
  }

  override destroy(): void {
    clearTimeout(this.#unlockTimer);
    super.destroy();
  }

  /**
   * What the player's taps do, by event and hook class. A derived screen names only what it adds or
   * changes.
   */
  get events(): EventMap {
    return baseHooks(this);
  }

  /** The screens behind the links that it shows. */
  get leadsTo(): readonly string[] {
    const links = this.element.querySelectorAll<HTMLElement>("[data-screen-id]");
    return [...links].flatMap(({ dataset }) => dataset.screenId ?? []);
  }

  protected sendGAView(page = this.id): void {
    this.app.ga("send", "pageview", { page: `/scr/${page}`, title: "" });
  }

  protected onDataLoadError(error: CallError): void {
    const givesUp = this.type === "modal" && this.problem !== undefined;
    if (givesUp) this.#giveUp();
    else this.render();
    if (error.isConnectionError || givesUp || !this.problem) this.showFailure(error);
  }

  protected override onDrawError(): void {
    if (this.type === "modal") {
      this.#giveUp();
      if (this.id !== "common/info-popup") this.showFailure({ error: 1 });
    } else super.onDrawError();
  }

  /** A popup without its content helps nobody: it leaves before the reason is told, over what was to follow it. */
  #giveUp(): void {
    this.close();
    this.options.onBack?.();
  }

  /** Tells the player something in a popup: good news, or what has gone wrong. */
  showMessage(msg: string, trouble?: InfoPopup["trouble"]): void {
    this.app.screens.modal("common/info-popup", { msg, ...(trouble && { trouble }) });
  }

  /** Tells why something has failed: the server's reason, or else a text key. */
  showFailure(error: CallError, otherwise?: string): void {
    if (error.isMoot) return;
    const msg = wordsOf(error, otherwise);
    if (error.isConnectionError) this.app.showConnectionError(msg);
    else this.showMessage(msg, saysNo(error) ? "refused" : "failed");
  }

  /**
   * Tells what the player has achieved: in the server's words, or with a text key where it has none.
   * Without either the screen itself tells enough.
   */
  showSuccess(reply: object, otherwise?: string): void {
    const msg = firstFlash(reply) ?? (otherwise && tr(otherwise));
    if (msg) this.app.screens.modal("common/success-popup", { msg });
  }

  /** Asks before something that costs or can't be undone. */
  askFirst(question: string, callback: () => unknown): void {
    this.app.screens.modal("common/confirmation-popup", { msg: question, callback });
  }

  /**
   * Sends what the player asked for, and ends in exactly one way: with the accepted reply, or with
   * nothing after the player was told why. It does so too where the player has left the screen.
   */
  async send<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    { fallback, ...how }: Sending & { readonly fallback?: string } = {},
  ): Promise<ReplyOf<P> | undefined> {
    const form = this.tapped?.closest("form");
    const { reply, error } = await this.outcomeOf(pointer, options, how);
    if (error) this.showFailure(error, fallback);
    // What was typed has served; until now every redraw has kept it.
    if (reply) form?.reset();
    return reply;
  }

  /** Like `send`, for a screen that tells failures in its own way. */
  async outcomeOf<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    { shownBy, ...how }: Sending = {},
  ): Promise<CallOutcome<ReplyOf<P>>> {
    const isQuestion = !isAction(descriptions[pointer]);
    const tap = this.tapped && { element: this.tapped, subject: subjectOf(this.tapped) };
    const send = async () => {
      const outcome = await this.app.server.ask(pointer, options, how);
      if (outcome.reply) {
        await shownBy?.loadEnds();
        // A mere question has done nothing yet.
        if (!isQuestion) this.#showDone(tap);
      }
      return outcome;
    };
    return this.act(send, { isQuestion });
  }

  /**
   * Shows that something is under way, and lets no other action begin before its end. A popup stays until then,
   * but for a mere question.
   */
  async act<R>(
    action: () => Promise<R>,
    { isQuestion = false, isUpload = false } = {},
  ): Promise<R> {
    this.#isActing = true;
    this.#isUploading = isUpload;
    if (this.waitsForAnswer && !isQuestion) this.#stayOpen();
    this.busyElement = this.tapped;
    this.done = undefined;
    this.render();
    // The popup that asked for the action may show it, too.
    const isCovered = ![this, this.app.screens.current].some((view) => view?.showsWork);
    if (isCovered) this.app.showLoader(true);
    try {
      return await action();
    } finally {
      if (isCovered) this.app.hideLoader();
      this.#isActing = false;
      this.#isUploading = false;
      this.#letGo();
      this.busyElement = undefined;
      this.render();
    }
  }

  #stayOpen(): void {
    this.#staysOpen = true;
    this.element.classList.add("is-sending");
    this.#stayTimer = setTimeout(() => this.#letGo(), unlockAfter);
  }

  #letGo(): void {
    this.#staysOpen = false;
    this.element.classList.remove("is-sending");
    clearTimeout(this.#stayTimer);
  }

  /** Whether a button shows that it works, or a list that it comes: the player still has to see that. */
  protected get showsWork(): boolean {
    return !this.isDestroyed && this.element.querySelector("[aria-busy=true]") !== null;
  }

  /** Does what the player asked for; whatever goes wrong in it, the player can go on. */
  async run(action: () => unknown): Promise<void> {
    try {
      await action();
    } catch (error) {
      log.error(`exception in ${this.id}`, error);
      this.app.hideLoader();
      this.unlockUI();
      this.app.screens.unlockUIAll();
      this.showFailure({ error: 1 });
    }
  }

  /** Whether the screen begins nothing now. */
  get lockedUI(): boolean {
    return this.#isHeld || this.#isActing;
  }

  /** Which taps it answers: on anything, on what leads elsewhere, only on the way back, or none. */
  get answers(): "all" | "leaving" | "back" | "none" {
    if (this.#staysOpen) return "none";
    if (this.#isHeld) return "back";
    return this.#isActing ? "leaving" : "all";
  }

  /** Whether the player may write now; a form that is on its way stays as it was sent. */
  get takesText(): boolean {
    return !this.lockedUI || this.#isUploading || this.writesOn;
  }

  /** Guards against double taps: no hook answers until the screen is unlocked, or after a while. */
  lockUI(): void {
    if (this.isDestroyed) return;
    this.#isHeld = true;
    clearTimeout(this.#unlockTimer);
    this.#unlockTimer = setTimeout(() => this.unlockUI(), unlockAfter);
  }

  /** An action that is under way stays locked: a second tap would repeat it. */
  unlockUI(): void {
    this.#isHeld = false;
    clearTimeout(this.#unlockTimer);
  }

  /** A screen that stays would otherwise look as if nothing had come of the tap. */
  #showDone(tap: Omit<Done, "since"> | undefined): void {
    this.done = tap && { ...tap, since: performance.now() };
    clearTimeout(this.#signTimer);
    this.#signTimer = setTimeout(() => {
      this.done = undefined;
      this.render();
    }, signStays);
  }

  /** What the back hook and the phone's back key do. */
  jsBack(tap?: Tap): unknown {
    const { resetEnergy, closePopup } = tap?.element.dataset ?? {};
    if (this.leadsToMenu) this.app.menu.open();
    else if (this.type === "dialog" || this.type === "modal") {
      if (resetEnergy === "1") this.app.userEvents.trigger("popup:closed");
      if (closePopup === "1") this.close();
      else this.back();
    }
    return this.options.onBack?.();
  }

  /**
   * Opens what follows an action. Whoever has gone elsewhere while it had no answer stays there, and sees what
   * has changed.
   */
  protected leadOn(open: () => void): void {
    const { screens } = this.app;
    if (screens.isAt(this.#home)) open();
    else screens.reloadOutdated(false);
  }

  /** Leaves the screen; the one below shows again and rechecks its data. */
  back(): void {
    this.app.screens.back(this);
  }

  /** Leaves the screen quietly, as popups do: nothing reloads. */
  close(): void {
    this.app.screens.close(this);
  }
}
