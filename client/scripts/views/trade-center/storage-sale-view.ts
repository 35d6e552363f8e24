import { itemTypeComparatorFactory } from "../../formats/item-order";
import { amountToSell } from "../../models/lot-sums";
import type { ItemType } from "../../requests/replies/items";
import { type LotCurrency, lotCurrencies } from "../../requests/replies/lots";
import type { MarketPrices } from "../../requests/replies/trade-center";
import { itemPicture, plain } from "../../templates/inventory/stored-item";
import { saleForm } from "../../templates/trade-center/sale-form";
import { tr } from "../../texts";
import { CurrencySwitch } from "../base/currency-switch";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { TypedPrice } from "./typed-price";

interface Stored {
  readonly ItemType: ItemType;
  readonly quantity: number;
  readonly lots?: MarketPrices;
}

interface Sales {
  /** In percent. */
  readonly commission: number;
  /** Which categories of items come first. */
  readonly categorySortWeight: Readonly<Record<string, number>>;
}

export interface NewLot {
  readonly itemTypeId: number;
  readonly amount: string;
  readonly price: string;
  readonly currency: LotCurrency;
}

/** The base of the two forms that sell what lies in a storage: a company's and a corporation's. */
export abstract class StorageSaleView<Options extends object> extends QMItemView<Options> {
  override title = "New lot";
  override readonly hasLowScene = true;
  abstract override readonly data: DataFor<{ readonly items: Sales }>;
  override get events(): EventMap {
    return {
      "click js-select": this.selectItem,
      "input js-items-amount": this.#amount.type,
      "input js-items-price": this.#price.type,
      "click o-switcher": this.#currency.change,
      "click js-create-lot": this.createLot,
    };
  }

  #chosenId = 0;
  readonly #amount = new Typed(this, { keep: (typed) => this.#limited(typed) });
  readonly #price = new TypedPrice(this);
  readonly #currency = new CurrencySwitch(this);

  protected abstract get storage(): readonly Stored[];
  /** Sends the lot, and gives the reply once it is accepted. */
  protected abstract create(lot: NewLot): Promise<object | undefined>;

  protected template() {
    const chosen = this.#chosen;
    return saleForm({
      goods: chosen && {
        id: chosen.ItemType.id,
        name: plain(chosen.ItemType.name),
        available: chosen.quantity,
        image: chosen.ItemType.image,
        lots: chosen.lots,
      },
      canChoose: true,
      commission: this.loaded.items.commission,
      amount: this.#amount.text,
      price: this.#price.text,
      currency: this.#currency.current,
    });
  }

  get #chosen() {
    return this.storage.find(({ ItemType }) => ItemType.id === this.#chosenId);
  }

  /** There is no more to sell than lies in the storage. */
  #limited(amount: string) {
    return this.#chosen ? amountToSell(amount, this.#chosen.quantity) : amount;
  }

  selectItem() {
    this.app.screens.dialog("common/select-dialog", {
      collection: this.storage
        .toSorted(itemTypeComparatorFactory(this.loaded.items.categorySortWeight))
        .map(({ ItemType: type, quantity }) => ({
          id: type.id,
          title: `${plain(type.name)} (${quantity})`,
          image: itemPicture(type),
        })),
      model: { title: tr("Goods") },
      callback: (id) => {
        this.#chosenId = id;
        if (this.#amount.text) this.#amount.text = this.#limited(this.#amount.text);
        this.render();
      },
    });
  }

  async createLot() {
    const price = this.#price.checked();
    if (!price) return;
    const lot = {
      itemTypeId: this.#chosen?.ItemType.id ?? 0,
      amount: this.#amount.text || "0",
      price,
      currency: lotCurrencies[this.#currency.current],
    };
    if (await this.create(lot)) this.back();
  }
}
