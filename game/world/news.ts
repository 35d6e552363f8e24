import type { Said } from "../words/said";
import type { Player } from "./player";

/** What the feed tells of, by the words of the game server, each with its group and subgroup. */
const topics = {
  city_mayor_elections_ended: ["politics", "city"],
  city_parliamentary_elections_ended: ["politics", "parliament"],
  party_user_joined: ["politics", "parties"],
  party_user_left: ["politics", "parties"],
  party_user_donated: ["politics", "parties"],
  sold_goods: ["economics", "trade-center"],
  city_corporation_stock_sold: ["economics", "stocks"],
  personal_get_job_in_company: ["economics", "work"],
  company_hired_user: ["economics", "companies"],
  company_fired_user: ["economics", "companies"],
  company_not_enough_resources: ["economics", "companies"],
  corporation_dividends_payed: ["economics", "corporations"],
  corporation_solution_voting_started: ["economics", "corporations"],
  corporation_solution_voting_ended: ["economics", "corporations"],
  city_bill_added: ["politics", "city"],
  city_bill_approved: ["politics", "city"],
  city_bill_rejected: ["politics", "city"],
  personal_became_friends: ["communication", "friends"],
  newspaper_subscription: ["communication", "news"],
  newspaper_global: ["communication", "news"],
  area_takeover: ["war", "military-base"],
  level_up: ["personal", "progress"],
  personal_suggestion_commented: ["personal", "suggestions"],
  quest_completed: ["personal", "quests"],
} as const satisfies Record<string, readonly [group: string, subgroup: string]>;

export type Topic = keyof typeof topics;

interface Item {
  readonly topic: Topic;
  readonly text: Said;
  /** The article that it is about. */
  readonly postId: number | undefined;
  /** In milliseconds since 1970. */
  readonly time: number;
}

/** How many items of each group are kept. */
const remembered = 100;

/** Bills come by the dozen, and must not push out what has been sold. */
function withLatest(item: Item, items: readonly Item[]): readonly Item[] {
  const isOfGroup = ({ topic }: Item) => topics[topic][0] === topics[item.topic][0];
  const [oldest] = items.filter(isOfGroup).slice(remembered - 1);
  return [item, ...items.filter((one) => one !== oldest)];
}

/** What has happened to a player and to what is theirs; the client shows it as the feed. */
export class News {
  readonly #player: Player;
  /** The latest first. */
  #items: readonly Item[] = [];
  #unread: readonly Item[] = [];

  constructor(player: Player) {
    this.#player = player;
  }

  get unread(): number {
    return this.#unread.length;
  }

  /** `player.news.tell("level_up", said("YOU_LEVELED_UP_TO_{{level}}", { level }))` */
  tell(topic: Topic, text: Said, postId?: number): void {
    const { world } = this.#player;
    const item = { topic, text, postId, time: world.now() };
    this.#items = withLatest(item, this.#items);
    this.#unread = withLatest(item, this.#unread);
    this.#tellCount();
  }

  /** How many items of each group the player has not seen. */
  get unreadByGroup(): Readonly<Record<string, number>> {
    const counts: Record<string, number> = {};
    for (const { topic } of this.#unread)
      counts[topics[topic][0]] = (counts[topics[topic][0]] ?? 0) + 1;
    return counts;
  }

  /** Shows a group, or one of its subgroups; the player has seen it then. */
  read(group: string, subgroup = ""): readonly Item[] {
    const isShown = ({ topic }: Item) =>
      topics[topic][0] === group && (!subgroup || topics[topic][1] === subgroup);
    this.#unread = this.#unread.filter((item) => !isShown(item));
    return this.#items.filter(isShown);
  }

  #tellCount(): void {
    const data = { body: { value: this.unread } };
    this.#player.notify({ type: "User.Feed.newMessageCount.update", data });
  }
}
