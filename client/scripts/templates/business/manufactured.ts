import { html, nothing } from "lit-html";
import { percent } from "../../formats/punctuation";
import { onServer } from "../../models/server-address";
import type { Product } from "../../requests/replies/companies";
import { tr, withColon } from "../../texts";
import { plain } from "../inventory/stored-item";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { progressBar } from "../parts/progress-bar";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";
import { supply } from "../parts/supply";

/** The only status of production that the game server tells in one language. */
const outOfMoney = "Нет средств";

export const isOutOfMoney = (product: Product | undefined) =>
  product?.production_status_title === outOfMoney;

interface Progress {
  readonly product: Pick<Product, "name" | "img" | "production_progress">;
  /** For whoever runs the company: why it makes nothing, or that it does. */
  readonly status?: string;
  /** What the player can change of it. */
  readonly button?: Content;
}

/** What a company makes, and how much of the next one is done. */
export function productRow({ product, status, button }: Progress) {
  const done = Math.min(100, Math.round(product.production_progress));
  return panel(html`
    <div class="c-product">
      <span class="c-item">${picture({ src: onServer(product.img), size: 64 })}</span>
      <span class="c-product__progress">
        <b>${plain(product.name)}</b>
        ${progressBar({ value: done, max: 100 })}
        ${status ? html`<small class="c-row__text">${tr(status)}</small>` : nothing}
      </span>
      <strong>${percent(done)}</strong>
      ${button}
    </div>
  `);
}

const resourceRow = ({ title, needs, have }: Product["resources"][number]) =>
  row({ title, value: supply({ have, needs, isShort: needs >= have }) });

const missingForStart = (resources: Product["resources"]) =>
  panel([
    html`<b>${tr("For start production, you need:")}</b>`,
    resources.map(
      ({ title, needs_for_start: needs, have }) =>
        html`<p>${withColon(title)} ${supply({ have, needs, isShort: have < needs })}</p>`,
    ),
  ]);

interface Shown {
  readonly companyId: number;
  /** Missing where nobody has chosen one yet. */
  readonly product: Product | undefined;
  readonly canStart: boolean;
}

/** What a company makes, and the way to something else. */
export function manufactured({ companyId, product, canStart }: Shown) {
  const change = { hook: "js-change-prod", data: { "company-id": companyId } };
  return section(
    tr("Manufactured products"),
    card(
      product
        ? [
            productRow({
              product,
              status: product.production_status_title,
              button: roundButton({ ...change, icon: "gear", label: tr("Products") }),
            }),
            product.resources.map(resourceRow),
            canStart ? nothing : missingForStart(product.resources),
          ]
        : standIn({
            picture: "drawing-board",
            title: tr("This company makes nothing yet"),
            action: button({ ...change, text: tr("Choose"), isBig: true }),
          }),
    ),
  );
}
