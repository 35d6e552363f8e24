/*
 * Plays whole wars in a real World whose clock the tests move by hand. `openWar` picks a war
 * already under way and returns helpers to pass time and send clones. The waits follow the timing
 * of Takeover: 60 seconds until the first round, then 75 for gathering and 4 for each post fought
 * over, or 4 if there is none.
 */
import { expect, it, vi } from "vitest";
import { fighterOf } from "../combat/fighter";
import { World } from "../world";
import { sendClones, sendPartisans } from "./clones";
import { presets } from "./tactics";
import type { Takeover } from "./takeover";

/** A city attacks another one, and nobody comes to fight unless a test lets them. */
function openWar() {
  const clock = { time: Date.UTC(2024, 4, 14, 12) };
  const world = new World(() => clock.time);
  world.luck = () => 0.99;
  const wait = (seconds: number) => {
    // Goes second by second because callbacks schedule the next step from the current time; one
    // big jump would make later rounds start late.
    for (let second = 0; second < seconds; second += 1) {
      clock.time += 1000;
      world.calendar.catchUp();
    }
  };
  const [takeover] = world.takeovers.underWay;
  if (!takeover) throw new Error("There is peace");
  /** Lets somebody take part in every fight of the next round. */
  const fight = (name: string) => {
    const player = world.townsperson(name);
    for (const post of takeover.front) {
      player.energy.change(100);
      sendClones(player, { takeover, post, count: 1, tactics: presets[0].tactics });
    }
  };
  return { world, wait, takeover, fight };
}

/**
 * One letter per post: "a" for assailants, "d" for defenders, "-" for a post that is fought for.
 */
const holders = ({ posts }: Takeover) => posts.map(({ holder = "-" }) => holder[0]).join("");

it("moves the front until the district changes hands, where only the attackers come", () => {
  const { world, wait, takeover, fight } = openWar();
  const { district, assailant, defender } = takeover;
  expect([holders(takeover), takeover.round]).toEqual(["aaaaaa---ddddddddd", undefined]);
  wait(60);
  while (!takeover.outcome) {
    fight("Greta");
    wait(120);
  }
  expect(takeover.outcome.winner).toBe("assailants");
  // Four rounds with clones and an empty one. Counted from the first round, the fourth lasts from
  // second 265 to 344, between the calls at 240 and 360, so nobody is sent to it.
  expect([district.holder, takeover.rounds.length]).toEqual([assailant, 5]);
  const next = world.takeovers.districts.find(({ holder }) => holder === defender);
  if (!next) throw new Error("The city has lost everything");
  const attack = { district: next, assailant };
  expect(() => world.takeovers.declare(attack)).toThrow("less than an hour");
  const uprising = {
    id: 1,
    alive: 1,
    sent: 0,
    fighter: fighterOf(world.townsperson("Greta")),
    end() {},
  };
  expect(world.takeovers.declare({ ...attack, uprising }).defender).toBe(defender);
});

it("leaves the district to its city when nobody has won it by the last round", () => {
  const { wait, takeover } = openWar();
  // A round without clones takes 75 + 4 = 79 seconds, so eight fit into 8 * 80. The defenders then
  // win by 9 posts to 6.
  wait(60 + 8 * 80);
  expect(takeover.outcome?.winner).toBe("defenders");
  expect(takeover.district.holder).toBe(takeover.defender);
});

it("takes partisans from the uprising as long as there are some, and counts who has fallen", () => {
  const { world, wait } = openWar();
  const [district] = world.takeovers.districts.filter(({ city, holder }) => city !== holder);
  if (!district) throw new Error("No district is lost");
  const { city: assailant } = district;
  const { mayor } = assailant.government;
  if (!mayor) throw new Error("Nobody leads the city");
  const weak = { ...fighterOf(mayor), health: 1, dodge: 0 };
  const uprising = { id: 7, alive: 5, sent: 0, fighter: weak, end: vi.fn() };
  const takeover = world.takeovers.declare({ district, assailant, uprising });
  // Until the first round opens, `openRound` refuses every squad.
  wait(60);
  const [post] = takeover.front;
  if (!post) throw new Error("Nothing is fought for");
  const { tactics } = presets[0];
  const send = (count: number) => sendPartisans(mayor, { takeover, post, count, tactics });
  send(3);
  // Three of the five are already at the post, which leaves two.
  expect(() => send(3)).toThrow("not that many");
  const owner = world.townsperson("Old Piet");
  takeover.send({ side: "defenders", post, count: 4, tactics, owner, fighter: fighterOf(owner) });
  wait(100);
  // All three fall, 5 - 3 = 2, and `sent` is back at 0 for the next round.
  expect([uprising.alive, uprising.sent]).toEqual([2, 0]);
  wait(8 * 100);
  expect(uprising.end).toHaveBeenCalledOnce();
});
