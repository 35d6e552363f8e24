/*
 * Builds the ratings screen from tabs, filter buttons and either the lists or a card that says why
 * there are none. `lonely` is asked first, and its answer replaces the lists and also silences the
 * general text for empty ratings. The same `Shown` goes whole to the helpers and to `ratingLists`,
 * so they all see one state.
 */
import { html, nothing } from "lit-html";
import type { RatingFilter } from "../models/rating-filter";
import type { Ratings } from "../requests/replies/ratings";
import type { ScreenId } from "../screens";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { icon } from "./parts/icon";
import { to } from "./parts/links";
import { ratingLists } from "./ratings/rating-lists";
import { ratingsTabs } from "./ratings/ratings-tabs";

/** A dialog that changes one part of the filter, and what that part is now. */
export interface FilterEntry {
  readonly dialog: ScreenId;
  readonly text: string;
}

interface Shown {
  readonly id: string;
  readonly ratings: Ratings;
  readonly filter: RatingFilter;
  readonly entries: readonly FilterEntry[];
  /**
   * Keys of the ratings that are unfolded; only `ratingLists` reads them.
   */
  readonly open: ReadonlySet<string>;
}

/**
 * Each button carries the whole filter, not just its own part, so that a dialog can lay one change
 * over it and keep the rest.
 */
const filters = ({ filter, entries }: Shown) => html`
  <div class="c-filters">
    ${entries.map(
      ({ dialog, text }) => html`
        <button
          type="button"
          class="c-filters__one js-goto-dialog"
          data-screen-id=${dialog}
          data-screen-options=${JSON.stringify(filter)}
        >
          ${text} ${icon("down-arrow")}
        </button>
      `,
    )}
  </div>
`;

const wayTo = (id: "friends/search" | "parties", text: string) =>
  button({ hook: "js-goto-main", text: tr(text), isBig: true, data: to(id) });

/** Why there is nobody to be compared with, if that is so. */
function lonely({ id, ratings, filter }: Shown) {
  // Friends and party matter on the players' tab only; the others never get this card.
  if (id !== "ratings/players") return undefined;
  if (filter.usersFilter === 0 && !ratings.friends)
    return emptyText(tr("no friends"), undefined, wayTo("friends/search", "find friends"));
  if (filter.usersFilter === 1 && !ratings.party)
    return emptyText(tr("no party"), undefined, wayTo("parties", "find party"));
  return undefined;
}

export function ratings(shown: Shown) {
  const alone = lonely(shown);
  // With no keys `ratingLists` gives no sections, so the card for empty ratings stands alone below
  // the filters.
  const isEmpty = Object.keys(shown.ratings.all).length === 0;
  return html`
    ${ratingsTabs(shown.id, shown.filter)} ${filters(shown)}
    ${isEmpty && !alone ? card(emptyText(tr("Ratings_empty"))) : nothing}
    ${alone ? card(alone) : ratingLists(shown)}
  `;
}
