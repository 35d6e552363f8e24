/*
 * Draws the search for articles by title: the form stays on top, and the card below it shows one
 * of a loader, the results or an invitation to search.
 */
import { html } from "lit-html";
import { counted } from "../../formats/counts";
import type { FoundPost } from "../../requests/replies/news";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { listLoader } from "../parts/list-loader";
import { searchField } from "../parts/search-field";
import { standIn } from "../parts/stand-in";
import { postItem } from "./post";

interface Shown {
  /** Missing before the first search. */
  readonly found: readonly FoundPost[] | undefined;
  /**
   * Goes before found, so the loader takes the place of earlier results during a new search.
   */
  readonly isSearching: boolean;
}

const invitation = () =>
  standIn({
    picture: "telescope",
    title: tr("Need to find an article"),
    text: tr("Please enter a title"),
  });

/**
 * An empty list means that a search has matched nothing. It must not be confused with undefined,
 * which brings the invitation. The comments are counted from the list in each reply.
 */
const results = (found: readonly FoundPost[]) =>
  found.length > 0
    ? found.map(({ Newspaper: { name, slug }, NewspaperPost: post, NewspaperPostComment: said }) =>
        postItem({
          newspaper: name,
          slug,
          post,
          comments: counted(said.length, "{count} comments"),
        }),
      )
    : standIn({ picture: "telescope", title: tr("Nothing found") });

export const searchArticle = ({ found, isSearching }: Shown) => html`
  <form class="js-search c-form">
    ${card(panel(searchField({ label: tr("Search articles by title"), hook: "", name: "title" })))}
  </form>
  ${card(isSearching ? listLoader(true) : found ? results(found) : invitation())}
`;
