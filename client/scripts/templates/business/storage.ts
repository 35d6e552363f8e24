import { nothing } from "lit-html";
import type { CompanyStorage } from "../../requests/replies/storage";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { section } from "../parts/section";
import { type Goods, shelves, storageLoad, storageTrade } from "./stores";

/** The store beside a company's: its owner's. */
export interface OwnersStore {
  /** A text key. */
  readonly title: string;
  readonly goods: readonly Goods[];
  /** How many places it has, where that is limited. */
  readonly places?: number;
}

interface Shown {
  readonly companyId: number;
  /** A text key. */
  readonly title: string;
  readonly level: CompanyStorage["storageLevel"];
  readonly goods: readonly Goods[];
  readonly owners: OwnersStore;
}

/** What a company holds, and beside it what can come into its storage. */
export const storage = ({ companyId, title, level, goods, owners }: Shown) => [
  section(
    tr(title),
    card([
      storageLoad(level, { "company-id": companyId }),
      storageTrade({ "company-id": companyId }),
      shelves({ goods, hook: "js-storage-item", countsOne: true }),
    ]),
  ),
  owners.goods.length > 0
    ? section(
        tr(owners.title),
        card(shelves({ goods: owners.goods, places: owners.places, hook: "js-inventory-item" })),
        owners.places && `${owners.goods.length}/${owners.places}`,
      )
    : nothing,
];
