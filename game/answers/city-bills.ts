/*
 * Answers requests about what a city votes on: changes of law, orders of items, takeovers of areas
 * and research. Ids and amounts are checked here, while the world decides who may propose, vote or
 * comment and throws the refusals. Changes of law take the longest way, from initiative to active
 * bill to archive, and can be discussed and amended. The other three kinds share one shape for
 * their votes. Names and units are translated only as a reply is made, for whoever is reading.
 */
import type { Bill as SentBill } from "../../client/scripts/requests/replies/city-bills";
import type { Received } from "../http/read-form";
import { said, translated } from "../words/said";
import type { Ballot } from "../world/city-hall/ballot";
import type { Bill } from "../world/city-hall/bill";
import { lawNames, laws } from "../world/city-hall/laws";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, inSeconds, text, told, whole } from "./answer";

/** What the mayor and the members of parliament propose, discuss and decide. */
export const cityBills: Answers = {
  "cityHall.bills"(_, player) {
    // Fetched once and sorted by state below, so each bill stands in just one of the three lists.
    const all = player.world.bills.of(player.city);
    const sent = (state: Bill["state"]) =>
      all.filter((bill) => bill.state === state).map((bill) => billReply(bill, player));
    return {
      bills: { initiative: sent("initiative"), active: sent("active"), archive: sent("archive") },
    };
  },
  "cityHall.itemsBills": (_, player) => ({
    itemsBills: player.world.cityOrders.bills
      .of(player.city)
      .map(({ id, description, ballot }) => ({
        CityItemProposal: { id, proposal_type_str: translated(description, player.locale) },
        ...votesFor(player, ballot),
      })),
  }),
  "cityHall.areasTakeover.bills": (_, player) => ({
    areasTakeoverBills: {
      active: player.world.warBills.of(player.city).map(({ id, description, ballot }) => ({
        id,
        description: translated(description, player.locale),
        ...votesFor(player, ballot),
      })),
    },
  }),

  "military.at.checkActiveTakeover": () => ({}),

  "cityHall.voteForInitiative": ({ billId }, player) => vote(player, billId, "initiative", true),
  "cityHall.voteAgainstInitiative": ({ billId }, player) =>
    vote(player, billId, "initiative", false),
  "cityHall.voteForBill": ({ billId }, player) => vote(player, billId, "active", true),
  "cityHall.voteAgainstBill": ({ billId }, player) => vote(player, billId, "active", false),
  "cityHall.voteForItemBill"({ billId }, player) {
    player.world.cityOrders.bills.vote(player, whole(billId), true);
    return {};
  },
  "cityHall.voteAgainstItemBill"({ billId }, player) {
    player.world.cityOrders.bills.vote(player, whole(billId), false);
    return {};
  },
  "cityHall.areasTakeover.vote"({ billId, vote: side }, player) {
    // Only "positive" is a vote in favour; any other value counts against.
    player.world.warBills.vote(player, whole(billId), side === "positive");
    return {};
  },
  "cityHall.evolutionVote"({ cityEvolutionId, vote: side }, player) {
    // Here the side comes as a number: 1 is in favour and other whole numbers are against. What is
    // no whole number is refused before any vote is cast.
    player.world.research.votes.vote(player, whole(cityEvolutionId), whole(side) === 1);
    return {};
  },

  "cityHall.evolutionVotes"(_, player) {
    const votes = player.world.research.votes.of(player.city);
    return {
      evolutionVoted: votes.length > 0,
      cityEvolutionVoted: votes.map(({ id, description, ballot }) => ({
        Evolution: { title: translated(description, player.locale) },
        CityEvolution: { id },
        CityEvolutionVote: votesFor(player, ballot),
      })),
    };
  },

  "cityHall.billList": (_, { city, locale }) => ({
    bills: lawNames.map((name) => ({
      CityValueType: {
        id: laws[name].id,
        description: translated(laws[name].name, locale),
        description_en: translated(laws[name].name),
        measure: translated(laws[name].unit, locale).trim(),
      },
      CityValue: { value: String(city.laws[name]) },
    })),
  }),
  "cityHall.newBill"({ billId, amount, description }, player) {
    // The client sends the id of the law as billId, since there is no bill yet. Ids start above 0
    // in the list that it chooses from, so 0 finds no law and is refused.
    const law = lawNames.find((name) => laws[name].id === whole(billId));
    if (!law) throw new Refusal(said("Choose what is to change"));
    // Nothing here checks whether the value suits the law. An amount of "51" for income tax passes
    // as 51 and is turned down when it is proposed.
    const draft = { law, value: figure(amount), explanation: text(description) };
    player.world.bills.propose(player, draft);
    return told(said("CITY_HALL_SUCCESS_BILL_TO_VOTING"));
  },

  "cityHall.initiative"({ billId }, player) {
    const { bills } = player.world;
    // Looked up on behalf of the player, so the world can refuse a bill that isn't theirs to see
    // before anything about it is sent.
    const bill = bills.seenBy(player, whole(billId));
    const comments = bills.comments.on(bill);
    return {
      Bill: {
        ...changeOf(bill, player),
        state: bill.state,
        short_description: bill.draft.explanation,
        user_id: bill.author.id,
        check_vote: bill.ballot?.hasVoted(player) ?? true,
        User: { username: bill.author.name },
      },
      userId: player.id,
      is_initiative: bill.isOpen,
      bill_comments_count: comments.length,
      BillComment: comments.map(({ id, author, text: body, time }) => ({
        id,
        user_id: author.id,
        body,
        censored: false,
        updated: inSeconds(time),
        User: { avatar: author.avatar, username: author.name, city: author.city.name },
      })),
    };
  },
  "cityHall.initiative.update"({ billId, amount, description }, player) {
    // The law isn't part of the change: an amendment gives a new value and explanation, and a
    // missing description clears the old one.
    const change = { value: figure(amount), explanation: text(description) };
    player.world.bills.amend(player, whole(billId), change);
    return {};
  },
  "cityHall.initiative.addComment"({ billId, body }, player) {
    const { bills } = player.world;
    // The bill is looked up in the same way as for reading, so a player can comment only on what
    // they may see.
    bills.comments.say(player, bills.seenBy(player, whole(billId)), text(body));
    return {};
  },
  "cityHall.comment.edit"({ commentId }, player) {
    // Gives the text to be edited, and only to the comment's author.
    const { text: body } = player.world.bills.comments.ownOf(player, whole(commentId));
    return { comment: { BillComment: { body } } };
  },
  "cityHall.comment.update"({ commentId, body }, player) {
    // Goes by the comment's id alone; the billId that the client sends along isn't used.
    player.world.bills.comments.change(player, whole(commentId), text(body));
    return {};
  },
  "cityHall.comment.delete"({ commentId }, player) {
    player.world.bills.comments.delete(player, whole(commentId));
    return told(said("NEWSPAPERS_COMMENT_DELETED"));
  },
};

/** A new value; what is no number is refused. */
function figure(sent: Received | undefined): number {
  // Trimmed first, so that " 15 " is 15 and a field with nothing but spaces counts as empty.
  const typed = text(sent).trim();
  // Empty text needs its own check, because Number("") is 0 and would pass as a figure. "12.5" and
  // "-3" are numbers and get through; "much" is not.
  if (!typed || Number.isNaN(Number(typed))) throw new Refusal(said("CIP_ERROR_NEED_NUMERIC"));
  return Number(typed);
}

/**
 * The four law votes end here. The state is the stage that the request names, and it is handed on
 * with the vote so that the bill can compare it with its own.
 */
function vote(player: Player, billId: Received | undefined, state: Bill["state"], isFor: boolean) {
  player.world.bills.seenBy(player, whole(billId)).vote(player, isFor, state);
  return {};
}

/**
 * The votes on orders, takeovers and research in the client's words. Here check_vote means that
 * this player has voted already.
 */
const votesFor = (player: Player, ballot: Ballot) => ({
  check_vote: ballot.hasVoted(player),
  positive_votes: ballot.tally.yes,
  negative_votes: ballot.tally.no,
});

/**
 * What a bill changes, for the lists and for the page of a single bill. The space after the name
 * is sent on purpose, and the unit keeps its own spacing, unlike in the list of laws, where it is
 * trimmed.
 */
const changeOf = ({ id, draft: { law, value } }: Bill, { locale }: Player) => ({
  id,
  description: `${translated(laws[law].name, locale)} `,
  value,
  measure: translated(laws[law].unit, locale),
});

/**
 * A bill without a ballot counts as voted on, so the client offers no vote. Its state reads
 * "accepted" unless a decision went against it, so for an open bill only the list that it stands
 * in tells how far it has come.
 */
const billReply = (bill: Bill, player: Player): SentBill => ({
  ...changeOf(bill, player),
  check_vote: bill.ballot?.hasVoted(player) ?? true,
  positive_votes: bill.tally.yes,
  negative_votes: bill.tally.no,
  user_name: bill.author.name,
  comment_count: player.world.bills.comments.on(bill).length,
  state: bill.decision?.isAccepted === false ? "declined" : "accepted",
  stateDescription: translated(
    said(bill.decision?.isAccepted === false ? "bill:Declined" : "bill:Accepted"),
    player.locale,
  ),
});
