/*
 * Draws an article with its comments, and apart from it the tools for translating, donating and
 * liking. The two are separate exports because the tools are plain content for the caller to
 * place. A like can be given once: when the reply says that the reader likes the article, the
 * button is pressed and disabled.
 */
import { html, nothing } from "lit-html";
import { articleMarkup } from "../../formats/markup";
import type { Article } from "../../requests/replies/news";
import { tr, withColon } from "../../texts";
import { commentBox, comments } from "../parts/comments";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";
import { whileBusy } from "../parts/while-busy";

interface Tools {
  readonly article: Article;
}

const tool = (hook: string, text: string) => html`
  <button type="button" class=${hook}>${text}</button>
`;

/** What readers can do with an article; its owner gives nothing to themselves. */
export const articleTools = ({ article }: Tools): Content => [
  tool("js-translate", tr("Translate")),
  article.Newspaper.user_id === article.userId ? nothing : tool("js-donate", tr("Donate")),
  html`
    <button
      type="button"
      class="c-like js-like"
      aria-label=${tr("Like")}
      aria-pressed=${article.user_likes ? "true" : "false"}
      aria-busy=${whileBusy("true")}
      ?disabled=${article.user_likes}
    >
      ${icon("thumb-up")} ${article.NewspaperPost.likes}
    </button>
  `,
];

interface Shown {
  readonly article: Article;
  /**
   * The reader's id. It is compared with the author of each comment, so that readers can change
   * their own comments and no others.
   */
  readonly userId: number;
  /** Missing for those who may not comment yet. */
  readonly box: Parameters<typeof commentBox>[0] | undefined;
}

export function article({ article, userId, box }: Shown) {
  // The total handed to the comments is the count kept in the post, not the length of this list,
  // so the two need not agree.
  const { Newspaper: newspaper, NewspaperPost: post, NewspaperPostComment: said } = article;
  const author = newspaper.User;
  return html`
    <article class="c-card c-article">
      <header><b>${newspaper.name}</b> <time>${post.created_string}</time></header>
      <h2>${post.title}</h2>
      <div class="c-article__body">${articleMarkup(post.parsed_body)}</div>
      <button type="button" class="c-link js-profile" data-user-id=${author.id}>
        ${withColon(tr("Author"))} ${author.username}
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
