import type { Gang, MilitaryInfo } from "../../requests/replies/military";
import { baseTabs } from "../../templates/military-base/base-tabs";
import { gangsList } from "../../templates/military-base/gangs-list";
import type { Tab } from "../../templates/parts/tabs";
import type { EventMap, Tap } from "../base/taps";
import { BaseView } from "./base-view";

interface Options {
  readonly bands: readonly Gang[];
  readonly info: MilitaryInfo;
  readonly onSelect?: (gangId: number) => unknown;
}

/** The choice stands in the place of the tab that it belongs to. */
const tabs: readonly Tab[] = baseTabs.map((tab) =>
  tab.to["screen-id"] === "military-base/gangs"
    ? { ...tab, to: { "screen-id": "military-base/gangs-list" } }
    : tab,
);

/** The gangs of the city, for the player to choose one. */
export default class GangsListView extends BaseView<Options> {
  override readonly tabs = tabs;
  override get events(): EventMap {
    return { "click js-select-band": this.select };
  }

  protected get info() {
    return this.options.info;
  }

  protected template() {
    return gangsList(this.options.bands);
  }

  /** The screen below shows that it waits for what is known of the gang. */
  select({ element }: Tap) {
    this.back();
    this.options.onSelect?.(Number(element.dataset.bandId));
  }
}
