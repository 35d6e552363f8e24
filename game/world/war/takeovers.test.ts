import { expect, it } from "vitest";
import { World } from "../world";
import { sendClones } from "./clones";
import { presets } from "./tactics";
import type { Takeover } from "./takeover";

/** A city attacks another one, and nobody comes to fight unless a test lets them. */
function openWar() {
  const clock = { time: Date.UTC(2024, 4, 14, 12) };
  const world = new World(() => clock.time);
  world.luck = () => 0.99;
  const wait = (seconds: number) => {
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
  expect([district.holder, takeover.rounds.length]).toEqual([assailant, 5]);
  const next = world.takeovers.districts.find(({ holder }) => holder === defender);
  if (!next) throw new Error("The city has lost everything");
  expect(() => world.takeovers.declare({ district: next, assailant })).toThrow("so soon");
});

it("leaves the district to its city when nobody has won it by the last round", () => {
  const { wait, takeover } = openWar();
  wait(60 + 8 * 80);
  expect(takeover.outcome?.winner).toBe("defenders");
  expect(takeover.district.holder).toBe(takeover.defender);
});
