/*
 * Renders the player's menu: a head with person and party, the widgets, then the lines of
 * `menuEntries`. `linesOf` turns each line into an entry or a group, and an open group calls
 * `linesOf` again for its own entries, so both levels obey the same rules. Badge counts and the
 * choice of help are pure functions of what the caller passes in. Which groups are open is also
 * the caller's state; the menu only reads it.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { quoted } from "../formats/punctuation";
import { options } from "../options";
import type { PartyList } from "../requests/parties";
import type { NotificationBadges, ShortInfo } from "../requests/player";
import { tr } from "../texts";
import { type Badge, type Entry, type Group, menuEntries } from "./menu-entries";
import { badge } from "./parts/badge";
import { button } from "./parts/button";
import { panel } from "./parts/card";
import { icon } from "./parts/icon";
import { ifPossible } from "./parts/if-possible";
import { to } from "./parts/links";
import { picture } from "./parts/picture";
import { questGiver } from "./quests/quest-giver";
import { type News, widgets } from "./widgets";

interface Shown extends News {
  readonly badges?: NotificationBadges;
  readonly parties?: PartyList;
  readonly openGroups: readonly string[];
  readonly skippedTutorial: boolean;
}

/** A group counts what its entries count. */
export function countsOf(badges?: NotificationBadges): Readonly<Record<Badge, number>> {
  // The `?.` covers missing badges as a whole. Once there are badges, `completedQuests` has to be
  // among them, or reading `completed` throws.
  const quests = badges?.completedQuests.completed ?? 0;
  const feed = badges?.feedCount ?? 0;
  const posts = badges?.postsCount ?? 0;
  const messages = badges?.messagesCount ?? 0;
  const friends = badges?.friendshipRequestsCount ?? 0;
  // The sums are written out by hand, so a new badge inside a group has to be added here too. With
  // 2 in the feed and 1 completed quest, information shows 3.
  const information = feed + quests;
  const communication = posts + messages + friends;
  return { quests, feed, posts, messages, friends, information, communication };
}

interface Learner {
  readonly skippedTutorial: boolean;
  readonly level?: number | undefined;
  /** Whether this build knows a handbook for experienced players. */
  readonly hasWiki: boolean;
}

/** Players who skipped the tutorial get help up front until they know their way around. */
export function helpFor({ skippedTutorial, level, hasWiki }: Learner): Entry["help"] {
  // Has to come before the comparisons: `Number(undefined)` is NaN, which is not below 10, so a
  // player whose level is not known yet would fall through to the guide.
  if (skippedTutorial && level === undefined) return undefined;
  if (skippedTutorial && Number(level) < 10) return "first";
  // Players who took the tutorial arrive here at any level. An undefined level becomes NaN, fails
  // the comparison and gives the guide. Level 20 gives the wiki if the build has one, and the
  // guide if not.
  return hasWiki && Number(level) >= 20 ? "wiki" : "guide";
}

function person({ user: { User: user, MilitaryRank } }: ShortInfo) {
  // False for a plain citizen, and possibly empty for others; in both cases the `||` below falls
  // back to the word for a townsman.
  const title = user.social_status !== "CITIZEN" && user.social_status_title;
  const rank = MilitaryRank.image;
  return panel(
    html`
      <strong class="menu-person">
        ${user.username} ${rank && picture({ src: `./images/ranks/${rank}`, size: 24 })}
      </strong>
      <span class="c-row__text">${title || tr("Townsman")} | ${user.city_name}</span>
      <span class="c-row__text">${icon("prestige")} ${user.prestige}</span>
    `,
    { hook: "js-goto-main", data: to("profile") },
  );
}

function party({ user: { User: user } }: ShortInfo, parties?: PartyList) {
  // Undefined both when the list of parties has not come and when the player belongs to none. The
  // panel then gets the general hook instead of the one for parties.
  const id = parties?.memberOfParty?.Party.id;
  const name = user.party_name !== "NO_PARTY" && user.party_name;
  return panel(name || tr("No Party"), {
    hook: id ? "js-goto-parties" : "js-goto-main",
    data: { "party-id": id, ...to("parties") },
  });
}

/**
 * The keys are the values of `latest` in the menu entries, by which `entryOf` picks the function.
 * Without news each gives a falsy value instead of a template.
 */
const latest = {
  quest({ completedQuests: { list, npcs } }: NotificationBadges) {
    // The last quest of the list is the one shown. An empty list gives undefined, which the checks
    // below pass on. A quest without a portrait still shows its name.
    const quest = list.at(-1);
    const portrait = quest && npcs[quest.npc_id];
    return (
      quest &&
      html`
        <span class="menu-latest js-tutor-quest" data-quest-id=${quest.id}>
          ${portrait && questGiver(`menu/${portrait}`, 40)}
          <span>${quoted(quest.name)}</span>
        </span>
      `
    );
  },
  post({ latestPost: post }: NotificationBadges) {
    return (
      post?.NewspaperPost.title &&
      html`
        <span class="menu-latest">
          <span>${post.Newspaper.name}<br />${quoted(post.NewspaperPost.title)}</span>
        </span>
      `
    );
  },
};

function line(one: Entry | Group, { badges }: Shown) {
  // The name doubles as the file name of the picture: `feed` leads to
  // `./images/menu/menu-feed.png`. Renaming an entry therefore changes its picture, unless it
  // brings its own as the chat does.
  const { name, text, picture: src = `./images/menu/menu-${name}.png`, badge: counted } = one;
  return html`
    <span class="c-row">
      ${picture({ src, size: 44 })}
      <span class="c-row__texts">${tr(text)}</span>
      ${counted && ifPossible(() => badge(countsOf(badges)[counted]))}
      ${"entries" in one ? icon("down-arrow") : nothing}
    </span>
  `;
}

function entryOf(entry: Entry, shown: Shown) {
  // A hook of the entry's own replaces the default and does not add to it, which is why the
  // guide's hook repeats `js-goto-main`.
  const { name, screen, page, hook = "js-goto-main", alone } = entry;
  const { badges } = shown;
  // The news has an `ifPossible` of its own, inside the one that `linesOf` puts around the whole
  // entry.
  const news = ifPossible(() => badges && entry.latest && latest[entry.latest](badges));
  // `linesOf` has already called `page` and dropped the entry if there was no address.
  const content = panel(html`${line(entry, shown)} ${news}`, {
    hook: `${hook} js-tutor-${name}`,
    data: { "screen-id": screen, page: page?.() },
  });
  // The id has the same form as that of a group, so a value of `alone` must differ from the name
  // of every group.
  return alone ? html`<div id="menu-group-${alone}" class="nested-menu">${content}</div>` : content;
}

function groupOf(group: Group, shown: Shown): TemplateResult {
  const { name, entries } = group;
  // Groups are matched by name, the same name that the button carries in `data-group`. The entries
  // of a closed group are not hidden but left out of the page.
  const isOpen = shown.openGroups.includes(name);
  return html`
    <div id="menu-group-${name}" class="nested-menu nested-menu--${isOpen ? "expanded" : "collapsed"}">
      <button
        type="button"
        class="c-panel js-nested-menu js-tutor-${name}"
        data-group=${name}
        aria-expanded=${isOpen ? "true" : "false"}
      >
        ${line(group, shown)}
      </button>
      ${isOpen ? linesOf(entries, shown) : nothing}
    </div>
  `;
}

function linesOf(lines: readonly (Entry | Group)[], shown: Shown) {
  const { skippedTutorial, info } = shown;
  const hasWiki = options.wikiURL !== undefined;
  const help = helpFor({ skippedTutorial, level: info?.userLevel, hasWiki });
  // Entries without a kind of help pass the first test. Of the three Help entries at most one
  // passes: a player at level 12 who skipped the tutorial gets `guide`, so the one at the top and
  // the one for the wiki drop out. An entry with a page also needs an address.
  const isOffered = ({ help: kind, page }: Entry) => (!kind || kind === help) && (!page || page());
  // Each line is built inside its own `ifPossible`, entries within a group included, because
  // `groupOf` comes back here.
  return lines.map((one) =>
    ifPossible(() => {
      if ("entries" in one) return groupOf(one, shown);
      return isOffered(one) ? entryOf(one, shown) : nothing;
    }),
  );
}

const developerTools = () =>
  panel(html`Debug utils: ${button({ hook: "js-logout", text: "Logout", kind: "secondary" })}`);

/**
 * Without `info` the head stays empty, but the entries are still listed, as `linesOf` can do
 * without a level.
 */
export const menu = (shown: Shown) => html`
  <div class="menu-head">
    ${ifPossible(() => shown.info && person(shown.info))}
    ${ifPossible(() => shown.info && party(shown.info, shown.parties))}
  </div>
  ${ifPossible(() => widgets(shown))}
  ${linesOf(menuEntries, shown)}
  ${options.debug ? developerTools() : nothing}
`;
