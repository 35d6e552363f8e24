import type { Answers } from "./answer";
import { finishedQuests } from "./quests";

/** What the side menu loads besides the player. */
export const menu: Answers = {
  "user.menu.planks": () => ({ planks: [] }),

  "user.notification_badges": (_, player) => ({ completedQuests: finishedQuests(player) }),

  "events.election.silent": (_, { city: { election } }) => ({
    active: election ? 1 : 0,
    mayor: election ? 1 : 0,
    mayor_election_status: { status: election ?? "result" },
    parliament: 0,
    parliament_election_status: { status: "result" },
  }),

  "events.bb.silent": () => ({ active: 0 }),
  "events.ot.silent": () => ({ active: 0 }),
  "military.at.areas": () => [],
  "military.at.areasArchive": () => ({ areas: [] }),
  "party.list": () => ({}),
};
