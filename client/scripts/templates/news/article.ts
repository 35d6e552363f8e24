import { html, nothing } from "lit-html";
import { articleMarkup } from "../../formats/markup";
import type { Article } from "../../requests/replies/news";
import { tr } from "../../texts";
import { commentBox, comments } from "../parts/comments";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";

interface Tools {
  readonly article: Article;
  readonly busy: string | undefined;
}

const tool = (hook: string, text: string, busy: string | undefined) => html`
  <button type="button" class=${hook} aria-busy=${busy === hook ? "true" : nothing}>${text}</button>
`;

/** What readers can do with an article; its owner gives nothing to themselves. */
export const articleTools = ({ article, busy }: Tools): Content => [
  tool("js-translate", tr("Translate"), busy),
  article.Newspaper.user_id === article.userId ? nothing : tool("js-donate", tr("Donate"), busy),
  html`
    <button
      type="button"
      class="c-like js-like"
      aria-label=${tr("Like")}
      aria-pressed=${article.user_likes ? "true" : "false"}
      ?disabled=${article.user_likes}
    >
      ${icon("thumb-up")} ${article.NewspaperPost.likes}
    </button>
  `,
];

interface Shown {
  readonly article: Article;
  readonly userId: number;
  /** Missing for those who may not comment yet. */
  readonly box: Parameters<typeof commentBox>[0] | undefined;
}

export function article({ article, userId, box }: Shown) {
  const { Newspaper: newspaper, NewspaperPost: post, NewspaperPostComment: said } = article;
  const author = newspaper.User;
  return html`
    <article class="c-card c-article">
      <header><b>${newspaper.name}</b> <time>${post.created_string}</time></header>
      <h2>${post.title}</h2>
      <div class="c-article__body">${articleMarkup(post.parsed_body)}</div>
      <button type="button" class="c-link js-profile" data-user-id=${author.id}>
        ${tr("Author")}: ${author.username}
      </button>
    </article>
    ${comments(
      said.map((comment) => ({
        comment,
        city: comment.User.city,
        time: comment.updated_string,
        canChange: comment.user_id === userId,
      })),
      post.newspaper_post_comment_count,
    )}
    ${box ? commentBox(box) : nothing}
  `;
}
