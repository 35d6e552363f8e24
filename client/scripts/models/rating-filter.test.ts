/*
 * Checks how a tab's defaults and a filter sent as JSON are merged.
 */
import { expect, it } from "vitest";
import { filterFor } from "./rating-filter";

const start = { timeFilter: 0, usersFilter: -1, productionFilter: 0 };

// Unreadable text and "null" both count as no filter, so the city comes from the tab: -1 for tabs
// 1 and 2. A given tab wins over the one that was sent.
it.each([
  ["nothing", 0, undefined, { ...start, cityFilter: 0, activeTab: 0 }],
  ["what can't be read", 1, "{oops", { ...start, cityFilter: -1, activeTab: 1 }],
  ["null", 2, "null", { ...start, cityFilter: -1, activeTab: 2 }],
  [
    "the filter of another tab",
    0,
    '{"activeTab":2,"timeFilter":1,"cityFilter":3}',
    { ...start, timeFilter: 1, cityFilter: 3, activeTab: 0 },
  ],
  [
    "the filter that a dialog changes",
    undefined,
    '{"activeTab":1,"cityFilter":3}',
    { ...start, cityFilter: 3, activeTab: 1 },
  ],
])("makes a tab's filter of %s", (_, tab, text, filter) => {
  expect(filterFor(tab, text)).toEqual(filter);
});
