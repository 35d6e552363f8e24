import { Events } from "../platform/events";
import { log } from "../platform/log";
import { chatAddress } from "./address";
import { Connection } from "./connection";
import type { ChatNews, ChatRequest } from "./frames";
import {
  emptyRoom,
  hear,
  isBanned,
  isNewsOutside,
  isOwn,
  type Room,
  remindOfBan,
  show,
} from "./room";

/** What the chat needs from the game around it. */
export interface ChatHost {
  /** The player's name and password; whoever signs in by a token has none. */
  savedSignIn(): { readonly login: string; readonly password: string } | undefined;
  /** Asks the game server for a key to the chat, where the player needs one besides or instead. */
  keyToChat(): Promise<string | undefined>;
}

interface ChatEvents {
  changed: undefined;
  /** The headers of the screens have something new to tell, or nothing any more. */
  badge: undefined;
}

const maxLength = 1000;
const hour = 3600;

/** One player in the chat, from signing in to signing out. */
export class Chat extends Events<ChatEvents> {
  room = emptyRoom;
  /** Absent until the first attempt to connect has ended. */
  isConnected: boolean | undefined;
  /** What was sent and has not come back from the room yet. */
  unheard: readonly string[] = [];
  #returned: readonly string[] = [];
  readonly #host: ChatHost;
  readonly #connection = new Connection(chatAddress());

  constructor(host: ChatHost) {
    super();
    this.#host = host;
    this.#connection.on("opened", () => this.#enter());
    this.#connection.on("closed", () => {
      this.#giveBack();
      this.#tellConnection(false);
    });
    this.#connection.on("heard", (frame) => this.#hear(frame));
  }

  connect(): void {
    this.#giveBack();
    this.#connection.open();
  }

  leave(): void {
    this.#connection.close();
  }

  /** What has been said while nobody looked comes from the server. */
  open(): void {
    this.showMessages();
    void this.#catchUp();
  }

  close(): void {
    this.#change(show(this.room, "nothing"));
  }

  showMessages(): void {
    this.#change(show(this.room, "messages"));
  }

  showPeople(): void {
    this.#change(show(this.room, "people"));
    this.#send({ type: "users" });
  }

  /** False when the text could not be sent, and stays with the player. */
  say(text: string): boolean {
    this.showMessages();
    if (!text) return false;
    if (isBanned(this.room)) {
      this.#change(remindOfBan(this.room));
      // It may have ended meanwhile.
      this.#send({ type: "info" });
      return false;
    }
    const sent = text.length > maxLength ? text.slice(0, maxLength - 1) : text;
    if (!this.#send({ type: "message", text: sent })) return false;
    this.unheard = [...this.unheard, sent];
    return true;
  }

  /** Keeps what the player was still writing when the window closed. */
  keep(text: string): void {
    if (text) this.#returned = [...this.#returned, text];
  }

  /** Gives what never reached the room, once, for the player to send again. */
  takeBack(): string {
    const text = this.#returned.join("\n");
    this.#returned = [];
    return text;
  }

  #giveBack(): void {
    // What the player was still writing comes last.
    this.#returned = [...this.unheard, ...this.#returned];
    this.unheard = [];
  }

  ban(userId: number): void {
    this.#send({ type: "ban", userId: String(userId), banSeconds: hour });
  }

  #enter(): void {
    this.#tellConnection(true);
    const signIn = this.#host.savedSignIn();
    if (signIn) {
      this.#send({ ...signIn, type: "login" });
      this.#send({ type: "info" });
    }
    if (this.room.shown !== "nothing") void this.#catchUp();
  }

  async #catchUp(): Promise<void> {
    const key = await this.#host.keyToChat();
    if (key) this.#send({ type: "login", login: key });
    this.#send({ type: "history" });
    this.#send({ type: "info" });
  }

  #send(request: ChatRequest): boolean {
    return this.#connection.send(request);
  }

  #tellConnection(isConnected: boolean): void {
    this.isConnected = isConnected;
    this.trigger("changed");
  }

  #hear(frame: string): void {
    let { room } = this;
    try {
      const news: ChatNews = JSON.parse(frame);
      room = hear(room, news);
      if (news.type === "message" && isOwn(news)) this.#hearOwn(news.text);
      if (news.type === "banned") this.#giveBack();
    } catch (error) {
      log.warn(`Not a valid JSON: ${frame}`, error);
    }
    this.#change(room);
  }

  #hearOwn(text: string): void {
    const at = this.unheard.findIndex((sent) => sent.trim() === String(text).trim());
    this.unheard = this.unheard.filter((_, index) => index !== at);
  }

  #change(room: Room): void {
    const before = isNewsOutside(this.room);
    this.room = room;
    this.trigger("changed");
    if (isNewsOutside(room) !== before) this.trigger("badge");
  }
}
