import { html } from "lit-html";
import { tr } from "../texts";
import { button } from "./parts/button";
import { logo } from "./parts/logo";

interface Stop {
  readonly title: string;
  readonly text?: string;
  /** When the screen was drawn, so that a player can tell the support. */
  readonly time?: Date;
  readonly reconnects?: boolean;
  readonly changesAccount?: boolean;
}

/** The game can't go on: why, and the way back where there is one. */
export const stopped = ({ title, text, time, reconnects, changesAccount }: Stop) => html`
  <section class="c-popup c-popup--page">
    ${logo()}
    <h1 class="c-popup__title">${tr(title)}</h1>
    ${text ? html`<p>${tr(text)}</p>` : null}
    ${time ? html`<p class="c-popup__time">${time.toLocaleTimeString()}</p>` : null}
    ${reconnects ? button({ hook: "js-reauth", text: tr("Reconnect") }) : null}
    ${changesAccount ? button({ hook: "js-logout", text: tr("Change account") }) : null}
  </section>
`;
