/*
 * Builds the popup with the outcome of a round: the head with the number of posts each side holds,
 * then a row for each post with the city that won it. The counts come from `results`, while the
 * rows come from `postsResults`. A last row offers to share the event.
 */
import type { RoundResult } from "../../requests/replies/takeovers";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { postSign } from "./post-sign";
import { roundHead } from "./round-head";

interface Shown {
  readonly result: RoundResult;
  readonly cities: Readonly<Record<string, string>>;
}

export const roundResultPopup = ({ result, cities }: Shown) => {
  // Counts the posts whose `side` equals the given name: the sides `defenders`, `assailants`,
  // `defenders` give 2 and 1.
  const heldBy = (side: string) => result.results.filter((post) => post.side === side).length;
  // Any side other than `assailants` is taken for the defenders, so the comparison depends on the
  // exact spelling in the reply.
  const winnerOf = (side: string) =>
    cities[side === "assailants" ? result.assailantsCityId : result.defendersCityId];
  return popup({
    title: `${tr("Fight for")} ${result.areaNameRu}`,
    content: [
      roundHead({
        ...result,
        cities,
        defenders: heldBy("defenders"),
        assailants: heldBy("assailants"),
      }),
      section(
        tr("Battle results"),
        card([
          ...result.postsResults.map(({ postId, nameRu, winnersSide }) =>
            row({
              hook: "js-post-result",
              data: { "post-id": postId },
              picture: postSign(winnersSide),
              title: `${tr("The post")} ${nameRu}`,
              text: [icon("trophy"), ` ${winnerOf(winnersSide)}`],
            }),
          ),
          row({ title: tr("Share event"), value: icon("send") }),
        ]),
      ),
    ],
    actions: button({ hook: "js-close-result", text: tr("Close") }),
  });
};
