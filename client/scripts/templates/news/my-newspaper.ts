import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { head } from "../parts/head";
import { type LevelGate, levelGate } from "../parts/level-gate";
import { to } from "../parts/links";
import { roundButton } from "../parts/person";
import { screenFooter } from "../parts/screen-layout";
import { type Posts, posts } from "./feed";
import { newsTabs } from "./news-tabs";
import { masthead } from "./post";

interface Shown {
  readonly list: Posts;
  /** What still keeps the player from having a newspaper. */
  readonly gate: LevelGate | undefined;
}

const title = () => tr("You don't have newspaper");

const withoutNewspaper = (gate: LevelGate | undefined) =>
  gate
    ? card(levelGate({ ...gate, title: title() }))
    : [
        card(emptyText(title(), tr("Use the button below to open it"))),
        screenFooter(
          button({
            hook: "js-goto-dialog",
            text: tr("Open newspaper"),
            isBig: true,
            data: to("news/open-newspaper"),
          }),
        ),
      ];

function newspaper({ list }: Shown) {
  const own = list.first?.newspaper;
  return [
    own &&
      card(
        head({
          picture: masthead(own.name, true),
          name: own.name,
          text: `${own.newspaper_subscription_count} ${tr("subscribers")}`,
          value: roundButton({
            hook: "js-goto-dialog",
            icon: "gear",
            label: tr("Newspaper management"),
            data: to("news/manage-newspaper"),
          }),
        }),
      ),
    posts({ list, isOwn: true }),
    own &&
      screenFooter(
        button({
          hook: "js-goto-dialog",
          text: tr("Add an article"),
          isBig: true,
          data: to("news/create-article"),
        }),
      ),
  ];
}

export const myNewspaper = (shown: Shown) => {
  const { first } = shown.list;
  const isMissing = first !== undefined && !first.newspaper;
  return [
    newsTabs("news/my-newspaper", first),
    isMissing ? withoutNewspaper(shown.gate) : newspaper(shown),
  ];
};
