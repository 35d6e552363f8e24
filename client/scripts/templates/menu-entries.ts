import { wikiAddress } from "../formats/wiki";
import { options } from "../options";
import type { ScreenId } from "../screens";

/** Things that the player has not seen yet, counted. */
export type Badge =
  "quests" | "feed" | "posts" | "messages" | "friends" | "information" | "communication";

interface Line {
  /** A text key. */
  readonly text: string;
  /** Names the line's picture and, for the tutorial, its class. */
  readonly name: string;
  /** Where the picture lies when not with the others. */
  readonly picture?: string;
  readonly badge?: Badge;
}

export interface Entry extends Line {
  readonly screen?: ScreenId;
  /** The address of a page outside the game; a build that has none has no such entry. */
  readonly page?: () => string | undefined;
  readonly hook?: string;
  /** A group of its own, which the tutorial finds by this name. */
  readonly alone?: "quest" | "wiki";
  /** Which of the kinds of help the entry is; each player has one. */
  readonly help?: "first" | "guide" | "wiki";
  /** The news that stands under the entry. */
  readonly latest?: "quest" | "post";
}

export interface Group extends Line {
  readonly entries: readonly Entry[];
}

const guide = "js-goto-main js-goto-guide";

const pageHook = (name: string) => `js-goto-page js-goto-url-${name}`;

export const menuEntries: readonly (Entry | Group)[] = [
  { text: "Help", name: "help", screen: "guide", hook: guide, help: "first", alone: "wiki" },
  {
    text: "Quests",
    name: "quests",
    screen: "quests",
    badge: "quests",
    latest: "quest",
    alone: "quest",
  },
  {
    text: "Information",
    name: "information",
    badge: "information",
    entries: [
      { text: "Feed", name: "feed", screen: "feed", badge: "feed" },
      { text: "Suggestions", name: "suggestions", screen: "suggestions" },
      { text: "Ratings", name: "ratings", screen: "ratings/players" },
      { text: "Help", name: "help", screen: "guide", hook: guide, help: "guide" },
      { text: "Help", name: "help", page: wikiAddress, hook: pageHook("wiki"), help: "wiki" },
      { text: "VK group", name: "vk", page: () => options.vkGroupURL, hook: pageHook("vk") },
      { text: "FB group", name: "fb", page: () => options.fbGroupURL, hook: pageHook("fb") },
    ],
  },
  {
    text: "Communication",
    name: "communication",
    badge: "communication",
    entries: [
      { text: "News", name: "news", screen: "news", badge: "posts", latest: "post" },
      { text: "Friends", name: "friends", screen: "friends", badge: "friends" },
      { text: "Messages", name: "messages", screen: "messages", badge: "messages" },
      { text: "Referrals", name: "referrals", screen: "referrals" },
      {
        text: "Chat",
        name: "chat",
        picture: "./scripts/chat/icons/chat.png",
        hook: "js-goto-chat",
      },
    ],
  },
  {
    text: "Military",
    name: "military",
    entries: [
      { text: "Military base", name: "military-base", screen: "military-base/pvp" },
      { text: "Hospital", name: "hospital", screen: "hospital" },
      { text: "Stadium", name: "stadium", screen: "stadium" },
    ],
  },
  {
    text: "Economics",
    name: "economics",
    entries: [
      { text: "Job", name: "job", screen: "job" },
      { text: "Business", name: "business", screen: "business" },
      { text: "Trade center", name: "trade-center", screen: "trade-center" },
      { text: "Laboratory", name: "laboratory", screen: "lab" },
    ],
  },
  {
    text: "Politics",
    name: "politics",
    entries: [
      { text: "Parties", name: "parties", screen: "parties" },
      { text: "City Hall", name: "maria", screen: "maria" },
    ],
  },
  { text: "Shop", name: "shop-2", screen: "shop" },
  {
    text: "Other",
    name: "other",
    entries: [
      { text: "Port", name: "port", screen: "port" },
      { text: "Airport", name: "airport", screen: "airport" },
      { text: "Housing", name: "flat", screen: "house" },
    ],
  },
  { text: "Settings", name: "settings-2", screen: "settings" },
];

/** The screens behind all entries. */
export const menuScreens = menuEntries
  .flatMap((line) => ("entries" in line ? line.entries : line))
  .flatMap(({ screen }) => screen ?? []);
