import { html } from "lit-html";
import type { MilitaryInfo } from "../../requests/replies/military";
import { card } from "../parts/card";
import { head } from "../parts/head";
import { priced } from "../parts/money";
import { picture } from "../parts/picture";

/** Who the player is at the military base; it stands even where that could not be loaded. */
export const rankHead = (info: Partial<MilitaryInfo> = {}) => {
  const { image, militaryRankName, causedDamage = 0, nextRankCausedDamage = 0 } = info;
  return card(
    head({
      picture:
        image &&
        html`<span class="c-rank">${picture({ src: `./images/ranks/${image}`, size: 64 })}</span>`,
      name: militaryRankName,
      text: `(${causedDamage} / ${nextRankCausedDamage})`,
      value: html`<strong class="c-rank-tokens">${priced(info.militaryMedals ?? 0, "badges")}</strong>`,
    }),
  );
};
