/*
 * Sets up the chat for a world: one room shared by small talk and the socket, with the townspeople
 * kept online and answering private letters.
 */
import type { World } from "../world/world";
import { answerLetters } from "./pen-pals";
import { ChatRoom } from "./room";
import { SmallTalk } from "./small-talk";
import { ChatSocket } from "./socket";
import { townspeople } from "./townspeople";

/** A room for players and townspeople, behind a socket. */
export function openChat(world: World): ChatSocket {
  const room = new ChatRoom(world.now);
  new SmallTalk(room);
  // Each id in townspeople must belong to a player of this world, whose online state is set here.
  for (const { id } of townspeople) world.player(id).alwaysOnline = true;
  answerLetters(world);
  return new ChatSocket(world, room);
}
