/*
 * Answers requests about the people of a party: its members and their rights, its applicants, and
 * the list of those who stand for parliament. An id from the form is first turned into a member or
 * a player, then world.parties, the party or the election makes the change, and a message or a
 * description goes back. Rights and the leader are the exception: they are assigned here, so the
 * demand calls before them must stay in front.
 */
import { type PartyRight, partyRights } from "../../client/scripts/models/party-rights";
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import type { Member, Party } from "../world/parties/party";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, text, told, whole } from "./answer";
import { partyBehind, rightsOf } from "./parties";

/** Who is in a party, who would like to be, and who stands for it. */
export const partyMembers: Answers = {
  "party.members"({ partyId, userName }, player) {
    const party = partyBehind(partyId, player);
    // Compared in lower case with the beginning of each name: "os" finds Oskar, and an empty text
    // finds everybody.
    const start = text(userName).toLowerCase();
    const found = party.members.filter((one) => one.player.name.toLowerCase().startsWith(start));
    // Both groups are drawn from the members already found, so the counts in the reply are those
    // of the search and not of the whole party.
    const sent = (isOnline: boolean) =>
      found.filter((one) => one.player.isOnline === isOnline).map((one) => memberOf(party, one));
    const [online, offline] = [sent(true), sent(false)];
    return {
      party_name: { Party: { name: party.name, master_id: party.leader.id } },
      is_member: party.memberNamed(player) !== undefined,
      userId: player.id,
      rights: rightsOf(party.memberNamed(player)),
      members: {
        online_count: online.length,
        online,
        offline_count: offline.length,
        offline,
      },
    };
  },

  "party.member"({ memberId }, player) {
    const party = player.world.parties.own(player);
    // Two ids are in play: id belongs to the membership and one.id to the player. The reply
    // carries both, and the calls that change a member expect the first.
    const { id, player: one, rights } = memberBehind(memberId, player);
    // These are the rights of the player who asks and become authority; the rights taken above
    // belong to the member shown and only decide is_deputy.
    const own = rightsOf(party.memberNamed(player));
    return {
      member: {
        User: { id: one.id, username: one.name, avatar: one.avatar },
        PartyMember: {
          id,
          user_id: one.id,
          is_deputy: rights.size > 0,
          is_parliamentary: party.list.includes(one),
        },
        Party: { master_id: party.leader.id },
      },
      userId: player.id,
      authority: rightNames.filter((right) => own[right]),
    };
  },

  "party.member.set.master"({ memberId }, player) {
    const party = player.world.parties.own(player);
    // Comes before the assignment, as does the search for the member: if either throws, the leader
    // stays the same.
    party.demand(player, "party_chief");
    party.leader = memberBehind(memberId, player).player;
    return told(said("PARTY_MASTER_SET"));
  },

  "party.member.remove"({ memberId }, player) {
    const member = memberBehind(memberId, player);
    // The player is passed along because exclude has to judge whether this one may remove that
    // member; nothing is checked here.
    player.world.parties.exclude(player, member);
    return told(said("PARTY_MEMBER_EXCLUDED"));
  },

  "party.rights.get": ({ memberId }, player) => ({
    rights: rightsOf(memberBehind(memberId, player)),
  }),

  "party.rights.change"({ memberId, permission, action }, player) {
    // Rights are replaced below without any further check, so this has to run first.
    player.world.parties.own(player).demandLeader(player);
    // Looks the permission up among the known names, so that no other text can get into a member's
    // rights.
    const right = rightNames.find((one) => one === text(permission));
    if (!right) throw new Refusal();
    const member = memberBehind(memberId, player);
    // The right is taken out in any case and put back only for "add", so every other action
    // removes it. Adding party_edit to somebody who has party_edit and remove_member still leaves
    // two rights.
    const others = [...member.rights].filter((one) => one !== right);
    member.rights = new Set(text(action) === "add" ? [...others, right] : others);
    return told(said("PARTY_DEPETY_CHANGED"));
  },

  "party.rights.remove.all"({ memberId }, player) {
    player.world.parties.own(player).demandLeader(player);
    const member = memberBehind(memberId, player);
    // With an empty set the member is no longer a deputy, as is_deputy asks only for its size.
    member.rights = new Set();
    return told(said("PARTY_DEPETY_DELETED"));
  },

  "party.requests"(_, player) {
    // A request has an id of its own, which party.request.accept and party.request.decline expect;
    // the id of the player goes out beside it.
    const { name, city, applicants } = player.world.parties.own(player);
    return {
      party_name: name,
      town: city.name,
      requests: applicants.map(({ id, player: one }) => ({
        PartyRequest: { id },
        User: { id: one.id, username: one.name, avatar: one.avatar },
      })),
    };
  },

  "party.requests.count": (_, player) => ({
    count: player.world.parties.of(player)?.applicants.length ?? 0,
  }),

  "party.request.accept"({ requestId }, player) {
    // The flag is the decision: true lets the applicant in, and party.request.decline passes
    // false.
    player.world.parties.decide(player, whole(requestId), true);
    return told(said("PARTY_REQUEST_ACCEPTED"));
  },

  "party.request.decline"({ requestId }, player) {
    player.world.parties.decide(player, whole(requestId), false);
    return told(said("PARTY_REQUEST_DECLINED"));
  },

  "party.parliamentary"(_, player) {
    const { elections, parties } = player.world;
    const party = parties.own(player);
    // The election is that of the party's city, which need not be read from the player.
    const { parliament } = elections.in(party.city);
    // Every step but "participate" counts as election time. The times are sent as hours and
    // minutes without a day.
    return {
      party_name: party.name,
      is_election: parliament.step !== "participate",
      election_status: {
        start: clock(parliament.ends),
        end: clock(parliament.registrationBegins),
      },
      price: parliament.price.amount,
      party: { Party: { master_id: party.leader.id } },
      userId: player.id,
      rights: rightsOf(party.memberNamed(player)),
      has_request: parliament.candidates.includes(party),
      parliamentaries: party.list.map((one) => ({
        PartyParliamentary: { id: one.id },
        User: { id: one.id, username: one.name, avatar: one.avatar },
      })),
    };
  },

  "party.member.parliament.add"({ memberId }, player) {
    const { player: one } = memberBehind(memberId, player);
    player.world.parties.own(player).nominate(player, one, true);
    return told(said("PARTY_PARLIAMENTARY_ADDED"));
  },

  "party.member.parliament.remove"({ userId }, player) {
    // Takes the id of a player and not of a membership, unlike party.member.parliament.add. It is
    // the id that party.parliamentary sends for each person on the list.
    const one = player.world.player(whole(userId));
    player.world.parties.own(player).nominate(player, one, false);
    return told(said("PARTY_PARLIAMENTARY_DELETED"));
  },

  "party.parliament.reorder"({ ids }, player) {
    // The ids may come as an array, as an object with positions for keys, or not at all, when
    // Object makes an empty one. Whole-number keys are listed in ascending order, so { 0: 7, 1: 3
    // } gives the players 7 and 3.
    const list = Object.values(Object(ids)).map((id) => player.world.player(Number(id)));
    // sort refuses a list that does not hold the same people as before, such as one that names
    // somebody twice.
    player.world.parties.own(player).sort(player, list);
    return told(said("PARTY_PARLIAMENTARY_SORTED"));
  },

  "party.parliament.add"(_, player) {
    const party = player.world.parties.own(player);
    const { parliament } = player.world.elections.in(party.city);
    // Has to succeed before the reply is built, or the party would be told of a request that was
    // refused.
    parliament.stand(player, party);
    return { ...told(said("PARTY_PARLIAMENTARY_REQUEST_ADDED")), price: parliament.price.amount };
  },

  "party.parliament.remove"(_, player) {
    const party = player.world.parties.own(player);
    player.world.elections.in(party.city).parliament.withdraw(player, party);
    return told(said("PARTY_PARLIAMENTARY_REQUEST_REMOVED"));
  },
};

/**
 * Object.keys yields plain strings, so the type is given by hand. It holds as long as partyRights
 * has nothing but rights for keys.
 */
const rightNames = Object.keys(partyRights) as readonly PartyRight[];

/**
 * Takes the id of a membership, not of a player, and passes on who is asking.
 */
const memberBehind = (id: Received | undefined, player: Player): Member =>
  player.world.parties.member(player, whole(id));

/**
 * Both marks are derived anew: the master by comparison with the party's leader, the deputy by
 * having at least one right. A change of leader therefore needs no change to the members.
 */
const memberOf = (party: Party, { id, player, rights }: Member) => ({
  PartyMember: {
    id,
    status: player === party.leader ? "master" : "member",
    is_deputy: rights.size > 0,
  },
  User: { id: player.id, username: player.name, avatar: player.avatar, level: player.level },
});

/** 14:05 */
const clock = (time: number) => new Date(time).toTimeString().slice(0, 5);
