/*
 * Turns the replies about current events into the row of chips in the side menu. `widgets` passes
 * the news and the clock, in milliseconds, to `widgetsOf`, which builds the chips in a fixed
 * order, planks of the server first, and then renders them with `chip`. The builders for events
 * return undefined when their reply is missing or has nothing to tell, so half-loaded news still
 * give a row. Nothing is remembered between calls: the same news and time give the same chips.
 */
import { html } from "lit-html";
import { exclaimed } from "../formats/punctuation";
import type { ReplyOf } from "../requests";
import type { EventPhases } from "../requests/events";
import type { Plank } from "../requests/player";
import { tr } from "../texts";
import { ifPossible } from "./parts/if-possible";

/** A chip in the side menu that tells what is going on and leads there. */
interface Widget {
  /**
   * Becomes a class of the button, so the styles depend on these words. Both elections share
   * "maria".
   */
  readonly kind: "plank" | "maria" | "bb" | "at" | "ot";
  readonly screen: string;
  readonly lines: readonly string[];
  /** The server dresses its own announcements. */
  readonly style?: string;
}

/** What the widgets tell of; a part that could not be loaded is missing. */
export interface News {
  readonly planks?: ReplyOf<"user.menu.planks">;
  readonly info?: ReplyOf<"user.info.short">;
  readonly election?: ReplyOf<"events.election.silent">;
  readonly bb?: ReplyOf<"events.bb.silent">;
  readonly at?: ReplyOf<"military.at.areas">;
  readonly at_result?: ReplyOf<"military.at.areasArchive">;
  readonly ot?: ReplyOf<"events.ot.silent">;
}

const mayorTexts: Readonly<Record<string, string>> = {
  vote: "Mayor election",
  participate: "Nomination of Candidates",
  result: "election results",
};

/**
 * The screen changes with the status here, while the mayor's chip leads to one screen whatever the
 * status.
 */
const parliamentTexts: Readonly<Record<string, { screen: string; text: string }>> = {
  vote: { screen: "parlament-election", text: "Parliament election" },
  participate: { screen: "parties", text: "Snap elections" },
  result: { screen: "parties/parlament-results", text: "election results" },
};

function mayorElection({ info, election }: News): Widget | undefined {
  if (!info || !election?.active || !election.mayor) return undefined;
  const text = mayorTexts[election.mayor_election_status.status];
  // A status without a text leaves the chip standing with no lines; `parliamentElection` drops the
  // chip instead, because without a step it has no screen to lead to.
  const lines = text ? [`${info.user.User.city_name} ${tr(text)}`] : [];
  return { kind: "maria", screen: "mayor-election", lines };
}

function parliamentElection({ info, election }: News): Widget | undefined {
  if (!info || !election?.active || !election.parliament) return undefined;
  const step = parliamentTexts[election.parliament_election_status.status];
  if (!step) return undefined;
  const lines = [`${info.user.User.city_name} ${tr(step.text)}`];
  return { kind: "maria", screen: step.screen, lines };
}

/**
 * A record over the keys of `EventPhases` makes the compiler ask for a text for each phase. The
 * texts are functions so that `tr` runs when a chip is built, not when this module loads and the
 * dictionary may still be on its way.
 */
type PhaseTexts = Readonly<Record<keyof EventPhases, () => string>>;

const bigFightTexts: PhaseTexts = {
  is_announce: () => exclaimed(tr("Prepare for Big Fight")),
  is_result: () => tr("The results of the Big Fight"),
  is_wait: () => tr("Calculations are made of the results"),
  is_fight: () => exclaimed(tr("Big Fight in the middle")),
};

const titansTexts: PhaseTexts = {
  is_announce: () => exclaimed(tr("Get ready for the Survey of the Titans")),
  is_result: () => tr("The Results Of A Survey Of The Titans"),
  is_wait: () => tr("Calculations are made of the results"),
  is_fight: () => tr("A Survey Of The Titans in process"),
};

/**
 * Sets the order of the lines when several phases are on at once; the order of keys in the text
 * tables has no effect.
 */
const phaseOrder = ["is_announce", "is_result", "is_wait", "is_fight"] as const;

const linesOf = (texts: PhaseTexts, phases: EventPhases | undefined) =>
  phaseOrder.filter((phase) => phases?.[phase]).map((phase) => texts[phase]());

/** In seconds. */
const resultsStay = 6 * 60 * 60;

/**
 * The first area decides: in preparation, or else in full swing. Results are looked at only when
 * `at` has come and is empty. A missing `at` says nothing about whether a capture is running, so
 * it gives no text.
 */
function takeoverText({ at, at_result }: News, now: number): string | undefined {
  if (!at) return undefined;
  const [takeover] = at;
  if (takeover?.preparation) return tr("Get ready to Capture the Quarter!");
  if (takeover) return tr("The capture of the Quarter in full swing!");
  const finished = at_result?.areas[0]?.AreasTakeover.finished ?? 0;
  // `now` is in milliseconds and `finished` in seconds. With `now` at 1,700,000,000,000 the limit
  // is 1,700,000,000 - 21,600 = 1,699,978,400: a capture finished in that very second is no longer
  // fresh, one second later it is. A missing result counts as 0 and so is long past.
  const isFresh = finished > Math.floor(now / 1000) - resultsStay;
  return isFresh ? exclaimed(tr("The Results Of The Capture Of The Quarter")) : undefined;
}

const bigFight = ({ bb }: News): Widget | undefined =>
  bb?.active
    ? { kind: "bb", screen: "events/bb", lines: linesOf(bigFightTexts, bb.bigFight?.BigFight) }
    : undefined;

function takeover(news: News, now: number): Widget | undefined {
  const text = takeoverText(news, now);
  return text ? { kind: "at", screen: "military-base/areas-takeover", lines: [text] } : undefined;
}

const titans = ({ ot }: News): Widget | undefined =>
  ot?.active
    ? { kind: "ot", screen: "events/ot", lines: linesOf(titansTexts, ot.PrestigeWar) }
    : undefined;

const plankOf = ({ screen, title, style }: Plank): Widget => ({
  kind: "plank",
  screen,
  lines: [title],
  style,
});

/** Whatever can't be made sense of is missing alone. */
export function widgetsOf(news: News, now: number): Widget[] {
  // Functions instead of finished widgets, so that each one is built within its own `ifPossible`
  // call below. Building them right here would let one malformed reply throw before the others had
  // their turn.
  const all: readonly (() => Widget | undefined)[] = [
    ...(news.planks?.planks ?? []).map((plank) => () => plankOf(plank)),
    () => mayorElection(news),
    () => parliamentElection(news),
    () => bigFight(news),
    () => takeover(news, now),
    () => titans(news),
  ];
  // An undefined widget becomes an empty list, which `flatMap` leaves out.
  return all.flatMap((widget) => ifPossible(widget) ?? []);
}

/**
 * `.style` sets the property, not the attribute: a string assigned to it replaces the whole inline
 * style. The default also covers planks without a style, since `plankOf` passes undefined on.
 */
const chip = ({ kind, screen, lines, style = "" }: Widget) => html`
  <button type="button" class="widget ${kind} js-goto-main" data-screen-id=${screen} .style=${style}>
    ${lines.map((line) => html`<span class="widget__line">${line}</span>`)}
  </button>
`;

export const widgets = (news: News, now = Date.now()) =>
  html`<div class="widgets">${widgetsOf(news, now).map(chip)}</div>`;
