/*
 * Answers the requests by which shareholders propose plans, vote on them and see the results. The
 * requests that propose something differ in the plan they build, while `propose` finds the
 * corporation, hands it the plan and words the reply. Votes and the answers to a buyout offer
 * share `vote`, which finds the proposal by its id. Form values are converted here before they
 * reach the world, but who may propose or vote is not decided here: the player is passed on to the
 * corporation or the proposal.
 */
import type { Proposal as Sent } from "../../client/scripts/requests/replies/corporations";
import type { Received } from "../http/read-form";
import { said, translated } from "../words/said";
import type { Corporation } from "../world/corporation";
import * as plans from "../world/corporation/plans";
import type { Plan, Proposal } from "../world/corporation/proposal";
import type { Player } from "../world/player";
import type { Price } from "../world/purse";
import { Refusal } from "../world/refusal";
import { type Answers, money, text, told, whole } from "./answer";

/** What the shareholders of corporations propose and decide. */
export const proposals: Answers = {
  "business.corporationVotes"({ corporationId }, player) {
    const { proposals } = player.world.corporation(whole(corporationId));
    // `isApproved` is undefined while a proposal is open, and true or false afterwards. Comparing
    // with undefined, and not just testing for truth, keeps a rejected proposal out of the open
    // list: its false goes to the archives.
    const sent = (isOpen: boolean) =>
      proposals
        .filter(({ isApproved }) => (isApproved === undefined) === isOpen)
        .map((proposal) => proposalFor(player, proposal));
    return { on_approval: sent(true), archives: sent(false), infos: { user_id: player.id } };
  },

  "business.getEmissionPrice": () => ({ emission_price: { price: plans.costs.thousandShares } }),
  "business.getCorpRenamePrice": () => ({
    rename_corporation_price: { price: plans.costs.name, currency: "zd" },
  }),

  "business.proposeDividents": ({ amount, currency, corporationId }, player) =>
    propose(player, corporationId, (corporation) =>
      plans.dividend(corporation, price(amount, currency)),
    ),
  "business.proposeEmmision": ({ amount, corporationId }, player) =>
    propose(player, corporationId, (corporation) => plans.newShares(corporation, whole(amount))),
  "business.proposeCorpRename": ({ name_en, corporationId }, player) =>
    propose(player, corporationId, (corporation) =>
      plans.newName(corporation, text(name_en).trim()),
    ),
  "business.proposeChangeManagerUp": ({ userId, corporationId }, player) =>
    propose(player, corporationId, (corporation) =>
      plans.newManager(corporation, player.world.player(whole(userId))),
    ),
  "business.proposeChangeManagerDown": ({ userId, corporationId }, player) =>
    propose(player, corporationId, (corporation) =>
      plans.dismissal(corporation, player.world.player(whole(userId))),
    ),
  "business.proposeCorpCompanyClose": ({ companyId, corporationId }, player) =>
    propose(player, corporationId, (corporation) =>
      plans.liquidation(corporation, player.world.company(whole(companyId))),
    ),
  "business.proposeStocksBuyout": (
    { corporationId, shareholderId, currency, price: amount },
    player,
  ) =>
    propose(player, corporationId, (corporation) =>
      plans.buyout(corporation, player, {
        holder: player.world.player(whole(shareholderId)),
        price: price(amount, currency),
      }),
    ),

  "business.proposeVotePositive": (ids, player) => vote(player, ids, true),
  "business.proposeVoteNegative": (ids, player) => vote(player, ids, false),
  "business.stocksBuyoutAccept": (ids, player) => vote(player, ids, true),
  "business.stocksBuyoutReject": (ids, player) => vote(player, ids, false),
};

/**
 * Any text but "zg" counts as "zd", so an unknown currency is not refused here.
 */
const price = (amount: Received | undefined, currency: Received | undefined): Price => ({
  amount: money(amount),
  currency: text(currency) === "zg" ? "zg" : "zd",
});

/**
 * Takes a function and not a finished plan, because plans are built from the corporation, which is
 * looked up here. The plan is built before the corporation is asked to take it, so an error while
 * building leaves nothing proposed.
 */
function propose(
  player: Player,
  corporationId: Received | undefined,
  plan: (corporation: Corporation) => Plan,
) {
  const corporation = player.world.corporation(whole(corporationId));
  // Only a plan with an `offer` addresses a single holder, and the reply is worded differently for
  // it.
  const { offer } = corporation.propose(player, plan(corporation)).plan;
  return told(said(offer ? "Proposal created!" : "CORPORATION_PROPOSE_OPEN"));
}

interface Ids {
  readonly solutionId?: Received;
  readonly corporationId?: Received;
}

/**
 * The id is searched for within the given corporation, so the id of another one's proposal is
 * refused. Closed proposals are found too, as the list is not filtered; what becomes of a vote on
 * them is up to `proposal.vote`.
 */
function vote(player: Player, { solutionId, corporationId }: Ids, isFor: boolean) {
  const { proposals } = player.world.corporation(whole(corporationId));
  const proposal = proposals.find(({ id }) => id === whole(solutionId));
  if (!proposal) throw new Refusal();
  proposal.vote(player, isFor);
  return {};
}

function proposalFor(player: Player, proposal: Proposal): Sent {
  const { id, author, isApproved, tally } = proposal;
  const { description, offer } = proposal.plan;
  // Without an offer its fields carry empty strings and a holder id of 0. `can_voted` is false for
  // every offer, even for the holder who may answer it, so `is_stocks_buyout` is what marks it.
  // `result_voted` says something only in the archives: an open proposal also reads "rejected",
  // because its `isApproved` is undefined.
  return {
    id,
    description: translated(description, player.locale),
    is_stocks_buyout: offer !== undefined,
    sub_description: "",
    price_per_share: String(offer?.price.amount ?? ""),
    currency: offer?.price.currency ?? "",
    user_id: author.id,
    shareholder_id: offer?.holder.id ?? 0,
    can_voted: !offer && proposal.mayVote(player),
    author_id: author.id,
    author_name: author.name,
    result_voted: isApproved ? "approved" : "rejected",
    vote_yes: tally.yes,
    vote_no: tally.no,
  };
}
