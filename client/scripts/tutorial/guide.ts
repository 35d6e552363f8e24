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

/** Who taps so soon has not seen the new words yet, and means what stood there before. */
const glance = 500;

/**
 * Shows one step at a time, whenever the screen before the player is its own: it follows the target
 * wherever that goes, makes way for whatever else comes up, and hears when the player taps.
 */
export class Guide {
  scene: Scene | undefined;

  readonly #tutor: Tutor;
  readonly #app: App;
  readonly #stage: Stage;
  readonly #recovery = new Recovery();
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
  /** When the step came into sight. */
  #shownAt = 0;

  constructor(tutor: Tutor, life: AbortSignal) {
    this.#tutor = tutor;
    this.#app = tutor.app;
    this.#stage = new Stage(tutor.app);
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
    this.#recovery.postpone();
    this.#look();
  }

  /** Goes back to the latest step since that one which is still before the player. False: there is none. */
  goBack(since: StepId): boolean {
    const ids = Object.keys(this.#steps) as StepId[];
    const sofar = this.#id ? ids.slice(ids.indexOf(since), ids.indexOf(this.#id) + 1) : [];
    const way = this.#stage.firstOf(
      this.#steps,
      sofar.filter((id) => this.#steps[id]?.at).reverse(),
    );
    if (way) this.lead(this.#steps, way);
    return way !== undefined;
  }

  /** The step may be missing only from what its screen has drawn. */
  drawAnew(): void {
    if (this.#step && !this.isHere) this.#stage.drawAnew(this.#step);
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
    else if (this.#state === "waits for tap" && Date.now() - this.#shownAt >= glance)
      void this.#goOn(step, target);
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
    if (this.#stage.isAsking) return;
    const question = { msg: tr("skip tutorial confirmation"), callback: () => this.#tutor.skip() };
    this.#stage.question = question;
    this.#tappedAt = Date.now();
    this.#app.screens.modal("common/confirmation-popup", question);
    this.#look();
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
    this.#recovery.end();
    this.#stage.arrange(step, targets);
    const { header, wayOut } = this.#stage;
    this.#lookout.follow(first, wayOut);
    const areas = targets.map(areaOf);
    const scene = { id, step, areas, header, wayOut: wayOut && areaOf(wayOut) };
    if (JSON.stringify(scene) === JSON.stringify(this.scene)) return;
    if (this.scene?.id !== id) this.#shownAt = Date.now();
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

  /** The screen below works. When nothing comes of it, the player goes on from what is so. */
  #wait(id: StepId, step: Step): void {
    this.#lookout.wait();
    const isCovered = this.#stage.isCovered(step);
    const isShut = Date.now() - this.#tappedAt < haste && !isCovered;
    if (this.scene || isShut !== this.#isShut) {
      this.#isShut = isShut;
      this.#hide();
    }
    const isOver = !this.#isActing && !this.#stage.isBusy;
    const isTapped = this.#state === "tapped";
    const next = isOver && isTapped && this.#stage.firstOf(this.#steps, [step.next ?? []].flat());
    if (next) this.lead(this.#steps, next);
    else if (!isOver || isCovered) this.#recovery.postpone();
    else if (this.#recovery.isDue && this.#recovery.begin(isTapped ? id : undefined))
      void this.#findWay();
  }

  async #findWay(): Promise<void> {
    const [step, state] = [this.#step, this.#state];
    this.#isActing = true;
    const goOn = await this.#tutor.findWay();
    // The player may have gone on meanwhile.
    if (this.#step !== step || this.#state !== state) return;
    this.#isActing = false;
    if (state === "tapped" || !this.isHere) goOn();
  }
}
