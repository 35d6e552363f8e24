import type { App } from "../app";
import { log } from "../platform/log";
import { tr } from "../texts";
import JobView from "../views/job";
import QuestsView from "../views/quests";
import type { Step, StepId, Steps } from "./step";
import { type Area, areaOf, bringIntoView, targetsOf } from "./targets";
import type { Tutor } from "./tutor";

/**
 * How long nothing may happen without the target before the guide goes back to what is there. What fails
 * again and again needs something else first, which the player is left to do.
 */
const [patience, longPatience, mostReturns] = [1000, 15_000, 4];

/** Whatever follows could redraw the target before it hears the tap. */
const targetHasActed = () => new Promise((end) => setTimeout(end));

/** What the overlay draws. */
export interface Scene {
  readonly id: StepId;
  readonly step: Step;
  /** Where the targets are. */
  readonly areas: readonly Area[];
  /** Where the screen has its own way out of the tutorial. */
  readonly wayOut: Area | undefined;
}

/**
 * Shows one step at a time, whenever the screen before the player is its own: it follows the target
 * wherever that goes, makes way for whatever else comes up, and hears when the player taps.
 */
export class Guide {
  scene: Scene | undefined;

  readonly #tutor: Tutor;
  readonly #app: App;
  #steps: Steps = {};
  #id: StepId | undefined;
  /** "tapped": its tap has been heard, and is being answered for as long as `#isActing`. */
  #state: "waits for tap" | "tapped" = "waits for tap";
  #isActing = false;
  #isAskingToSkip = false;
  /** When the step was last seen, or something was still happening. */
  #lastSeen = 0;
  #patience = patience;
  /** How often the guide has had to go back to a step. */
  readonly #returns = new Map<StepId, number>();
  /** The latest step that has shown. */
  #told: StepId | undefined;
  #frame = 0;

  constructor(tutor: Tutor, life: AbortSignal) {
    this.#tutor = tutor;
    this.#app = tutor.app;
    const { modalDialog } = tutor.app;
    addEventListener("click", (event) => this.#hear(event), { capture: true, signal: life });
    life.addEventListener("abort", () => {
      this.rest();
      modalDialog.close();
    });
    void modalDialog.screen("tutor", { guide: this }).then(() => this.#draw());
  }

  /** Whether the step stands before the player. */
  get isHere(): boolean {
    return this.#step !== undefined && this.#targets(this.#step) !== undefined;
  }

  /** Leads to another step, until the returned function brings this one back. */
  interrupt(steps: Steps, id: StepId): () => void {
    const [formerSteps, former] = [this.#steps, this.#id];
    this.lead(steps, id);
    return () => (former ? this.lead(formerSteps, former) : this.rest());
  }

  isAt(id: StepId): boolean {
    return this.#id === id;
  }

  /** Goes on with another step, perhaps told in other words. */
  lead(steps: Steps, id: StepId, more: Partial<Step> = {}): void {
    this.#end();
    this.#steps = { ...steps, [id]: { ...steps[id], ...more } };
    this.#id = id;
    this.#state = "waits for tap";
    this.#isActing = false;
    this.#lastSeen = Date.now();
    this.#patience = patience;
    this.#look();
  }

  /** Until the next step. */
  rest(): void {
    this.#end();
    this.#id = undefined;
    cancelAnimationFrame(this.#frame);
    this.#hide();
  }

  /** The player has tapped one of the areas over the targets, or anywhere where that is enough. */
  tap(index = 0): void {
    const step = this.#step;
    const target = step && this.#targets(step)?.[index];
    // The target hears the tap as if nothing lay over it, and so does `#hear`.
    if (target && !step.goesOnAnywhere) target.click();
    else if (step && this.#state === "waits for tap") void this.#goOn(step, target);
  }

  askToSkip(): void {
    if (this.#isAskingToSkip) return;
    this.#isAskingToSkip = true;
    const goOn = () => {
      this.#isAskingToSkip = false;
    };
    this.#app.screens.modal("common/confirmation-popup", {
      msg: tr("skip tutorial confirmation"),
      onClose: goOn,
      onBack: goOn,
      callback: () => this.#tutor.skip(),
    });
  }

  get #step(): Step | undefined {
    return this.#id && this.#steps[this.#id];
  }

  /** The real target was pressed, by whatever means. */
  #hear(event: Event): void {
    const step = this.#step;
    if (!step?.at || this.#state !== "waits for tap") return;
    const pressed = event.target;
    const target = this.#targets(step)?.find(
      (one) => pressed instanceof Node && one.contains(pressed),
    );
    if (!target) return;
    if (step.instead || step.goesOnAnywhere) {
      event.stopImmediatePropagation();
      event.preventDefault();
    }
    void this.#goOn(step, target);
  }

  async #goOn(step: Step, target: HTMLElement | undefined): Promise<void> {
    const { ga, attribution } = this.#app;
    const id = this.#id;
    this.#state = "tapped";
    this.#isActing = true;
    if (step.saves !== undefined) this.#tutor.save(step.saves);
    if (step.page) ga("send", "tutorpageview", { page: step.page });
    if (step.milestone) attribution.milestone(step.milestone);
    try {
      const answer = step.instead ? step.instead(this.#tutor, target) : targetHasActed();
      if (answer instanceof Promise) await answer;
    } catch (error) {
      log.error(`exception in the step ${id}`, error);
    }
    // Something else may have led the player on meanwhile.
    if (this.#id !== id || this.#state !== "tapped") return;
    this.#isActing = false;
    this.#lastSeen = Date.now();
    if (typeof step.next === "string") this.lead(this.#steps, step.next);
  }

  readonly #look = (): void => {
    cancelAnimationFrame(this.#frame);
    const step = this.#step;
    if (!this.#id || !step) return;
    this.#frame = requestAnimationFrame(this.#look);
    const targets = this.#state === "waits for tap" ? this.#targets(step) : undefined;
    if (targets) this.#show(this.#id, step, targets);
    else this.#wait(step);
  };

  /** What the step points at, if it stands before the player; a step may do so without a target. */
  #targets(step: Step): readonly HTMLElement[] | undefined {
    const { menu, page, screens } = this.#app;
    const top = screens.stack.at(-1);
    if (!top?.view.isLoaded || top.view.hidesFrame || this.#isAskingToSkip) return undefined;
    if (step.on ? top.id !== step.on : top.kind === "modal") return undefined;
    if (step.unless?.(this.#app)) return undefined;
    if (!step.at) return [];
    if (step.group) menu.openGroup(step.group);
    const root = step.in === "menu" ? page.menu : step.in === "header" ? page.header : top.region;
    const targets = targetsOf(root, step);
    return targets.length > 0 ? targets : undefined;
  }

  #show(id: StepId, step: Step, targets: readonly HTMLElement[]): void {
    const { ga, menu } = this.#app;
    this.#lastSeen = Date.now();
    if (step.in === "menu") menu.open();
    else menu.close();
    this.#limit(step);
    const [first] = targets;
    if (first) bringIntoView(first);
    const wayOut = menu.isOpen ? undefined : this.#wayOut;
    const scene = { id, step, areas: targets.map(areaOf), wayOut: wayOut && areaOf(wayOut) };
    if (JSON.stringify(scene) === JSON.stringify(this.scene)) return;
    this.scene = scene;
    this.#draw();
    if (this.#told === id) return;
    this.#told = id;
    if (step.savesAtOnce !== undefined) this.#tutor.save(step.savesAtOnce);
    ga("send", "pageview", { page: `/scr/${id}`, title: "" });
    first?.focus({ preventScroll: true });
  }

  /** The button in the screen's header. */
  get #wayOut(): HTMLElement | undefined {
    const [button] = this.#app.screens.stack
      .flatMap(({ region }) => (region.inert ? [] : region))
      .flatMap((region) => [...region.querySelectorAll<HTMLElement>(".c-skip-tutor-btn")]);
    return button;
  }

  #hide(): void {
    this.scene = undefined;
    this.#draw();
  }

  #draw(): void {
    const { modalDialog } = this.#app;
    // What is hidden has no size, and the guide needs to know hers.
    if (this.scene) modalDialog.show();
    else modalDialog.hide();
    modalDialog.modalView?.render();
  }

  /** The screen below works. When nothing comes of it, the player goes on from what is there. */
  #wait(step: Step): void {
    if (this.scene) this.#hide();
    const isOver = !this.#isActing && !this.#isSomethingHappening;
    const next = isOver && this.#state === "tapped" && this.#nextHere(step);
    if (next) {
      this.lead(this.#steps, next);
      return;
    }
    // A popup that is none of the step's is the player's to read.
    const top = this.#app.screens.stack.at(-1);
    if (!isOver || (top?.kind === "modal" && top.id !== step.on)) this.#lastSeen = Date.now();
    if (Date.now() - this.#lastSeen < this.#patience) return;
    this.#lastSeen = Date.now();
    const isMissing = step.on === this.#app.screens.current?.id && !this.#targets(step);
    if (step.missing && isMissing) void this.#help(step.missing);
    else {
      const back = this.#afterFailure(step) ?? this.#latestHere();
      if (!back) return;
      if (this.#returnsTooOften(back)) this.#patience = longPatience;
      else this.lead(this.#steps, back);
    }
  }

  #returnsTooOften(id: StepId): boolean {
    const times = (this.#returns.get(id) ?? 0) + 1;
    this.#returns.set(id, times % mostReturns);
    return times === mostReturns;
  }

  async #help(missing: NonNullable<Step["missing"]>): Promise<void> {
    const id = this.#id;
    this.#isActing = true;
    await missing(this.#tutor);
    if (this.#id === id) this.#isActing = false;
  }

  /** The first of several next steps whose target is there. */
  #nextHere({ next = [] }: Step): StepId | undefined {
    return [next].flat().find((id) => {
      const step = this.#steps[id as StepId];
      return step && this.#targets(step);
    }) as StepId | undefined;
  }

  /** A step that has been seen and left untapped has not failed. */
  #afterFailure({ failed }: Step): StepId | undefined {
    const hasFailed = this.#state === "tapped" || this.#told !== this.#id;
    const next = hasFailed && failed && this.#steps[failed];
    return next && this.#targets(next) ? failed : undefined;
  }

  /** The step itself or the latest one before it whose target is there. */
  #latestHere(): StepId | undefined {
    const ids = Object.keys(this.#steps) as StepId[];
    return ids.slice(0, ids.indexOf(this.#id as StepId) + 1).findLast((id) => {
      const step = this.#steps[id];
      return step?.at && this.#targets(step);
    });
  }

  get #isSomethingHappening(): boolean {
    const { page, screens } = this.#app;
    const { current } = screens;
    return !page.busy.hidden || !current?.isLoaded || current.lockedUI;
  }

  /** Shows less for as long as the step lasts. */
  #limit({ quest, energy }: Step): void {
    const { fullScreen } = this.#app.screens;
    if (fullScreen instanceof QuestsView) fullScreen.showOnly(quest);
    if (fullScreen instanceof JobView) fullScreen.setMaxEnergyLimit(energy);
  }

  #end(): void {
    const { group } = this.#step ?? {};
    if (group) this.#app.menu.closeGroup(group);
    this.#limit({});
  }
}
