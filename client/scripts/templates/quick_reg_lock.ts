/*
 * Shows a guest the short info of the player, locked, above a card that asks for registration
 * through a social network. `inert` keeps the locked part from clicks and keyboard focus, so only
 * the network buttons and the one to skip can be used. The short info is drawn with no flights and
 * none expected.
 */
import { html } from "lit-html";
import type { NetworkName } from "../models/social-networks";
import type { ShortInfo } from "../requests/player";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { head } from "./parts/head";
import { networkButtons } from "./parts/network-buttons";
import { picture } from "./parts/picture";
import { scene } from "./parts/scene";
import { screenFooter } from "./parts/screen-layout";
import { shortInfo } from "./short-info";

/**
 * The screen can be drawn before the info has come, since `shortInfo` is handed `undefined` as it
 * is.
 */
interface Shown {
  /** Unknown until the server has told. */
  readonly info: ShortInfo | undefined;
  /**
   * Handed on in this order to the buttons, which share the hook `js-provider`.
   */
  readonly networks: readonly NetworkName[];
}

/** What the guest has achieved stands there, out of reach. */
export const quickRegLock = ({ info, networks }: Shown) => html`
  <div class="o-short-info o-short-info--locked" inert>
    <div>${shortInfo(info, { flights: [], areExpected: false })}</div>
  </div>
  <div class="c-content-wrapper">
    ${scene()}
    ${card([
      head({
        picture: picture({ src: "./images/quests/secretary.png", size: 88 }),
        name: tr("Congratulations"),
        text: tr("You have achieved considerable success"),
      }),
      panel(html`
        <p>
          ${tr("But the game without a passport you do not become true citizen of this city")}
        </p>
        <p>${tr("Select a social network and register to get a passport.")}</p>
      `),
      panel(html`<div class="c-networks">${networkButtons("js-provider", networks)}</div>`),
    ])}
    ${screenFooter(button({ hook: "js-quick-reg-unlock", text: tr("Skip"), kind: "secondary" }))}
  </div>
`;
