import { corporationHead } from "../../templates/business/corporation-head";
import { corporationOverview } from "../../templates/business/corporation-overview";
import { to } from "../../templates/parts/links";
import { scene } from "../../templates/parts/scene";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { CorporationOptions } from "./corporation-tab-view";

/** Any corporation, as somebody sees it who has no part in it. */
export default class CorporationOverviewView extends QMItemView<CorporationOptions> {
  override title = "";
  /** The text's first letter is the Cyrillic one, as the game server has it. */
  override readonly tabs = [
    { text: "Сommon", to: to("business/corporation-overview", this.options) },
  ];
  override readonly data = load({
    corporationInfo: {
      pointer: "business.corporationShortInfo",
      corporationId: this.options.corporationId,
    },
  });

  protected override scene() {
    return [scene(), corporationHead(this.loaded?.corporationInfo.currentCorporation)];
  }

  protected template() {
    return corporationOverview(this.loaded.corporationInfo);
  }
}
