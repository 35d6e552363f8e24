import { html, render } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { QuestProgress } from "../requests/live-events";
import { goalBar, goalValue } from "../templates/parts/goal";

/** The popup slides in, then its bar grows; both as long as in the style sheet. */
const moveFor = 1000;
const stayFor = 1500;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Slides in below the status header when the player gets further with a quest. */
export class QuestProgressPopup {
  readonly #element: HTMLElement;
  /** One action may bring several quests further: they are told one after the other. */
  readonly #news: QuestProgress[] = [];

  constructor(element: HTMLElement) {
    this.#element = element;
  }

  show(progress: QuestProgress): void {
    this.#news.push(progress);
    if (this.#news.length === 1) void this.#showAll();
  }

  async #showAll(): Promise<void> {
    this.#element.classList.add("q-popup--shown");
    for (let [next] = this.#news; next; [next] = this.#news) {
      this.#draw(next, next.prev_value ?? 0);
      await pause(moveFor);
      this.#draw(next, next.current_value);
      await pause(moveFor);
      if (this.#news.length === 1) await pause(stayFor);
      this.#news.shift();
    }
    this.#element.classList.remove("q-popup--shown");
  }

  #draw(progress: QuestProgress, value: number): void {
    const { title, subcondition, need_value: needed } = progress;
    const content = html`
      <strong id="progress-msg">${title}</strong>
      <span id="progress-info">${subcondition}</span>
      <span id="progress-values">${goalValue(value, needed)}</span>
      ${goalBar(value, needed)}
    `;
    // A new bar, which does not shrink first from where the last one ended.
    render(keyed(progress, content), this.#element);
  }
}
