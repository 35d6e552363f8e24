/*
 * Describes the newspaper requests: feeds, single articles, unread counters, comments,
 * subscriptions and the changes a player makes to a newspaper. Rows that read say how long a reply
 * stays valid, and rows that write name the reads they make outdated. The two sides have to be
 * kept in step: a new read that shows posts, likes or comments needs a place in the invalidate
 * lists of the writes that affect it. A row without a method counts as GET in match.ts, and its
 * slots and form fields become the option names.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * The import sits inside a function, so the reply module is no static dependency of this table and
 * is loaded when that function is called. The rows pick a reader from it by name, and several
 * feeds share "feedPage".
 */
const replies = lazy(() => import("./replies/news"));

/**
 * Spread into the invalidate lists of changes that can show in several feeds, such as a like or a
 * renamed newspaper. It leaves out news.newspaper, news.post and news.all_in_one_request, so a
 * change that touches those has to name them itself, as news.editArticle does for the first two. A
 * feed added here reaches the rows that spread the list, but not news.createArticle, which names
 * its two feeds by hand.
 */
const lists = [
  "news.userNewspaper",
  "news.userSubscriptions",
  "news.allNews",
  "news.recommendations",
  "news.latest",
] as const;

/**
 * Editing and updating a comment share one address, and just the method separates them: GET
 * fetches the comment, POST stores it. Reading news.post is a GET too, yet it invalidates the
 * unread counters, one of which may otherwise be kept for 300 seconds. Subscribing takes a
 * newspaperId but unsubscribing a subscriptionId, so the two ids can't be swapped. In match.ts a
 * path slot stops at a slash and is decoded afterwards: a search for "a/b" has to be sent as a%2Fb
 * to come back as that title.
 */
export const news = {
  "news.userSubscriptions": {
    url: "/newspaper_posts/subscriptions/page:{page}.json",
    required: ["page"],
    reply: replies("feedPage"),
  },
  "news.latest": {
    url: "/newspaper_posts/latest/page:{page}.json",
    required: ["page"],
    cacheValidityInMs: 30_000,
    reply: replies("feedPage"),
  },
  "news.allNews": { url: "/newspaper_posts/all.json", cacheValidityInMs: 30_000 },
  "news.recommendations": {
    url: "/newspaper_posts/all_recommendations/page:{page}.json",
    required: ["page"],
    cacheValidityInMs: 30_000,
    reply: replies("feedPage"),
  },
  "news.all_in_one_request": {
    url: "/newspaper_posts/all_in_one_request.json",
    cacheValidityInMs: 30_000,
  },
  "news.newspaper": {
    url: "/newspaper_posts/index/{newspaperSlug}.json",
    cacheValidityInMs: 30_000,
    reply: replies("newspaper"),
  },
  "news.post": {
    url: "/newspaper_posts/view_post/{postId}.json",
    cache: false,
    invalidate: [
      "news.unreadPosts",
      "news.unreadFamousPosts",
      "news.unreadPostsMenu",
      "news.allNews",
      "news.recommendations",
      "news.newspaper",
      "news.userSubscriptions",
      "news.latestUnreadPost",
      "news.all_in_one_request",
    ],
    reply: replies("article"),
  },
  "news.post.translate": {
    url: "/newspaper_posts/translate_post/{postId}.json",
    reply: replies("translation"),
  },
  "news.unreadPostsMenu": { url: "/newspaper_posts/unread_count.json", cacheValidityInMs: 300_000 },
  "news.unreadPosts": { url: "/newspaper_posts/unread_subscription_count.json", cache: false },
  "news.unreadFamousPosts": { url: "/newspaper_posts/unread_famous_count.json", cache: false },
  "news.latestPost": { url: "/newspapers/latest_subscriptions_post.json", cache: false },
  "news.latestUnreadPost": {
    url: "/newspapers/latest_unread_post.json",
    cacheValidityInMs: 300_000,
  },
  "news.userNewspaper": {
    url: "/newspapers/mynewspaper/page:{page}.json",
    required: ["page"],
    reply: replies("feedPage"),
  },
  "news.getOpenPrice": {
    url: "/newspapers/get_open_price.json",
    cacheValidityInMs: 300_000,
    reply: replies("openPrice"),
  },
  "news.openNewspaper": {
    url: "/newspapers/create_newspaper.json",
    method: "POST",
    data: { "data[Newspaper][name]": "newspaperName" },
    required: ["newspaperName"],
    invalidate: [...lists],
    after: { header: "quiet" },
  },
  "news.createArticle": {
    url: "/newspaper_posts/create_post.json",
    method: "POST",
    data: {
      "data[NewspaperPost][title]": "title",
      "data[NewspaperPost][short_body]": "shortBody",
      "data[NewspaperPost][main_quote]": "mainQuote",
      "data[NewspaperPost][body]": "body",
      "data[NewspaperPost][tags]": "tags",
    },
    invalidate: ["news.userNewspaper", "news.latest"],
  },
  "news.editArticle": {
    url: "/newspaper_posts/edit_post.json",
    method: "POST",
    data: {
      "data[NewspaperPost][id]": "postId",
      "data[NewspaperPost][title]": "title",
      "data[NewspaperPost][short_body]": "shortBody",
      "data[NewspaperPost][main_quote]": "mainQuote",
      "data[NewspaperPost][body]": "body",
      "data[NewspaperPost][tags]": "tags",
    },
    invalidate: [...lists, "news.newspaper", "news.post", "news.post.translate"],
  },
  "news.editNewspaper": {
    url: "/newspapers/edit.json",
    method: "POST",
    data: { "data[Newspaper][name]": "name" },
    invalidate: [...lists],
  },
  "news.deleteNewspaper": {
    url: "/newspapers/delete.json",
    method: "POST",
    invalidate: [...lists],
  },
  "news.add_like": {
    url: "/newspaper_posts/add_like/{postId}.json",
    method: "POST",
    invalidate: [
      ...lists,
      "news.latestUnreadPost",
      "news.unreadPostsMenu",
      "news.unreadFamousPosts",
      "news.unreadPosts",
      "news.all_in_one_request",
    ],
  },
  "news.addComment": {
    url: "/newspaper_post_comments/add_comment.json",
    method: "POST",
    data: {
      "data[NewspaperPostComment][newspaper_post_id]": "postId",
      "data[NewspaperPostComment][body]": "body",
    },
    required: ["postId", "body"],
    invalidate: [...lists, "news.post"],
    showLoader: false,
  },
  "news.comment.delete": {
    url: "/newspaper_post_comments/delete_comment/{commentId}.json",
    method: "POST",
    required: ["commentId"],
    invalidate: [...lists, "news.post"],
  },
  "news.comment.edit": {
    url: "/newspaper_post_comments/edit_comment/{commentId}.json",
    required: ["commentId"],
    reply: replies("ownComment"),
  },
  "news.comment.update": {
    url: "/newspaper_post_comments/edit_comment/{commentId}.json",
    method: "POST",
    data: { "data[NewspaperPostComment][body]": "body" },
    required: ["commentId", "body"],
    invalidate: [...lists, "news.post"],
  },
  "news.subscribe": {
    url: "/newspapers/subscribe/{newspaperId}.json",
    method: "POST",
    invalidate: [
      "news.userSubscriptions",
      "news.allNews",
      "news.recommendations",
      "news.newspaper",
    ],
  },
  "news.unsubscribe": {
    url: "/newspapers/delete_subscription/{subscriptionId}.json",
    method: "POST",
    invalidate: [
      "news.userSubscriptions",
      "news.allNews",
      "news.recommendations",
      "news.newspaper",
    ],
  },
  "news.postSearch": {
    url: "/newspaper_posts/post_search_ajax/{title}.json",
    required: ["title"],
    reply: replies("foundPosts"),
  },
  "news.donate": {
    url: "/newspapers/donate.json",
    method: "POST",
    data: { "data[user_id]": "user_id", "data[zgold]": "zgold", "data[zdollar]": "zdollar" },
    required: ["user_id", "zgold", "zdollar"],
    after: { header: "quiet" },
  },
} as const satisfies Record<string, RequestDescription>;
