/*
 * Shows one of the player's items in a popup and sends the server the action chosen for it. An
 * accepted action is announced on the app's event hub, and except after putting on, a changed
 * storage is announced as well. Using takes two steps: the server first describes the form for the
 * item, and that answer decides whether the popup acts itself or gives way to another one.
 */
import { slotToPutOn } from "../../models/item-slots";
import type { StorageChange, UseForm } from "../../requests/replies/inventory";
import type { StoredItem } from "../../requests/replies/items";
import { wordsOf } from "../../server/call";
import { itemPopup } from "../../templates/inventory/popup";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly itemId: number;
  readonly itemTypeId: number;
  /** What the player owns, which tells the places that are taken. */
  readonly inventory: readonly StoredItem[];
  /** The item lets the player choose the combat skills anew. */
  readonly isResetCert: boolean;
  /** What the player should know before eating or using it. */
  readonly msg: string;
}

/** One of the player's items, and what can be done with it. */
export default class ItemPopupView extends QMItemView<Options> {
  override readonly data = load({
    item: { pointer: "inventory.itemInfo", itemId: this.options.itemId },
    itemType: { pointer: "inventory.itemTypeInfo", itemTypeId: this.options.itemTypeId },
  });
  override get events(): EventMap {
    return {
      "click js-put-on": this.putItemOn,
      "click js-put-off": this.putItemOff,
      "click js-use": this.useItem,
      "click js-eat": this.eatItem,
      "click js-throw": this.throwItem,
    };
  }

  protected template() {
    return itemPopup(this.loaded);
  }

  async putItemOn() {
    const { type } = this.loaded.item.itemInfo.ItemType;
    const taken = this.options.inventory.map(({ UserItem }) => UserItem.equipped_slot);
    // The slot is worked out from the item's type and the slots in use, read from the inventory
    // that the opener passed in. When no slot is found, an empty id is sent and the server
    // decides.
    const slotId = slotToPutOn(this.loaded.item.itemInfo.ItemType, taken) ?? "";
    const { itemId } = this.options;
    // Without a reply the popup stays open and nothing is announced, so the player can try again.
    if (!(await this.send("inventory.putOn", { itemId, slotId }))) return;
    this.app.vent.trigger("trade-center:item_put_on", { itemType: type });
    this.app.vent.trigger("inventory:item_equipped", { data: this.loaded.item });
    this.back();
  }

  async putItemOff() {
    const { itemId } = this.options;
    const reply = await this.send("inventory.putOff", { itemId });
    if (!reply) return;
    this.app.vent.trigger("inventory:item_unequipped", { data: this.loaded.item });
    this.#tellChange(reply);
    this.back();
  }

  /** The game server says how an item is used. Whoever has left the popup by then keeps it. */
  async useItem() {
    const { itemId } = this.options;
    const form = await this.send("inventory.useForm", { itemId });
    if (!form || this.isDestroyed) return this.back();
    // The order of these checks matters: a special item or a blueprint takes its own path before
    // the form is looked at for choices.
    if (this.loaded.item.itemInfo.ItemType.special > 0) return this.#useSpecial();
    if (form.isBlueprint) return this.#useBlueprint(form);
    if (!form.empty) {
      // This popup gives way to the one where a type and a city are chosen, and that one sends the
      // use request itself.
      this.close();
      return this.app.screens.modal("inventory/select", { itemId });
    }
    // Only an item that resets the combat skills asks for consent here. Others are used at once,
    // with their message shown afterwards as the success text.
    if (!this.options.isResetCert) return this.#use(this.options.msg);
    this.askFirst(tr("Do you want reset your fight skills?"), () => this.#use());
  }

  async #useSpecial() {
    const { itemId } = this.options;
    const reply = await this.send("inventory.useSpecial", { itemId });
    if (!reply) return this.back();
    this.#succeed(wordsOf(reply, "Item received"));
    this.app.vent.trigger("inventory:special_item_used", { data: this.loaded.item });
    this.#tellChange(reply);
  }

  #useBlueprint({ companies, item }: UseForm) {
    this.close();
    const { itemId } = this.options;
    // A blueprint needs both a company to receive it and a known product, so if either is absent
    // the player gets a message and no choice.
    if (companies.length === 0 || !item) this.showMessage(tr("No companies to use blueprint"));
    else {
      const options = { itemId, productionItem: item.ItemType, companies };
      this.app.screens.modal("inventory/use-blueprint", options);
    }
  }

  async #use(msg?: string) {
    // Nothing was chosen on this path, so -1 goes out for both the city and the type.
    const options = { itemId: this.options.itemId, cityId: -1, typeId: -1 };
    const reply = await this.send("inventory.use", options, { fallback: "Something went wrong!" });
    if (!reply) return this.back();
    this.app.vent.trigger("inventory:item_used", { data: this.loaded.item });
    this.#tellChange(reply);
    // An empty message counts as none because of the ||, and the words of the reply are shown
    // then. After a skill reset this line is passed over and the skills popup opens, so no success
    // text appears.
    if (!this.options.isResetCert) return this.#succeed(msg || wordsOf(reply, "Item received"));
    this.close();
    this.app.screens.modal("military-base/combat-skills-popup");
  }

  eatItem() {
    const { msg } = this.options;
    // Without a message there is nothing to confirm and the item is eaten at once.
    if (!msg) return this.#eat();
    this.close();
    this.askFirst(msg, () => this.#eat());
  }

  /** The popup may have closed before: what comes of it happens all the same. */
  async #eat() {
    const { itemId } = this.options;
    const reply = await this.send("inventory.eat", { itemId });
    if (reply) {
      this.app.vent.trigger("inventory:item_eaten", { data: this.loaded.item });
      this.#tellChange(reply);
    }
    this.back();
  }

  throwItem() {
    // The popup is not closed beforehand, unlike in eatItem, so the confirmation gets a callback
    // for closing it as well.
    this.app.screens.modal("common/confirmation-popup", {
      msg: tr("Do you want to throw this item away?"),
      callback: () => this.#throw(),
      backCallback: () => this.close(),
    });
  }

  async #throw() {
    const { itemId } = this.options;
    const reply = await this.send("inventory.remove", { itemId });
    if (reply) {
      // Listeners receive the server's reply here, whereas the other item events carry the loaded
      // item.
      this.app.vent.trigger("inventory:item_thrown", { data: reply });
      this.#tellChange(reply);
    }
    this.back();
  }

  #succeed(msg: string) {
    this.close();
    this.app.screens.modal("common/success-popup", { msg });
  }

  #tellChange({ storage }: StorageChange) {
    // A reply without a storage means there is no new inventory to hand on, so listeners keep what
    // they have.
    if (storage) this.app.vent.trigger("inventory:inventory_changed", { data: storage });
  }
}
