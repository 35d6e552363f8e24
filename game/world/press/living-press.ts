/*
 * Keeps the press moving once the game runs. A timer prints the articles left over from the
 * founding and then, when the press has been silent, a report on the market. Two listeners on the
 * press react to what is published and said: they tell the news to those concerned, and let
 * townspeople read, like, pay for and answer what players write. These reactions are put on the
 * calendar with a delay instead of happening at once.
 */
import { said } from "../../words/said";
import type { Comment } from "../discussion";
import type { Player } from "../player";
import type { World } from "../world";
import { type Article, answers, remarks } from "./articles";
import { foundNewspapers, print } from "./first-newspapers";
import type { Post } from "./newspaper";
import { isSubscribed, type Press } from "./press";

const second = 1000;
const minute = 60 * second;
const writeEvery = 5 * minute;

/** Where nobody has written for so long, the market makes the news. */
const silence = 60 * minute;

/** What there is to write about on any day. */
function marketReport(world: World): Article | undefined {
  const [lot] = world.itemMarket.lots.onOffer.toSorted(
    (one, other) => one.price.amount - other.price.amount,
  );
  const [latest] = world.press.posts;
  // A post from 40 minutes ago still holds the report back, one from 60 minutes ago doesn't.
  // Without a lot on offer there is nothing to report.
  if (!lot || (latest && world.now() - latest.time < silence)) return undefined;
  const { type, seller, price } = lot;
  const unit = price.currency === "zd" ? "dAdizuro" : "zGold";
  const clock = new Date(world.now()).toISOString().slice(11, 16);
  // The cut at 60 keeps the title within the 100 characters that publish allows: 17 up to the
  // name, 60 for it and 5 for " for " leave 18 for the price.
  return {
    by: "Rosa",
    title: `Market at ${clock}: ${type.name.slice(0, 60)} for ${price.amount}`,
    body: `The cheapest thing on the market right now is ${type.name}, for ${price.amount} ${unit} a piece.\n${seller.name} sells it in ${seller.city.name}. By the time you have read this, it may be gone.`,
    tags: "market,prices",
  };
}

/** Lets townspeople write, and read what players write. */
export function letPressLive(world: World): void {
  const { calendar, now, oneOf, press, townspeople } = world;
  // Runs before the listeners below are set, so the past articles and their comments bring no news
  // and no reactions.
  let next = foundNewspapers(world);
  calendar.every(writeEvery, () => {
    const article = next.at(-1) ?? marketReport(world);
    next = next.slice(0, -1);
    if (article) print(world, article);
  });

  const soon = (action: () => void, after = 0) =>
    calendar.at(now() + after + (5 + 10 * world.luck()) * second, action);
  const isPlayed = (player: Player) => !townspeople.includes(player);

  press.onPublished = (post) => {
    const { newspaper, texts } = post;
    for (const reader of world.players)
      if (!newspaper.isOfficial && isSubscribed(reader, newspaper))
        reader.news.tell(
          "newspaper_subscription",
          said("IN_NEWSPAPER_{{newspaper}}_NEW_ARTICLE_{{article}}", {
            newspaper: newspaper.name,
            article: texts.title,
          }),
          post.id,
        );
    if (!isPlayed(newspaper.owner)) return;
    // The eight come one after another: the reader at index 3 waits 36 seconds plus the delay that
    // soon adds.
    for (const [index, reader] of townspeople.slice(0, 8).entries())
      soon(() => enjoy(press, post, reader), index * 12 * second);
    soon(() => {
      const reader = oneOf(townspeople);
      if (reader) press.comments.say(reader, post, oneOf(remarks) ?? "");
    });
  };

  press.comments.onSaid = ({ author, subject: post }: Comment<Post>) => {
    const { owner } = post.newspaper;
    if (author !== owner)
      owner.news.tell(
        "newspaper_global",
        said("{user} says something of your article", { user: author.name }),
        post.id,
      );
    // Answers are comments as well and come through here again. Without this stop, townspeople
    // would answer each other without end.
    if (!isPlayed(author)) return;
    const answering = isPlayed(owner) ? oneOf(townspeople) : owner;
    soon(() => answering && press.comments.say(answering, post, oneOf(answers) ?? ""));
  };
}

/** Some of those who like an article subscribe, and some leave a little money. */
function enjoy(press: Press, post: Post, reader: Player): void {
  const { newspaper, likes, readers } = post;
  const { luck } = reader.world;
  readers.add(reader);
  if (luck() < 0.8) likes.add(reader);
  if (luck() < 0.5) newspaper.subscribers.add(reader);
  const gift = { currency: "zd", amount: 5 + Math.floor(luck() * 20) } as const;
  if (luck() < 0.4 && reader.purse.has(gift)) press.donate(reader, newspaper.owner, gift);
}
