/*
 * Draws the screen of the city's bills: initiatives, then what is being voted on, then the
 * archive. Four kinds of question arrive in replies of different shapes, and each is brought to
 * one shape, with an id, votes and two hooks, before it is drawn. From there a single test decides
 * whether the player gets buttons or the count of votes. The hooks carry the kind of question on
 * to the code that handles a press, so they must differ between kinds.
 */
import { html, nothing } from "lit-html";
import { measured } from "../../formats/punctuation";
import type { ReplyOf } from "../../requests";
import type { Bill, Voted } from "../../requests/replies/city-bills";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { emptyText } from "../parts/empty-text";
import { icon } from "../parts/icon";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";
import { bill, tally, vote } from "../parts/vote";

interface Shown {
  readonly bills: ReplyOf<"cityHall.bills">["bills"];
  readonly purchases: ReplyOf<"cityHall.itemsBills">["itemsBills"];
  readonly research: ReplyOf<"cityHall.evolutionVotes">;
  readonly takeovers: ReplyOf<"cityHall.areasTakeover.bills">["areasTakeoverBills"]["active"];
  /** Whether the player has a say in the city. */
  readonly governs: boolean;
}

/** Something that is voted on: the hooks of its two buttons tell what kind it is. */
interface Question extends Voted {
  readonly id: number;
  /**
   * The order matters: the hook for "yes" comes first, and forAndAgainst takes them by position.
   */
  readonly hooks: readonly [yes: string, no: string];
}

type Voter = Pick<Shown, "governs">;

/**
 * A player outside the government gets no buttons, nor does one whose check_vote is already set;
 * both see the count instead.
 */
const mayVote = ({ check_vote }: Voted, { governs }: Voter) => governs && !check_vote;

export const forAndAgainst = ({ id, hooks: [yes, no] }: Pick<Question, "id" | "hooks">) =>
  vote({
    data: { id },
    yes: { text: tr("For"), hook: yes },
    no: { text: tr("Against"), hook: no },
  });

/**
 * The constant tuples let counts accept exactly these two pairs, in the order of yes and no.
 */
const plainLabels = ["For", "Against"] as const;
const longLabels = ['Votes "for"', 'Votes "against"'] as const;

/**
 * An omitted or undefined pair falls back to the plain labels, which is why answers can pass on
 * its optional argument unchecked.
 */
const counts = (
  { positive_votes: yes, negative_votes: no }: Voted,
  [first, second]: typeof plainLabels | typeof longLabels = plainLabels,
) => tally({ yes, no, labels: [tr(first), tr(second)] });

/**
 * The labels matter just for the count; the buttons have their own texts.
 */
const answers = (question: Question, voter: Voter, labels?: typeof longLabels) =>
  mayVote(question, voter) ? forAndAgainst(question) : counts(question, labels);

/** What is to become of a law: the value stands out. */
export const change = ({
  description,
  value,
  measure,
}: Pick<Bill, "description" | "value" | "measure">) =>
  html`${description} <b>${measured(Math.trunc(value), measure)}</b>`;

/**
 * Without an author the first span stays but is empty, so the way to the discussion remains the
 * second child.
 */
const foot = ({ user_name: author }: Bill, way: Content) => html`
  <footer class="c-bill__foot">
    <span>${author ? `${withColon(tr("Autor"))} ${author}` : nothing}</span>
    ${way}
  </footer>
`;

const discussion = (id: number, text: Content) => html`
  <button type="button" class="c-link js-discuss" data-id=${id}>${text}</button>
`;

/**
 * What is visible is an icon and a bare number, so the label spells it out, as in "Comments: 3"
 * when there are three.
 */
const commentCount = ({ id, comment_count: count }: Bill) =>
  discussion(
    id,
    html`${icon("comments")} <span aria-label="${withColon(tr("Comments"))} ${count}">${count}</span>`,
  );

const initiative = (one: Bill, voter: Voter) => {
  const hooks = ["js-vote-initiative-for", "js-vote-initiative-against"] as const;
  return card(
    bill({
      kind: tr("The initiative"),
      text: change(one),
      content: [
        answers({ ...one, hooks }, voter),
        foot(one, discussion(one.id, html`${tr("Discuss")} ${icon("right-arrow")}`)),
      ],
    }),
  );
};

const considered = (one: Bill, voter: Voter) => {
  const hooks = ["js-vote-for", "js-vote-against"] as const;
  return card(
    bill({
      kind: tr("The bill"),
      text: change(one),
      content: [
        answers({ ...one, hooks }, voter),
        // Whoever still has to vote sees what it is about, not whose it is.
        mayVote(one, voter) ? nothing : foot(one, commentCount(one)),
      ],
    }),
  );
};

/**
 * Voting is over here, so the count is shown whoever looks. Any state but "declined" is marked as
 * approved. With no comments the number is plain text rather than a button, as there is no
 * discussion to open.
 */
const archived = (one: Bill) =>
  card(
    bill({
      kind: tr("The bill"),
      text: change(one),
      result: { text: one.stateDescription, isApproved: one.state !== "declined" },
      content: [
        counts(one, longLabels),
        foot(
          one,
          one.comment_count > 0
            ? commentCount(one)
            : html`<span>${icon("comments")} ${one.comment_count}</span>`,
        ),
      ],
    }),
  );

/**
 * Taking the four lists out leaves voter with governs alone, which is what answers needs.
 */
function underConsideration({ bills, purchases, research, takeovers, ...voter }: Shown) {
  const count =
    bills.active.length +
    purchases.length +
    (research.evolutionVoted ? research.cityEvolutionVoted.length : 0);
  const questions = [
    ...takeovers.map((one) => {
      const hooks = ["js-vote-for-takeover", "js-vote-against-takeover"] as const;
      const content = answers({ ...one, hooks }, voter);
      return card(bill({ kind: tr("Capture blocks"), text: one.description, content }));
    }),
    ...research.cityEvolutionVoted.map(
      ({ Evolution, CityEvolution: { id }, CityEvolutionVote }) => {
        const hooks = ["js-evolution-vote-for", "js-evolution-vote-against"] as const;
        // The id follows the spread so that the one of CityEvolution wins over any id within the
        // vote record.
        const content = answers({ ...CityEvolutionVote, id, hooks }, voter);
        return card(bill({ kind: tr("Technology"), text: Evolution.title, content }));
      },
    ),
    ...bills.active.map((one) => considered(one, voter)),
    ...purchases.map(({ CityItemProposal: { id, proposal_type_str: text }, ...votes }) => {
      const hooks = ["js-vote-for-itemBill", "js-vote-against-itemBill"] as const;
      // Here the votes lie beside the proposal, so the rest of the object holds them; the id is
      // taken from the proposal.
      const content = answers({ ...votes, id, hooks }, voter, longLabels);
      return card(bill({ kind: tr("bill:Purchase"), text, content }));
    }),
  ];
  const nothingToDecide = card(
    standIn({ picture: "bench", title: tr("There is nothing to decide now") }),
  );
  return section(
    tr("Under consideration"),
    questions.length > 0 ? questions : nothingToDecide,
    count,
  );
}

export function bills(shown: Shown) {
  // The list is renamed because initiative is also the function that draws one of its entries.
  const { initiative: initiatives, archive } = shown.bills;
  return html`
    ${section(
      tr("Initiatives"),
      initiatives.length > 0
        ? initiatives.map((one) => initiative(one, shown))
        : card(emptyText(tr("No initiatives yet"))),
      initiatives.length,
    )}
    ${underConsideration(shown)}
    ${section(tr("In archive"), archive.map(archived), archive.length)}
    ${
      shown.governs
        ? screenFooter(
            button({
              hook: "js-new-law",
              text: html`${icon("add-amount")} ${tr("New bill")}`,
              isBig: true,
            }),
          )
        : nothing
    }
  `;
}
