/*
 * Lists the gangs to choose from, one row each, with logo, level and difficulty. The gang's id
 * goes along with its row, so that a click can tell which was chosen.
 */
import { html } from "lit-html";
import type { Gang } from "../../requests/replies/military";
import { tr, withColon } from "../../texts";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { row } from "../parts/row";
import { gangLogo } from "./gang-logo";

/** As many swords as it is hard to beat them. */
const difficulty = (marks: number) => html`
  <span class="c-marks" role="img" aria-label="${withColon(tr("Difficulty"))} ${marks}">
    ${Array.from({ length: marks }, () => icon("sword"))}
  </span>
`;

/**
 * A gang without a level counts as level 1. Its complexity is the number of swords: 3 draws three,
 * and the label says 3, too.
 */
export const gangsList = (gangs: readonly Gang[]) =>
  card(
    gangs.map((gang) =>
      row({
        picture: gangLogo(gang),
        title: gang.name,
        text: `${withColon(tr("Level"))} ${gang.level ?? 1}`,
        value: difficulty(gang.complexity),
        hook: "js-select-band",
        data: { "band-id": gang.id },
      }),
    ),
  );
