import { initiative } from "../../templates/business/initiative";
import { QMItemView } from "../base/item-view";
import type { CorporationOptions } from "./corporation-tab-view";

/** What can be proposed to the shareholders of a corporation. */
export default class NewProposalView extends QMItemView<CorporationOptions> {
  override title = "New suggestion";

  protected template() {
    return initiative(this.options.corporationId);
  }
}
