import type { CorporationOffice } from "../../requests/replies/corporations";
import { corporationHead, corporationTabs } from "../../templates/business/corporation-head";
import { scene } from "../../templates/parts/scene";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";

export interface CorporationOptions {
  readonly corporationId: number;
}

/** What every tab of a corporation loads. */
export const officeData = ({ corporationId }: CorporationOptions) =>
  ({ corporationInfo: { pointer: "business.corporationInfo", corporationId } }) as const;

/** The base of a corporation's tabs: above them stands whose they are. */
export abstract class CorporationTabView<
  Data extends { readonly corporationInfo: CorporationOffice },
  Extra extends object = object,
> extends QMItemView<CorporationOptions & Extra> {
  override title = "";
  override readonly tabs = corporationTabs(this.options.corporationId);
  abstract override readonly data: DataFor<Data>;

  protected override scene() {
    return [scene(), corporationHead(this.loaded?.corporationInfo.currentCorporation)];
  }
}
