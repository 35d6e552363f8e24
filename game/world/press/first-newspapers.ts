import type { Player } from "../player";
import type { World } from "../world";
import { type Article, articles, newspapers } from "./articles";
import type { Post } from "./newspaper";

const minute = 60_000;
const hour = 60 * minute;

/** What is on its way when the game starts: one comes at a time. */
const toCome = 4;

const isOfficial = (owner: string) => owner === "Old Piet";

/** Others like it, the more the better it is placed among the articles. */
function praise(
  { likes, readers, newspaper }: Post,
  townspeople: readonly Player[],
  count: number,
) {
  const others = townspeople.filter((one) => one !== newspaper.owner);
  for (const reader of others.slice(0, count)) likes.add(reader);
  for (const reader of others) readers.add(reader);
}

export function print(world: World, article: Article, time = world.now()): void {
  const { by, said = [], translation, ...texts } = article;
  const { press, townspeople } = world;
  const post = press.publish(world.townsperson(by), texts, {
    time,
    ...(translation && { translation }),
  });
  praise(post, townspeople, 1 + ((texts.title.length * 7) % (townspeople.length - 2)));
  for (const [index, [name, text]] of said.entries())
    press.comments.say(world.townsperson(name), post, text, time + (index + 1) * 9 * minute);
}

/** The newspapers of townspeople, with what they have written; gives what they write next. */
export function foundNewspapers(world: World): readonly Article[] {
  const { now, press, townspeople } = world;
  for (const [owner, name] of Object.entries(newspapers)) {
    const newspaper = press.found(world.townsperson(owner), name, isOfficial(owner));
    const readers = townspeople.filter((one, index) => one.name !== owner && index % 3 > 0);
    for (const reader of readers) newspaper.subscribers.add(reader);
  }
  const past = articles.slice(toCome);
  for (const [index, article] of past.entries())
    print(world, article, now() - 2 * hour - index * 5 * hour);
  return articles.slice(0, toCome);
}
