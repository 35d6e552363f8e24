/*
 * Draws the news feed: tabs for the groups, a field that narrows the current group, and the
 * events. The tabs and the field take their entries from `feedGroups`, while the events are drawn
 * as they come, with no filtering here. So whoever calls `feed` has to pass events that fit the
 * `group` and `subgroup`.
 */
import { html, nothing } from "lit-html";
import { timeAgo } from "../formats/dates";
import { feedGroups, screenOfEvent } from "../models/feed";
import type { Feed, FeedEvent } from "../requests/replies/feed";
import { tr } from "../texts";
import { badge } from "./parts/badge";
import { card } from "./parts/card";
import { selectField } from "./parts/field";
import { icon } from "./parts/icon";
import { row } from "./parts/row";
import { standIn } from "./parts/stand-in";
import { tabStrip } from "./parts/tabs";

interface Shown {
  readonly feed: Feed;
  readonly group: string;
  /** Empty for all of them. */
  readonly subgroup: string;
  /** What is new in each group. */
  readonly counts: Readonly<Record<string, number>>;
}

/**
 * The current tab has no badge, whatever its count. Elsewhere a count that is zero or missing
 * reaches `badge` as undefined.
 */
const tabs = ({ group, counts }: Shown) =>
  tabStrip(
    Object.entries(feedGroups).map(([name, { title }]) => ({
      text: html`${tr(title)} ${name === group ? "" : badge(counts[name] || undefined)}`,
      isCurrent: name === group,
      hook: "js-feed-tab",
      data: { group: name },
    })),
  );

/**
 * "All" comes first with an empty id, which matches an empty `subgroup`. Each choice also carries
 * the group, so its data names both.
 */
const choice = ({ group, subgroup }: Shown) => {
  // A group that is unknown or has no subgroups leaves "All" as the one choice.
  const subgroups = Object.entries(feedGroups[group]?.subgroups ?? {});
  return selectField({
    label: tr("Show"),
    hook: "js-subgroup-select",
    selected: subgroup,
    choices: [["", "All"], ...subgroups].map(([id = "", title = ""]) => ({
      value: id,
      text: tr(title),
      data: { group, subgroup: id },
    })),
  });
};

/**
 * The hook stays even on news without a screen; only the sign is taken away. `type` and `info` go
 * into the data for whoever handles the tap.
 */
const event = ({ type_str: type, additional_info: info, event: text, created }: FeedEvent) =>
  row({
    title: text,
    text: html`${icon("clock")} ${timeAgo(created)}`,
    hook: "js-feed",
    // Some news can't be followed up.
    ...(!screenOfEvent(type) && { sign: nothing }),
    data: { group: type, info },
  });

export const feed = (shown: Shown) => html`
  ${tabs(shown)} ${choice(shown)}
  ${card(
    shown.feed.events.length > 0
      ? shown.feed.events.map(event)
      : standIn({ picture: "letterbox", title: tr("No messages in this feed") }),
  )}
`;
