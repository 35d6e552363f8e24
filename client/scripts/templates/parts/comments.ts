import { html, nothing } from "lit-html";
import type { Comment } from "../../requests/replies/comments";
import { tr } from "../../texts";
import { card } from "./card";
import { face, roundButton } from "./person";
import { section } from "./section";
import { type Writing, writingFooter } from "./writing";

interface Shown {
  readonly comment: Comment;
  readonly city: string | undefined;
  /** When it was written or last changed. */
  readonly time: string;
  /** True: a gear leads to where its author changes it. */
  readonly canChange: boolean;
}

/** What somebody says of an article, a suggestion or a bill; it stands in a card. */
const comment = ({ comment, city, time, canChange }: Shown) => html`
  <article class="c-panel c-comment">
    <button type="button" class="c-person__who js-profile" data-user-id=${comment.user_id}>
      ${face({ avatar: comment.User.avatar })}
      <span class="c-row__texts"><b>${comment.User.username}</b> ${city}</span>
    </button>
    ${
      canChange
        ? roundButton({
            hook: "js-edit",
            icon: "gear",
            label: tr("Edit comment"),
            data: { "comment-id": comment.id },
          })
        : nothing
    }
    <p class="c-comment__text">${comment.censored ? tr("Censored") : comment.body}</p>
    <time>${time}</time>
  </article>
`;

/** All comments on something, under their title. */
export const comments = (all: readonly Shown[], count: number = all.length) =>
  section(tr("Comments"), all.length > 0 ? card(all.map(comment)) : nothing, count);

/** Where players comment, at the foot of a screen; a `Draft` keeps the text. */
export const commentBox = ({ text }: Pick<Writing, "text">) =>
  writingFooter({
    text,
    label: tr("Leave a comment"),
    form: "js-comment-form",
    send: { hook: "js-add-comment" },
  });
