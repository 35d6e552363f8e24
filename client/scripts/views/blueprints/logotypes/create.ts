/*
 * Holds the form for a new logotype: a picked picture, a category and typed texts, redrawn from
 * these three fields as they change. `create` checks them, uploads the picture with the other
 * fields, and on success drops the cached list of the player's logotypes, adjusts the shown
 * balance and moves to that list. The view owns the picked picture and must destroy it when it
 * lets go of it.
 */
import {
  type LogotypeForm,
  logotypeProblem,
  priceIn,
  quantityIn,
} from "../../../models/blueprints/logotype";
import { currencyByNumber } from "../../../models/currency-by-number";
import { requests } from "../../../requests";
import { type FileWrapper, fileService } from "../../../services/file";
import { createLogotype } from "../../../templates/blueprints/logotypes/create";
import { tr } from "../../../texts";
import { load } from "../../base/data-map";
import { fieldName, fieldValue } from "../../base/forms";
import { QMItemView } from "../../base/item-view";
import type { EventMap, Tap } from "../../base/taps";

/**
 * Shared by the first state and `reset`, so it must not be changed in place; edits build a new
 * object.
 */
const nothingTyped: LogotypeForm = { quantity: "", price: "", code: "" };

/** Lets a player sell a picture to those who design products. */
export default class BlueprintsCreateView extends QMItemView {
  override title = "Create Logotype";
  override readonly data = load({ config: "blueprints.logo.get_config" });
  override get events(): EventMap {
    return {
      "click js-select-image": this.selectImage,
      "click js-select-group": this.selectGroup,
      "input js-user-data": this.keepTyped,
      "change js-user-data": this.showAsRead,
      "click js-reset": this.reset,
      "submit js-logo-form": this.create,
    };
  }

  #picture: FileWrapper | undefined;
  #category = "";
  #typed = nothingTyped;

  protected template() {
    return createLogotype({
      config: this.loaded.config,
      imageUrl: this.#picture?.getUrl(),
      category: this.#category,
      typed: this.#typed,
    });
  }

  override destroy() {
    this.#picture?.destroy();
    super.destroy();
  }

  async selectImage() {
    const picture = await fileService.selectFile();
    if (!picture) return;
    // The screen may have been closed while the file was being picked. `destroy` has then already
    // run, so the new picture has to be released here.
    if (this.isDestroyed) return picture.destroy();
    this.#picture?.destroy();
    this.#picture = picture;
    this.render();
  }

  selectGroup() {
    this.app.screens.modal("common/simple-select-dialog", {
      values: this.loaded.config.categories,
      selected: this.#category,
      callback: (category) => {
        this.#category = category;
        this.render();
      },
    });
  }

  keepTyped(tap: Tap) {
    this.#typed = { ...this.#typed, [fieldName(tap)]: fieldValue(tap) };
    this.render();
  }

  /** What the player reads is what will be sent. */
  showAsRead() {
    // If `quantityIn` gives undefined the field is emptied, while 0 stays "0"; for the price, `||`
    // empties 0 too.
    const quantity = String(quantityIn(this.#typed) ?? "");
    this.#typed = { ...this.#typed, quantity, price: String(priceIn(this.#typed) || "") };
    this.render();
  }

  reset() {
    this.#picture?.destroy();
    this.#picture = undefined;
    this.#category = "";
    this.#typed = nothingTyped;
    this.render();
  }

  async create() {
    const { config } = this.loaded;
    // Held in a constant so that the check, the upload and the description in `what` all speak of
    // the same picture, even if another is picked meanwhile.
    const picture = this.#picture;
    const problem = logotypeProblem(this.#typed, picture, this.#category, config);
    if (problem || !picture) return this.showMessage(tr(problem ?? ""));
    const fields = {
      price: String(priceIn(this.#typed)),
      quantity: String(quantityIn(this.#typed)),
      category: this.#category,
      code: this.#typed.code,
    };
    const form = { fileName: "image", fields };
    const { server } = this.app;
    const upload = () => fileService.upload(picture, requests["blueprints.logo.create"], form);
    const what = { ...fields, picture: [picture.picture.path, picture.getSize()] };
    // The calls are nested as functions, so the upload starts only when `inSession` calls it.
    const create = () => server.once(what, () => server.inSession(upload));
    const { error } = await this.act(create);
    if (error) return this.showFailure(error, "Server error");

    const { shortInfo, screens } = this.app;
    // Must come before the move to `user-list`, which reads this pointer and could otherwise show
    // a list without the new logotype.
    server.invalidateCache("blueprints.logo.user_list");
    const balance = `${currencyByNumber(config.create_currency)}_balance`;
    // The cost goes in as a negative change: if the price is 50 and `currencyByNumber` gives "zd",
    // the change is { zd_balance: -50 }.
    shortInfo.changeUserParams({ [balance]: -config.create_price });
    shortInfo.refresh();
    this.leadOn(() => screens.main("blueprints/logotypes/user-list"));
    screens.modal("common/success-popup", { msg: tr("Logotype created") });
  }
}
