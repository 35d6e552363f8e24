import { html, render } from "lit-html";
import type { QuestProgress } from "./requests/live-events";
import { progressBar } from "./templates/parts/progress-bar";

/** How long the popup stays once its bar has grown to the new value. */
const holdFor = 2500;

/** Slides in at the top of the page when the player gets further with a quest. */
export class QuestProgressPopup {
  readonly #element: HTMLElement;
  #timers: ReturnType<typeof setTimeout>[] = [];

  constructor(element: HTMLElement) {
    this.#element = element;
  }

  show(progress: QuestProgress): void {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#draw(progress, progress.prev_value ?? 0);
    this.#element.classList.add("q-popup--shown");
    this.#timers = [
      setTimeout(() => this.#draw(progress, progress.current_value), 1000),
      setTimeout(() => this.hide(), 1000 + holdFor),
    ];
  }

  hide(): void {
    this.#element.classList.remove("q-popup--shown");
  }

  #draw({ title, subcondition, need_value: needed }: QuestProgress, value: number): void {
    render(
      html`
        <strong id="progress-msg">${title}</strong>
        <span id="progress-info">${subcondition}</span>
        ${progressBar({ value: needed > 0 ? value : 1, max: needed > 0 ? needed : 1 })}
        <span id="progress-values">${needed > 0 ? `${value} / ${needed}` : value}</span>
      `,
      this.#element,
    );
  }
}
