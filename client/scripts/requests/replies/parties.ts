import { currency } from "../contract";
import { flag, list, maybe, number, optional, record, text, type Value, word } from "../read";

/** What the player, or a member, may do in place of the leader. */
const rights = record({
  party_edit: flag,
  parliamentaries_list: flag,
  party_chief: flag,
  remove_member: flag,
  party_friends: flag,
  parliamentary_request: flag,
});

export const foundingPrice = record({ price: maybe(record({ currency, amount: text })) });

export { uploadedLogo } from "./uploaded-logo";

export const info = record({
  party: record({
    Party: record({
      id: number,
      name: text,
      level: number,
      /** The motto. */
      party_info: text,
      max_number_of_members: number,
      party_file_name: text,
      /** Whoever asks becomes a member. */
      auto_approve: flag,
    }),
  }),
  /** The leader. */
  master: record({ User: record({ id: number, username: text }) }),
  town: text,
  members_count: number,
  /** Whether the player is one of them. */
  is_member: flag,
  /** The player's own id and level. */
  userId: number,
  currentLevel: number,
});
export type PartyInfo = Value<typeof info>;

export const friends = record({
  /** Unknown where the list could not be had. */
  friends: optional(list(record({ FriendlyParty: record({ id: number, name: text }) }))),
  rights,
});
export type PartyFriends = Value<typeof friends>;

export const levelUpPrice = record({ price: record({ price: number, currency }) });

export const treasure = record({
  party: maybe(
    record({ Party: record({ id: number, name: text, zd_balance: number, zg_balance: number }) }),
  ),
  history: list(
    record({
      /** "donate", "level_up", "election" and others. */
      PartyPaymentLog: record({ type: text, currency, amount: number, created: number }),
      User: record({ username: text }),
    }),
  ),
});
export type Treasure = Value<typeof treasure>;

const member = record({
  PartyMember: record({ id: number, status: text, is_deputy: flag }),
  User: record({ id: number, username: text, avatar: text, level: number }),
});
export type PartyMember = Value<typeof member>;

export const members = record({
  party_name: record({ Party: record({ name: text, master_id: number }) }),
  is_member: flag,
  userId: number,
  /** The player's own. */
  rights,
  members: record({
    online_count: number,
    online: list(member),
    offline_count: number,
    offline: list(member),
  }),
});
export type PartyMembers = Value<typeof members>;

export const oneMember = record({
  member: record({
    User: record({ id: number, username: text, avatar: text }),
    PartyMember: record({ id: number, user_id: number, is_deputy: flag, is_parliamentary: flag }),
    Party: record({ master_id: number }),
  }),
  userId: number,
  /** The names of the player's rights. */
  authority: list(word<keyof Value<typeof rights>>),
});
export type OneMember = Value<typeof oneMember>;

export const memberRights = record({ rights });
export type MemberRights = Value<typeof rights>;

export const requests = record({
  party_name: text,
  town: text,
  requests: list(
    record({
      PartyRequest: record({ id: number }),
      User: record({ id: number, username: text, avatar: text }),
    }),
  ),
});
export type PartyRequests = Value<typeof requests>;

export const requestCount = record({ count: number });

const party = record({ id: number, name: text, party_file_name: text, members_count: number });

export const unfriendly = record({
  /** The friend that the player has come from. */
  friend: maybe(record({ Party: party })),
  count: number,
  unfriendly: list(record({ Party: party })),
});
export type Unfriendly = Value<typeof unfriendly>;

export const parliamentary = record({
  party_name: text,
  /** The election is under way, and the registration closed. */
  is_election: flag,
  /** When it begins and ends, in the game server's words. */
  election_status: record({ start: text, end: text }),
  price: number,
  party: record({ Party: record({ master_id: number }) }),
  userId: number,
  rights,
  /** The party stands. */
  has_request: flag,
  parliamentaries: list(
    record({
      PartyParliamentary: record({ id: number }),
      User: record({ id: number, username: text, avatar: text }),
    }),
  ),
});
export type ParliamentaryList = Value<typeof parliamentary>;

export const entered = record({ price: optional(number) });
