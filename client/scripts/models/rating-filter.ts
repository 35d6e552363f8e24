import type { ScreenId } from "../screens";

/** Whose ratings the player wants to see; it travels from screen to screen as JSON. */
export interface RatingFilter {
  /** The tab that it is for, by its place. */
  readonly activeTab: number;
  /** 0: the last 7 days, 1: the last 30, 2: all the time. */
  readonly timeFilter: number;
  /** 0: friends, 1: the party, 2: everybody; -1 leaves it to the game server. */
  readonly usersFilter: number;
  /** A city's id, 0 for all of them, -1 for the player's own. */
  readonly cityFilter: number;
  /** A company type's id, 0 for all of them. */
  readonly productionFilter: number;
}

/** The text keys of the times, by the filter's numbers. */
export const times = ["filter_time_0", "filter_time_1", "filter_time_2"] as const;

export const ratingTabs = [
  { id: "ratings/players", title: "Players", city: 0 },
  { id: "ratings/companies", title: "Companies", city: -1 },
  { id: "ratings/corporations", title: "Corporations", city: -1 },
  { id: "ratings/cities", title: "Cities", city: 0 },
  { id: "ratings/pvp", title: "PVP rating", city: 0 },
] as const satisfies readonly { id: ScreenId; title: string; city: number }[];

function parsed(text: string): Partial<RatingFilter> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/**
 * What a tab begins with, and what of a filter from elsewhere it takes over. Without a tab of its own
 * the filter stays that of the tab it is from.
 */
export function filterFor(tab: number | undefined, text = ""): RatingFilter {
  const sent = parsed(text);
  const given = Object.keys(sent).length > 0;
  const activeTab = tab ?? sent.activeTab ?? 0;
  return {
    timeFilter: 0,
    usersFilter: -1,
    cityFilter: given ? 0 : (ratingTabs[activeTab]?.city ?? 0),
    productionFilter: 0,
    ...sent,
    activeTab,
  };
}
