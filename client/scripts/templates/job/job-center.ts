/*
 * Lists the professions that have vacancies, or says that there are none. Each row carries the
 * profession's id for js-goto-vacancies, and its position in the list, counted from 0, for the
 * tutor to select it by.
 */
import type { ProfessionOptions } from "../../requests/work";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { tradePicture } from "./trade";

export function jobCenter({ professionOptions }: ProfessionOptions) {
  // The professions are a record keyed by id, which has no length, so its keys are counted.
  if (Object.keys(professionOptions).length === 0) return card(emptyText(tr("No open vacancies")));
  return section(
    tr("Select profession"),
    card(
      Object.entries(professionOptions).map(([id, name], position) =>
        row({
          picture: tradePicture(name),
          title: name,
          hook: "js-goto-vacancies",
          data: { "profession-id": id, "tutor-selector-id": position },
        }),
      ),
    ),
  );
}
