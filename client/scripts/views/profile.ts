/*
 * Shows the player's character and backpack and passes taps on to popups, purchases and the
 * tactics. What is drawn comes from two getters that lay later changes over the loaded data.
 * Events for items, energy and the header feed those changes and draw again without a load; a new
 * load discards them. The number of clones is kept apart from both, so neither touches the
 * player's choice.
 */
import { nothing } from "lit-html";
import { itemTypeComparatorFactory } from "../formats/item-order";
import type { ShortInfo } from "../requests/player";
import type { Backpack } from "../requests/replies/inventory";
import type { Storage } from "../requests/replies/items";
import type { Content } from "../templates/parts/content";
import { profile, profileBones } from "../templates/profile";
import { profileTabs } from "../templates/profile/profile-tabs";
import { tr } from "../texts";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { bodyHooks } from "./components/body-hooks";

interface Options {
  /** "military": before an attack the player also chooses how many clones take part. */
  readonly from?: string;
  readonly areaId?: number;
  readonly postId?: number;
}

/** What has changed since the last load. */
interface Changes {
  /**
   * Replaces the loaded info as a whole, while `inventory` holds just the keys that have changed.
   */
  readonly info?: ShortInfo | undefined;
  readonly inventory?: Partial<Backpack> | undefined;
}

/** The effect of food ends when the player eats something of the same of these categories. */
const foodCategoryIds = [5, 6, 7, 8, 9, 30, 31, 32, 33];

/** The player's character: who they are, and all that they wear, carry and can pay with. */
export default class ProfileView extends QMItemView<Options> {
  override title = "My profile";
  override readonly tabs = profileTabs;
  override readonly data = load({ info: "user.info.short", inventory: "inventory" });
  override get events(): EventMap {
    return {
      ...bodyHooks(this.app, () => this.info),
      "click js-item-action": this.itemAction,
      "click js-buy-slots": this.buySlots,
      "click js-tactics": this.chooseTactics,
      "click js-button-energy": this.changeEnergy,
    };
  }

  /**
   * Not part of the changes, so it survives a load.
   */
  clonesCount = 1;
  #changes: Changes = {};

  get info(): ShortInfo {
    return this.#changes.info ?? this.loaded.info;
  }

  /**
   * Laid over key by key and one level deep: a changed `storage` replaces the loaded one entirely,
   * and a changed `energy` leaves it alone.
   */
  get inventory(): Backpack {
    return { ...this.loaded.inventory, ...this.#changes.inventory };
  }

  protected template() {
    const { info, inventory } = this;
    const { itemsArray } = inventory.storage;
    const worn = itemsArray.filter(({ UserItem }) => UserItem.equipped);
    // Worn items are keyed by slot, so of two in the same slot the later one would be shown. The
    // others are sorted in the new array that `filter` makes, which leaves the order of the loaded
    // list as it is.
    return profile({
      info,
      inventory,
      equippedItems: Object.fromEntries(worn.map((item) => [item.UserItem.equipped_slot, item])),
      unequippedItems: itemsArray
        .filter(({ UserItem }) => !UserItem.equipped)
        .sort(itemTypeComparatorFactory(inventory.categorySortWeight)),
      clonesCount: this.options.from === "military" ? this.clonesCount : undefined,
    });
  }

  protected override skeleton() {
    // The header may already know the player while the profile still loads; without a header view
    // this is `undefined`.
    return profileBones(this.app.shortInfo.view?.info);
  }

  /** The city is behind the player, below the tabs. */
  protected override scene(): Content {
    return nothing;
  }

  override initialize() {
    super.initialize();
    // Handed to all three listeners below, which ties them to this view instead of to the longer
    // life of the app.
    const { signal } = this;
    const { shortInfo, userEvents, vent } = this.app;
    vent.on("inventory:inventory_changed", ({ data }) => this.updateInventory(data), { signal });
    userEvents.on("energy:updated", (energy) => this.updateEnergy(energy), { signal });
    // The balances are those of the header above, which learns of every change.
    shortInfo.view?.on("data:loaded", () => this.#change({ info: shortInfo.view?.info }), {
      signal,
    });
  }

  protected override onDataLoaded() {
    // Cleared before the base goes on, so that whatever it draws shows the new load and not older
    // changes laid over it.
    this.#changes = {};
    super.onDataLoaded();
  }

  updateInventory(storage: Storage) {
    this.#change({ inventory: { storage } });
  }

  /** Without a value there is only more energy than before. */
  updateEnergy(energy: number | undefined) {
    // Compared with `undefined` because 0 is a real value: a player without energy must see the
    // buttons disabled.
    if (energy !== undefined) this.#change({ inventory: { energy } });
  }

  /**
   * Adds to earlier changes instead of replacing them: after an energy of 100, a new `storage`
   * leaves the 100 in place, and info that is not given stays as it was.
   */
  #change({ info = this.#changes.info, inventory }: Changes) {
    // Before the first load there is nothing to lay a change over, and the getters would read data
    // that is not there.
    if (!this.isLoaded) return;
    this.#changes = { info, inventory: { ...this.#changes.inventory, ...inventory } };
    this.render();
  }

  itemAction({ element: { dataset } }: Tap) {
    const { storage, energy_drinks_ids, reset_certificate_id } = this.inventory;
    const item = { itemId: Number(dataset.itemId), itemTypeId: Number(dataset.itemTypeId) };
    const { screens } = this.app;
    // Energy drinks have a popup of their own, which needs the two ids alone; the other popup also
    // gets the items, the certificate flag and the warning.
    if (energy_drinks_ids.includes(item.itemTypeId)) screens.modal("inventory/energy-popup", item);
    else
      screens.modal("inventory/popup", {
        ...item,
        inventory: storage.itemsArray,
        isResetCert: item.itemTypeId === reset_certificate_id,
        msg: this.#endsEffect(item.itemTypeId) ? tr("Warning food same category") : "",
      });
  }

  /** Whether eating it would end the effect of what the player has eaten before. */
  #endsEffect(itemTypeId: number): boolean {
    const { itemsArray } = this.inventory.storage;
    const thing = itemsArray.find(({ ItemType }) => ItemType.id === itemTypeId);
    // An unknown type gets 0, which is not in the list of food categories, so it never warns.
    const category = thing?.ItemType.category_id ?? 0;
    const effects = this.info.eatEffects;
    // Both conditions are needed: with effects of 5 and 10 running, food of category 5 warns, but
    // a thing of category 10 does not. Of each effect the first item is compared, and an effect
    // without items matches nothing.
    return (
      foodCategoryIds.includes(category) &&
      effects.some(({ item: [food] }) => food?.category_id === category)
    );
  }

  buySlots() {
    const { storage, expandInfo } = this.inventory;
    // The new total, not the addition: 5 places and a step of 5 ask for 10. It is fixed before the
    // question, so later changes to the backpack don't alter what is confirmed.
    const size = storage.inventorySize + expandInfo.size_step;
    this.askFirst(tr("Buy additional slots?"), () => this.#buy(size));
  }

  async #buy(size: number) {
    const reply = await this.send("inventory.buySlots", { size }, { shownBy: this });
    if (!reply) return;
    this.showSuccess(reply, "Well done");
  }

  changeEnergy({ element }: Tap) {
    // `dataset` holds strings, so "5" becomes 5 before it is kept and later handed to the tactics.
    this.clonesCount = Number(element.dataset.value);
    this.render();
  }

  chooseTactics() {
    const { areaId = 0, postId = 0 } = this.options;
    const { clonesCount } = this;
    // The profile closes before the tactics open, so they take its place instead of lying on top
    // of it.
    this.back();
    this.app.screens.dialog("military-base/tactics", { areaId, postId, clonesCount });
  }
}
