import { onServer } from "../../models/server-address";
import type { Goods } from "../../requests/replies/shop";
import type { Counted } from "../parts/count-field";
import type { Gain } from "../parts/gains";
import { deal } from "../trade-center/deal";

/** So many of some goods, once they are paid. */
export const ordered = ({ image, title, quantity }: Goods, count: number): Gain => ({
  src: onServer(image),
  name: title,
  amount: `+${count * quantity}`,
  figure: "profile",
});

interface Shown {
  readonly item: Goods;
  /** See `priced`. */
  readonly currency: string;
  readonly count: Counted;
  readonly sum: number;
  readonly most: number;
  /** True: the screen below stays as it is when nothing is bought. */
  readonly closesQuietly: boolean;
}

export const purchasePopup = ({ item, most, closesQuietly, ...shown }: Shown) =>
  deal({
    ...shown,
    ids: { count: "purchase-quantity", sum: "purchase-price" },
    thing: { name: `${item.title} (x${item.quantity})`, type: item.description },
    src: onServer(item.image),
    max: most,
    text: "Acquire",
    hook: "js-buy",
    cancel: { hook: "js-back", data: { "close-popup": closesQuietly ? 1 : undefined } },
  });
