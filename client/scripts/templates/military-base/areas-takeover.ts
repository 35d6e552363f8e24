/*
 * Renders the screen of fights for districts: the rules, the time of protection, warnings, current
 * battles and the archive. `areasTakeover` decides between the level gate and `battles`, and
 * `battles` hands each record to the function for its state. A current fight is drawn from the
 * point of view of the player's city, a finished one from both sides. City names are looked up by
 * id in the `cities` of the caller.
 */
import { html, nothing } from "lit-html";
import { day, reportTime } from "../../formats/dates";
import { hoursLeft } from "../../formats/durations";
import { replace } from "../../formats/strings";
import { timeLeft } from "../../formats/time-left";
import type { Archive, FinishedTakeover, Side, Takeover } from "../../requests/replies/takeovers";
import { tr, withColon } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { countdownTo } from "../parts/countdown";
import { emptyText } from "../parts/empty-text";
import { fold } from "../parts/fold";
import { icon } from "../parts/icon";
import { type LevelGate, levelGate } from "../parts/level-gate";
import { to } from "../parts/links";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { tally } from "../parts/vote";
import { postSign } from "./post-sign";

interface Shown {
  readonly areas: readonly (Takeover & {
    readonly isRebelWar: boolean;
    /** When the cities have called their people together, in Unix seconds. */
    readonly beginsAt: number;
  })[];
  /** The player's own districts that are about to be attacked. */
  readonly threatened: Shown["areas"];
  readonly archive: Archive;
  /**
   * Decides in `battle` whether a fight is shown as an attack or as a defense.
   */
  readonly cityId: number;
  /** The names of the cities by their ids. */
  readonly cities: Readonly<Record<string, string>>;
  /**
   * When set, it takes the place of the warnings, the battles and the archive together.
   */
  readonly gate: LevelGate | undefined;
  readonly isExplained: boolean;
}

type Area = Shown["areas"][number];

const rules = (isExplained: boolean) =>
  card(
    fold({
      title: html`${icon("info")} ${tr("Information")}`,
      hook: "js-toggle-info",
      isOpen: isExplained,
      content: () => panel(tr("Mayor and parliamentaries should init area takeover")),
    }),
  );

/**
 * Called for a protected city alone, so the end of the protection is taken as given.
 */
const protection = ({ attackProtectEndTimestamp: end }: Archive) =>
  card(
    row({
      picture: postSign("defenders"),
      title: timeLeft(
        end,
        "Our areas cant atacked {days} {hours}",
        "Our areas cant attacked less than an hour",
      ),
    }),
  );

/**
 * `beginsAt` is the end of this countdown and also of the one in `battle`, so both run to the same
 * moment.
 */
const warning = ({ areaTakeoverId, areaName, beginsAt }: Area) => html`
  <section class="c-card c-card--alarm js-mobilization" data-id=${areaTakeoverId}>
    ${row({
      picture: postSign("assailants"),
      title: `${areaName} ${tr("threatened")}`,
      text: tr("Mobilization"),
      value: countdownTo({ until: beginsAt, form: hoursLeft }),
    })}
  </section>
`;

/** How far the fight has come, and the way to it. */
const front = (area: Area, { cities }: Shown) =>
  panel([
    tally({
      yes: area.defendersPostsNumber,
      no: area.assailantsPostsNumber,
      labels: [cities[area.defendersCityId] ?? "", cities[area.assailantsCityId] ?? ""],
    }),
    actions(
      button({
        hook: "js-goto-tacticel-map",
        text: tr("To battle"),
        data: {
          "area-id": area.areaId,
          "is-rebel-war": String(area.isRebelWar),
          "rebel-war-id": area.rebelWarId ?? "",
        },
      }),
    ),
  ]);

function battle(area: Area, shown: Shown) {
  const { cities, cityId } = shown;
  // Any fight in which the player's city is not the attacker is shown as a defense.
  const attacks = area.assailantsCityId === cityId;
  // The enemy is the other side: if city 5 attacks city 8, a player of city 5 sees the name of 8.
  // A city without a known name leaves an empty text.
  const enemy = cities[attacks ? area.defendersCityId : area.assailantsCityId] ?? "";
  const task = attacks
    ? replace({ "{city}": enemy }, tr("Attack {city}"))
    : `${tr("Defense against")} ${enemy}`;
  // `preparation` is asked twice and the two answers belong together: before the fight there is no
  // round but a countdown to the start, afterwards the round and the tally of posts. `roundIndex`
  // counts from 0, so index 0 reads as round 1 of 24. In the template `\\` yields a single
  // backslash.
  return card([
    row({
      picture: postSign(attacks ? "assailants" : "defenders"),
      title: `${tr("Fight for")} ${area.areaName}`,
      text: html`
        ${task}
        ${area.isRebelWar ? html`<strong class="c-row__alarm">${tr("Rebel War")}</strong>` : nothing}
      `,
      value: area.preparation
        ? nothing
        : html`<span>${tr("Round")} <strong>${area.roundIndex + 1}</strong> \\ 24</span>`,
    }),
    area.preparation
      ? row({
          title: tr("Capture will start in"),
          value: countdownTo({
            until: area.beginsAt,
            form: hoursLeft,
            hook: "js-capture-starts",
          }),
        })
      : front(area, shown),
  ]);
}

/** 05.03 9.07 */
const endOf = (time: number) => `${day(time).slice(0, 5)} ${reportTime(time)}`;

function finished({ CitiesArea: district, AreasTakeover: war }: FinishedTakeover, shown: Shown) {
  const { cities } = shown;
  // The side's name picks the sign and also forms the keys of the reply: `assailants` reads
  // `assailants_city_id`, `assailants_clones_number` and `assailants_total_caused_damage`. The
  // names must therefore match the reply's spelling.
  const side = (name: Side, text: string, hasWon: boolean) =>
    row({
      picture: postSign(name),
      title: cities[war[`${name}_city_id`]],
      text: html`
        ${text}. ${tr("Fighters")} ${war[`${name}_clones_number`]} · ${tr("Damage")}
        ${war[`${name}_total_caused_damage`]}
      `,
      value: html`<strong>${tr(hasWon ? "Victory" : "Defeat")}</strong>`,
    });
  // The second side gets the negated flag of the first, so exactly one of the two rows says
  // Victory.
  return card([
    row({
      title: `${tr("Fight for")} ${district.name} (${cities[district.city_id]})`,
      text: `${withColon(tr("Finished at"))} ${endOf(war.finished)}`,
    }),
    side("assailants", tr("Attacked"), war.assailants_win),
    side("defenders", tr("Defended"), !war.assailants_win),
  ]);
}

/**
 * Stands in the section of battles when there are none, with a button that leads to the districts.
 */
const peace = () =>
  card(
    emptyText(
      tr("All districts are at peace"),
      tr("The city hall knows which districts could be fought for"),
      button({ hook: "js-goto-main", text: tr("Districts"), data: to("maria/districts") }),
    ),
  );

/**
 * The number of areas goes to the section along with its content. An empty archive leaves out its
 * whole section, while the battles keep theirs.
 */
const battles = (shown: Shown) => [
  // A list of its own: what follows stays in its place, with its countdowns, when a warning goes.
  shown.threatened.map(warning),
  section(
    tr("There is a battle"),
    shown.areas.length > 0 ? shown.areas.map((area) => battle(area, shown)) : peace(),
    shown.areas.length,
  ),
  shown.archive.areas.length > 0
    ? section(
        tr("Archive of battles"),
        shown.archive.areas.map((area) => finished(area, shown)),
      )
    : nothing,
];

/**
 * The rules and the protection stand outside the choice, so a player held back by the gate sees
 * them too.
 */
export const areasTakeover = (shown: Shown) => html`
  ${rules(shown.isExplained)} ${shown.archive.isAttackProtected ? protection(shown.archive) : nothing}
  ${shown.gate ? card(levelGate(shown.gate)) : battles(shown)}
`;
