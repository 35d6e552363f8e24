import { html, nothing } from "lit-html";
import { markup } from "../formats/markup";
import type { ShareData } from "../requests/replies/referrals";
import { tr } from "../texts";
import { button } from "./parts/button";
import { section } from "./parts/section";

interface Shown {
  readonly data: ShareData;
  readonly isCopied: boolean;
}

/** Without the game server's own names, which mean nothing to players. */
const shortened = (address: string) =>
  ["api.", "api2.", "api3."].reduce((shorter, name) => shorter.replace(name, ""), address);

export function referrals({ data: { code, share }, isCopied }: Shown) {
  if (!code || !share) return nothing;
  return section(tr("Share this link with your friends"), [
    button({ hook: "js-copy-code", text: shortened(share.url), isBig: true }),
    html`
      <p id="js-message" class="c-copied" role="status">
        ${isCopied ? markup(tr("Link copied")) : nothing}
      </p>
    `,
  ]);
}
