/*
 * Tests the life of a party through the calls of the client and, where somebody else has to act,
 * directly on the world. Each test begins with found, which opens a town and lets Irina create a
 * party, so purses and members start afresh. The phone is Irina's; Oskar mostly serves as the
 * second member or the new leader.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";

/**
 * In milliseconds, as the clock of the town counts.
 */
const minute = 60_000;

const looks = { name: "Northern Lights", description: "Brighter nights", logo: "/logos/1" };

/** Irina leads a party in a city where Oskar is in none. */
async function found() {
  const town = await openTown("Irina");
  await town.phone.call("party.create", looks);
  // Tests read and change this party directly, beside the calls of the phone.
  const { parties } = town.irina.world;
  return { ...town, party: parties.own(town.irina) };
}

it("founds a party, lets people in and gives them rights", async () => {
  const { clock, phone, irina, party } = await found();
  const { world } = irina;
  const oskar = world.townsperson("Oskar");
  // The clock has to move on before Oskar's application is there; no line of the test sends it.
  clock.time += minute;
  const { requests } = await phone.call("party.requests", {});
  expect(requests).toMatchObject([{ User: { username: "Oskar" } }]);
  await phone.call("party.request.accept", { requestId: requests[0]?.PartyRequest.id ?? 0 });
  expect(party.members.map(({ player }) => player)).toEqual([irina, oskar]);

  const memberId = party.memberNamed(oskar)?.id ?? 0;
  // Joining gives no rights, so Oskar may not make friends for the party yet.
  expect(() => party.befriend(oskar, party, true)).toThrow("not allowed");
  await phone.call("party.rights.change", { memberId, permission: "remove_member", action: "add" });
  // The search takes the beginning of a name and ignores case, so "os" finds Oskar but not Irina.
  // Whether he is online is left open, hence both lists are joined below.
  const { members } = await phone.call("party.members", { partyId: party.id, userName: "os" });
  expect([...members.online, ...members.offline]).toMatchObject([
    { PartyMember: { is_deputy: true } },
  ]);
  // The first member is Irina. The right to remove members, which Oskar has by now, does not reach
  // the leader.
  expect(() => world.parties.exclude(oskar, party.members[0] as never)).toThrow("not the leader");

  // A leader with other members cannot simply leave; the party has to be handed over first.
  expect(await phone.call("party.leave", {})).toMatchObject({ error: 1 });
  await phone.call("party.member.set.master", { memberId });
  await phone.call("party.leave", {});
  // Irina is gone from the members and also from the list of those who stand.
  expect(party).toMatchObject({ leader: oskar, members: [{ player: oskar }], list: [] });
});

it("gives the treasury back to the leader when the party ends", async () => {
  const { phone, irina, party } = await found();
  const { zg } = irina.purse;
  await phone.call("party.treasure.donate", { partyId: party.id, amount: "30.00", currency: "zg" });
  await phone.call("party.level.up", { partyId: party.id });
  // Of the 30 given, the new level costs 10, so 20 stay in the treasury.
  expect([party.places, party.purse.zg, irina.purse.zg]).toEqual([50, 20, zg - 30]);
  await phone.call("party.disband", {});
  // The remaining 20 come back, and only the 10 for the level are gone.
  expect(irina.purse.zg).toBe(zg - 10);
  expect((await phone.call("party.list", {})).memberOfParty).toBeUndefined();
});

it("takes no money of those who have left", async () => {
  const { phone, irina, party } = await found();
  const oskar = irina.world.townsperson("Oskar");
  // An open party takes Oskar in at once, without a request that somebody must accept.
  party.isOpen = true;
  irina.world.parties.askToJoin(oskar, party);
  // Irina has to give up the lead before she can leave.
  party.leader = oskar;
  await phone.call("party.leave", {});
  const { zg } = irina.purse;
  // The gift names a party that lives on under Oskar. Its refusal must leave both purses as they
  // were.
  const gift = { partyId: party.id, amount: "30.00", currency: "zg" };
  expect(await phone.call("party.treasure.donate", gift)).toMatchObject({ error: 1 });
  expect([party.purse.zg, irina.purse.zg]).toEqual([0, zg]);
});

it("tells its members that it has ended", async () => {
  const { phone, irina, party } = await found();
  party.isOpen = true;
  // With Oskar as leader Irina is a plain member, one of those who have to be told.
  party.leader = irina.world.townsperson("Oskar");
  irina.world.parties.askToJoin(party.leader, party);
  // Reads what the earlier steps brought, so that the end of the party is the only event left.
  irina.news.read("politics");
  irina.world.parties.disband(party.leader);
  const { events } = await phone.call("groupFeed", { group: "politics" });
  expect(events).toMatchObject([{ event: "Your party was closed" }]);
});

it("keeps the order of those who stand, and takes no other people", async () => {
  const { phone, irina, party } = await found();
  const oskar = irina.world.townsperson("Oskar");
  party.isOpen = true;
  irina.world.parties.askToJoin(oskar, party);
  party.nominate(irina, oskar, true);
  await phone.call("party.parliament.reorder", { ids: [oskar.id, irina.id] });
  expect(party.list).toEqual([oskar, irina]);
  // The length is right, but Oskar comes twice and Irina is missing, so it is not the same set of
  // people.
  const reply = await phone.call("party.parliament.reorder", { ids: [oskar.id, oskar.id] });
  expect(reply).toMatchObject({ error: 1 });
});

it("leaves a party to the others when its leader moves away", async () => {
  const { phone, irina, party } = await found();
  const oskar = irina.world.townsperson("Oskar");
  party.isOpen = true;
  irina.world.parties.askToJoin(oskar, party);
  // The party stays in the old city, so flying away ends Irina's membership and the lead falls to
  // Oskar, the one member left.
  await phone.call("airport.flyToCity", { cityId: irina.world.cities.lindholm.id });
  expect(party.leader).toBe(oskar);
  expect(irina.world.parties.of(irina)).toBeUndefined();
});

it("has a rating of its members alone", async () => {
  const { phone, irina, party } = await found();
  const oskar = irina.world.townsperson("Oskar");
  party.isOpen = true;
  irina.world.parties.askToJoin(oskar, party);
  const options = { timeFilter: 0, usersFilter: 1, cityFilter: 0 };
  const ratings = await phone.call("ratings.player", options);
  expect(ratings.party).toBe(true);
  // Sorted by name, because their order in the rating does not matter here.
  expect(ratings.all[1]?.map(({ external_id: name }) => name).toSorted()).toEqual([
    "Irina",
    "Oskar",
  ]);
});

it("keeps only the file name of its logo", async () => {
  const { phone, party } = await found();
  const change = (logo: string) => phone.call("party.update", { ...looks, auto: "0", logo });
  // Backslashes separate folders as well: only the last part, longpoll, stays.
  await change("..\\..\\longpoll");
  expect(party.looks.logo).toBe("longpoll");
  // Here the last part is "..", which must not pass for a file name.
  expect(await change("../..")).toMatchObject({ error: 1 });
});
