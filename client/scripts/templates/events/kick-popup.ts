import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";

interface Kick {
  readonly title: string;
  readonly content: Content;
}

/** Tells what a kick has brought, and offers the next one. */
export const kickPopup = (kick: Kick) =>
  rewardPopup({
    ...kick,
    sun: picture({ src: "./images/quests/icon-3.png", size: 112 }),
    actions: [
      button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-repeat", text: tr("Repeat") }),
    ],
  });
