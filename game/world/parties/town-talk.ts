import { isOpenAt } from "../features";
import type { World } from "../world";
import type { Party } from "./party";

const every = 40_000;
/** A leader can't read more requests at a time. */
const mostRequests = 3;

/**
 * What the townspeople do for parties by themselves: those who are in none ask players whether they
 * may join, leaders answer players, and members give money now and then.
 */
export function talkPolitics(world: World): void {
  world.calendar.every(every, () => {
    for (const party of world.parties.all) {
      if (world.townspeople.includes(party.leader)) answerPlayers(world, party);
      else draw(world, party);
      collect(world, party);
    }
  });
}

function draw({ oneOf, parties, townspeople }: World, party: Party): void {
  if (party.isFull || party.applicants.length >= mostRequests) return;
  const undecided = townspeople.filter(
    (one) =>
      one.city === party.city &&
      isOpenAt(one.level, "UserJoinParty") &&
      !parties.of(one) &&
      !party.applicants.some(({ player }) => player === one),
  );
  const person = oneOf(undecided);
  if (person) parties.askToJoin(person, party);
}

/** They let everybody in who has got that far. */
function answerPlayers({ parties }: World, { leader, applicants }: Party): void {
  for (const { id } of applicants) parties.decide(leader, id, true);
}

function collect({ luck, oneOf, townspeople }: World, party: Party): void {
  const givers = party.members
    .map(({ player }) => player)
    .filter((one) => townspeople.includes(one));
  const giver = luck() < 0.2 ? oneOf(givers) : undefined;
  const price = { currency: "zd", amount: 5 * (giver?.level ?? 0) } as const;
  if (giver?.purse.has(price)) party.donate(giver, price);
}
