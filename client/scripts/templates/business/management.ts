import { html, nothing } from "lit-html";
import type { Proposal, Votes } from "../../requests/replies/corporations";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { priced } from "../parts/money";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";
import { bill, tally, vote } from "../parts/vote";

/**
 * The server's `sub_description` may be empty, and then leaves no empty paragraph behind.
 */
const offer = ({ is_stocks_buyout, sub_description, price_per_share, currency }: Proposal) =>
  is_stocks_buyout
    ? html`
      ${sub_description ? html`<p>${sub_description}</p>` : nothing}
      <p>${tr("Amount per 1 share")} <strong>${priced(price_per_share, currency)}</strong></p>
    `
    : nothing;

/**
 * Without an author's id there is no profile to open, so the whole row is left out, even if a name
 * came.
 */
const author = ({ author_id: id, author_name: name }: Proposal) =>
  id
    ? row({
        title: html`${withColon(tr("Author"))} ${name}`,
        hook: "js-profile",
        data: { "user-id": id },
      })
    : nothing;

/**
 * A vote always shows its buttons, disabled where `can_voted` is false. A buyout shows them to one
 * person or not at all.
 */
function answers(proposal: Proposal, { infos }: Votes) {
  const { id, is_stocks_buyout: isBuyout, user_id: buyer, shareholder_id: holder } = proposal;
  const data = { "solution-id": id };
  if (!isBuyout)
    return vote({
      data,
      disabled: !proposal.can_voted,
      yes: { text: tr("For"), hook: "js-vote-positive" },
      no: { text: tr("Against"), hook: "js-vote-negative" },
    });
  // Only the holder of the shares may answer, and not where the same user is the buyer. With
  // `infos.user_id` 7, holder 7 and buyer 3 the buttons show; with holder 5, or with buyer 7, they
  // don't.
  if (buyer === infos.user_id || holder !== infos.user_id) return nothing;
  return vote({
    data,
    yes: { text: tr("Accept"), hook: "js-buyout-accept", busyText: tr("Accepting") },
    no: { text: tr("Reject"), hook: "js-buyout-reject", busyText: tr("Rejecting") },
  });
}

const open = (proposal: Proposal, shown: Votes) =>
  card([
    bill({
      kind: tr("Suggestion"),
      text: proposal.description,
      content: [offer(proposal), answers(proposal, shown)],
    }),
    author(proposal),
  ]);

/**
 * A buyout has no votes to count, so it repeats its price where the others show the tally.
 */
function decided(proposal: Proposal) {
  const { is_stocks_buyout: isBuyout, vote_yes: yes, vote_no: no } = proposal;
  // Any result other than "approved" shows as rejected.
  const isApproved = proposal.result_voted === "approved";
  return card([
    bill({
      kind: tr("Suggestion"),
      text: proposal.description,
      result: { text: tr(isApproved ? "Approved" : "Rejected"), isApproved },
      content: isBuyout ? offer(proposal) : tally({ yes, no, labels: [tr("by"), tr("Against")] }),
    }),
    author(proposal),
  ]);
}

/**
 * The open proposals need the whole reply, since `answers` compares their ids with `infos`; the
 * archived ones do without it.
 */
export function management(shown: Votes) {
  const { on_approval: waiting, archives } = shown;
  return html`
    ${
      waiting.length > 0
        ? section(
            tr("Under consideration"),
            waiting.map((proposal) => open(proposal, shown)),
            waiting.length,
          )
        : nothing
    }
    ${archives.length > 0 ? section(tr("Archived"), archives.map(decided), archives.length) : nothing}
    ${
      waiting.length + archives.length === 0
        ? card(standIn({ picture: "ballot-box", title: tr("Nobody has suggested anything yet") }))
        : nothing
    }
    ${screenFooter(
      button({
        hook: "js-proposals",
        text: html`${icon("add-amount")} ${tr("New suggestion")}`,
        isBig: true,
      }),
    )}
  `;
}
