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
  /** Missing while they are on their way. */
  readonly found: readonly FoundPost[] | undefined;
}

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
    : standIn({
        picture: "telescope",
        title: tr("Need to find an article"),
        text: tr("Please enter a title"),
      });

export const searchArticle = ({ found }: Shown) => html`
  <form class="js-search">
    ${card(panel(searchField({ label: tr("Search articles by title"), hook: "", name: "title" })))}
  </form>
  ${card(found ? results(found) : listLoader(true))}
`;
