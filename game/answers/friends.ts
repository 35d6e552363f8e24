/*
 * Answers requests about friendships: lists, searches, and the steps from asking to ending one.
 * The handlers resolve ids to players and leave every change to the world's friendships, which
 * hold the state. People are shown through listed, and search results go through known, which adds
 * how each person stands to the searching player.
 */
import { said } from "../words/said";
import { areFriends } from "../world/friendships";
import type { Player } from "../world/player";
import { type Answers, text, told, whole } from "./answer";
import { pageOf } from "./page";

export const friends: Answers = {
  "friends.list": (_, player) => ({
    friends: player.world.friendships.friendsOf(player).map(listed),
    requests_count: player.world.friendships.requestsTo(player).length,
  }),

  "friends.requests": (_, player) => ({
    requests: player.world.friendships.requestsOf(player).map(({ asked, asking }) => ({
      ...listed(asked === player ? asking : asked),
      UserFriend: { user_id: asking.id },
    })),
  }),

  "friends.requests_count": (_, player) => ({
    requests_count: player.world.friendships.requestsTo(player).length,
  }),

  "friends.search"({ name, page }, player) {
    const { players, townspeople } = player.world;
    // Names match by their beginning, but an e-mail address only as a whole: "an" finds Anna,
    // while part of an address finds nobody. An empty text matches every name, and the player is
    // always left out.
    const start = text(name).toLowerCase();
    const found = [...players, ...townspeople].filter(
      (one) =>
        one !== player &&
        (one.name.toLowerCase().startsWith(start) || one.email?.toLowerCase() === start),
    );
    // The page is cut first, so friendships are looked up only for the people shown on it.
    const { items, nextPage } = pageOf(found, page);
    return { users: items.map((one) => known(one, player)), has_next: nextPage };
  },

  "friends.search_social"({ provider, friendIds }, player) {
    // Accepts an array or an object of ids, and a missing value gives an empty list. The ids
    // become strings because they are compared strictly with the network's person.id.
    const ids = Object.values(Object(friendIds)).map(String);
    const found = player.world.players.flatMap((one) => {
      const person = one.networks.get(text(provider));
      return person && ids.includes(person.id)
        ? { ...known(one, player), social_name: `${person.first} ${person.last}`.trim() }
        : [];
    });
    return { users: found };
  },

  "friends.add_request"({ friendId }, player) {
    const { friendships } = player.world;
    const asked = player.world.player(whole(friendId));
    // Has to run before the lookup below, whose result picks the message: an already accepted
    // friendship is announced as such, anything else as a request created.
    friendships.ask(player, asked);
    const isMutual = friendships.between(player, asked)?.isAccepted;
    return told(isMutual ? areFriends(asked) : said("FRIENDS_REQUEST_CREATED"));
  },

  "friends.accept_request"({ friendId }, player) {
    const asking = player.world.player(whole(friendId));
    player.world.friendships.accept(player, asking);
    return told(areFriends(asking));
  },

  "friends.reject_request"({ friendId }, player) {
    player.world.friendships.reject(player, player.world.player(whole(friendId)));
    return {};
  },

  "friends.revoke_request"({ friendId }, player) {
    player.world.friendships.revoke(player, player.world.player(whole(friendId)));
    return {};
  },

  "friends.remove_friend"({ friendId }, player) {
    player.world.friendships.end(player, player.world.player(whole(friendId)));
    return {};
  },
};

/** A player as lists of people show them. */
export const listed = ({ id, name, avatar, city, isOnline }: Player) => ({
  User: { id, username: name, avatar, has_profile: true, online: isOnline },
  City: { name: city.name },
});

function known(one: Player, player: Player) {
  // Without a friendship the value is undefined, which equals neither true nor false, so both
  // flags come out false.
  const friendship = player.world.friendships.between(player, one);
  return {
    ...listed(one),
    is_requested: friendship?.isAccepted === false,
    is_friend: friendship?.isAccepted === true,
  };
}
