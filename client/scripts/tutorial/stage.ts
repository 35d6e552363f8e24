import type { App } from "../app";
import type { QMItemView } from "../views/base/item-view";
import JobView from "../views/job";
import QuestsView from "../views/quests";
import type { Step, StepId, Steps } from "./step";
import { type Area, areaOf, bringIntoView, scrollerOf, targetsOf } from "./targets";

const isLoading = ({ isLoaded, problem }: QMItemView) => !isLoaded && !problem;

/** The page as the guide sees it: what she can point at, and what else goes on there. */
export class Stage {
  /** What came with the latest question that belongs to no step. */
  question: object = {};

  readonly #app: App;

  constructor(app: App) {
    this.#app = app;
  }

  /** What the step points at, if it stands before the player; a step may do so without a target. */
  targets(step: Step): readonly HTMLElement[] | undefined {
    const { menu, page, screens } = this.#app;
    const top = screens.stack.at(-1);
    if (!top?.view.isLoaded || top.view.hidesFrame || this.isAsking) return undefined;
    if (step.on ? top.id !== step.on : top.kind === "modal") return undefined;
    if (!step.at) return [];
    if (step.group) menu.openGroup(step.group);
    const root = step.in === "menu" ? page.menu : step.in === "header" ? page.header : top.region;
    const targets = targetsOf(root, step);
    return targets.length > 0 ? targets : undefined;
  }

  /** The first of some steps that stands before the player. */
  firstOf(steps: Steps, ids: readonly StepId[]): StepId | undefined {
    return ids.find((id) => steps[id] && this.targets(steps[id]));
  }

  /** Whether the player has been asked something that belongs to no step, and hasn't answered. */
  get isAsking(): boolean {
    return this.#app.screens.check("common/confirmation-popup", this.question);
  }

  /** Whether something is under way that a step may come of. */
  get isBusy(): boolean {
    const { page, screens } = this.#app;
    const { current } = screens;
    return !page.busy.hidden || !current || isLoading(current) || current.lockedUI;
  }

  /** The step's screen shows without its target: it may have been drawn before that was there, or not at all. */
  drawAnew({ on }: Step): void {
    const { current } = this.#app.screens;
    if (current && (current.id === on || current.problem) && !isLoading(current)) current.reload();
  }

  /** A popup that is none of the step's is the player's to read. */
  isCovered({ on }: Step): boolean {
    const top = this.#app.screens.stack.at(-1);
    return top?.kind === "modal" && (top.id !== on || this.isAsking);
  }

  /** How far down the status header reaches, unless a popup lies over it. */
  get header(): number {
    const { page, screens } = this.#app;
    const isCovered = screens.stack.at(-1)?.kind === "modal";
    return isCovered ? 0 : page.header.getBoundingClientRect().bottom;
  }

  /** The button in the screen's header that leads out of the tutorial. */
  get wayOut(): HTMLElement | undefined {
    const { menu, screens } = this.#app;
    if (menu.isOpen) return undefined;
    const [button] = screens.stack
      .flatMap(({ region }) => (region.inert ? [] : region))
      .flatMap((region) => [...region.querySelectorAll<HTMLElement>(".c-skip-tutor-btn")]);
    return button;
  }

  /** Shows what the step needs, and nothing that distracts from it. */
  arrange(step: Step, targets: readonly HTMLElement[]): void {
    const { menu, page } = this.#app;
    if (step.in === "menu") menu.open();
    else {
      menu.close();
      // She has scrolled it: players find its beginning again.
      page.menu.scrollTop = 0;
    }
    this.#limit(step);
    bringIntoView(targets);
  }

  /** The words of a step may be about something else than its target. */
  showSubject({ about }: Step): void {
    const region = this.#app.screens.stack.at(-1)?.region;
    const subject = about && region?.querySelector<HTMLElement>(about);
    if (subject) bringIntoView([subject]);
  }

  /** Gives the open popup, if it leaves her this much room below it: a low window has none to spare. */
  makeRoom(height: number): Area | undefined {
    const top = this.#app.screens.stack.at(-1);
    if (top?.kind !== "modal") return undefined;
    top.region.style.setProperty("--guide", `${height}px`);
    const popup = top.region.querySelector<HTMLElement>(".c-popup");
    const area = popup && areaOf(popup);
    return area && area.top + area.height + height <= innerHeight ? area : undefined;
  }

  /** Shows more of what the targets are part of, or of the screen where the step has none. */
  scroll(step: Step, distance: number): void {
    const [target] = this.targets(step) ?? [];
    const root = target ? target.closest(".c-popup") : this.#app.screens.stack.at(-1)?.region;
    const whole = root?.querySelector(".c-popup__height, .c-content-wrapper");
    ((target && scrollerOf(target)) ?? whole)?.scrollBy(0, distance);
  }

  /** A step is over. */
  clear({ group }: Step = {}): void {
    if (group) this.#app.menu.closeGroup(group);
    this.#limit({});
  }

  /** Below other screens, too: players come back to them after the step. */
  #limit({ quest, energy }: Step): void {
    for (const { view } of this.#app.screens.stack) {
      if (view instanceof QuestsView) view.showOnly(quest);
      if (view instanceof JobView) view.setMaxEnergyLimit(energy);
    }
  }
}
