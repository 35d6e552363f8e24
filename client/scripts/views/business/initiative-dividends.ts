import { sharePrice } from "../../templates/business/share-price";
import { SharePriceView } from "./share-price-view";

export default class InitiativeDividendsView extends SharePriceView {
  override title = "Payment of dividends";

  protected template() {
    const { price, currency } = this;
    return sharePrice({ price, currency });
  }

  protected proposePrice(amount: string) {
    const { currency } = this;
    const { corporationId } = this.options;
    return this.propose("business.proposeDividents", { amount, currency, corporationId });
  }
}
