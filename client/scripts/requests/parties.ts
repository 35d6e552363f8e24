/*
 * Describes the requests about parties: founding and running one, its members and their rights,
 * its treasure, its friends and its candidates for parliament. The reply of party.list is defined
 * here in full, while the other replies come from a module imported on demand. Rows that write
 * name the reads they make outdated, some of them from other tables, such as user.status in
 * player.ts. Those names are the keys of the rows, so renaming a key means changing each list that
 * mentions it.
 */
import type { RequestDescription } from "./contract";
import { lazy, list, maybe, number, record, text, type Value } from "./read";

/**
 * One party as the list sends it, wrapped in a Party member. The same shape serves the entries of
 * the list and the player's own party below, so a field added here is expected in both places. The
 * definition has to stand before the list, which uses it while the module loads.
 */
const party = record({
  Party: record({
    id: number,
    name: text,
    /** The picture's file on the game server. */
    party_file_name: text,
    members_count: number,
  }),
});
/**
 * The party without its wrapper, for code that handles one party and has no use for the outer
 * record. It is derived from the reader above, so the type and the expected reply change together.
 */
export type ListedParty = Value<typeof party>["Party"];

/** The side menu needs it, too. */
const partyList = record({
  parties: list(party),
  /** The player's own party. */
  memberOfParty: maybe(party),
  /** The player's level. */
  currentLevel: number,
});
/**
 * Entries keep their wrapper here, so a name is reached through parties[0].Party.name. The
 * player's own party has the same wrapper but may be absent, which a reader has to check before
 * going into it.
 */
export type PartyList = Value<typeof partyList>;

/**
 * Holds the readers for the party screens. The list reader stays out of it because the side menu
 * uses that one as well, and a reader defined above needs no further module to be loaded first.
 */
const replies = lazy(() => import("./replies/parties"));

/**
 * Of the two addresses of party.members, /parties/members.json reads back in match.ts without
 * options, and /parties/members/4.json?userName=ann as partyId "4" and userName "ann". Optional
 * slots fill from the left: /parties/unfriendly/red.json would give partyId "red", so a name needs
 * a partyId before it. For the new order of candidates, data[list][]=9 followed by data[list][]=4
 * becomes the list "9", "4", in the order sent. Adding someone to parliament takes a memberId, but
 * removing them takes a userId. Rows with cache off, such as party.info, still belong in
 * invalidate lists.
 */
export const parties = {
  "party.list": {
    url: "/parties/party_list.json",
    cacheValidityInMs: 300_000,
    reply: partyList,
  },
  "party.info": { url: "/parties/info[/{partyId}].json", cache: false, reply: replies("info") },
  "party.create.price": {
    url: "/parties/price.json",
    cacheValidityInMs: 300_000,
    reply: replies("foundingPrice"),
  },
  "party.logo": {
    url: "/parties/upload.json",
    method: "POST",
    isRepeatable: true,
    data: { file: "file" },
    required: ["file"],
    reply: replies("uploadedLogo"),
  },
  "party.create": {
    url: "/parties/create.json",
    method: "POST",
    data: {
      "data[Party][name]": "name",
      "data[Party][party_info]": "description",
      "data[Party][logo]": "logo",
    },
    required: ["name", "description", "logo"],
    invalidate: ["party.list"],
    after: { header: "quiet" },
    showLoader: false,
  },
  "party.update": {
    url: "/parties/edit.json",
    method: "POST",
    data: {
      "data[Party][name]": "name",
      "data[Party][party_info]": "description",
      "data[Party][auto_approve]": "auto",
      "data[Party][logo]": "logo",
    },
    required: ["name", "description", "auto", "logo"],
    invalidate: ["party.list", "party.info"],
    after: { header: "quiet" },
  },
  "party.disband": {
    url: "/parties/disband.json",
    method: "POST",
    invalidate: ["party.list", "party.info", "cityHall.government", "user.status"],
    after: { header: "quiet" },
  },
  "party.unfriendly": {
    url: "/parties/unfriendly[/{partyId}][/{name}].json",
    cache: false,
    reply: replies("unfriendly"),
  },
  "party.friends": {
    url: "/parties/friends[/{partyId}].json",
    cache: false,
    reply: replies("friends"),
  },
  "party.friends.remove": {
    url: "/parties/delete_friend.json",
    method: "POST",
    data: { "data[Party][id]": "partyId" },
    required: ["partyId"],
    invalidate: ["party.friends", "party.unfriendly"],
  },
  "party.friends.add": {
    url: "/parties/add_friend.json",
    method: "POST",
    data: { "data[Party][id]": "partyId" },
    required: ["partyId"],
    invalidate: ["party.friends", "party.unfriendly"],
  },
  "party.members": {
    url: ["/parties/members.json", "/parties/members/{partyId}.json[?userName={userName}]"],
    choose: { partyId: null },
    cacheValidityInMs: 30_000,
    reply: replies("members"),
  },
  "party.leave": {
    url: "/parties/leave_party.json",
    method: "POST",
    invalidate: ["party.list", "party.info", "cityHall.government", "user.status"],
    after: { header: "quiet" },
  },
  "party.requests": {
    url: "/parties/requests.json",
    cacheValidityInMs: 30_000,
    reply: replies("requests"),
  },
  "party.requests.count": { url: "/parties/requests_count.json", reply: replies("requestCount") },
  "party.request.decline": {
    url: "/parties/decline_request.json",
    method: "POST",
    data: { "data[PartyRequest][id]": "requestId" },
    required: ["requestId"],
    invalidate: ["party.list", "party.requests", "party.requests.count"],
  },
  "party.request.accept": {
    url: "/parties/accept_request.json",
    method: "POST",
    data: { "data[PartyRequest][id]": "requestId" },
    required: ["requestId"],
    invalidate: ["party.list", "party.members", "party.requests", "party.requests.count"],
  },
  "party.join": {
    url: "/parties/join.json",
    method: "POST",
    data: { "data[PartyRequest][party_id]": "partyId" },
    required: ["partyId"],
    invalidate: ["party.list", "party.info"],
    after: { header: "quiet" },
  },
  "party.level.up": {
    url: "/parties/level_up.json",
    method: "POST",
    data: { "data[Party][id]": "partyId" },
    required: ["partyId"],
    invalidate: ["party.info", "party.treasure"],
  },
  "party.level.up.price": {
    url: "/parties/level_up_price/{partyId}.json",
    required: ["partyId"],
    cacheValidityInMs: 30_000,
    reply: replies("levelUpPrice"),
  },
  "party.treasure": { url: "/parties/treasure.json", cache: false, reply: replies("treasure") },
  "party.treasure.donate": {
    url: "/parties/donate.json",
    method: "POST",
    data: {
      "data[Party][id]": "partyId",
      "data[Party][amount]": "amount",
      "data[Party][currency]": "currency",
    },
    required: ["amount", "currency", "partyId"],
    invalidate: ["party.treasure"],
    after: { menu: "busy", header: "busy" },
  },
  "party.parliamentary": {
    url: "/parliament/parliamentaries.json",
    cache: false,
    reply: replies("parliamentary"),
  },
  "party.member": {
    url: "/parties/member/{memberId}.json",
    required: ["memberId"],
    reply: replies("oneMember"),
  },
  "party.member.remove": {
    url: "/parties/remove_member.json",
    method: "POST",
    data: { "data[PartyMember][id]": "memberId" },
    required: ["memberId"],
    invalidate: ["party.members"],
  },
  "party.member.remove_from_office": {
    url: "/parties/remove_from_office.json",
    method: "POST",
    data: { "data[PartyMember][id]": "memberId" },
    required: ["memberId"],
    invalidate: ["party.members"],
  },
  "party.member.set.master": {
    url: "/parties/set_master.json",
    method: "POST",
    data: { "data[PartyMember][id]": "memberId" },
    required: ["memberId"],
    invalidate: ["party.members"],
  },
  "party.member.set.submaster": {
    url: "/parties/set_submaster.json",
    method: "POST",
    data: { "data[PartyMember][id]": "memberId" },
    required: ["memberId"],
    invalidate: ["party.members"],
  },
  "party.member.parliament.add": {
    url: "/parliament/add.json",
    method: "POST",
    data: { "data[PartyMember][id]": "memberId" },
    required: ["memberId"],
    invalidate: ["party.parliamentary"],
  },
  "party.member.parliament.remove": {
    url: "/parliament/remove.json",
    method: "POST",
    data: { "data[User][id]": "userId" },
    required: ["userId"],
    invalidate: ["party.parliamentary"],
  },
  "party.parliament.reorder": {
    url: "/parliament/sort.json",
    method: "POST",
    data: { "data[list]": "ids" },
    required: ["ids"],
    invalidate: ["party.parliamentary"],
  },
  "party.parliament.add": {
    url: "/parliament/add_request.json",
    method: "POST",
    invalidate: ["parliament.election.candidates", "party.parliamentary"],
    reply: replies("entered"),
  },
  "party.parliament.remove": {
    url: "/parliament/remove_request.json",
    method: "POST",
    invalidate: ["parliament.election.candidates", "party.parliamentary"],
  },
  "party.rights.get": {
    url: "/party_depeties/get/{memberId}.json",
    required: ["memberId"],
    reply: replies("memberRights"),
  },
  "party.rights.change": {
    url: "/party_depeties/change.json",
    method: "POST",
    data: {
      "data[PartyMember][id]": "memberId",
      "data[Rights][type]": "permission",
      "data[Rights][action]": "action",
    },
    required: ["memberId", "permission", "action"],
    invalidate: ["party.rights.get", "party.members"],
  },
  "party.rights.remove.all": {
    url: "/party_depeties/remove_from_user.json",
    method: "POST",
    data: { "data[PartyMember][id]": "memberId" },
    required: ["memberId"],
    invalidate: ["party.rights.get", "party.members"],
  },
} as const satisfies Record<string, RequestDescription>;
