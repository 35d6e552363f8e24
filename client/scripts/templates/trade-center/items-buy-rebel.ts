/*
 * Draws the goods of the rebel shop under a title with their number, each card with a button that
 * buys the thing and shows its price for a piece. The items are reshaped before they reach
 * `goodsCard`: the price is taken off, and the bare file name of the picture gets its folder in
 * front.
 */
import { html, nothing } from "lit-html";
import { counted } from "../../formats/counts";
import { replace } from "../../formats/strings";
import type { RebelGoods } from "../../requests/replies/rebel-shop";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { card, panel } from "../parts/card";
import { money } from "../parts/money";
import { payButton } from "../parts/price";
import { goodsCard } from "./goods-card";
import { nothingOnSale } from "./nothing-on-sale";

/** Firearms, by the ids of their categories. */
const loaded = [17, 18, 19];

/**
 * A thing of category 18 named "X" becomes "X with ammo"; the template is translated first, so
 * each language can place the name where it needs it.
 */
export const rebelGoods = ({ goods }: RebelGoods) => html`
  <h2 class="c-title">${counted(goods.length, "{count} Products")}</h2>
  ${goods.length === 0 ? card(nothingOnSale()) : nothing}
  ${goods.map(({ price, ...item }) => {
    const { id, name, image, category_id: category } = item;
    return goodsCard({
      item: {
        ...item,
        name: loaded.includes(category)
          ? replace({ "{item}": name }, tr("{item} with ammo"))
          : name,
        image: `/img/items/${image}`,
      },
      content: panel(
        actions(
          payButton({
            hook: "js-buy-item",
            text: tr("Acquire"),
            currency: "zd",
            cost: html`${money(price, "zd")} / ${tr("peaces")}`,
            data: { "item-id": id },
          }),
        ),
      ),
    });
  })}
`;
