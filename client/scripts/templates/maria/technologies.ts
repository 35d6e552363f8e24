/*
 * Draws the state of a city's research: its points with a way to the technologies on offer, what
 * it has found out, and the effects it enjoys. The points and technologies come from knowledge,
 * the lasting and temporary effects from effects. Known technologies and temporary effects lose
 * their whole section when there are none, whereas lasting effects keep theirs with a hint inside.
 */
import { media } from "../../formats/pictures";
import { timeLeft } from "../../formats/time-left";
import type { ReplyOf } from "../../requests";
import type { Effects } from "../../requests/replies/research";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { effectRow } from "../parts/effect-row";
import { emptyText } from "../parts/empty-text";
import { figure } from "../parts/figure";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { to } from "../parts/links";
import { row } from "../parts/row";
import { section } from "../parts/section";

interface Shown {
  readonly knowledge: ReplyOf<"cityHall.evolutionActive">;
  readonly effects: Effects;
}

/** A technology, by the file of its picture. */
export const technologyTile = (file: string) =>
  itemTile({ src: media(`img/evolutions/${file}`), name: "" });

const end = (time: number) =>
  panel([
    icon("clock"),
    " ",
    timeLeft(time, "End through {days} {hours}", "End less than an hour"),
  ]);

/** Each effect once, with how often the city has it. */
function counted(effects: Effects["effects"]) {
  // The list repeats an effect for each time the city has it, so the map gathers them by id and
  // adds a count to the fields of the effect.
  const byId = new Map<number, Effects["effects"][number]["Effect"] & { readonly count: number }>();
  // Each repeat replaces the entry with a count one higher: the ids 7, 3, 7 leave 7 with a count
  // of 2 and 3 with a count of 1. The other fields are those of the last repeat.
  for (const { Effect } of effects)
    byId.set(Effect.id, { ...Effect, count: (byId.get(Effect.id)?.count ?? 0) + 1 });
  // A Map keeps the order in which keys were first added, so without sorting the rows would follow
  // the order of the reply. Sorted, the ids 7 and 3 come out as 3, 7.
  return [...byId.values()].toSorted((one, other) => one.id - other.id);
}

/**
 * The number on the section of lasting effects is effects_count and not the number of rows, since
 * an effect held twice is one row marked x2. The same field chooses between the rows and the hint,
 * so it has to agree with the list.
 */
export const technologies = ({
  knowledge: { availablePoints: points, active },
  effects,
}: Shown) => [
  section(
    tr("Research"),
    card([
      panel(figure([icon("star"), ` ${withColon(tr("Points"))} ${points}`], points)),
      row({
        picture: icon("search"),
        title: tr("Available research"),
        hook: "js-goto-dialog",
        data: to("maria/technologies-step-2"),
      }),
    ]),
  ),
  active.length > 0
    ? section(
        tr("Investigated technologies"),
        active.map(({ Evolution: { name, description, image } }) =>
          card(row({ picture: technologyTile(image), title: name, text: description })),
        ),
        active.length,
      )
    : undefined,
  section(
    tr("Urban effects"),
    effects.effects_count > 0
      ? counted(effects.effects).map((effect) =>
          card(effectRow(effect, effect.count > 1 ? `x${effect.count}` : undefined)),
        )
      : card(emptyText(tr("What your city finds out will bring some"))),
    effects.effects_count,
  ),
  effects.temporary_effects.length > 0
    ? section(
        tr("Urban temporary effects"),
        effects.temporary_effects.map(({ Effect, CityEffect }) =>
          card([effectRow(Effect), end(CityEffect.end)]),
        ),
        effects.temporary_effects.length,
      )
    : undefined,
];
