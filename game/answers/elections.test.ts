/*
 * Runs city elections through the client's requests, moving the clock to get from one stage to the
 * next. For mayors, voting is open four minutes after the start and the result is there after
 * seven; the parliament test needs three minutes to its result. Where votes must be predictable,
 * the tests replace the world's luck.
 */
import { expect, it } from "vitest";
import { openTown } from "../test-device";

const minute = 60_000;

/** Irina stands for mayor in Lindholm; she hasn't led a city there before. */
async function stand() {
  const town = await openTown("Irina");
  const { irina, phone } = town;
  // Moving the player directly changes which city's elections the requests refer to, as these go
  // by player.city.
  irina.city = irina.world.cities.lindholm;
  expect((await phone.call("cityHall.mayorElection.info", {})).status).toBe("participate");
  await phone.call("cityHall.mayorElectionAddCandidate", {});
  return town;
}

it("makes whoever has the most votes mayor, and friends vote for friends", async () => {
  const { clock, phone, irina } = await stand();
  const { friendships, townspeople } = irina.world;
  // Constant luck favours no candidate, so what tips the vote is that all townspeople are made
  // friends of Irina first.
  irina.world.luck = () => 0.5;
  for (const one of townspeople) {
    friendships.ask(one, irina);
    friendships.accept(irina, one);
  }
  clock.time += 4 * minute;
  const { candidates } = await phone.call("cityHall.mayorElection.candidates", {});
  const own = candidates.find(({ User }) => User.username === "Irina");
  await phone.call("cityHall.mayorElection.vote", { candidateId: own?.Election.id ?? 0 });
  // A second vote is refused even though the first one was valid; each player has one vote per
  // election.
  const again = { candidateId: candidates[0]?.Election.id ?? 0 };
  expect(await phone.call("cityHall.mayorElection.vote", again)).toMatchObject({ error: 1 });
  clock.time += 3 * minute;
  const { winner } = await phone.call("cityHall.mayorElection.candidates", {});
  expect(winner?.User.username).toBe("Irina");
  expect(irina.city.government.mayor).toBe(irina);
  expect((await phone.call("user.status", {})).userStatus).toBe("MAYOR");
});

it("tells candidates how many votes the winner has had", async () => {
  const { clock, phone } = await stand();
  clock.time += 7 * minute;
  const { winner } = await phone.call("cityHall.mayorElection.candidates", {});
  const { events } = await phone.call("groupFeed", { group: "politics" });
  // The news is compared with the winner and the votes from the candidates reply, so both must
  // come from the same count.
  const news = events.find(({ type_str }) => type_str === "city_mayor_elections_ended");
  expect(news?.event).toContain(`: ${winner?.User.username} ${winner?.Election.votes}, `);
});

it.each([
  { likes: "the same", isEnough: false },
  { likes: "another", isEnough: true },
])("holds another election where each voter likes $likes candidate: $isEnough", async (given) => {
  const { clock, phone, irina } = await stand();
  const election = irina.world.elections.in(irina.city).mayor;
  clock.time += 4 * minute;
  await phone.call("cityHall.mayorElection.vote", { candidateId: irina.id });
  // The number of candidates is needed to tell from a running count of luck calls which voter and
  // which candidate a call is for.
  const count = election?.candidates.length ?? 1;
  let turn = -1;
  // Expects one call per candidate for each voter in turn. With 3 candidates, turn 4 is voter 1
  // looking at candidate 1. If isEnough, voter 1 gets 0.9 there and 0.1 elsewhere, so tastes
  // differ; otherwise 0.9 always goes to candidate 0 and all agree.
  irina.world.luck = () => {
    turn += 1;
    const voter = Math.floor(turn / count);
    return turn % count === (given.isEnough ? voter % count : 0) ? 0.9 : 0.1;
  };
  expect(await phone.call("cityHall.government", {})).toMatchObject({ voted_mayor_earlier: false });
  // Jumps straight to the result without the clock. From here on the player can ask for another
  // election.
  election?.begin("result");
  expect(await phone.call("cityHall.government", {})).toMatchObject({
    voted_mayor_earlier: true,
    you_mayor_voted: false,
  });
  await phone.call("cityHall.snapElection.vote", { type: "mayor" });
  // One request by the player is enough if the voters disagree about the candidates. A new
  // election then also clears the marks of having voted, which stay set if the result stands.
  expect(election?.step).toBe(given.isEnough ? "participate" : "result");
  expect(await phone.call("cityHall.government", {})).toMatchObject({
    voted_mayor_earlier: !given.isEnough,
    you_mayor_voted: !given.isEnough,
  });
});

it("seats the parties by their votes, each in the order of its list", async () => {
  const { clock, phone, irina } = await openTown("Irina");
  irina.city = irina.world.cities.lindholm;
  const { parliament } = irina.world.elections.in(irina.city);
  const [party] = parliament.candidates;
  await phone.call("parliament.election.vote", { partyId: party?.id ?? 0 });
  clock.time += 3 * minute;
  const result = await phone.call("parliament.election.result", { direction: "asc" });
  const votes = result.parliament.map((one) => one.CityParliamentaryParty.votes);
  // Sorting a copy must change nothing, which proves the ascending order asked for.
  expect(votes).toEqual(votes.toSorted((one, other) => one - other));
  const { deputies } = irina.city.government;
  // Keeps the loop below from passing on an almost empty parliament.
  expect(deputies.length).toBeGreaterThan(2);
  // The filter keeps the order of the deputies, so a party with two seats must have exactly the
  // first two of its list, in that order.
  for (const { candidate } of parliament.passed) {
    const seated = deputies.filter((one) => candidate.list.includes(one));
    expect(seated).toEqual(candidate.list.slice(0, seated.length));
  }
});
