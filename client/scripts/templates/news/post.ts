import { html, nothing } from "lit-html";
import { dateline } from "../../formats/dates";
import type { ListedPost } from "../../requests/replies/news";
import { tr } from "../../texts";
import { data } from "../parts/attributes";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";
import { to } from "../parts/links";
import { roundButton } from "../parts/person";

/** Newspapers have no pictures; they are told apart by the first letter of their names. */
export const masthead = (name: string, isBig = false) => html`
  <span class="c-masthead ${isBig ? "c-masthead--big" : ""}" data-ink=${name.length % 4} aria-hidden="true">
    ${[...name][0]}
  </span>
`;

interface Post {
  readonly newspaper: string;
  readonly post: Omit<ListedPost["NewspaperPost"], "newspaper_post_comment_count">;
  readonly comments: Content;
  /** Its key, where the name leads to the newspaper. */
  readonly slug?: string;
  /** True: the player knows it. */
  readonly isKnown?: boolean;
  /** True: a gear leads to where its author changes it. */
  readonly canChange?: boolean;
}

/** An article in a list, with its newspaper; it stands in a card. */
export function postItem({ newspaper, post, comments, slug, isKnown, canChange }: Post) {
  const { id: postId, title, created, likes } = post;
  const name = html`${masthead(newspaper)} <b>${newspaper}</b>`;
  const article = to("news/article", { postId, ...(slug && { newspaperSlug: slug }) });
  return html`
    <article class="c-panel c-news ${isKnown ? "c-news--known" : ""}">
      ${
        slug
          ? html`
            <button
              type="button"
              class="c-news__newspaper js-goto-dialog"
              ${data(to("news/newspaper", { newspaperSlug: slug }))}
            >
              ${name}
            </button>
          `
          : html`<span class="c-news__newspaper">${name}</span>`
      }
      ${
        canChange
          ? roundButton({
              hook: "js-goto-dialog",
              icon: "gear",
              label: tr("Edit article"),
              data: to("news/edit-article", { postId, newspaperSlug: slug ?? "" }),
            })
          : nothing
      }
      <button type="button" class="c-news__article js-goto-dialog" ${data(article)}>
        <strong class="c-news__title">${title}</strong>
        <span class="c-news__foot">
          <time>${dateline(created)}</time>
          <span>${icon("comments")} ${comments}</span>
          <span>${icon("thumb-up")} ${likes}</span>
        </span>
      </button>
    </article>
  `;
}
