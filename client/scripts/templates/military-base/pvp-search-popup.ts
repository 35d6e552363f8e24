import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { countdownTo } from "../parts/countdown";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";

interface Shown {
  /** Until when somebody should be found, in Unix seconds: a search may take longer. */
  readonly until: number;
  /** The seconds that were left when the player called it off. */
  readonly stoppedAt: number | undefined;
}

const faces = [1, 2, 3, 4, 6, 4, 3, 2, 1];

export const secondsTo = (until: number) => Math.max(0, Math.round(until - Date.now() / 1000));

export const searchPopup = ({ until, stoppedAt }: Shown) =>
  popup({
    title: tr("Searching the enemy"),
    content: html`
      <div class="c-passers-by" aria-hidden="true">
        ${faces.map(
          (id, index) => html`
            <i style="--nth: ${index}">
              ${picture({ src: `./images/avatars/${id}_avatar.png`, size: 120 })}
            </i>
          `,
        )}
      </div>
      <p class="c-figure">
        ${stoppedAt ?? countdownTo({ until, form: (end) => String(secondsTo(end)) })}
      </p>
    `,
    actions: button({
      hook: "js-cancel-request",
      text: tr(stoppedAt === undefined ? "Cancel" : "Close"),
      kind: "secondary",
    }),
  });
