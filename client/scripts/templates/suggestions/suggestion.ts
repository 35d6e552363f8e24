/*
 * Draws one suggestion with its author, its votes and its comments, and a box for writing another
 * comment. `votes` picks between buttons to vote with and the result, by whether the player has
 * voted. The comments get their city names, ages and the right to be changed here, before
 * `comments` draws them.
 */
import { html } from "lit-html";
import { timeAgo } from "../../formats/dates";
import type { SuggestionPost } from "../../requests/replies/suggestions";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { commentBox, comments } from "../parts/comments";
import { personRow } from "../parts/person";
import { tally, vote } from "../parts/vote";

interface Shown extends SuggestionPost {
  /** Their names by their ids. */
  readonly cities: Readonly<Record<string, string>>;
  /** The comment that the player is writing. */
  readonly text: string;
}

/** The player votes once; then the answers become the numbers of both sides. */
function votes({ currentSuggestion, votedInfo }: Shown) {
  const { positive_votes: yes, negative_votes: no } = currentSuggestion.Suggestion;
  // Undefined means no vote yet, while false is a vote against, so the test below must be for
  // undefined and not for a falsy value.
  const own = votedInfo.SuggestionVote?.positive;
  const [isFor, isAgainst] = [tr("For"), tr("Against")];
  // The tick marks the player's own side, and stands on the outer edge of either label.
  if (own !== undefined)
    return tally({ yes, no, labels: own ? [`✓ ${isFor}`, isAgainst] : [isFor, `${isAgainst} ✓`] });
  return vote({
    yes: { text: `${withColon(isFor)} ${yes}`, hook: "js-add-like" },
    no: { text: `${withColon(isAgainst)} ${no}`, hook: "js-add-dislike" },
  });
}

export function suggestion(shown: Shown) {
  // `userId` is compared with the writer of each comment, so players can change just their own. A
  // city that `cities` doesn't hold comes out as undefined.
  const { currentSuggestion, cities, userId, text } = shown;
  const { Suggestion, User: author, SuggestionComment: said } = currentSuggestion;
  return [
    card([
      personRow({ id: author.id, name: author.username, text: author.city, avatar: author.avatar }),
      panel(html`
        <div class="c-suggestion__text">
          <h2 class="c-news__title">${Suggestion.title}</h2>
          <p>${Suggestion.description}</p>
          <time class="c-row__text">${timeAgo(Suggestion.created)}</time>
        </div>
      `),
      panel(votes(shown)),
    ]),
    comments(
      said.map((comment) => ({
        comment,
        city: cities[comment.User.city_id],
        time: timeAgo(comment.updated),
        canChange: comment.user_id === userId,
      })),
    ),
    commentBox({ text }),
  ];
}
