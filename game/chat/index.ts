import type { World } from "../world/world";
import { answerLetters } from "./pen-pals";
import { ChatRoom } from "./room";
import { SmallTalk } from "./small-talk";
import { ChatSocket } from "./socket";

/** A room for players and townspeople, behind a socket. */
export function openChat(world: World): ChatSocket {
  const room = new ChatRoom(world.now);
  new SmallTalk(room);
  answerLetters(world);
  return new ChatSocket(world, room);
}
