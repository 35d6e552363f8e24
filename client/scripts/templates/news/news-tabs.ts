import type { FeedPage } from "../../requests/replies/news";
import { badge } from "../parts/badge";
import { to } from "../parts/links";
import { screenTabs } from "../parts/tabs";

/** Two of them count what the player has not read yet. */
export const newsTabs = (current: string, page?: FeedPage) =>
  screenTabs(current, [
    { text: "My Subscriptions", to: to("news"), sign: badge(page?.unread_subscriptions_count) },
    { text: "Latest News", to: to("news/latest"), hook: "js-tutor-news-latest" },
    {
      text: "Recommendations",
      to: to("news/all-news"),
      sign: badge(page?.unread_recomendations_count),
    },
    { text: "My newspaper", to: to("news/my-newspaper") },
  ]);
