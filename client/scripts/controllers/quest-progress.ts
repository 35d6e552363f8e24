import { html, render } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { pause } from "../platform/pause";
import type { QuestProgress } from "../requests/live-events";
import { goalBar, goalValue } from "../templates/parts/goal";

/** The popup slides in, then its bar grows; both as long as in the style sheet. */
const moveFor = 1000;
const stayFor = 1500;
/** In pixels. */
const height = 52;

/** Players may have scrolled the view of the place away, and then read what stands there now. */
function hasRoomBelowTitle(): boolean {
  const screen = document.querySelector(".js-current-screen");
  const [title, scene] = [".c-header-wrapper", ".c-scene"].map((part) =>
    screen?.querySelector(part)?.getBoundingClientRect(),
  );
  return title !== undefined && scene !== undefined && scene.bottom - title.bottom > height;
}

/** Slides in at the top of a screen when the player gets further with a quest. */
export class QuestProgressPopup {
  readonly #element: HTMLElement;
  /**
   * One action may bring several goals further: they are told one after the other. What comes of the
   * same goal meanwhile joins what is told of it.
   */
  readonly #news = new Map<string, QuestProgress>();

  constructor(element: HTMLElement) {
    this.#element = element;
  }

  show(progress: QuestProgress): void {
    const isShown = this.#news.size > 0;
    const goal = `${progress.title}\n${progress.subcondition}`;
    const { prev_value = 0 } = this.#news.get(goal) ?? progress;
    this.#news.set(goal, { ...progress, prev_value });
    if (!isShown) void this.#showAll();
  }

  async #showAll(): Promise<void> {
    const place = () => this.#element.classList.toggle("q-popup--in-sky", hasRoomBelowTitle());
    place();
    // Players scroll and go on meanwhile.
    const placing = setInterval(place, 100);
    this.#element.classList.add("q-popup--shown");
    for (const [goal, news] of this.#news) {
      this.#draw(goal, news, news.prev_value);
      await pause(moveFor);
      await this.#tell(goal);
      this.#news.delete(goal);
    }
    this.#element.classList.remove("q-popup--shown");
    clearInterval(placing);
  }

  /** Follows a goal until nothing more has come of it. */
  async #tell(goal: string): Promise<void> {
    let told: QuestProgress | undefined;
    for (let news = this.#news.get(goal); news && news !== told; news = this.#news.get(goal)) {
      told = news;
      this.#draw(goal, news, news.current_value);
      await pause(moveFor);
      if (this.#news.size === 1) await pause(stayFor);
    }
  }

  #draw(goal: string, progress: QuestProgress, value = 0): void {
    const { title, subcondition, need_value: needed } = progress;
    const content = html`
      <strong id="progress-msg">${title}</strong>
      <span id="progress-info">${subcondition}</span>
      <span id="progress-values">${goalValue(value, needed)}</span>
      ${goalBar(value, needed)}
    `;
    // A new bar, which does not shrink first from where the last one ended.
    render(keyed(goal, content), this.#element);
  }
}
