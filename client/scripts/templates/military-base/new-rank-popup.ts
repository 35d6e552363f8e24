/*
 * Congratulates the player on a new rank, in a popup for rewards. The rank is printed as it was
 * given, without a translation here.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";

export const newRank = (rank: string) =>
  rewardPopup({
    kind: "level",
    sun: picture({ src: "./images/military-base/rank-icon.png", size: 112 }),
    title: tr("You received a new title"),
    content: html`<p class="c-figure">${rank}</p>`,
    actions: button({ hook: "js-back js-tutor-rank-popup-close", text: tr("Well done") }),
  });
