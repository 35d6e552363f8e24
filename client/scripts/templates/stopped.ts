import { html } from "lit-html";
import { tr, translations } from "../texts";
import { button } from "./parts/button";
import { card } from "./parts/card";
import { standIn } from "./parts/stand-in";
import { signInCover } from "./sign-in-cover";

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
  ${signInCover()}
  ${card(
    standIn({
      picture: "locked",
      title: tr(title),
      text: text && tr(text),
      action: [
        time && html`<time>${time.toLocaleTimeString(translations.language)}</time>`,
        reconnects ? button({ hook: "js-reauth", text: tr("Reconnect") }) : null,
        changesAccount ? button({ hook: "js-logout", text: tr("Change account") }) : null,
      ],
    }),
  )}
`;
