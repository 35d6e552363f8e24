/*
 * Draws paged lists of articles, both for the news feeds and for the player's own newspaper. An
 * empty list shows a text instead, with a button to the latest news unless the list is the
 * player's own.
 */
import type { FeedPage, ListedPost } from "../../requests/replies/news";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { to } from "../parts/links";
import { type Pages, pagedList } from "../parts/paged-list";
import { newsTabs } from "./news-tabs";
import { postItem } from "./post";

/**
 * The first page travels with the list because the tabs take their unread counts from it. It may
 * be undefined, and the tabs are then drawn without a page.
 */
export type Posts = Pages<ListedPost> & { readonly first: FeedPage | undefined };

interface Shown {
  readonly list: Posts;
  /** True: their author can change them. */
  readonly isOwn?: boolean;
}

/** The articles of a feed, or of the player's own newspaper. */
export const posts = ({ list, isOwn = false }: Shown) =>
  card(
    pagedList(list, {
      // Passing the slug makes the newspaper's name a button that leads to it.
      item: ({ Newspaper: { name, slug }, NewspaperPost: post }) =>
        postItem({
          newspaper: name,
          slug,
          post,
          comments: post.newspaper_post_comment_count,
          canChange: isOwn,
        }),
      none: emptyText(
        tr("No news for last month"),
        undefined,
        isOwn
          ? undefined
          : button({ hook: "js-goto-tab", text: tr("Latest News"), data: to("news/latest") }),
      ),
    }),
  );

export const feed = (screen: string, list: Posts) => [
  newsTabs(screen, list.first),
  posts({ list }),
];
