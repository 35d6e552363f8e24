/*
 * Draws the harbour and runs its two actions, fishing and buying a yacht. Both take their figures
 * from the loaded place, send a request and report it to `ga` once it has succeeded. After a catch
 * a popup opens, which can start the next one.
 */
import { port } from "../templates/port";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap } from "./base/taps";
import { gateTo } from "./components/gate";
import { tellWhy } from "./components/tell-why";

/** Where the player fishes, from the shore or from a yacht. */
export default class PortView extends QMItemView {
  override title = "Port";
  override readonly data = load({ port: "port" });
  override get events(): EventMap {
    return { "click js-fish": this.fish, "click js-buy-ship": this.buyShip };
  }

  protected template() {
    const { currentLevel } = this.loaded.port;
    // The gates are added to the loaded fields, one for each action, both from the level the place
    // told.
    return port({
      ...this.loaded.port,
      gate: gateTo(this.app, "UserFishing", currentLevel),
      yachtGate: gateTo(this.app, "UserBuyShip", currentLevel),
    });
  }

  async fish() {
    // Read before the request, so the reports below have the figure that applied at the tap.
    const { energy } = this.loaded.port.fishing;
    const how = { shownBy: this.app.shortInfo.view };
    const { reply, error } = await this.outcomeOf("port.fish", {}, how);
    if (error) return tellWhy(this, error, energy);
    this.app.ga("send", "event", "port", "fishing", "", energy);
    // The popup gets this method as `repeat`, so another go takes the same path, errors included.
    this.app.screens.modal("port/fishing-popup", { data: reply, repeat: () => this.fish() });
    this.app.vent.trigger("port:fishing_completed", { data: reply });
  }

  async buyShip() {
    const { price } = this.loaded.port.new_yacht;
    if (await this.send("port.ship.buy", {}, { shownBy: this }))
      this.app.ga("send", "event", "port", "zgoldbuy", "buyship", price);
  }
}
