/*
 * Renders one city bill under discussion: the bill itself with its status, text and author, the
 * comments on it and a box for a new comment. Whether the bill is still an initiative decides much
 * of the rest, since changing, voting and writing are offered only then. The markup carries js-
 * hooks and binds no handlers of its own.
 */
import { html, nothing } from "lit-html";
import { dayAndTime } from "../../formats/dates";
import type { DiscussedBill } from "../../requests/replies/city-bills";
import { tr, withColon } from "../../texts";
import { card } from "../parts/card";
import { commentBox, comments } from "../parts/comments";
import { bill } from "../parts/vote";
import { change, forAndAgainst } from "./bills";

interface Shown extends DiscussedBill {
  /** Whether the player has a say in the city. */
  readonly governs: boolean;
  /** The comment that the player is writing. */
  readonly text: string;
}

/**
 * A state without an entry gives undefined, which is why the value type admits it and initiative()
 * needs a fallback when it reads this.
 */
const bill_status: Readonly<Record<DiscussedBill["Bill"]["state"], string | undefined>> = {
  initiative: "Initiative",
  active: "Under consideration",
  archive: "In archive",
};

const edit = () => html`<button type="button" class="c-link js-edit-bill">${tr("Change")}</button>`;

export function initiative({ Bill: one, userId, is_initiative: isOpen, ...shown }: Shown) {
  // Serves the bill and its comments alike, since both carry user_id. Once the bill is no longer
  // an initiative this is false even for the author, so neither can be changed any more.
  const isOwn = ({ user_id: author }: { readonly user_id: number }) => isOpen && author === userId;
  const hooks = ["js-vote-initiative-for", "js-vote-initiative-against"] as const;
  return html`
    ${card(
      bill({
        kind: `${withColon(tr("Bill status"))} ${tr(bill_status[one.state] ?? "")}`,
        text: change(one),
        content: [
          one.short_description ? html`<p>${one.short_description}</p>` : nothing,
          html`
            <footer class="c-bill__foot">
              <span>${withColon(tr("Author"))} ${one.User.username}</span> ${isOwn(one) ? edit() : nothing}
            </footer>
          `,
          isOpen && shown.governs && !one.check_vote
            ? forAndAgainst({ id: one.id, hooks })
            : nothing,
        ],
      }),
    )}
    ${comments(
      shown.BillComment.map((comment) => ({
        comment,
        city: comment.User.city,
        time: dayAndTime(comment.updated),
        canChange: isOwn(comment),
      })),
      shown.bill_comments_count,
    )}
    ${isOpen ? commentBox({ text: shown.text }) : nothing}
  `;
}
