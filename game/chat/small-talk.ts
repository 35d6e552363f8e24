import type { ChatNews } from "../../client/scripts/chat/frames";
import type { ChatRoom } from "./room";
import { conversations, type Townsperson, townspeople } from "./townspeople";

const second = 1000;

/** How long somebody takes to read what was said and to type an answer. */
const typingTime = (text: string) => 2 * second + 60 * text.length;

const pauseBetweenConversations = () => (20 + 40 * Math.random()) * second;

/** Draws at random; nothing comes again before everything else has had its turn. */
class Deck<Card> {
  readonly #all: readonly Card[];
  #left: Card[] = [];

  constructor(all: readonly Card[]) {
    this.#all = all;
  }

  draw(): Card | undefined {
    if (this.#left.length === 0) this.#left = [...this.#all];
    return this.#left.splice(Math.floor(Math.random() * this.#left.length), 1)[0];
  }
}

/** Keeps the townspeople talking, among themselves and with players. */
export class SmallTalk {
  readonly #room: ChatRoom;
  readonly #conversations = new Deck(conversations);
  readonly #answers = new Map<readonly string[], Deck<string>>();
  /** Others leave the answer to whoever is typing one. */
  #isAnswering = false;

  constructor(room: ChatRoom) {
    this.#room = room;
    for (const person of townspeople)
      room.enter({ person, hear: (news) => this.#hear(person, news) });
    for (const [name, text] of this.#conversations.draw() ?? []) this.#say(name, text);
    this.#converse();
  }

  /** Nobody talks to an empty room: players are to find what other players have said. */
  #converse(): void {
    let delay = pauseBetweenConversations();
    const hasPlayers = this.#room.people.length > townspeople.length;
    for (const [name, text] of (hasPlayers && this.#conversations.draw()) || []) {
      delay += typingTime(text);
      setTimeout(() => this.#say(name, text), delay).unref();
    }
    setTimeout(() => this.#converse(), delay).unref();
  }

  /** A person who is named always finds an answer, others when they know about the matter. */
  #hear(person: Townsperson, news: ChatNews): void {
    if (news.type !== "message" || townspeople.some(({ id }) => id === news.from.id)) return;
    const { text } = news;
    const isNamed = person.calledBy.test(text);
    if (!isNamed && townspeople.some(({ calledBy }) => calledBy.test(text))) return;
    const topic = person.topics.find(({ about }) => about.test(text));
    if (topic) this.#answer(person, topic.says);
    else if (isNamed) this.#answer(person, person.smallTalk);
  }

  #answer({ username }: Townsperson, lines: readonly string[]): void {
    if (this.#isAnswering) return;
    const deck = this.#answers.get(lines) ?? new Deck(lines);
    this.#answers.set(lines, deck);
    const text = deck.draw() ?? "";
    this.#isAnswering = true;
    setTimeout(() => {
      this.#isAnswering = false;
      this.#say(username, text);
    }, typingTime(text)).unref();
  }

  #say(name: string, text: string): void {
    const person = townspeople.find(({ username }) => username === name);
    if (person) this.#room.say(person, text);
  }
}
