/*
 * Checks which widgets the news from the server gives, and in what order. Each case holds a name,
 * a piece of news and the expected lines; all run through one body that calls widgetsOf at a fixed
 * time and flattens each widget into a string. Small builders above the table supply the parts of
 * the news that several cases share.
 */
import { expect, it } from "vitest";
import type { ShortInfo } from "../requests/player";
import { type News, widgetsOf } from "./widgets";

/**
 * In seconds, like the finished times; it is turned into milliseconds only in the call.
 */
const now = 1_700_000_000;
/**
 * 21600 seconds before now: the first moment at which results are too old to be told.
 */
const sixHoursAgo = now - 6 * 60 * 60;

/**
 * Holds nothing but the city's name, hence the cast.
 */
const info = { user: { User: { city_name: "Ostrava" } } } as ShortInfo;
/**
 * Both elections are present, and only their states and the common active flag vary.
 */
const election = (mayor: string, parliament: string, active = true) => ({
  active,
  mayor: true,
  mayor_election_status: { status: mayor },
  parliament: true,
  parliament_election_status: { status: parliament },
});
/**
 * All off, so that a case spreads this and switches on just the phases it is about.
 */
const phases = { is_announce: false, is_fight: false, is_wait: false, is_result: false };
const finished = (finished: number) => ({ areas: [{ AreasTakeover: { finished } }] });

// An empty list expects no widget at all, whereas "mayor-election: " expects a widget without
// lines. News is typed as a plain object, since some cases leave out or garble fields on purpose.
it.each<[string, object, string[]]>([
  ["a quiet day", { at: [], at_result: { areas: [] }, bb: { active: false } }, []],
  [
    "both elections, the mayor's first",
    { info, election: election("participate", "participate") },
    ["mayor-election: Ostrava Nomination of Candidates", "parties: Ostrava Snap elections"],
  ],
  [
    "elections in a state that is not known yet",
    { info, election: election("recount", "recount") },
    ["mayor-election: "],
  ],
  ["elections that are over", { info, election: election("vote", "vote", false) }, []],
  [
    "a fight that is announced and on",
    {
      bb: {
        active: true,
        bigFight: { BigFight: { ...phases, is_fight: true, is_announce: true } },
      },
    },
    ["events/bb: Prepare for Big Fight!, Big Fight in the middle!"],
  ],
  [
    "a takeover, whatever has finished",
    { at: [{ preparation: false }], at_result: finished(now) },
    ["military-base/areas-takeover: The capture of the Quarter in full swing!"],
  ],
  [
    "results that are less than six hours old",
    { at: [], at_result: finished(sixHoursAgo + 1) },
    ["military-base/areas-takeover: The Results Of The Capture Of The Quarter!"],
  ],
  ["results that are six hours old", { at: [], at_result: finished(sixHoursAgo) }, []],
  ["results while nobody knows what goes on now", { at_result: finished(now) }, []],
  [
    "announcements of the server before all others",
    {
      planks: { planks: [{ screen: "shop", title: "Sale", style: "" }] },
      ot: { active: true, PrestigeWar: { ...phases, is_wait: true } },
    },
    ["shop: Sale", "events/ot: Calculations are made of the results"],
  ],
  [
    "what is left when the server says things that make no sense",
    {
      planks: { planks: [null, { screen: "shop", title: "Sale" }] },
      info,
      election: { active: true, mayor: true },
    },
    ["shop: Sale"],
  ],
])("tells of %s", (_name, news, told) => {
  // The last millisecond of the second. Rounded up, the results finished at sixHoursAgo + 1 would
  // be 21600 seconds old instead of 21599, and their case would fail.
  const widgets = widgetsOf(news as News, now * 1000 + 999);
  // Comparing whole arrays checks the order of the widgets too, as well as that there are no extra
  // ones.
  expect(widgets.map(({ screen, lines }) => `${screen}: ${lines.join(", ")}`)).toEqual(told);
});
