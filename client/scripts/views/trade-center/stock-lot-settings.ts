import type { OwnShareLot } from "../../requests/replies/exchange";
import { wordsOf } from "../../server/call";
import type { EventMap } from "../base/taps";
import { ChangeLotView, type LotChange } from "./change-lot-view";

interface Options {
  readonly model: OwnShareLot;
}

/** Changes the price of one of the player's lots of shares. */
export default class StockLotSettingsView extends ChangeLotView<Options> {
  override get events(): EventMap {
    return { "change js-items-price": this.settlePrice };
  }

  /** The form closes in any case: a refusal, too, is told over the player's lots. */
  protected async change(lot: LotChange) {
    const { reply, error } = await this.outcomeOf("tradeCenter.editStockLot", {
      ...lot,
      price: this.price,
    });
    return reply ?? (error && { setFlash: [{ msg: wordsOf(error) }] });
  }
}
