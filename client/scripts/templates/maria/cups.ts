/*
 * Draws the cups a city can win, split into those it has and those it lacks, with the progress
 * towards each. The types of cups lead: the cups won and the city's figures are looked up for
 * every type, and a missing entry counts as 0.
 */
import { html } from "lit-html";
import { media } from "../../formats/pictures";
import {
  type Cups,
  type CupType,
  neededFor,
  type Statistics,
} from "../../requests/replies/city-hall";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { countedList } from "../parts/counted-list";
import { honour } from "../parts/honour";
import { progressBar } from "../parts/progress-bar";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { pictureBone, textBone } from "../parts/skeleton";

interface Shown {
  readonly cups: Cups;
  readonly cupsTypes: readonly CupType[];
  readonly cityStatistics: Statistics;
}

interface Cup {
  readonly type: CupType;
  /** How many of them the city has. */
  readonly amount: number;
  /** How far the city is. */
  readonly current: number;
}

/**
 * Shared by the cup and its bone, so that the picture takes the same room before and after
 * loading.
 */
const size = { width: 108, height: 146 };

/**
 * The current figure isn't capped by what is needed: with 12 of 10 the text reads "12 / 10".
 */
function cupRow({ type, amount, current }: Cup) {
  const needed = neededFor(type);
  return row({
    picture: honour({
      src: media(`img/cups/${type.image}`),
      ...size,
      isMissing: amount <= 0,
      count: amount,
    }),
    title: type.name,
    text: [
      type.description,
      html`
        <span class="c-honour-progress">
          ${progressBar({ value: current, max: needed })} <b>${current} / ${needed}</b>
        </span>
      `,
    ],
  });
}

export const cupsBones = () => {
  const cup = row({
    picture: pictureBone(size.width, size.height),
    title: textBone(60),
    text: textBone(80),
  });
  return section(textBone(30), card([cup, cup, cup]));
};

export function cups({ cups: won, cupsTypes, cityStatistics }: Shown) {
  /** Of two groups that know a figure the later one counts. */
  const figures: Statistics[string] = Object.assign({}, ...Object.values(cityStatistics));
  // necessary_property names the figure that a cup depends on. A figure of 7.6 becomes 8, and one
  // that the statistics lack becomes 0.
  const all = cupsTypes.map((type) => ({
    type,
    amount: won[type.id]?.amount ?? 0,
    current: Math.round(figures[type.necessary_property] ?? 0),
  }));
  const received = all.filter(({ amount }) => amount > 0);
  // The exact opposite of the test above, so a cup lands in one of the two lists and not in both.
  const missing = all.filter(({ amount }) => amount <= 0);
  return [
    countedList(tr("Received"), received.map(cupRow)),
    countedList(tr("Not received"), missing.map(cupRow)),
  ];
}
