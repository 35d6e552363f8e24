/*
 * Gives a player the link with which to invite others, and the list of those who came by it. The
 * code is the player's id as text, which registration looks up to set `invitedBy`; the list is
 * filtered by that same field.
 */
import { type Answers, inSeconds } from "./answer";

/**
 * Only the first network of a player decides `provider`; no network or an unknown one gives 0.
 * Whoever is online counts as updated now, the others when last seen.
 */
export const referrals: Answers = {
  "user.get_referrals_share_data": (_, { id }) => ({
    code: String(id),
    share: {
      url: `https://api.morvanta.example/join/${id}`,
      title: "Morvanta",
      description: "A city of work, trade and politics. Come and live in it with me!",
      image: "https://api.morvanta.example/img/login/newcomers.png",
    },
  }),

  "user.get_referrals": (_, player) => ({
    users: player.world.players
      .filter(({ invitedBy }) => invitedBy === player)
      .map(({ id, name, avatar, level, networks, mailbox, lastSeen }) => ({
        id,
        username: name,
        avatar,
        level,
        provider: sources[[...networks.keys()][0] ?? ""] ?? 0,
        online: mailbox.isRead,
        updated: inSeconds(mailbox.isRead ? player.world.now() : lastSeen),
      })),
  }),
};

/** The numbers of the social networks through which players come. */
const sources: Readonly<Record<string, number>> = { vk: 1, fb: 2, google: 3 };
