/*
 * Closes the tutorial with two families: one points at the news in the menu, the other shows three
 * texts in a row over the latest news. Both finish by calling `tutor.end` with their own id.
 * Whichever number from 1 to 3 is saved, `final` resumes at its first text.
 */
import type { Family } from "../family";

/** Finds the news. */
export const news: Family = {
  id: "news",
  start: ["quests", "tutor/news/news-1"],
  steps: {
    "tutor/news/news-1": {
      in: "menu",
      group: "communication",
      at: ".js-tutor-news",
      // The next family opens the latest news.
      instead: (tutor) => tutor.end("news"),
    },
  },
  resume: { 1: ["quests", "tutor/news/news-1"] },
};

/** Says goodbye over the latest news. */
export const final: Family = {
  id: "final",
  canSkip: false,
  start: ["news/latest", "tutor/final-tutor/final-1"],
  steps: {
    "tutor/final-tutor/final-1": {
      on: "news/latest",
      says: "final-tutor-text-1",
      next: "tutor/final-tutor/final-2",
    },
    "tutor/final-tutor/final-2": {
      on: "news/latest",
      says: "final-tutor-text-2",
      next: "tutor/final-tutor/final-3",
    },
    "tutor/final-tutor/final-3": {
      on: "news/latest",
      says: "final-tutor-text-3",
      page: "/scr/quests",
      // Only the third text ends the family; the two before it lead on through `next`.
      instead: (tutor) => tutor.end("final"),
    },
  },
  resume: {
    1: ["news/latest", "tutor/final-tutor/final-1"],
    2: ["news/latest", "tutor/final-tutor/final-1"],
    3: ["news/latest", "tutor/final-tutor/final-1"],
  },
};
