/*
 * Answers requests about letters between players. The letters themselves are kept by the world;
 * here ids become players and letters become replies seen from the side of whoever asks.
 */
import { said } from "../words/said";
import type { Player } from "../world/player";
import { type Answers, inSeconds, text, told, whole } from "./answer";
import { pageOf } from "./page";

export const letters: Answers = {
  // One entry for each partner with the latest letter. Whether it was sent or received is told by
  // comparing its author with the asking player.
  messages: (_, player) => ({
    totalNewMessageCount: player.world.letters.unreadOf(player),
    messages: player.world.letters.latestOf(player).map(([other, letter]) => ({
      Receiver: asReceiver(other),
      0: {
        last_message_body: letter.text,
        last_message_timestamp: inSeconds(letter.time),
        last_message_status: letter.from === player ? "sent" : "received",
        last_message_isNew: !letter.isRead,
        userOnline: other.isOnline,
      },
    })),
    user: { User: { avatar: player.avatar } },
  }),

  "messages.fromUser"({ userId, page }, player) {
    const { world } = player;
    const other = world.player(whole(userId));
    const { items, nextPage } = pageOf(world.letters.between(player, other), page);
    // Called on every request for a page, so looking at a conversation is enough to have its
    // letters read.
    world.letters.read(player, other);
    return {
      receiver: { User: { username: other.name } },
      paging: { Message: { nextPage, prevPage: whole(page) > 1 } },
      messages: items.map(({ from, text: body, time }) => ({
        User: { ...asReceiver(from), isOnline: from.isOnline },
        Body: { body, created: inSeconds(time) },
      })),
    };
  },

  "messages.send"({ userId, message }, player) {
    // The order of the players matters: the writer comes first, then the one written to.
    player.world.letters.write(player, player.world.player(whole(userId)), text(message));
    return {};
  },

  "messages.hideDialog"({ userId }, player) {
    player.world.letters.hide(player, player.world.player(whole(userId)));
    return told(said("MESSAGES_HIDDEN"));
  },

  "messages.deleteDialog"({ userId }, player) {
    player.world.letters.burn(player, player.world.player(whole(userId)));
    return told(said("MESSAGES_DELETED"));
  },
};

/**
 * Receiver stands for either side of a conversation, the asking player included.
 */
const asReceiver = ({ id, name, avatar }: Player) => ({
  id,
  username: name,
  avatar,
  has_profile: true,
});
