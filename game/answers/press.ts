/*
 * Serves the newspapers: feeds, single posts, comments, subscriptions, gifts and the writing of
 * articles. Reading answers take posts from the world's press and shape them for the client, most
 * feeds through one shared page builder. Whether a post is new to a player hangs on its set of
 * readers, which opening the post adds to and the unread counts look at. Changes are handed to the
 * press together with the player asking, and the article's text is turned into markup only when it
 * is sent.
 */
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import type { Comment } from "../world/discussion";
import type { Player } from "../world/player";
import type { Post, Texts } from "../world/press/newspaper";
import { donationTax, isSubscribed, openingPrice } from "../world/press/press";
import { Refusal } from "../world/refusal";
import { type Answers, inSeconds, money, text, told, whole } from "./answer";
import { pageOf } from "./page";

const postsPerPage = 10;

/**
 * Cuts the year off a German short date: "31.12.99, 23:59" is split at the comma, the first five
 * characters of the day are kept, and "31.12, 23:59" comes out. With no time zone given, the
 * server's own applies.
 */
const dateAndTime = (time: number) => {
  const [day = "", clock = ""] = new Date(time)
    .toLocaleString("de", { dateStyle: "short", timeStyle: "short" })
    .split(", ");
  return `${day.slice(0, 5)}, ${clock}`;
};

/**
 * The ampersand must be replaced first. Done later, it would hit the entities just made, and "<"
 * would end up as "&amp;lt;" instead of "&lt;". All of this has to happen before markupOf adds its
 * tags, or those would be escaped as well.
 */
const escaped = (words: string) =>
  words
    .replaceAll("&", "&amp;")
    .replaceAll("<", "&lt;")
    .replaceAll(">", "&gt;")
    .replaceAll('"', "&quot;");

/** Each line is a paragraph, and addresses are links. */
const markupOf = (body: string) =>
  escaped(body)
    .split(/\n+/)
    .map((line) => `<p>${line.replace(/https?:\/\/[^\s&]+/g, '<a href="$&">$&</a>')}</p>`)
    .join("");

/**
 * Takes the player first and the post second, so that listed(player) can be handed to map. The
 * player is needed only to reach the world's comments, which are kept apart from the posts.
 */
const listed = (player: Player) => (post: Post) => {
  const { id, newspaper, texts, time, likes } = post;
  return {
    Newspaper: { slug: newspaper.slug, name: newspaper.name },
    NewspaperPost: {
      id,
      title: texts.title,
      created: inSeconds(time),
      likes: likes.size,
      newspaper_post_comment_count: player.world.press.comments.on(post).length,
    },
  };
};

/**
 * Players enter readers by opening a post with news.post; seeing its title in a feed doesn't
 * count.
 */
const unread = (player: Player, posts: readonly Post[]) =>
  posts.filter(({ readers }) => !readers.has(player)).length;

/**
 * Only the posts are cut to a page. Both unread counts go over the full lists of subscriptions and
 * recommendations, so they are the same on each page and in each feed.
 */
function feedPage(player: Player, posts: readonly Post[], page: Received | undefined) {
  const { press } = player.world;
  const { items, nextPage } = pageOf(posts, page, postsPerPage);
  return {
    newspaperPosts: items.map(listed(player)),
    paging: { NewspaperPost: { nextPage } },
    currentLevel: player.level,
    has_newspaper: press.newspaperOf(player) !== undefined,
    unread_subscriptions_count: unread(player, press.subscribedBy(player)),
    unread_recomendations_count: unread(player, press.recommendedTo(player)),
  };
}

/** What the side menu tells of the newspapers. */
export function latestPosts(player: Player) {
  const posts = player.world.press.subscribedBy(player);
  // Takes the first unread post in the order subscribedBy gives. Once all are read there is none,
  // and latestPost is left out of the reply.
  const latest = posts.find(({ readers }) => !readers.has(player));
  return {
    postsCount: unread(player, posts),
    ...(latest && {
      latestPost: {
        Newspaper: { name: latest.newspaper.name },
        NewspaperPost: { title: latest.texts.title },
      },
    }),
  };
}

/**
 * Picks out exactly three fields, so whatever else the client sent with an article goes no
 * further. A field may be missing from what was sent, and text has to cope with that.
 */
const textsIn = (sent: Readonly<Partial<Record<keyof Texts, Received>>>): Texts => ({
  title: text(sent.title),
  body: text(sent.body),
  tags: text(sent.tags),
});

/**
 * Name, avatar and city are read from the author now, not from when the comment was written, so an
 * old comment shows the city its author lives in today.
 */
const commentFor = ({ id, author, text: body, time }: Comment<Post>) => ({
  id,
  user_id: author.id,
  body,
  censored: false,
  updated_string: dateAndTime(time),
  User: { avatar: author.avatar, username: author.name, city: author.city.name },
});

/**
 * The first three feeds differ only in the list they start from; feedPage does the rest.
 */
export const press: Answers = {
  "news.userSubscriptions": ({ page }, player) =>
    feedPage(player, player.world.press.subscribedBy(player), page),
  "news.latest": ({ page }, player) => feedPage(player, player.world.press.posts, page),
  "news.recommendations": ({ page }, player) =>
    feedPage(player, player.world.press.recommendedTo(player), page),

  "news.userNewspaper"({ page }, player) {
    const { press } = player.world;
    const own = press.newspaperOf(player);
    const newspaper = own && {
      name: own.name,
      newspaper_subscription_count: own.subscribers.size,
    };
    // A player without a newspaper gets an ordinary but empty feed, and the newspaper field is
    // left out of it.
    const posts = own ? press.postsOf(own) : [];
    return { ...feedPage(player, posts, page), ...(newspaper && { newspaper }) };
  },

  "news.newspaper"({ newspaperSlug }, player) {
    const { press } = player.world;
    // The client opens a newspaper by its slug but subscribes by its number; press.newspaper takes
    // either, told apart by text here and whole there.
    const newspaper = press.newspaper(text(newspaperSlug));
    const { id, name, slug, subscribers, isOfficial, owner } = newspaper;
    return {
      newspaper: {
        id,
        name,
        slug,
        newspaper_subscription_count: subscribers.size,
        admin_paper: isOfficial,
      },
      ...(isSubscribed(player, newspaper) && { user_subscribed: id }),
      owner: owner === player,
      newspaperPosts: press.postsOf(newspaper).map((post) => ({
        NewspaperPost: {
          ...listed(player)(post).NewspaperPost,
          comments_number: press.comments.on(post).length,
          unreaded: post.readers.has(player) ? 1 : 0,
        },
      })),
    };
  },

  "news.subscribe"({ newspaperId }, player) {
    // Subscribers form a set, so subscribing twice still counts once.
    player.world.press.newspaper(whole(newspaperId)).subscribers.add(player);
    return {};
  },
  "news.unsubscribe"({ subscriptionId }, player) {
    // subscriptionId is the newspaper's own id: news.newspaper sends that id as user_subscribed,
    // and the client hands it back here. There is no separate record of a subscription.
    player.world.press.newspaper(whole(subscriptionId)).subscribers.delete(player);
    return {};
  },

  "news.post"({ postId }, player) {
    const { press } = player.world;
    const post = press.post(whole(postId));
    const { newspaper, texts, likes, time } = post;
    const { owner } = newspaper;
    const comments = press.comments.on(post);
    // Opening a post is what marks it as read. It comes after the lookup, so a post that can't be
    // found marks nothing, and a second opening changes nothing.
    post.readers.add(player);
    return {
      Newspaper: {
        name: newspaper.name,
        slug: newspaper.slug,
        user_id: owner.id,
        User: { id: owner.id, username: owner.name },
      },
      NewspaperPost: {
        ...texts,
        parsed_body: markupOf(texts.body),
        created_string: dateAndTime(time),
        likes: likes.size,
        newspaper_post_comment_count: comments.length,
      },
      NewspaperPostComment: comments.map(commentFor),
      user_likes: likes.has(player),
      userId: player.id,
      currentLevel: player.level,
      donate_tax: donationTax,
    };
  },

  "news.post.translate"({ postId }, { world }) {
    // Translations are stored with the post, not made on request, so a post without one is
    // refused.
    const { translation } = world.press.post(whole(postId));
    if (!translation) throw new Refusal(said("Nobody has translated this yet"));
    return { title: translation.title, body: markupOf(translation.body) };
  },

  "news.add_like"({ postId }, player) {
    // A set again: liking a post twice leaves the number of likes as it was.
    player.world.press.post(whole(postId)).likes.add(player);
    return {};
  },

  "news.postSearch"({ title }, player) {
    const { press } = player.world;
    const wanted = text(title).toLowerCase();
    // Finds the words anywhere in the title, whatever their case: "war" matches "After the War".
    // At most 20 posts are sent, with no further pages.
    const found = press.posts.filter(({ texts }) => texts.title.toLowerCase().includes(wanted));
    return {
      newspaperPosts: found.slice(0, 20).map((post) => ({
        ...listed(player)(post),
        NewspaperPostComment: press.comments.on(post).map(({ id }) => ({ id })),
      })),
    };
  },

  "news.addComment"({ postId, body }, player) {
    const { press } = player.world;
    press.comments.say(player, press.post(whole(postId)), text(body));
    return {};
  },
  "news.comment.edit": ({ commentId }, player) => ({
    comment: {
      NewspaperPostComment: {
        body: player.world.press.comments.ownOf(player, whole(commentId)).text,
      },
    },
  }),
  "news.comment.update"({ commentId, body }, player) {
    // The player goes along with the comment's id, because only the press knows whose comment it
    // is.
    player.world.press.comments.change(player, whole(commentId), text(body));
    return told(said("Changes took place"));
  },
  "news.comment.delete"({ commentId }, player) {
    player.world.press.comments.delete(player, whole(commentId));
    return told(said("NEWSPAPERS_COMMENT_DELETED"));
  },

  "news.donate"({ user_id, zgold, zdollar }, player) {
    const { press } = player.world;
    const owner = player.world.player(whole(user_id));
    const gifts = [
      { currency: "zg", amount: money(zgold) },
      { currency: "zd", amount: money(zdollar) },
    ] as const;
    // Both gifts are checked before either is given. With 5 zg and 10 zd in the purse, a gift of 3
    // zg and 20 zd is refused as a whole; checking inside the loop below would already have sent
    // the 3 zg.
    if (!gifts.every((gift) => player.purse.has(gift)))
      throw new Refusal(said("NOT_ENOUGHT_MONEY"));
    for (const gift of gifts) press.donate(player, owner, gift);
    return told(said("NEWSPAPER_DONATE_SUCCESS"));
  },

  "news.getOpenPrice": () => ({ open_newspaper: { dadizuro: openingPrice } }),
  "news.openNewspaper"({ newspaperName }, player) {
    // Spaces around the name are cut here and on renaming, so the press sees names in one form.
    player.world.press.open(player, text(newspaperName).trim());
    return {};
  },
  "news.editNewspaper"({ name }, player) {
    player.world.press.rename(player, text(name).trim());
    return {};
  },
  "news.deleteNewspaper"(_, player) {
    player.world.press.close(player);
    return {};
  },

  "news.createArticle"(texts, player) {
    player.world.press.publish(player, textsIn(texts));
    return {};
  },
  "news.editArticle"({ postId, ...texts }, player) {
    // postId is taken out first, as it says which article to change and isn't part of its text.
    player.world.press.change(player, whole(postId), textsIn(texts));
    return {};
  },
  "user.blocks": () => ({ UserBlocks: {} }),
};
