/*
 * Reads the replies about friends, requests for friendship and players found by a search; all
 * three kinds of people share the fields of `player`.
 */
import { paged } from "../contract";
import { flag, list, number, optional, record, text, type Value } from "../read";

/**
 * A plain object and not a `record`, so that it can be spread into larger ones; a field added here
 * is read for friends, requests and strangers alike.
 */
const player = {
  User: record({ id: number, username: text, avatar: text, has_profile: flag, online: flag }),
  City: record({ name: text }),
};

const friend = record(player);
export type Friend = Value<typeof friend>;

/** `UserFriend` tells who has asked whom. */
const request = record({ ...player, UserFriend: record({ user_id: number }) });
export type FriendRequest = Value<typeof request>;

const stranger = record({
  ...player,
  is_requested: flag,
  is_friend: flag,
  /** The name at a social network. */
  social_name: optional(text),
});
export type Stranger = Value<typeof stranger>;

export const friends = record({ friends: list(friend), requests_count: number });

export const requests = record({ requests: list(request) });

export const requestsCount = record({ requests_count: number });

export const found = record({ ...paged, users: list(stranger) });

export const foundAtNetwork = record({ users: list(stranger) });
