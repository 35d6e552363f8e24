/*
 * Offers the player's invitation link as a button to copy, with network buttons to share it below.
 * The address is shortened first and then split, so that the places to break the line fall in the
 * text that is really shown. For example, a/b/c becomes a, /b and /c.
 */
import { html, nothing } from "lit-html";
import { markup } from "../formats/markup";
import type { NetworkName } from "../models/social-networks";
import type { ShareData } from "../requests/replies/referrals";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { networkButtons } from "./parts/network-buttons";
import { section } from "./parts/section";

interface Shown {
  readonly data: ShareData;
  /**
   * Fills the status line, which is in the page even while empty, so that a screen reader can
   * notice the change.
   */
  readonly isCopied: boolean;
  readonly networks: readonly NetworkName[];
}

/** Without the game server's own names, which mean nothing to players. */
const shortened = (address: string) =>
  ["api.", "api2.", "api3."].reduce((shorter, name) => shorter.replace(name, ""), address);

/** An address has no blanks: its lines begin with a slash. */
const breakable = (address: string) =>
  address.match(/(\w+:\/\/)?[^/]+|\/[^/]*/g)?.map((part) => html`${part}<wbr />`);

export function referrals({ data: { code, share }, isCopied, networks }: Shown) {
  // Both are needed, though `code` itself is not shown.
  if (!code || !share) return nothing;
  return [
    section(tr("Share this link with your friends"), [
      button({ hook: "js-copy-code", text: breakable(shortened(share.url)), isBig: true }),
      html`
      <p id="js-message" class="c-copied" role="status">
        ${isCopied ? markup(tr("Link copied")) : nothing}
      </p>
    `,
    ]),
    networks.length > 0
      ? section(
          tr("Invite even more friends using"),
          card(panel(html`<div class="c-networks">${networkButtons("js-share", networks)}</div>`)),
        )
      : nothing,
  ];
}
