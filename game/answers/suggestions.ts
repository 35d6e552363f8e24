/*
 * Answers the client's requests about suggestions: lists of them, one in full, and the making,
 * voting and commenting. Raw request fields go through whole or text before they reach the world.
 * The three lists differ just in the array they hand to listPage, which cuts out a page and shapes
 * the reply. What changes is kept in player.world.suggestions; nothing is stored here.
 */
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import type { Player } from "../world/player";
import { countVotes, type Suggestion } from "../world/suggestions/suggestions";
import { type Answers, inSeconds, text, told, whole } from "./answer";
import { pageOf } from "./page";

/**
 * The page size of all three lists, passed to pageOf.
 */
const perPage = 10;

/**
 * Spread into both the list rows and the full view, so the two show votes under the same field
 * names.
 */
const votesOn = (suggestion: Suggestion) => ({
  positive_votes: countVotes(suggestion, true),
  negative_votes: countVotes(suggestion, false),
});

/**
 * Expects the whole list, already filtered and in its final order, because pageOf does the
 * cutting. Comments are counted and votes looked up for the items of that page alone.
 */
function listPage(player: Player, all: readonly Suggestion[], page: Received | undefined) {
  const { items, nextPage } = pageOf(all, page, perPage);
  const { comments } = player.world.suggestions;
  // Keeps the items this player has voted on in either direction. They become votedIds, from id to
  // direction: a like on 4 and a dislike on 7 give { 4: true, 7: false }, and an item without a
  // vote has no entry.
  const voted = items.filter(({ votes }) => votes.has(player));
  return {
    suggestions: items.map((one) => ({
      Suggestion: {
        id: one.id,
        title: one.title,
        ...votesOn(one),
        comments_count: comments.on(one).length,
      },
      User: { username: one.author.name },
    })),
    votedIds: Object.fromEntries(voted.map(({ id, votes }) => [id, votes.get(player) === true])),
    currentLevel: player.level,
    paging: { Suggestion: { nextPage } },
  };
}

export const suggestions: Answers = {
  "suggestions.newSuggestions": ({ page }, player) =>
    listPage(player, player.world.suggestions.all, page),
  "suggestions.popularSuggestions": ({ page }, player) =>
    listPage(player, player.world.suggestions.popular, page),
  "suggestions.mySuggestions": ({ page }, player) =>
    listPage(
      player,
      player.world.suggestions.all.filter(({ author }) => author === player),
      page,
    ),

  "suggestions.post"({ suggestionId }, player) {
    const { suggestions } = player.world;
    const one = suggestions.suggestion(whole(suggestionId));
    const { title, description, author, time, votes } = one;
    // Has three outcomes: true for a like, false for a dislike, undefined for no vote. The reply
    // must therefore compare with undefined; a plain truth test would make a dislike look like no
    // vote.
    const vote = votes.get(player);
    return {
      currentSuggestion: {
        Suggestion: { title, description, created: inSeconds(time), ...votesOn(one) },
        User: {
          id: author.id,
          avatar: author.avatar,
          username: author.name,
          city: author.city.name,
        },
        SuggestionComment: suggestions.comments.on(one).map((comment) => ({
          id: comment.id,
          user_id: comment.author.id,
          body: comment.text,
          censored: false,
          updated: inSeconds(comment.time),
          User: {
            avatar: comment.author.avatar,
            username: comment.author.name,
            city_id: comment.author.city.id,
          },
        })),
      },
      votedInfo: vote === undefined ? {} : { SuggestionVote: { positive: vote } },
      userId: player.id,
    };
  },

  "suggestions.createSuggestion"({ title, description }, player) {
    // The new id goes back to the client, which can ask for the full view with it.
    const { id } = player.world.suggestions.make(player, text(title), text(description));
    return { newSuggestionId: id };
  },
  "suggestions.addLike"({ suggestionId }, player) {
    // Likes and dislikes share one call and differ in the last argument, the same boolean that
    // votes.get returns later.
    player.world.suggestions.vote(player, whole(suggestionId), true);
    return {};
  },
  "suggestions.addDislike"({ suggestionId }, player) {
    player.world.suggestions.vote(player, whole(suggestionId), false);
    return {};
  },

  "suggestions.addComment"({ suggestionId, message }, player) {
    const { suggestions } = player.world;
    // The suggestion is looked up and the message read before say runs, so if either step throws,
    // no comment is made.
    suggestions.comments.say(player, suggestions.suggestion(whole(suggestionId)), text(message));
    return {};
  },
  "suggestions.comment.edit": ({ commentId }, player) => ({
    comment: {
      SuggestionComment: {
        body: player.world.suggestions.comments.ownOf(player, whole(commentId)).text,
      },
    },
  }),
  "suggestions.comment.update"({ commentId, body }, player) {
    // The player goes along with the comment id, as in the edit and delete answers, so that the
    // world can tell whose comment it is.
    player.world.suggestions.comments.change(player, whole(commentId), text(body));
    return told(said("Changes took place"));
  },
  "suggestions.comment.delete"({ commentId }, player) {
    player.world.suggestions.comments.delete(player, whole(commentId));
    return told(said("NEWSPAPERS_COMMENT_DELETED"));
  },
};
