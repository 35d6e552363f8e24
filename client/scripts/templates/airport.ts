import { html } from "lit-html";
import type { Flights } from "../requests/replies/airport";
import { tr } from "../texts";
import { card } from "./parts/card";
import { icon } from "./parts/icon";
import { levelGate } from "./parts/level-gate";
import { row } from "./parts/row";
import { section } from "./parts/section";

interface Shown extends Flights {
  /** The level that flying takes. */
  readonly from: number;
}

export const airport = ({ currentLevel: level, from, city_name, flights }: Shown) =>
  level < from
    ? card(levelGate({ level, from }))
    : section(
        tr("Select a flight"),
        card(
          flights.map(({ city_id, name }) =>
            row({
              title: html`${city_name} ${icon("plane")} ${name}`,
              hook: "js-select-flight",
              data: { "city-id": city_id },
            }),
          ),
        ),
      );
