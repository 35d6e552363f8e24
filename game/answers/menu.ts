/*
 * Answers what fills the side menu: the counts on its badges and the state of both elections in
 * the player's city. The figures are gathered from the player and the world at the moment of the
 * request.
 */
import type { Answers } from "./answer";
import { latestPosts } from "./press";
import { finishedQuests } from "./quests";

/** What the side menu loads besides the player. */
export const menu: Answers = {
  "user.menu.planks": () => ({ planks: [] }),

  "user.notification_badges": (_, player) => ({
    completedQuests: finishedQuests(player),
    feedCount: player.news.unread,
    messagesCount: player.world.letters.unreadOf(player),
    friendshipRequestsCount: player.world.friendships.requestsTo(player).length,
    ...latestPosts(player),
  }),

  "events.election.silent"(_, { city, world }) {
    // The mayor's election may be undefined, and its status then reads "result"; the parliament's
    // is expected to exist.
    const { mayor, parliament } = world.elections.in(city);
    return {
      active: true,
      mayor: mayor !== undefined,
      mayor_election_status: { status: mayor?.step ?? "result" },
      parliament: true,
      parliament_election_status: { status: parliament.step },
    };
  },
};
