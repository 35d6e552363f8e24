/*
 * Builds the popup that lists a player's injuries by severity, with a button to close it and one
 * that leads to the hospital. Its two parts are independent: the rows follow the counts in
 * `injured`, the reductions follow `traumasEffect` alone, and each part is left out at zero.
 */
import { percent } from "../../formats/punctuation";
import type { Injuries } from "../../requests/player";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { to } from "../parts/links";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { section } from "../parts/section";

export interface Weakness {
  readonly injured: Injuries;
  /** By how many percent the injuries weaken the player. */
  readonly traumasEffect: number;
}

/**
 * Each `name` is a key looked up in `injured`, so it has to match a field there; the order here is
 * the order of the rows.
 */
const kinds = [
  { name: "light", text: "Minor injuries" },
  { name: "medium", text: "Average injury" },
  { name: "height", text: "Severe trauma" },
] as const;

/**
 * A single injury gets no number, since spreading `false` adds nothing; a count of 3 gives "x3".
 */
const injuryRow = (text: string, count: number) =>
  row({ title: tr(text), ...(count > 1 && { value: `x${count}` }) });

export const injuryPopup = ({ injured, traumasEffect }: Weakness) =>
  popup({
    title: tr("You are injured"),
    content: [
      card(
        kinds.map(({ name, text }) => {
          // A kind that `injured` doesn't hold counts as zero and gets no row.
          const count = injured[name] ?? 0;
          return count > 0 ? injuryRow(text, count) : null;
        }),
      ),
      traumasEffect > 0
        ? section(
            tr("Your parameters are reduced"),
            card(
              ["Damage", "Dodge", "Max. energy"].map((text) =>
                row({ title: tr(text), value: `- ${percent(traumasEffect)}` }),
              ),
            ),
          )
        : null,
    ],
    actions: [
      button({
        hook: "js-back js-tutor-trauma-popup-close",
        text: tr("Close"),
        kind: "secondary",
      }),
      button({
        hook: "js-goto-main",
        text: tr("To hospital"),
        data: to("hospital"),
      }),
    ],
  });
