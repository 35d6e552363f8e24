import { html, nothing } from "lit-html";
import type { ProductionList } from "../../requests/replies/production";
import { tr } from "../../texts";
import { goodsStats } from "../inventory/item-stats";
import { itemPicture, plain } from "../inventory/stored-item";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { row } from "../parts/row";
import { statLines } from "../parts/stat-lines";

type Made = ProductionList["company_productions"][number];

const words = { restored: "to restore power", duration: "", strength: "strength", maxEnergy: "" };

/** Tells the buttons of the products apart. */
export const productKey = (id: string | number | undefined) => `js-set-product ${id}`;

const resources = (all: Made["resources"]) =>
  all.length > 0
    ? [
        html`<p><b>${tr("Need resources")}</b></p>`,
        ...all.map(
          ({ title, have, needs }) => html`
            <p class="c-sum ${have < needs ? "c-short" : ""}">
              <span>${title}</span><b>${have} / ${needs}</b>
            </p>
          `,
        ),
      ]
    : html`<p>${tr("Dont need resources for this product")}</p>`;

function product({ item_type: type, resources: needed }: Made, busy: string | undefined) {
  const stats = goodsStats(type, words);
  return card([
    row({
      picture: itemTile({ src: itemPicture(type), name: "" }),
      title: plain(type.name),
      text: plain(type.description),
    }),
    stats.length > 0 ? panel(statLines(stats)) : nothing,
    panel([
      resources(needed),
      html`
        <p class="c-sum">
          <span>${tr("Need production points")}</span><b>${icon("gear")} ${type.produce_hours}</b>
        </p>
        <p class="c-sum"><span>${tr("prod")}</span><b>${type.prod}</b></p>
      `,
      actions(
        button({
          hook: "js-set-product",
          key: productKey(type.id),
          text: tr("Choose"),
          busy,
          data: { "item-id": type.id },
        }),
      ),
    ]),
  ]);
}

export const changeProduction = (all: ProductionList["company_productions"], busy?: string) =>
  all.length > 0
    ? all.map((one) => product(one, busy))
    : card(emptyText(tr("This company makes nothing yet")));
