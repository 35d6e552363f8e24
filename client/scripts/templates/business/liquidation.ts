/*
 * Draws the proposal to liquidate a company, a single row that shows the choice and opens the way
 * to change it.
 */
import type { CompanySummary } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { proposalForm } from "./proposal-form";

interface Shown {
  /** The one that was chosen. */
  readonly company: CompanySummary | undefined;
}

/**
 * Until a company is chosen, the row has no picture or city and says "Not selected"; it keeps its
 * hook either way.
 */
export const liquidation = ({ company }: Shown) =>
  proposalForm(
    section(
      tr("Liquidated company"),
      card(
        row({
          picture: company && picture({ src: `./images${company.img}`, size: 64 }),
          title: company?.name ?? tr("Not selected"),
          text: company?.city,
          hook: "js-select-company",
        }),
      ),
    ),
  );
