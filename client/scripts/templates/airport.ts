/*
 * Draws the flights that leave a city, or only the card about the gate while one is set. Each
 * destination becomes a row that carries its city id under the js-select-flight hook.
 */
import { html } from "lit-html";
import type { Flights } from "../requests/replies/airport";
import { tr } from "../texts";
import { card } from "./parts/card";
import { cityEmblem } from "./parts/city-emblem";
import { icon } from "./parts/icon";
import { type LevelGate, levelGate } from "./parts/level-gate";
import { row } from "./parts/row";
import { section } from "./parts/section";

interface Shown extends Flights {
  /** What still keeps the player from flying. */
  readonly gate: LevelGate | undefined;
}

/**
 * The gate is looked at first, so the flights are not even walked through until it is undefined.
 */
export const airport = ({ gate, city_name, flights }: Shown) =>
  gate
    ? card(levelGate(gate))
    : section(
        tr("Select a flight"),
        card(
          flights.map(({ city_id, name }) =>
            row({
              picture: cityEmblem(city_id, name),
              title: html`${city_name} ${icon("plane")} ${name}`,
              hook: "js-select-flight",
              data: { "city-id": city_id },
            }),
          ),
        ),
      );
