/*
 * Connects WebSocket clients with the chat room. An upgrade to `/ws` becomes a connection whose
 * frames count for nothing until one of them signs a player in; from then on a visit in the room
 * carries news to the client, and its requests are answered by the room. The visit ends when the
 * socket closes or signs in again.
 */
import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import { type RawData, type WebSocket, WebSocketServer } from "ws";
import type { ChatNews, ChatRequest, Person } from "../../client/scripts/chat/frames";
import type { Player } from "../world/player";
import type { World } from "../world/world";
import type { ChatRoom, Visit } from "./room";

const longestText = 1000;

/** Has the right to ban others from the chat. */
const keeper = "Irina";

const policyViolation = 1008;

/** Its fields are plain values; whatever else somebody sends there counts for nothing. */
function requestIn(frame: RawData): Partial<ChatRequest> {
  // The reviver gets the frame itself under an empty key, so only what is nested in it is dropped:
  // `{"type":"login","login":{"a":1}}` becomes `{"type":"login"}`. Lists and null count as objects
  // here too.
  const plain = (key: string, value: unknown) =>
    key && typeof value === "object" ? undefined : value;
  try {
    // A frame that says just `null` is valid JSON, but has no fields to read.
    return JSON.parse(String(frame), plain) ?? {};
  } catch {
    return {};
  }
}

/** By name and password, or by the token that the game has given the player for the chat. */
function playerBehind(world: World, login: unknown, password: unknown): Player | undefined {
  const player =
    password === undefined
      ? world.players.find(({ token }) => token === login)
      : world.playerNamed(String(login));
  // Whoever is found by token needs no further proof. For an unknown name the left side is
  // undefined and the password is not, so they differ.
  const isRight = password === undefined || player?.password === password;
  return isRight && !player?.isBanned ? player : undefined;
}

const asPerson = ({ id, name, avatar }: Player): Person => ({ id, username: name, avatar });

/** Lets players into the chat room through sockets. */
export class ChatSocket {
  readonly #world: World;
  readonly #room: ChatRoom;
  readonly #server = new WebSocketServer({ noServer: true, maxPayload: 16 * 1024 });

  constructor(world: World, room: ChatRoom) {
    this.#world = world;
    this.#room = room;
  }

  /** Takes a socket over, or leaves it to others. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): boolean {
    // The address must match exactly; with a query behind it, it is left to others.
    if (request.url !== "/ws") return false;
    this.#server.handleUpgrade(request, socket, head, (client) => this.#welcome(client));
    return true;
  }

  #welcome(client: WebSocket): void {
    let visitor: { readonly player: Player; readonly visit: Visit } | undefined;
    const leave = () => visitor && this.#room.leave(visitor.visit);

    client.on("close", leave);
    // A frame that breaks the rules closes its own connection only.
    client.on("error", () => {});
    client.on("message", (frame) => {
      const request = requestIn(frame);
      if (request.type !== "login") {
        if (visitor) this.#answer(request, visitor.player, visitor.visit);
        return;
      }
      // A second login on the same socket would otherwise leave the former visit in the room, and
      // the client would hear everything twice.
      leave();
      const player = playerBehind(this.#world, request.login, request.password);
      if (!player) return client.close(policyViolation);
      // The room calls this apart from its visit, so it must not depend on `this`.
      const hear = (news: ChatNews) => client.send(JSON.stringify(news));
      visitor = { player, visit: { person: asPerson(player), hear } };
      this.#room.enter(visitor.visit);
    });
  }

  #answer(request: Partial<ChatRequest>, player: Player, visit: Visit): void {
    const { person, hear } = visit;
    const room = this.#room;
    const ban_time = room.banOf(person);
    const is_admin = player.name === keeper;

    switch (request.type) {
      case "history":
        room.tellHistory(visit);
        break;
      case "users":
        hear({ type: "users", users: room.people });
        break;
      case "info": {
        const ban = ban_time ? { is_banned: true, banned_until: ban_time } : { is_banned: false };
        hear({ type: "info", id: person.id, username: person.username, is_admin, ...ban });
        break;
      }
      case "message":
        // The room drops the words of banned people silently, so they are told here, and the
        // message doesn't count among the player's deeds.
        if (ban_time) hear({ type: "banned", ban_time });
        else {
          room.say(person, String(request.text).slice(0, longestText));
          player.did({ chatted: 1 });
        }
        break;
      case "ban": {
        // Only somebody who is in the room can be banned. Ids are numbers here and text in the
        // request, hence the `String`.
        const target = room.people.find(({ id }) => String(id) === request.userId);
        if (is_admin && target) room.ban(target, Number(request.banSeconds), person);
      }
    }
  }
}
