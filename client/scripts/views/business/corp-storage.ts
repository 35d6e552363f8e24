/*
 * Shows a corporation's own goods in sorted order and leads from them to buying, selling and
 * using. The office data is loaded along with the storage because the base class draws the
 * corporation's head from it. The taps change nothing themselves: they only open other screens
 * with the ids these need.
 */
import { itemTypeComparatorFactory } from "../../formats/item-order";
import type { CorporationOffice, CorporationStorage } from "../../requests/replies/corporations";
import { corpStorage } from "../../templates/business/corp-storage";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CorporationTabView, officeData } from "./corporation-tab-view";

interface Data {
  readonly corporationInfo: CorporationOffice;
  readonly corporationStorage: CorporationStorage;
}

/** What a corporation holds beside the storages of its companies. */
export default class BusinessCorporationStorage extends CorporationTabView<Data> {
  override readonly data = load({
    ...officeData(this.options),
    corporationStorage: {
      pointer: "business.corporationStorage",
      corporationId: this.options.corporationId,
    },
  });
  override get events(): EventMap {
    return {
      "click js-goto-buying": this.gotoBuying,
      "click js-goto-selling": this.gotoSelling,
      "click js-use-item": this.useItem,
    };
  }

  protected template() {
    const { storage, categorySortWeight, is_manager } = this.loaded.corporationStorage;
    return corpStorage({
      corporationId: this.options.corporationId,
      goods: storage.toSorted(itemTypeComparatorFactory(categorySortWeight)),
      isManager: is_manager,
    });
  }

  gotoBuying() {
    const { corporationId } = this.options;
    this.app.screens.dialog("trade-center/trade-center-corporation", { corporationId });
  }

  gotoSelling() {
    const { corporationId } = this.options;
    // An empty storage is answered with a message, so the selling screen is not opened with
    // nothing to offer.
    if (this.loaded.corporationStorage.storage.length === 0)
      return this.showMessage(tr("Your storage is empty"));
    this.app.screens.dialog("trade-center/sell-item-corporation", { corporationId });
  }

  useItem({ element }: Tap) {
    const { corporationId } = this.options;
    // The `itemId` handed on is read from `data-itemtype-id`, so the template must put there the
    // id by which the item is to be used.
    const itemId = Number(element.dataset.itemtypeId);
    this.app.screens.modal("business/corporation-use-item", { itemId, corporationId });
  }
}
