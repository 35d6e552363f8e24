/*
 * Plays through the list of suggestions and the dialog of a single one with scripted replies.
 * Where a pointer has several replies they are used in turn, so each test tells a story: the next
 * page, the state after a vote or a saved comment, or a suggestion that has disappeared.
 */
import { expect, it } from "vitest";
import { fine, type Part, refusal } from "../controllers/test-server";
import type { SuggestionPost } from "../requests/replies/suggestions";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../test-app";

/**
 * The tags in the title have to come out as plain text; were they taken as markup, the texts
 * compared below would lack them.
 */
const one = (id: number) => ({
  Suggestion: { id, title: `<i>${id}</i>`, positive_votes: 2, negative_votes: 1 },
  User: { username: "Rosa" },
});

it("marks how the player has voted, by the page of a suggestion before the first page", async () => {
  const page = (
    suggestions: readonly ReturnType<typeof one>[],
    votedIds: Readonly<Record<number, boolean>>,
    nextPage: boolean,
  ) => ({
    body: { suggestions, votedIds, paging: { Suggestion: { nextPage } }, currentLevel: 9 },
  });
  const { app } = await startApp({
    "suggestions.newSuggestions": [
      page([one(1), one(2)], { 1: true, 4: false }, true),
      page([one(3), one(4), one(2)], { 3: false, 2: true }, false),
    ],
  });
  app.screens.main("suggestions");
  await everythingOpened();
  await tap(".js-list-load-more");
  expect(texts(".c-news__title")).toEqual([1, 2, 3, 4, 2].map((id) => `<i>${id}</i>`));
  const votes = shown(".js-suggestion").map((card) => {
    const own = card.querySelector("[data-is-own=true]");
    return own ? own.classList.contains("c-votes--for") : undefined;
  });
  // Suggestion 2 appears twice: its first card has no vote, as its own page names none, and its
  // second has the vote of the second page. Suggestion 4 is missing from the votes of its own page
  // and takes the false of the first.
  expect(votes).toEqual([true, undefined, false, false, true]);
});

/**
 * The author of the comment and the player are both 5, which is what lets the player edit it.
 */
const post = (
  positive_votes: number,
  said: string,
  votedInfo: Part<SuggestionPost["votedInfo"]>,
) => ({
  body: {
    currentSuggestion: {
      Suggestion: { title: "A tram", description: "To the port", created: 1, positive_votes },
      User: { id: 7, username: "Rosa" },
      SuggestionComment: [
        { id: 3, user_id: 5, body: said, updated: 1, User: { username: "Anna" } },
      ],
    },
    votedInfo,
    userId: 5,
  },
});

it("lets the player vote once, and shows the new text of a comment", async () => {
  const voted = { SuggestionVote: { positive: true } };
  const { app, actions } = await startApp({
    "suggestions.post": [post(4, "Fine", {}), post(5, "Fine", voted), post(5, "Better", voted)],
    cities: [fine],
    "suggestions.addLike": [fine],
    "suggestions.comment.edit": [{ body: { comment: { SuggestionComment: { body: "Fine" } } } }],
    "suggestions.comment.update": [refusal("Too long"), fine],
  });
  app.screens.dialog("suggestions/suggestion", { suggestionId: 2 });
  await everythingOpened();
  await tap(".js-add-like");
  // The second reply holds a vote of the player, so both buttons have gone.
  expect(shown(".js-add-like, .js-add-dislike")).toHaveLength(0);
  expect(texts(".c-tally__bar")).toEqual(["50"]);

  await tap(".js-edit");
  await type(".js-comment", "Better");
  await tap(".js-save");
  expect(texts(".c-popup")[0]).toContain("Too long");
  // Closes the refusal; the typed text has to be still in the field below, ready for another
  // attempt.
  app.screens.current?.close();
  expect(valueIn(".js-comment")).toBe("Better");
  await tap(".js-save");
  app.screens.current?.close();
  expect(texts(".c-comment__text")).toEqual(["Better"]);
  // The refused attempt counts too, hence two updates.
  expect(actions()).toEqual([
    "suggestions.addLike",
    "suggestions.comment.update",
    "suggestions.comment.update",
  ]);
});

it("takes a comment on what has gone meanwhile", async () => {
  const { app, open } = await startApp({
    "suggestions.post": [post(4, "Fine", {}), refusal("It has gone")],
    cities: [fine],
    "suggestions.addComment": [fine],
  });
  app.screens.dialog("suggestions/suggestion", { suggestionId: 2 });
  await everythingOpened();
  await type("textarea", "More bread");
  await tap(".js-add-comment");
  // The dialog stays, and the refusal opens no popup above it.
  expect(open()).toEqual(["login", "suggestions/suggestion"]);
});
