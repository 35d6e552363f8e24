/*
 * Follows city bills from proposal to law through the requests that a mayor's phone sends. Before
 * each test Irina's town is brought to a known state: older proposals are decided, income tax is
 * 10 and there are two deputies. Townspeople vote and comment by themselves as the clock goes on,
 * so the tests add time where they wait for them.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";

let town: Town;
beforeEach(async () => {
  town = await openTown("Irina");
  // What the townspeople have proposed by themselves is decided by now.
  town.clock.time += 6 * 60_000;
  // Asked before the tax is set: should one of the older proposals still change a law, the 10
  // below has the last word.
  await bills();
  const { city, world } = town.irina;
  city.laws.incomeTax = 10;
  city.government.deputies = ["Greta", "Oskar"].map((name) => world.townsperson(name));
});

/**
 * This billId is the id of the law to change, not of a bill. The bill that comes of it gets its
 * own id, which the votes and comments use.
 */
const incomeTax = { billId: 1, description: "New streets" };

const bills = async () => (await town.phone.call("cityHall.bills", {})).bills;

/** The votes of the mayor and of townspeople, until the bill's state has changed. */
async function vote(
  pointer: "cityHall.voteForInitiative" | "cityHall.voteForBill",
  billId: number,
) {
  // The first vote counts and the same player's second is refused. The minute after that lets the
  // townspeople have their say.
  expect(await town.phone.call(pointer, { billId })).toEqual({});
  expect(await town.phone.call(pointer, { billId })).toMatchObject({ error: 1 });
  town.clock.time += 60_000;
}

it("changes a law once the city has voted for it twice", async () => {
  const { phone, irina } = town;
  expect(await phone.call("cityHall.newBill", { ...incomeTax, amount: "15" })).not.toHaveProperty(
    "error",
  );
  const [bill] = (await bills()).initiative;
  // Proposing is not voting: the author can still vote on the bill.
  expect(bill).toMatchObject({ value: 15, measure: "%", user_name: "Irina", check_vote: false });
  const id = bill?.id ?? 0;
  await vote("cityHall.voteForInitiative", id);
  // The second round starts from nothing. Votes for the initiative aren't carried over, and the
  // law still stands at 10 until this round is won too.
  expect((await bills()).active).toMatchObject([{ id, check_vote: false, positive_votes: 0 }]);
  expect(irina.city.laws.incomeTax).toBe(10);
  await vote("cityHall.voteForBill", id);
  expect((await bills()).archive[0]).toMatchObject({ id, state: "accepted", positive_votes: 2 });
  expect(irina.city.laws.incomeTax).toBe(15);
});

it("names laws in the language of whoever reads about them", async () => {
  // The language is changed before the bill is read, and the law's name follows the reader. The
  // space at the end of the expected name is part of what the client gets.
  town.irina.locale = "fr";
  await town.phone.call("cityHall.newBill", { ...incomeTax, amount: "15" });
  const [bill] = (await bills()).initiative;
  expect(bill?.description).toBe("Taxe sur le revenu ");
});

// Irina doesn't vote here. Three minutes later the bill is in the archive, declined with one vote
// against it.
it("needs the mayor's vote where the others disagree", async () => {
  await town.phone.call("cityHall.newBill", { ...incomeTax, amount: "15" });
  town.clock.time += 3 * 60_000;
  expect((await bills()).archive[0]).toMatchObject({ state: "declined", negative_votes: 1 });
});

// Income tax is 10 at the start, so 10 would change nothing, and 51 is just too much. The last row
// has a good amount but a law id of 0, which belongs to no law.
it.each([
  ["no number", { amount: "much" }],
  ["more than a city may take", { amount: "51" }],
  ["what is law already", { amount: "10" }],
  ["nothing in particular", { amount: "15", billId: 0 }],
])("proposes no bill for %s", async (_, change) => {
  const { initiative } = await bills();
  const reply = await town.phone.call("cityHall.newBill", { ...incomeTax, ...change });
  expect(reply).toMatchObject({ error: 1 });
  // An error alone would not show that nothing was stored, so the list is compared with the one
  // from before.
  expect((await bills()).initiative).toEqual(initiative);
});

// Opens a town of its own, because the one made before each test has already let the proposals of
// townspeople run out. After two minutes one must still be open to comments.
it("gives citizens time to talk about what townspeople propose", async () => {
  const { clock, phone } = await openTown("Anna");
  clock.time += 2 * 60_000;
  const { initiative } = (await phone.call("cityHall.bills", {})).bills;
  const comment = { billId: initiative[0]?.id ?? 0, body: "Why?" };
  expect(await phone.call("cityHall.initiative.addComment", comment)).toEqual({});
});

it("lets citizens talk about a bill, and change only what is theirs", async () => {
  const { phone, clock } = town;
  await phone.call("cityHall.newBill", { ...incomeTax, amount: "15" });
  const billId = (await bills()).initiative[0]?.id ?? 0;
  const discussion = () => phone.call("cityHall.initiative", { billId });
  await phone.call("cityHall.initiative.addComment", { billId, body: "Who is for it?" });
  // Five seconds are enough for a townsperson to answer, which gives the discussion a comment that
  // isn't Irina's.
  clock.time += 5_000;
  const [own, answer] = (await discussion()).BillComment;
  expect([own?.body, answer?.User.city]).toEqual(["Who is for it?", "Greystone"]);
  const change = (commentId = 0) =>
    phone.call("cityHall.comment.update", { billId, commentId, body: "Vote!" });
  expect(await change(own?.id)).toEqual({});
  // Irina may reword her own comment, but not the answer, whose text is checked again at the end.
  expect(await change(answer?.id)).toMatchObject({ error: 1 });
  await phone.call("cityHall.initiative.update", { billId, amount: "12", description: "" });
  expect(await discussion()).toMatchObject({
    Bill: { value: 12, short_description: "" },
    BillComment: [{ body: "Vote!" }, { body: answer?.body }],
  });
});
