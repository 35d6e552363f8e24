/*
 * Shows homes and handles buying, furnishing and upgrading them. Each of these actions takes its
 * ids from the tapped element and ends in a `send` with `shownBy: this`. Buying, removing and
 * upgrading first ask the player, while furniture to put in is picked in a dialog. The currency
 * for a flat comes from `#flatCurrency`, which the template and the purchase both use, so the
 * player pays in the currency that is shown.
 */
import { fullAmount } from "../formats/money";
import { replace } from "../formats/strings";
import { house } from "../templates/house";
import { priceOf } from "../templates/house/offer";
import { tr } from "../texts";
import { CurrencySwitch } from "./base/currency-switch";
import { dispensable, load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** The player's homes with their furniture, and those on sale. */
export default class HouseView extends QMItemView {
  override title = "Housing";
  /**
   * The homes can be shown without the furniture in the inventory, so only `putFurniture` has to
   * cope when that part is missing.
   */
  override readonly data = load({
    info: "house.info",
    userFurniture: dispensable("inventory.furniture"),
  });
  override get events(): EventMap {
    return {
      "click o-switcher": this.changeCurrency,
      "click js-buy": this.buyHouse,
      "click js-put-furniture": this.putFurniture,
      "click js-remove-furniture": this.removeFurniture,
      "click js-levelup-furniture-slots": this.levelUpFurnitureSlots,
    };
  }

  readonly #chosen = new CurrencySwitch(this, () => "zg");

  protected template() {
    return house({ ...this.loaded.info, flatCurrency: this.#flatCurrency });
  }

  /** Only a flat that a player sells has a choice; every other home has a price of its own. */
  get #flatCurrency() {
    // Without a lot on sale the switch counts for nothing, even if the player chose the other
    // currency while there was one.
    return this.loaded.info.flatExchange ? this.#chosen.current : "zg";
  }

  changeCurrency() {
    if (!this.loaded.info.flatExchange)
      return this.showMessage(tr("No zdollars lots in trade center"));
    this.#chosen.change();
  }

  buyHouse({ element }: Tap) {
    const { homeTypeOffers, flatExchange } = this.loaded.info;
    const homeTypeId = Number(element.dataset.homeTypeId);
    const offer = homeTypeOffers[homeTypeId]?.UserHomeType;
    // An id that is not among the offers ends here, before any question.
    if (!offer) return;
    const isFlat = offer.type_name === "flat";
    const currency = isFlat ? this.#flatCurrency : "zg";
    // Only a flat paid in `zd` takes its price from the lot. Price, currency and lot are all fixed
    // before the question, so what is sent is what the player agreed to, even if the data changes
    // meanwhile.
    const asked = priceOf(offer, currency === "zd" ? flatExchange : undefined);
    const exchangeId = isFlat ? flatExchange?.id : undefined;
    const question = replace(
      { "{{item}}": offer.name, "{{price}}": `${fullAmount(asked.price)} ${asked.currency}` },
      tr("Do you want to buy {{item}} per {{price}} ?"),
    );
    this.askFirst(question, async () => {
      const options = { homeTypeId, currency, exchangeId };
      const how = { shownBy: this };
      if (!(await this.send("house.buy", options, how))) return;
      // Purchases in `zg` alone are reported with the offer's price; the milestone below counts
      // for both currencies.
      if (currency === "zg")
        this.app.ga("send", "event", "house", "zgoldbuy", "buyhouse", offer.price);
      this.app.attribution.milestone("home");
    });
  }

  putFurniture({ element }: Tap) {
    const { slot: placeSlot } = element.dataset;
    const homeId = Number(element.dataset.homeId);
    const { furniture } = this.loaded.userFurniture;
    // The list is missing if its load failed. Loading anew gives it another chance, and the player
    // can then tap again.
    if (!furniture) return this.reload();
    if (furniture.itemsArray.length === 0)
      return this.showMessage(tr("You have no furniture in the inventory."));
    this.app.screens.dialog("common/select-dialog", {
      collection: furniture.itemsArray.map(({ UserItem, ItemType }) => ({
        id: UserItem.id,
        title: ItemType.name,
      })),
      model: { title: tr("Furniture") },
      // Slot and home were read at the tap, so the chosen item goes where the player pointed,
      // however long the dialog stays open.
      callback: (itemId) =>
        this.send("house.putFurniture", { placeSlot, itemId, homeId }, { shownBy: this }),
    });
  }

  removeFurniture({ element }: Tap) {
    const { slot: placeSlot } = element.dataset;
    const homeId = Number(element.dataset.homeId);
    this.askFirst(tr("Are you sure you want to remove this furniture housing ?"), async () => {
      const how = { shownBy: this };
      const reply = await this.send("house.removeFurniture", { placeSlot, homeId }, how);
      if (reply) this.showSuccess(reply, "Well done");
    });
  }

  levelUpFurnitureSlots({ element }: Tap) {
    // The capital letter matters: the shorthand below makes the variable's name the field's name
    // in the request.
    const UserHomeId = Number(element.dataset.homeId);
    this.askFirst(tr("Do you want to upgrade furniture slots?"), () =>
      this.send("house.levelUpFurnitureSlots", { UserHomeId }, { shownBy: this }),
    );
  }
}
