/*
 * Lists fighters under the ratings tabs, with some rows folded away until the player asks for
 * them. The tabs get no filter here. The panel that folds and unfolds is drawn only if `canExpand`
 * says so, and its arrow follows `isExpanded`.
 */
import { html, nothing } from "lit-html";
import type { Fighter } from "../../requests/replies/ratings";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { icon } from "../parts/icon";
import { face } from "../parts/person";
import { row } from "../parts/row";
import { ratingsTabs } from "./ratings-tabs";

interface Shown {
  readonly fighters: readonly Fighter[];
  readonly canExpand: boolean;
  readonly isExpanded: boolean;
}

/**
 * The icon goes by the index among the rows shown, while the number printed is the fighter's own
 * `position`.
 */
const fighter = ({ avatar, position, username, pvp_rating }: Fighter, index: number) =>
  row({
    picture: face({ avatar, size: 48 }),
    title: html`${position}. ${username} ${index === 0 ? icon("prestige") : nothing}`,
    value: pvp_rating,
  });

/** The player's own group hides first what the player has to ask for. */
export const pvpRating = ({ fighters, canExpand, isExpanded }: Shown) => {
  // Only `expand: true` hides a row; a missing or false one stays. Of five fighters with two so
  // marked, three show when folded and five when unfolded. The check for an empty list below looks
  // at `fighters`, so folding never brings up the text for no users.
  const shown = fighters.filter(({ expand }) => expand !== true || isExpanded);
  return html`
    ${ratingsTabs("ratings/pvp")}
    ${
      fighters.length > 0
        ? card([
            panel(html`<strong>${tr("PVP_FLAG_TEXT")}</strong>`),
            shown.map(fighter),
            canExpand
              ? panel(
                  html`${tr("PVP_EXPAND_TEXT")} ${icon(isExpanded ? "up-arrow" : "down-arrow")}`,
                  { hook: "js-expand-pvp-rating" },
                )
              : nothing,
          ])
        : card(emptyText(tr("PVP_FLAG_NO_USERS_TEXT")))
    }
  `;
};
