import type { ChatNews, NewsOf, Person, PersonInRoom } from "../../client/scripts/chat/frames";
import type { Clock } from "../world/calendar";

export interface Visit {
  readonly person: Person;
  /** Hears what is said in the room. */
  hear(news: ChatNews): void;
}

/** A message before it is addressed to those who get it, or a notice. */
type Entry = Omit<NewsOf<"message">, "to"> | NewsOf<"service">;

const remembered = 50;

/** The one room where everybody talks. */
export class ChatRoom {
  readonly #now: Clock;
  readonly #visits = new Set<Visit>();
  readonly #bans = new Map<Person["id"], number>();
  #history: readonly Entry[] = [];
  #latestId: number;

  constructor(now: Clock) {
    this.#now = now;
    // Clients that were here before a restart still know the former messages by their ids.
    this.#latestId = now();
  }

  enter(visit: Visit): void {
    this.#visits.add(visit);
  }

  leave(visit: Visit): void {
    this.#visits.delete(visit);
  }

  /** Each of them once, however many windows they look through. */
  get people(): readonly PersonInRoom[] {
    const people = new Map([...this.#visits].map(({ person }) => [person.id, person]));
    return [...people.values()].map((person) => ({
      ...person,
      is_banned: this.banOf(person) !== undefined,
    }));
  }

  /** When the person's ban ends; none for those who may speak. */
  banOf({ id }: Person): number | undefined {
    const end = this.#bans.get(id) ?? 0;
    return end > this.#now() ? end : undefined;
  }

  /** Nobody hears those who are banned. */
  say(from: Person, text: string): void {
    if (this.banOf(from)) return;
    const message = this.#remember({ type: "message", id: this.#nextId(), from, text });
    for (const visit of this.#visits) tell(visit, message);
  }

  ban({ id, username }: Person, seconds: number, operator: Person): void {
    const ban_time = this.#now() + 1000 * seconds;
    this.#bans.set(id, ban_time);
    const notice = this.#remember({
      type: "service",
      subtype: "ban",
      id: this.#nextId(),
      user_id: id,
      username,
      ban_time,
      operator_name: operator.username,
    });
    for (const visit of this.#visits)
      if (visit.person.id === id) visit.hear({ type: "banned", ban_time });
      else tell(visit, notice);
  }

  tellHistory(visit: Visit): void {
    for (const entry of this.#history) tell(visit, entry);
  }

  #nextId(): number {
    this.#latestId += 1;
    return this.#latestId;
  }

  #remember(entry: Entry): Entry {
    this.#history = [...this.#history, entry].slice(-remembered);
    return entry;
  }
}

function tell({ person, hear }: Visit, entry: Entry): void {
  hear(entry.type === "message" ? { ...entry, to: { id: person.id } } : entry);
}
