/*
 * Draws the tab of the player's own newspaper. With one, it shows a head with a gear, the articles
 * and a way to add another; without one, it shows either what still bars the player or the way to
 * open one.
 */
import { counted } from "../../formats/counts";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { head } from "../parts/head";
import { type LevelGate, levelGate } from "../parts/level-gate";
import { to } from "../parts/links";
import { roundButton } from "../parts/person";
import { wayToMore } from "../parts/way-to-more";
import { type Posts, posts } from "./feed";
import { newsTabs } from "./news-tabs";
import { masthead } from "./post";

interface Shown {
  readonly list: Posts;
  /** What still keeps the player from having a newspaper. */
  readonly gate: LevelGate | undefined;
}

/**
 * A function, so that the text is looked up at each rendering and not once when the module loads.
 */
const title = () => tr("You don't have newspaper");

const withoutNewspaper = (gate: LevelGate | undefined) =>
  gate
    ? card(levelGate({ ...gate, title: title() }))
    : [
        card(emptyText(title(), tr("Use the button below to open it"))),
        wayToMore({ text: "Open newspaper", link: to("news/open-newspaper") }),
      ];

function newspaper({ list }: Shown) {
  // Missing here means that there is no first page yet, since myNewspaper sends players without a
  // newspaper elsewhere. The head and the way to a new article are then left out, and the list is
  // drawn alone.
  const own = list.first?.newspaper;
  return [
    own &&
      card(
        head({
          picture: masthead(own.name, true),
          name: own.name,
          text: counted(own.newspaper_subscription_count, "{count} subscribers"),
          value: roundButton({
            hook: "js-goto-dialog",
            icon: "gear",
            label: tr("Newspaper management"),
            data: to("news/manage-newspaper"),
          }),
        }),
      ),
    posts({ list, isOwn: true }),
    own && wayToMore({ text: "Add an article", link: to("news/create-article") }),
  ];
}

export const myNewspaper = (shown: Shown) => {
  const { first } = shown.list;
  // Without the test for undefined, players who have a newspaper would be told that they have none
  // until the first page is there.
  const isMissing = first !== undefined && !first.newspaper;
  return [
    newsTabs("news/my-newspaper", first),
    isMissing ? withoutNewspaper(shown.gate) : newspaper(shown),
  ];
};
