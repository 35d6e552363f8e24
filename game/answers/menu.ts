import type { Answers } from "./answer";
import { finishedQuests } from "./quests";

/** What the side menu loads besides the player. */
export const menu: Answers = {
  "user.menu.planks": () => ({ planks: [] }),

  "user.notification_badges": (_, player) => ({
    completedQuests: finishedQuests(player),
    feedCount: player.news.unread,
    messagesCount: player.world.letters.unreadOf(player),
    friendshipRequestsCount: player.world.friendships.requestsTo(player).length,
  }),

  "events.election.silent": (_, { city: { election } }) => ({
    active: election !== undefined,
    mayor: election !== undefined,
    mayor_election_status: { status: election ?? "result" },
    parliament: false,
    parliament_election_status: { status: "result" },
  }),

  "military.at.areas": () => [],
  "military.at.areasArchive": () => ({ areas: [] }),
  "party.list": () => ({}),
};
