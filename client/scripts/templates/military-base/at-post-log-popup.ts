/*
 * Builds the popup about the battle for one post: the head of the round above, the log below, and
 * buttons to close it or go on to the results. The filter is passed on to the log untouched.
 */
import type { PostResult } from "../../requests/replies/takeovers";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { popup } from "../parts/popup";
import { battleLog } from "./battle-log";
import { roundHead } from "./round-head";

interface Shown {
  readonly result: PostResult;
  readonly cities: Readonly<Record<string, string>>;
  /** The kind of lines that the player wants to see alone. */
  readonly filter: string | undefined;
}

/**
 * `roundHead` takes its fields under shorter names, so the round and both numbers of posts are
 * renamed after the spread. Named fields have to follow `...result` to win over any of the same
 * name.
 */
export const postLogPopup = ({ result, cities, filter }: Shown) =>
  popup({
    title: `${withColon(tr("The battle for the post"))} ${result.nameRu}`,
    content: [
      roundHead({
        ...result,
        cities,
        index: result.roundIndex,
        defenders: result.defendersPostsNumber,
        assailants: result.assailantsPostsNumber,
      }),
      battleLog({ log: result.results.log, filter }),
    ],
    actions: [
      button({ hook: "js-back", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-results", text: tr("Results") }),
    ],
  });
