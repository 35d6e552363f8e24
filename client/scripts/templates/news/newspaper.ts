/*
 * Draws the page of one newspaper: a head with its subscribers and the button to subscribe or
 * unsubscribe, then its articles or a text when there are none.
 */
import { counted } from "../../formats/counts";
import type { NewspaperPage } from "../../requests/replies/news";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { head } from "../parts/head";
import { masthead, postItem } from "./post";

interface Shown {
  readonly page: NewspaperPage;
}

/** Owners read their newspaper anyway, and nobody can do without that of the administration. */
function subscription({ page }: Shown) {
  // This is the id of the subscription and not a plain flag: a falsy value means not subscribed,
  // and a truthy one goes back with the button to unsubscribe. Subscribing sends the newspaper's
  // id instead.
  const { newspaper, owner, user_subscribed: subscriptionId } = page;
  // The administration's newspaper loses its button only for subscribers; the others can still
  // subscribe to it.
  if (owner || (subscriptionId && newspaper.admin_paper)) return undefined;
  return panel(
    actions(
      subscriptionId
        ? button({
            hook: "js-unsubscribe",
            text: tr("Unsubscribe"),
            kind: "secondary",
            data: { "subscription-id": subscriptionId },
          })
        : button({
            hook: "js-subscribe",
            text: tr("Subscribe"),
            data: { "newspaper-id": newspaper.id },
          }),
    ),
  );
}

export function newspaper(shown: Shown) {
  // These articles go to postItem without a slug, so the newspaper's name is plain text: the
  // reader is already there.
  const { newspaper, newspaperPosts: posts } = shown.page;
  const { name, newspaper_subscription_count: subscribers } = newspaper;
  return [
    card([
      head({
        picture: masthead(name, true),
        name,
        text: counted(subscribers, "{count} subscribers"),
      }),
      subscription(shown),
    ]),
    card(
      posts.length > 0
        ? posts.map(({ NewspaperPost: post }) =>
            postItem({
              newspaper: name,
              post,
              comments: post.comments_number,
              isKnown: post.unreaded > 0,
            }),
          )
        : emptyText(tr("No news for last month")),
    ),
  ];
}
