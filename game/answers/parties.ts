/*
 * Answers requests about parties as a whole: listing, founding and editing them, joining and
 * leaving, friendships and the treasury. An answer reads the form, hands ids, looks and prices to
 * world.parties or to a single party, and then describes the result or tells a message. The change
 * always comes before its message, so whatever is thrown on the way keeps a success from being
 * told. Who may do what is left to the world. rightsOf and partyBehind also serve the answers
 * about members.
 */
import type { PartyRight } from "../../client/scripts/models/party-rights";
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import { foundingPrice } from "../world/parties/parties";
import type { Looks, Member, Party } from "../world/parties/party";
import type { Player } from "../world/player";
import { type Answers, fileName, inSeconds, money, text, told, whole } from "./answer";

/** Parties as everybody sees them, and their money. */
export const parties: Answers = {
  "party.list"(_, player) {
    const { world, city, level } = player;
    // A player may be in no party; memberOfParty is then missing from the reply.
    const own = world.parties.of(player);
    return {
      parties: world.parties.in(city).map((party) => ({ Party: listed(party) })),
      ...(own && { memberOfParty: { Party: listed(own) } }),
      currentLevel: level,
    };
  },

  "party.info"({ partyId }, player) {
    const party = partyBehind(partyId, player);
    // isOpen goes out as auto_approve: whoever asks to join an open party is a member at once.
    const { id, leader, level, looks, places, isOpen } = party;
    return {
      party: {
        Party: {
          id,
          name: looks.name,
          level,
          party_info: looks.motto,
          max_number_of_members: places,
          party_file_name: looks.logo,
          auto_approve: isOpen,
        },
      },
      master: { User: { id: leader.id, username: leader.name } },
      town: party.city.name,
      members_count: party.members.length,
      is_member: party.memberNamed(player) !== undefined,
      userId: player.id,
      currentLevel: player.level,
    };
  },

  "party.create.price": () => ({
    price: { currency: foundingPrice.currency, amount: String(foundingPrice.amount) },
  }),

  "party.logo"({ file }, { world }) {
    // The check comes before the reply, so a name that demandPicture refuses is not sent back as
    // an image.
    const name = text(file);
    world.uploads.demandPicture(name);
    return { image: name };
  },

  "party.create"(form, player) {
    player.world.parties.found(player, looksIn(form));
    return told(said("PARTY_REGISTRATION_SUCCESS"));
  },

  "party.update"({ auto, ...form }, player) {
    // auto is split off, so that the rest of the form holds just the looks. The text "1" counts as
    // true, any other as false.
    player.world.parties.edit(player, looksIn(form), text(auto) === "1");
    return told(said("PARTY_INFO_SAVED"));
  },

  "party.disband"(_, player) {
    player.world.parties.disband(player);
    return told(said("PARTY_DISBAND_SUCCESS"));
  },

  "party.join"({ partyId }, player) {
    const party = player.world.parties.party(whole(partyId));
    // The result tells whether the player is already in or has to wait for a decision, and so
    // picks the message.
    const isMember = player.world.parties.askToJoin(player, party);
    return told(said(isMember ? "PARTY_REQUEST_AUTOACCEPTED" : "PARTY_REQUEST_CREATED"));
  },

  "party.leave"(_, player) {
    player.world.parties.leave(player);
    return told(said("PARTY_LEAVE_SUCCESS"));
  },

  "party.friends"({ partyId }, player) {
    // The friends are those of the party asked for, while the rights are those of the player who
    // asks; they are all false for somebody from outside.
    const party = partyBehind(partyId, player);
    return {
      friends: [...party.friends].map(({ id, name }) => ({ FriendlyParty: { id, name } })),
      rights: rightsOf(party.memberNamed(player)),
    };
  },

  "party.unfriendly"({ partyId, name }, player) {
    // The search starts from the player's own party; partyId only picks one of its friends.
    const own = player.world.parties.own(player);
    const wanted = text(name).toLowerCase();
    // The ids are compared as text, so one that belongs to no friend leaves the field out instead
    // of ending the request.
    const friend = [...own.friends].find(({ id }) => String(id) === text(partyId));
    // Leaves parties of the same city that are neither the player's own nor friends yet. Case is
    // ignored, and an empty search finds them all, as every name includes the empty text.
    const others = player.world.parties
      .in(own.city)
      .filter((one) => one !== own && !own.friends.has(one))
      .filter((one) => one.name.toLowerCase().includes(wanted));
    return {
      ...(friend && { friend: { Party: listed(friend) } }),
      count: others.length,
      unfriendly: others.map((party) => ({ Party: listed(party) })),
    };
  },

  "party.friends.add"({ partyId }, player) {
    const friend = player.world.parties.party(whole(partyId));
    // The last argument makes the friendship when true and ends it when false. The player goes
    // along because befriend checks the right to do so.
    player.world.parties.own(player).befriend(player, friend, true);
    return told(said("PARTY_FRIEND_ADDED"));
  },

  "party.friends.remove"({ partyId }, player) {
    const friend = player.world.parties.party(whole(partyId));
    player.world.parties.own(player).befriend(player, friend, false);
    return told(said("PARTY_FRIEND_DELETED"));
  },

  "party.treasure"(_, player) {
    // What remains of a payment after reason, by and time is spread into the log as it is, so a
    // field added to payments would reach the client as well.
    const { id, name, purse, payments } = player.world.parties.own(player);
    return {
      party: { Party: { id, name, zd_balance: purse.zd, zg_balance: purse.zg } },
      history: payments.map(({ reason, by, time, ...price }) => ({
        PartyPaymentLog: { type: reason, ...price, created: inSeconds(time) },
        User: { username: by.name },
      })),
    };
  },

  "party.treasure.donate"({ partyId, amount, currency }, player) {
    const party = player.world.parties.party(whole(partyId));
    // Any currency but "zg" counts as "zd". Without the const assertion both names would widen to
    // string and no longer fit a price.
    const price = {
      amount: money(amount),
      currency: text(currency) === "zg" ? "zg" : "zd",
    } as const;
    // The party comes from the form and need not be the player's own; donate refuses those who are
    // not members.
    party.donate(player, price);
    return told(said("PARTY_MONEY_TRANSFERED"));
  },

  "party.level.up.price"({ partyId }, { world }) {
    // The price is asked for by partyId, while party.level.up takes no id and raises the player's
    // own party.
    const { currency, amount } = world.parties.party(whole(partyId)).levelPrice;
    return { price: { price: amount, currency } };
  },

  "party.level.up"(_, player) {
    const party = player.world.parties.own(player);
    party.levelUp(player);
    return told(said("PARTIES_LEVEL_UP"));
  },
};

/** What the leader has allowed somebody. */
export function rightsOf(member: Member | undefined): Readonly<Record<PartyRight, boolean>> {
  // Without a member each right is false, so callers can pass on a failed search as it is. The
  // type of the result demands every PartyRight, so a new right has to be added below too.
  const has = (right: PartyRight) => member?.rights.has(right) === true;
  return {
    party_edit: has("party_edit"),
    parliamentaries_list: has("parliamentaries_list"),
    party_chief: has("party_chief"),
    remove_member: has("remove_member"),
    party_friends: has("party_friends"),
    parliamentary_request: has("parliamentary_request"),
  };
}

/** Without an id it is the player's own. */
export const partyBehind = (id: Received | undefined, player: Player): Party =>
  text(id) ? player.world.parties.party(whole(id)) : player.world.parties.own(player);

/**
 * Picks the few fields that a list shows, so that the treasury stays out of it and the members are
 * only counted.
 */
const listed = ({ id, name, looks, members }: Party) => ({
  id,
  name,
  party_file_name: looks.logo,
  members_count: members.length,
});

/**
 * The part of a form that describes a party. The fields are optional because a request may come
 * without them; looksIn makes texts of them.
 */
interface LooksForm {
  readonly name?: Received;
  readonly description?: Received;
  readonly logo?: Received;
}

/** The logo comes with its whole address. */
const looksIn = ({ name, description, logo }: LooksForm): Looks => ({
  name: text(name).trim(),
  motto: text(description).trim(),
  logo: fileName(logo),
});
