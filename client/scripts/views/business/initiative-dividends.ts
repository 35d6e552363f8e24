import { sharePrice } from "../../templates/business/share-price";
import { tr } from "../../texts";
import { SharePriceView } from "./share-price-view";

export default class InitiativeDividendsView extends SharePriceView {
  override title = "Payment of dividends";

  protected template() {
    const { price, currency } = this;
    return sharePrice({ price, currency });
  }

  protected saveProposal() {
    const { price: amount, currency } = this;
    const { corporationId } = this.options;
    if (!amount) return this.showMessage(tr("You haven't input anything"));
    return this.propose("business.proposeDividents", { amount, currency, corporationId });
  }
}
