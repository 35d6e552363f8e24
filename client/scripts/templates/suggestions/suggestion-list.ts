/*
 * Draws one of the lists of suggestions under its tabs, with a way to make a new one below. Each
 * suggestion is a button that opens its own screen and shows the votes for and against, with the
 * player's own vote marked. That vote can come from two places, the suggestion itself or
 * `votedIds`, and `suggestion` settles which one counts.
 */
import { html } from "lit-html";
import { counted } from "../../formats/counts";
import type { ListedSuggestion } from "../../requests/replies/suggestions";
import { tr } from "../../texts";
import { data } from "../parts/attributes";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import type { LevelGate } from "../parts/level-gate";
import { to } from "../parts/links";
import { type Pages, pagedList } from "../parts/paged-list";
import { standIn } from "../parts/stand-in";
import { screenTabs } from "../parts/tabs";
import { wayToMore } from "../parts/way-to-more";

interface Suggestion extends ListedSuggestion {
  /** How the player has voted, as far as its own page tells. */
  readonly isFor: boolean | undefined;
}

interface Shown {
  /**
   * Tells `screenTabs` which screen is open.
   */
  readonly screen: string;
  readonly list: Pages<Suggestion>;
  /** How the player has voted, by the first page. */
  readonly votedIds: Readonly<Record<string, boolean>>;
  /** False until the server has told the player's level. */
  readonly isOpen: boolean;
  /** What still keeps the player from suggesting something. */
  readonly gate: LevelGate | undefined;
}

/**
 * The texts are English keys, not yet translated.
 */
const tabs = [
  { text: "New proposals", to: to("suggestions") },
  { text: "My suggestions", to: to("suggestions/my-suggestions") },
  { text: "Popular suggestions", to: to("suggestions/popular-suggestions") },
];

/**
 * `data-is-own` is always present, as "true" or "false", so a style must test its value and not
 * whether it exists.
 */
const count = (isFor: boolean, votes: number, isOwn: boolean) => html`
  <span class="c-votes ${isFor ? "c-votes--for" : "c-votes--against"}" data-is-own=${isOwn}>
    ${icon(isFor ? "thumb-up" : "thumb-down")} ${votes}
  </span>
`;

/**
 * The `Suggestion` taken from the argument is a value and the one after the colon is a type; they
 * share a name without clashing.
 */
function suggestion({ Suggestion, User, isFor }: Suggestion, votedIds: Shown["votedIds"]) {
  const { id, title, positive_votes, negative_votes, comments_count } = Suggestion;
  // The suggestion's own answer goes first, even when it is false, which is a vote against; `||`
  // would pass over it. With false here and true in `votedIds`, the result is false. If neither
  // knows, it stays undefined, and the comparisons with true and false below then mark no side.
  const vote = isFor ?? votedIds[id];
  return html`
    <button
      type="button"
      class="c-panel c-news c-suggestion js-suggestion js-goto-dialog"
      ${data({ "suggestion-id": id, ...to("suggestions/suggestion", { suggestionId: id }) })}
    >
      <span class="c-row__text">${tr("The proposal from")} <b>${User.username}</b></span>
      <strong class="c-news__title">${title}</strong>
      <span class="c-news__foot">
        ${count(true, positive_votes, vote === true)} ${count(false, negative_votes, vote === false)}
        <span>${counted(comments_count, "{count} comments")}</span>
      </span>
    </button>
  `;
}

export const suggestionList = ({ screen, list, votedIds, isOpen, gate }: Shown) => [
  screenTabs(screen, tabs),
  card(
    pagedList(list, {
      // The items depend on `votedIds` as well as on the list, so it is also passed on as `shows`.
      item: (one) => suggestion(one, votedIds),
      shows: votedIds,
      none: standIn({
        picture: "ballot-box",
        title: tr("It seems you have no suggestions"),
        text: tr("try again later"),
      }),
    }),
  ),
  isOpen
    ? wayToMore({ gate, text: "New suggestion", link: to("suggestions/create-suggestion") })
    : undefined,
];
