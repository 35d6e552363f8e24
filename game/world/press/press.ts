/*
 * Holds the newspapers and their posts, and checks what players do with them. Whoever writes,
 * renames or closes is matched to a newspaper by ownership, and refusals are thrown before the
 * lists change. Posts stay sorted by time, so the views for readers are filters over a single
 * list. Each new post goes to onPublished, a single slot that letPressLive fills, while comments
 * run through their own Discussion.
 */
import { sharesOf } from "../../../client/scripts/models/donation";
import { said } from "../../words/said";
import { Discussion } from "../discussion";
import { demandLevel } from "../features";
import { nameFrom } from "../names";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";
import type { Newspaper, Post, Texts } from "./newspaper";

export const openingPrice = 5_000;

/** What is taken from donations, in percent. */
export const donationTax = { city_tax: 10, comission: 5 };

/** The fewest letters that a newspaper's name has. */
const shortestName = 3;

function demandTexts({ title, body }: Texts): void {
  if (!title.trim()) throw new Refusal(said("The title can't be blank"));
  if (title.length > 100)
    throw new Refusal(said("A title has at most {count} letters", { count: 100 }));
  if (body.length < 52) throw new Refusal(said("Article may not be shorter than 52 characters"));
}

/** The newspapers of all cities, what they write, and who reads it. */
export class Press {
  /** Hears of each new article. */
  onPublished: (post: Post) => void = () => {};
  readonly comments: Discussion<Post>;

  readonly #world: World;
  #newspapers: readonly Newspaper[] = [];
  /** The latest first. */
  #posts: readonly Post[] = [];
  /**
   * Newspapers and posts draw from the same counter, and closing a newspaper doesn't turn it back,
   * so no number is given twice.
   */
  #lastId = 0;

  constructor(world: World) {
    this.#world = world;
    this.comments = new Discussion(world);
  }

  get posts(): readonly Post[] {
    return this.#posts;
  }

  postsOf(newspaper: Newspaper): readonly Post[] {
    return this.#posts.filter((post) => post.newspaper === newspaper);
  }

  post(id: number): Post {
    const post = this.#posts.find((one) => one.id === id);
    if (!post) throw new Refusal(said("NEWSPAPERS_ARTICLE_DELETED"));
    return post;
  }

  newspaperOf(player: Player): Newspaper | undefined {
    return this.#newspapers.find(({ owner }) => owner === player);
  }

  /**
   * Takes an id as a number or a slug as a string. The comparison is strict: 7 finds the newspaper
   * with id 7, "7" doesn't, and "newspaper-7" does.
   */
  newspaper(name: string | number): Newspaper {
    const newspaper = this.#newspapers.find(({ id, slug }) => id === name || slug === name);
    if (!newspaper) throw new Refusal(said("Newspaper has been deleted"));
    return newspaper;
  }

  /** What the player reads, as far as it was written. */
  subscribedBy(player: Player): readonly Post[] {
    return this.#posts.filter(({ newspaper }) => isSubscribed(player, newspaper));
  }

  /** What others like best. */
  recommendedTo(player: Player): readonly Post[] {
    return this.#posts
      .filter(({ newspaper, likes }) => newspaper.owner !== player && likes.size >= 5)
      .toSorted((one, other) => other.likes.size - one.likes.size);
  }

  found(owner: Player, typed: string, isOfficial = false): Newspaper {
    const name = nameFrom(typed, shortestName);
    if (this.newspaperOf(owner)) throw new Refusal(said("NEWSPAPERS_ALREADY_HAVE"));
    if (this.#newspapers.some((one) => one.name.toLowerCase() === name.toLowerCase()))
      throw new Refusal(said("NEWSPAPERS_BUSY_NEWSPAPERSNAME_ERROR"));
    this.#lastId += 1;
    const id = this.#lastId;
    const newspaper = { id, slug: `newspaper-${id}`, name, owner, isOfficial };
    this.#newspapers = [...this.#newspapers, { ...newspaper, subscribers: new Set() }];
    // Looks up the stored object, because the one built above is only copied into the list and has
    // no subscribers.
    return this.newspaper(id);
  }

  /** Costs money, and takes some experience. */
  open(owner: Player, name: string): void {
    demandLevel(owner.level, "NewspaperCreate");
    const price = { currency: "zd", amount: openingPrice } as const;
    if (!owner.purse.has(price)) throw new Refusal(said("NOT_ENOUGHT_MONEY"));
    // Comes after the look into the purse and before the payment, so that a bad or taken name, or
    // a second newspaper, is refused without costing anything.
    this.found(owner, name);
    owner.pay(price);
  }

  rename(owner: Player, name: string): void {
    this.#ownOf(owner).name = nameFrom(name, shortestName);
  }

  close(owner: Player): void {
    const newspaper = this.#ownOf(owner);
    this.#newspapers = this.#newspapers.filter((one) => one !== newspaper);
    this.#posts = this.#posts.filter((post) => post.newspaper !== newspaper);
  }

  publish(
    author: Player,
    texts: Texts,
    past: Partial<Pick<Post, "time" | "translation">> = {},
  ): Post {
    demandTexts(texts);
    this.#lastId += 1;
    // An author without a newspaper is refused while this object is built, before it joins the
    // list. As past is spread last, a time given there replaces the present one, which is how the
    // first articles are dated back.
    const post = {
      id: this.#lastId,
      newspaper: this.#ownOf(author),
      texts,
      time: this.#world.now(),
      likes: new Set<Player>(),
      readers: new Set([author]),
      ...past,
    };
    // A post dated back moves down to its place. The sort is stable, so among posts of the same
    // time the new one stays in front.
    this.#posts = [post, ...this.#posts].toSorted((one, other) => other.time - one.time);
    this.onPublished(post);
    return post;
  }

  change(author: Player, id: number, texts: Texts): void {
    const post = this.post(id);
    if (post.newspaper.owner !== author) throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
    // Checked before the texts are replaced, so a refused change leaves the post as it was.
    demandTexts(texts);
    post.texts = texts;
  }

  /** Money for the owner of a newspaper, of which the city and the game take their parts. */
  donate(giver: Player, owner: Player, { currency, amount }: Price): void {
    if (amount === 0) return;
    if (giver === owner) throw new Refusal("Your left hand pays your right one");
    const parts = sharesOf(String(amount), donationTax);
    // Asks for the whole amount before the first of three payments, so that the city isn't paid
    // from a purse that can't cover the rest.
    if (!giver.purse.has({ currency, amount })) throw new Refusal(said("NOT_ENOUGHT_MONEY"));
    giver.purse.pay(giver.city.purse, { currency, amount: parts.city });
    giver.purse.pay(this.#world.bank, { currency, amount: parts.commission });
    // Taken as what remains and not as a percentage, so the three parts add up to the amount
    // however the shares are rounded. If the shares of 100 are 10 and 5, the owner gets 85.
    const rest = amount - parts.city - parts.commission;
    giver.purse.pay(owner.purse, { currency, amount: rest });
  }

  #ownOf(owner: Player): Newspaper {
    const newspaper = this.newspaperOf(owner);
    if (!newspaper) throw new Refusal(said("NEWSPAPERS_HAVE_NOT_NEWSPAPER"));
    return newspaper;
  }
}

export const isSubscribed = (player: Player, { isOfficial, subscribers }: Newspaper): boolean =>
  isOfficial || subscribers.has(player);
