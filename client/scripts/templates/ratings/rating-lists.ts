/*
 * Draws one card for each rating: a podium of the first three and, once opened, the places after
 * them. A rating's key ties its parts together: the list, the player's own places, the title and
 * the open state are all looked up by it. The button that opens or closes a card hands the same
 * key back.
 */
import { html, nothing } from "lit-html";
import type { Place, Ratings } from "../../requests/replies/ratings";
import { tr } from "../../texts";
import { data } from "../parts/attributes";

interface Shown {
  readonly ratings: Ratings;
  /** The keys of those that show all their places. */
  readonly open: ReadonlySet<string>;
}

const onPodium = 3;

/**
 * All three ids are passed whatever the rating is about, so one `js-overview` button serves users,
 * companies and corporations.
 */
const idOf = ({ user_id, company_id, corporation_id }: Place) =>
  data({ "user-id": user_id, "company-id": company_id, "corporation-id": corporation_id });

const medal = (place: number) => html`<i class="c-medal c-medal--${place}">${place}</i>`;

const winner = (one: Place, index: number, isOwn: boolean) => html`
  <button
    type="button"
    class="c-podium__place c-podium__place--${index + 1} js-overview ${isOwn ? "c-podium__place--own" : ""}"
    ${idOf(one)}
  >
    ${medal(index + 1)} <span>${one.external_id}</span> <b>${one.value}</b>
  </button>
`;

/**
 * The medal is for the player's own line on top, which may hold a place from 1 to 3. The rows
 * below the podium start at 4: index 0 + 3 + 1.
 */
const line = (one: Place, place: number, isOwn: boolean) => html`
  <button type="button" class="c-place js-overview ${isOwn ? "c-place--own" : ""}" ${idOf(one)}>
    ${place > onPodium ? html`<b>${place}</b>` : medal(place)} <span>${one.external_id}</span>
    <b>${one.value}</b>
  </button>
`;

function rating(key: string, { ratings, open }: Shown) {
  const all = ratings.all[key] ?? [];
  const my = ratings.my[key] ?? [];
  const isOpen = open.has(key);
  // Compares places, not ids, so `my` and `all` must count places alike.
  const isOwn = ({ place }: Place) => my.some((own) => own.place === place);
  // Only ratings of users repeat the player's own line on top; for others `first` stays undefined.
  const [first] = ratings.entity === "user" ? my : [];
  const title = ratings.translates[key] ?? "";
  // Needs a single rating on the screen and at least 8 places in it; with two ratings even 50
  // places do not count as long.
  const isLong = Object.keys(ratings.all).length === 1 && all.length > 7;
  return html`
    <section class="c-card c-ranking"><header class="c-ranking__title">
      <h2>${tr(title)}</h2>
      <button
        type="button"
        class=${isOpen ? "js-close-full-rating" : "js-open-full-rating"}
        aria-expanded=${isOpen ? "true" : "false"}
        ${data({ rating: key })}
      >
        ${tr(isOpen ? "Close" : "Open")}
      </button>
    </header>
    ${isOpen && first ? line(first, first.place, true) : nothing}
    <div class="c-podium">
      ${all.slice(0, onPodium).map((one, index) => winner(one, index, isOwn(one)))}
    </div>
    ${
      isOpen
        ? html`
          <div class=${isLong ? "c-places--long" : ""}>
            ${all.slice(onPodium).map((one, index) => line(one, index + onPodium + 1, isOwn(one)))}
          </div>
        `
        : nothing
    }
  </section>`;
}

/**
 * Keys are compared as numbers, since as text "10" would come before "2".
 */
export const ratingLists = (shown: Shown) =>
  Object.keys(shown.ratings.all)
    .toSorted((one, other) => Number(one) - Number(other))
    .map((key) => rating(key, shown));
