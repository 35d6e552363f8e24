/*
 * Loads the military info and the terms of fights between players, and draws them with a gate
 * worked out from the player's level. A tap on the fight button asks the server for nothing here:
 * it opens the search popup and hands it the energy cost, which the popup needs to explain a
 * refusal.
 */
import { pvp } from "../../templates/military-base/pvp";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { gateTo } from "../components/gate";
import { BaseView } from "./base-view";

/** The military base's way to fights against other players. */
export default class PvpView extends BaseView {
  override readonly data = load({ info: "military.info", pvpInfo: "military.pvp.info" });
  override get events(): EventMap {
    return { "click js-fight": this.search };
  }

  protected get info() {
    return this.loaded?.info;
  }

  protected template() {
    const { info, pvpInfo } = this.loaded;
    return pvp({ ...pvpInfo, gate: gateTo(this.app, "UserRing", info.level) });
  }

  search() {
    const { energyCost: energy } = this.loaded.pvpInfo;
    this.app.screens.modal("military-base/pvp-search-popup", { energy });
  }
}
