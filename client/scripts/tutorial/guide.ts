import type { App } from "../app";
import { log } from "../platform/log";
import { tr } from "../texts";
import { Lookout } from "./lookout";
import { Recovery } from "./recovery";
import { Stage } from "./stage";
import type { Step, StepId, Steps } from "./step";
import type { Scene } from "./step-overlay";
import { recordSight, recordTap } from "./step-records";
import { type Area, areaOf } from "./targets";
import type { Tutor } from "./tutor";

/** Whatever follows could redraw the target before it hears the tap. */
const targetHasActed = () => new Promise((end) => setTimeout(end));

/** What a player taps so soon after a step is no choice of theirs: the page below doesn't get it. */
const haste = 1000;

/**
 * Shows one step at a time, whenever the screen before the player is its own: it follows the target
 * wherever that goes, makes way for whatever else comes up, and hears when the player taps.
 */
export class Guide {
  scene: Scene | undefined;

  readonly #tutor: Tutor;
  readonly #app: App;
  readonly #stage: Stage;
  readonly #recovery: Recovery;
  readonly #lookout: Lookout;
  #steps: Steps = {};
  #id: StepId | undefined;
  /** "tapped": its tap has been heard, and is being answered for as long as `#isActing`. */
  #state: "waits for tap" | "tapped" = "waits for tap";
  #isActing = false;
  #tappedAt = 0;
  /** Keeps taps from the page while no step shows. */
  #isShut = false;
  /** The latest step that has shown. */
  #told: StepId | undefined;

  constructor(tutor: Tutor, life: AbortSignal) {
    this.#tutor = tutor;
    this.#app = tutor.app;
    this.#stage = new Stage(tutor.app);
    this.#recovery = new Recovery(this.#stage);
    this.#lookout = new Lookout(tutor.app, () => this.#look());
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
    return this.#step !== undefined && this.#stage.targets(this.#step) !== undefined;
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
    this.#stage.clear(this.#step);
    this.#steps = { ...steps, [id]: { ...steps[id], ...more } };
    this.#id = id;
    this.#state = "waits for tap";
    this.#isActing = false;
    this.#recovery.begin();
    this.#look();
  }

  /** Until the next step. */
  rest(): void {
    this.#stage.clear(this.#step);
    this.#id = undefined;
    this.#lookout.rest();
    this.#isShut = false;
    this.#hide();
  }

  /** The player has tapped one of the areas over the targets, or anywhere where that is enough. */
  tap(index = 0): void {
    const step = this.#step;
    const targets = step && this.#stage.targets(step);
    const target = targets?.[index];
    // Something may just have come over what the step is about.
    if (!targets) this.#look();
    // The target hears the tap as if nothing lay over it, and so does `#hear`.
    else if (target && !step.goesOnAnywhere) target.click();
    else if (this.#state === "waits for tap") void this.#goOn(step, target);
  }

  /**
   * What she stands beside, being so tall: a popup that leaves her enough room, else only the targets.
   * They move with the popup.
   */
  makeRoom(height: number): readonly Area[] {
    const targets = (this.#step && this.#stage.targets(this.#step)) ?? [];
    const popup = this.#stage.makeRoom(height);
    const areas = targets.map(areaOf);
    if (this.scene) this.scene = { ...this.scene, areas };
    return popup ? [popup] : areas;
  }

  /** The player wants to see what lies above or below. */
  scroll(distance: number): void {
    if (this.#step) this.#stage.scroll(this.#step, distance);
  }

  askToSkip(): void {
    if (this.#stage.isTaken) return;
    this.#stage.isTaken = true;
    this.#tappedAt = Date.now();
    this.#look();
    const goOn = () => {
      this.#stage.isTaken = false;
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
    const target = this.#stage
      .targets(step)
      ?.find((one) => pressed instanceof Node && one.contains(pressed));
    if (!target) return;
    if (step.instead || step.goesOnAnywhere) {
      event.stopImmediatePropagation();
      event.preventDefault();
    }
    void this.#goOn(step, target);
  }

  async #goOn(step: Step, target: HTMLElement | undefined): Promise<void> {
    const id = this.#id;
    this.#state = "tapped";
    this.#isActing = true;
    this.#tappedAt = Date.now();
    recordTap(this.#tutor, step);
    this.#lookout.wait();
    try {
      const answer = step.instead ? step.instead(this.#tutor, target) : targetHasActed();
      if (answer instanceof Promise) await answer;
    } catch (error) {
      log.error(`exception in the step ${id}`, error);
    }
    // Something else may have led the player on meanwhile.
    if (this.#id !== id || this.#state !== "tapped") return;
    this.#isActing = false;
    this.#recovery.postpone();
    if (typeof step.next === "string") this.lead(this.#steps, step.next);
    else this.#look();
  }

  #look(): void {
    const [id, step] = [this.#id, this.#step];
    if (!id || !step) return;
    const targets = this.#state === "waits for tap" ? this.#stage.targets(step) : undefined;
    if (targets) this.#show(id, step, targets);
    else this.#wait(id, step);
  }

  #show(id: StepId, step: Step, targets: readonly HTMLElement[]): void {
    const [first] = targets;
    this.#recovery.postpone();
    this.#stage.arrange(step, targets);
    const { header, wayOut } = this.#stage;
    this.#lookout.follow(first, wayOut);
    const areas = targets.map(areaOf);
    const scene = { id, step, areas, header, wayOut: wayOut && areaOf(wayOut) };
    if (JSON.stringify(scene) === JSON.stringify(this.scene)) return;
    this.scene = scene;
    this.#draw();
    if (this.#told === id) return;
    this.#told = id;
    this.#stage.showSubject(step);
    recordSight(this.#tutor, id, step);
    first?.focus({ preventScroll: true });
  }

  #hide(): void {
    this.scene = undefined;
    this.#draw();
  }

  #draw(): void {
    const { modalDialog } = this.#app;
    // What is hidden has no size, and the guide needs to know hers.
    if (this.scene || this.#isShut) modalDialog.show();
    else modalDialog.hide();
    modalDialog.modalView?.render();
  }

  /** The screen below works. When nothing comes of it, the player goes on from what is there. */
  #wait(id: StepId, step: Step): void {
    this.#lookout.wait();
    const isShut = Date.now() - this.#tappedAt < haste && !this.#stage.isCovered(step);
    if (this.scene || isShut !== this.#isShut) {
      this.#isShut = isShut;
      this.#hide();
    }
    const isOver = !this.#isActing && !this.#stage.isBusy;
    const isTapped = this.#state === "tapped";
    const next = isOver && isTapped && this.#stage.firstOf(this.#steps, [step.next ?? []].flat());
    if (next) {
      this.lead(this.#steps, next);
      return;
    }
    if (!isOver || this.#stage.isCovered(step)) this.#recovery.postpone();
    if (!this.#recovery.isDue) return;
    this.#recovery.postpone();
    if (step.missing && this.#stage.isWithoutTarget(step)) void this.#help(step.missing);
    else {
      // A step that has been seen and left untapped has not failed.
      const way = this.#recovery.wayFrom(this.#steps, id, isTapped || this.#told !== id);
      if (way) this.lead(this.#steps, way);
    }
  }

  async #help(missing: NonNullable<Step["missing"]>): Promise<void> {
    const id = this.#id;
    this.#isActing = true;
    await missing(this.#tutor);
    if (this.#id === id) this.#isActing = false;
  }
}
