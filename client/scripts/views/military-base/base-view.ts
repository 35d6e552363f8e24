import { html } from "lit-html";
import type { MilitaryInfo } from "../../requests/replies/military";
import { baseTabs } from "../../templates/military-base/base-tabs";
import { rankHead } from "../../templates/military-base/rank-head";
import { QMItemView } from "../base/item-view";

/** A tab of the military base: the player's rank stands above them all. */
export abstract class BaseView<Extra extends object = object> extends QMItemView<Extra> {
  override title = "Military base";
  override readonly tabs = baseTabs;

  protected abstract get info(): MilitaryInfo | undefined;

  protected override scene() {
    return html`${super.scene()} ${rankHead(this.info)}`;
  }
}
