/*
 * Shows the player's rank with its picture, damage and tokens, or grey bones in their place.
 */
import { html } from "lit-html";
import type { MilitaryInfo } from "../../requests/replies/military";
import { card } from "../parts/card";
import { head } from "../parts/head";
import { priced } from "../parts/money";
import { picture } from "../parts/picture";
import { pictureBone, textBone } from "../parts/skeleton";

const shown = (info: Partial<MilitaryInfo>) => {
  // Any field may be missing: the numbers then count as 0, and without an image there is no
  // picture.
  const { image, militaryRankName, causedDamage = 0, nextRankCausedDamage = 0 } = info;
  return {
    picture: image && picture({ src: `./images/ranks/${image}`, size: 64 }),
    name: militaryRankName,
    text: `(${causedDamage} / ${nextRankCausedDamage})`,
    value: html`<strong class="c-rank-tokens">${priced(info.militaryMedals ?? 0, "badges")}</strong>`,
  };
};

const bones = { picture: pictureBone(64), name: textBone(60), text: textBone(40) };

/** Who the player is at the military base: grey until that has come, and where it can't be told. */
export const rankHead = (info?: Partial<MilitaryInfo>) => {
  // The rank's name decides: without it the bones are shown, even if other fields have come. They
  // have no value, so the tokens are missing then.
  const { picture, ...rest } = info?.militaryRankName ? shown(info) : bones;
  return card(head({ ...rest, picture: picture && html`<span class="c-rank">${picture}</span>` }));
};
