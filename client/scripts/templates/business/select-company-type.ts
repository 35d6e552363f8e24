/*
 * Lists the types of company to choose from, each as a card that folds open to a choose button and
 * the products of that type. `selectCompanyType` draws the folds and `productsOf` fills them from
 * the production reply, looking up products by type id and resources by item id.
 */
import type { ProductionOfTypes } from "../../requests/replies/production";
import { tr } from "../../texts";
import { goodsStats } from "../inventory/item-stats";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { fold } from "../parts/fold";
import { sum } from "../parts/sum";
import { points } from "./points";
import { aboutProduct } from "./product";

export interface CompanyType {
  readonly id: number;
  readonly title: string;
  readonly description: string;
}

interface Shown {
  readonly types: readonly CompanyType[];
  readonly made: ProductionOfTypes;
  /** The ids of the types whose products show. */
  readonly unfolded: ReadonlySet<number>;
}

/**
 * Each product carries the description of its company type, not one of its own. A type without an
 * entry in `productions` gives an empty list, so its fold holds the button alone.
 */
const productsOf = (
  { id, description }: CompanyType,
  { productions, resource_list }: Shown["made"],
) =>
  (productions[id] ?? []).map((product) => [
    aboutProduct(product, { text: description, stats: goodsStats(product) }),
    panel([
      product.resources.map(({ item_type_main_id: resource, resource_count: count }) =>
        sum(resource_list[resource]?.name, count),
      ),
      sum(tr("PO"), points(product.produce_hours)),
    ]),
  ]);

export const selectCompanyType = ({ types, made, unfolded }: Shown) =>
  types.map((type) =>
    card(
      fold({
        title: type.title,
        hook: "dropdown__title",
        data: { id: type.id },
        isOpen: unfolded.has(type.id),
        // A function, so the products are not built until `fold` calls it.
        content: () => [
          panel(
            actions(button({ hook: "js-select-type", text: tr("Choose"), data: { id: type.id } })),
          ),
          productsOf(type, made),
        ],
      }),
    ),
  );
