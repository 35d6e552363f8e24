/*
 * Shows a corporation's dividend payments under its usual head and tabs. The name and logo come
 * with the options, so the head can be drawn without waiting for the reply, and whoever opens this
 * screen must pass them.
 */
import { corporationDividends } from "../../templates/business/corporation-dividends";
import { corporationHead, corporationTabs } from "../../templates/business/corporation-head";
import { to } from "../../templates/parts/links";
import { scene } from "../../templates/parts/scene";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { CorporationOptions } from "./corporation-tab-view";

interface Options extends CorporationOptions {
  /** 0 for all. */
  readonly limit?: number;
  readonly corporation: { readonly name: string; readonly logo: string };
}

/** All that a corporation has paid to its shareholders. */
export default class CorporationDividendsView extends QMItemView<Options> {
  override title = "";
  /** It belongs to the capital, in whose place it stands. */
  override readonly tabs = corporationTabs(this.options.corporationId).with(0, {
    text: "Capital",
    to: to("business/corporation-dividends", this.options),
  });
  override readonly data = load({
    corporationDividends: {
      pointer: "business.corporationDividends",
      corporationId: this.options.corporationId,
      limit: this.options.limit ?? 0,
    },
  });

  protected override scene() {
    return [scene(), corporationHead(this.options.corporation)];
  }

  protected template() {
    return corporationDividends(this.loaded.corporationDividends);
  }
}
