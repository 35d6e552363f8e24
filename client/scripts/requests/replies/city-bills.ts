import { flag, list, number, record, text, type Value, word } from "../read";
import { authorFields, commentFields } from "./comments";

/** `check_vote` tells whether the player has voted. */
const votes = { check_vote: flag, positive_votes: number, negative_votes: number };
const voted = record(votes);
export type Voted = Value<typeof voted>;

/** What is to change, to which value, and the unit that stands right behind that. */
const change = { id: number, description: text, value: number, measure: text };

const bill = record({
  ...change,
  ...votes,
  /** The author; the game server may leave it out. */
  user_name: text,
  comment_count: number,
  /** Only of those in the archive. */
  state: text,
  stateDescription: text,
});
export type Bill = Value<typeof bill>;

export const bills = record({
  bills: record({ initiative: list(bill), active: list(bill), archive: list(bill) }),
});

export const purchases = record({
  itemsBills: list(
    record({ CityItemProposal: record({ id: number, proposal_type_str: text }), ...votes }),
  ),
});

export const takeoverBills = record({
  areasTakeoverBills: record({ active: list(record({ id: number, description: text, ...votes })) }),
});

export const researchVotes = record({
  evolutionVoted: flag,
  cityEvolutionVoted: list(
    record({
      Evolution: record({ title: text }),
      CityEvolution: record({ id: number }),
      CityEvolutionVote: voted,
    }),
  ),
});

const comment = record({
  ...commentFields,
  /** In seconds since 1970. */
  updated: number,
  User: record({ ...authorFields, city: text }),
});

export const discussedBill = record({
  Bill: record({
    ...change,
    state: word<"initiative" | "active" | "archive">,
    /** Why its author wants it. */
    short_description: text,
    user_id: number,
    check_vote: flag,
    User: record({ username: text }),
  }),
  /** Who asks. */
  userId: number,
  is_initiative: flag,
  bill_comments_count: number,
  BillComment: list(comment),
});
export type DiscussedBill = Value<typeof discussedBill>;

export const ownComment = record({ comment: record({ BillComment: record({ body: text }) }) });

const project = record({
  CityValueType: record({ id: number, description: text, description_en: text, measure: text }),
  /** Shown as it is sent. */
  CityValue: record({ value: text }),
});
export type Project = Value<typeof project>;

/** What a bill can change. */
export const projects = record({ bills: list(project) });
