/*
 * Shows the entry to fights against other players: either what still bars the way, or the player's
 * rating with the button to start.
 */
import { html } from "lit-html";
import type { DuelInfo } from "../../requests/replies/duels";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { type LevelGate, levelGate } from "../parts/level-gate";
import { picture } from "../parts/picture";
import { energyPrice } from "../parts/price";
import { row } from "../parts/row";

interface Shown extends DuelInfo {
  /** What still keeps the player from fighting others. */
  readonly gate: LevelGate | undefined;
}

/**
 * The gate replaces the whole card, so a barred player sees neither rating nor button. Otherwise
 * the energy that a fight costs is written on the button itself, next to its text.
 */
export const pvp = ({ gate, pvp_rating: rating, energyCost }: Shown) =>
  gate
    ? card(levelGate(gate))
    : card([
        row({
          picture: picture({ src: "./images/military-base/pvp/gang-logo-3.png", size: 72 }),
          title: tr("Against player"),
          text: html`${icon("trophy")} ${rating}`,
        }),
        panel(
          actions(
            button({
              hook: "js-fight",
              text: html`${tr("Start the fight")} ${energyPrice(energyCost)}`,
              isBig: true,
            }),
          ),
        ),
      ]);
