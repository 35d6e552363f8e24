import type { KickPrice } from "../../requests/replies/events";
import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { payButton } from "../parts/price";
import { rewardPopup } from "../parts/reward";

interface Kick {
  readonly title: string;
  readonly content: Content;
  /** What the next one costs, where the server says so. */
  readonly next: KickPrice | undefined;
}

/** Tells what a kick has brought, and offers the next one. */
export function kickPopup({ next, ...kick }: Kick) {
  const repeat = { hook: "js-repeat", text: tr("Repeat") };
  return rewardPopup({
    ...kick,
    sun: picture({ src: "./images/quests/icon-3.png", size: 112 }),
    actions: [
      button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
      next
        ? payButton({
            ...repeat,
            currency: next.currency,
            cost: money(Math.abs(next.cost), next.currency),
          })
        : button(repeat),
    ],
  });
}
