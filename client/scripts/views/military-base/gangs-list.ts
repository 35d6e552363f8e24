import type { Gang, MilitaryInfo } from "../../requests/replies/military";
import { gangsList } from "../../templates/military-base/gangs-list";
import { to } from "../../templates/parts/links";
import type { Tab } from "../../templates/parts/tabs";
import type { EventMap, Tap } from "../base/taps";
import { BaseView } from "./base-view";

interface Options {
  readonly bands: readonly Gang[];
  readonly info: MilitaryInfo;
  readonly onSelect?: (gangId: number) => unknown;
}

const tabs: readonly Tab[] = [
  { text: "Urban gangs", to: { "screen-id": "military-base/gangs-list" } },
  { text: "Capture blocks", to: to("military-base/areas-takeover") },
  { text: "Against player", to: to("military-base/pvp") },
  { text: "Shop", to: to("military-base/store") },
];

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
