/*
 * Lists what a company could make next, one card for each product with its stats, its needs and a
 * button to choose it. `changeProduction` maps the records to cards, or shows the way to the
 * laboratory when there are none.
 */
import { html } from "lit-html";
import type { ProductionList } from "../../requests/replies/production";
import { tr } from "../../texts";
import { goodsStats } from "../inventory/item-stats";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { to } from "../parts/links";
import { standIn } from "../parts/stand-in";
import { sum } from "../parts/sum";
import { supply } from "../parts/supply";
import { points } from "./points";
import { aboutProduct } from "./product";

type Made = ProductionList["company_productions"][number];

const words = { restored: "to restore power", duration: "", strength: "strength", maxEnergy: "" };

/**
 * A resource is short only when there is less than needed: 5 of 5 will do, 4 of 5 is marked as
 * short. A product that takes no resources gets a sentence in place of the heading and the sums.
 */
const resources = (all: Made["resources"]) =>
  all.length > 0
    ? [
        html`<p><b>${tr("Need resources")}</b></p>`,
        ...all.map(({ title, have, needs }) =>
          sum(title, supply({ have, needs, isShort: have < needs })),
        ),
      ]
    : html`<p>${tr("Dont need resources for this product")}</p>`;

/**
 * The production points come from `produce_hours`, which goes to `points` as it is. The button
 * sends the id of the item type, which is the only thing that tells the products apart after a
 * tap.
 */
function product({ item_type: type, resources: needed }: Made) {
  return card([
    aboutProduct(type, { text: type.description, stats: goodsStats(type, words) }),
    panel([
      resources(needed),
      sum(tr("Need production points"), points(type.produce_hours)),
      sum(tr("prod"), type.prod),
      actions(
        button({
          hook: "js-set-product",
          text: tr("Choose"),
          data: { "item-id": type.id },
        }),
      ),
    ]),
  ]);
}

/** Blueprints tell companies how to make something new. */
const nothingToMake = () =>
  card(
    standIn({
      picture: "drawing-board",
      title: tr("Nobody has shown this company how to make anything"),
      text: tr("Find a blueprint for it in the laboratory"),
      action: button({
        hook: "js-goto-main",
        text: tr("Laboratory"),
        isBig: true,
        data: to("lab"),
      }),
    }),
  );

export const changeProduction = (all: ProductionList["company_productions"]) =>
  all.length > 0 ? all.map(product) : nothingToMake();
