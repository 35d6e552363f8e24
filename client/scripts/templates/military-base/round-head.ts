import { html } from "lit-html";
import { tr } from "../../texts";
import { tally } from "../parts/vote";

interface Round {
  readonly cities: Readonly<Record<string, string>>;
  readonly defendersCityId: number;
  readonly assailantsCityId: number;
  /** From 0. */
  readonly index: number;
  /** The posts that each side holds. */
  readonly defenders: number;
  readonly assailants: number;
}

/** How two cities stand after a round. */
export const roundHead = ({ cities, index, defenders, assailants, ...round }: Round) => html`
  <p class="c-popup__message">${tr("Round")} ${index + 1} ${tr("completed")}</p>
  ${tally({
    yes: defenders,
    no: assailants,
    labels: [cities[round.defendersCityId] ?? "", cities[round.assailantsCityId] ?? ""],
  })}
`;
