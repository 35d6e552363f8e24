/*
 * Builds the screen where a player goes over the tactics of a preset before a battle: a row for
 * the preset, a card for each group and the button to battle. It keeps no state; everything comes
 * in with the call, and rows and fields carry the type of their group, so a handler can tell which
 * choice a tap or a typed text belongs to.
 */
import { nothing } from "lit-html";
import type { Preset, Tactic, TacticGroup } from "../../requests/replies/takeovers";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";

/** What the player has chosen in one group. */
export interface Choice {
  readonly tactic: Tactic;
  /** As it was typed. */
  readonly parameter: string;
}

/** Some tactics need a whole number. */
export const lacksNumber = ({ tactic, parameter }: Choice) =>
  tactic.parameter_type === "integer" && Number.isNaN(Number.parseInt(parameter, 10));

interface Shown {
  readonly preset: Preset;
  readonly groups: readonly TacticGroup[];
  /** By the types of their groups. */
  readonly choices: Readonly<Record<string, Choice>>;
  /**
   * False disables the parameter fields; the rows for selecting stay as they are.
   */
  readonly isOwn: boolean;
  /** The player has tried to send them. */
  readonly isChecked: boolean;
}

function groupCard({ CloneTacticGroup: group, CloneTactic: tactics }: TacticGroup, shown: Shown) {
  // A group with no entry gives undefined here: its row then reads "Select tactics" and it has no
  // parameter field. Groups of the same type would share one choice.
  const choice = shown.choices[group.type];
  // With a single tactic there is nothing to select, so that row is left out.
  return card([
    row({ title: group.title, text: group.description }),
    tactics.length > 1
      ? row({
          hook: "js-select-tactic",
          data: { type: group.type },
          title: choice?.tactic.title || tr("Select tactics"),
        })
      : nothing,
    choice?.tactic.parameter_type
      ? panel(
          field({
            label: choice.tactic.parameter_title,
            hook: "js-parameter",
            value: choice.parameter,
            error: shown.isChecked && lacksNumber(choice) ? tr("Type a number") : undefined,
            input: {
              name: `parameter-${group.type}`,
              placeholder: choice.tactic.parameter_title,
              disabled: !shown.isOwn,
              inputmode: choice.tactic.parameter_type === "integer" ? "numeric" : "text",
              "data-type": group.type,
            },
          }),
        )
      : nothing,
  ]);
}

export const tactics = (shown: Shown) => [
  card(
    row({
      hook: "js-select-preset",
      title: shown.preset.CloneTacticPreset.title,
      text: tr("Tactics"),
    }),
  ),
  ...shown.groups.map((group) => groupCard(group, shown)),
  screenFooter(button({ hook: "js-to-battle", text: tr("To battle"), isBig: true })),
];
