/*
 * Builds the popup about one finished blueprint: the product, the resources it takes, and its
 * cost. All of it comes from the single blueprint passed in, and the buttons only carry hooks for
 * closing and duplicating.
 */
import { html, nothing } from "lit-html";
import { formatNumber } from "../../formats/numbers";
import type { Blueprint } from "../../requests/replies/blueprints";
import { tr } from "../../texts";
import { aboutItem } from "../inventory/about-item";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { priced } from "../parts/money";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";
import { points } from "./cost";

interface Shown {
  readonly blueprint: Blueprint;
}

/**
 * Here points gets produce_hours as it stands, without the factor 0.2 that pointsToMake applies to
 * productionPoints. Both costs go straight to formatNumber, so a zero is formatted like any other
 * amount.
 */
export function blueprintPopup({ blueprint }: Shown) {
  const { prodItemType: product, price, resourcesTotal } = blueprint;
  // With no entries the whole section is left out, heading included.
  const resources = Object.entries(resourcesTotal);
  return popup({
    content: html`
      ${aboutItem(product)}
      ${
        resources.length > 0
          ? section(
              tr("Resources"),
              statLines(resources.map(([label, value]) => ({ value, label }))),
            )
          : nothing
      }
      ${section(
        tr("Cost"),
        card([
          row({
            title: tr("Production Points"),
            value: points(formatNumber(product.produce_hours, 2)),
          }),
          row({ title: tr("Blueprint Price"), value: priced(formatNumber(price, 2), "zd") }),
        ]),
      )}
    `,
    actions: [
      button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-duplicate", text: tr("Duplicate") }),
    ],
  });
}
