import { capital } from "../../templates/business/capital";
import { corporationHead, corporationTabs } from "../../templates/business/corporation-head";
import { scene } from "../../templates/parts/scene";
import { load } from "../base/data-map";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";

interface Options {
  readonly corporationId: number | string;
}

const pageSize = 50;

/** A corporation's office: its money, what it has paid to its shareholders, and its companies. */
export default class CapitalView extends ListView<Options> {
  override title = "Corporation";
  override readonly tabs = corporationTabs(this.options.corporationId);
  override readonly data = load({
    corporationInfo: {
      pointer: "business.corporationInfo",
      corporationId: this.options.corporationId,
      page: 1,
      limit: pageSize,
    },
    corporationDividends: {
      pointer: "business.corporationDividends",
      corporationId: this.options.corporationId,
      limit: 3,
    },
  });
  protected readonly list = new PagedList(this, {
    request: (page) => ({
      pointer: "business.corporationInfo",
      corporationId: this.options.corporationId,
      page,
      limit: pageSize,
    }),
    items: ({ companies }) => companies,
  });

  protected override scene() {
    return [scene(), corporationHead(this.loaded?.corporationInfo.currentCorporation)];
  }

  protected template() {
    return capital({ ...this.loaded, list: this.list });
  }
}
