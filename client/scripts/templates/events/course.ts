import { html, nothing } from "lit-html";
import { longCountdown } from "../../formats/durations";
import { panel } from "../parts/card";
import type { Content } from "../parts/content";
import { countdownTo } from "../parts/countdown";

interface Course {
  readonly name: string;
  readonly text?: string;
  /** What the event is at, or what its next turn is. */
  readonly stage: Content;
  /** In Unix seconds; none where nobody knows when it goes on. */
  readonly until?: number | undefined;
}

/** What an event is about, and how long its present stage lasts. */
export const course = ({ name, text, stage, until }: Course) =>
  panel(html`
    <div class="c-event">
      <h2 class="c-head__name">${name}</h2>
      ${text ? html`<p class="c-row__text">${text}</p>` : nothing}
      <p class="c-event__stage">${stage}</p>
      ${until ? countdownTo({ until, form: longCountdown, hook: "js-event-timer" }) : nothing}
    </div>
  `);
