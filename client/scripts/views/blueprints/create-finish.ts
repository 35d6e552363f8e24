/*
 * Completes a designed blueprint: adds a typed title, a description and a logotype to the design
 * passed in the options, then sends the whole as one JSON string. Typing only updates `#typed`;
 * the `select-logo` dialog hands its choice back through a callback, which stores it and redraws.
 * `create` goes ahead only when `#problem` finds nothing.
 */
import type { Design } from "../../models/blueprints/design";
import type { Logotype } from "../../requests/replies/blueprints";
import { type Finishing, finishing } from "../../templates/blueprints/create-finish";
import { tr } from "../../texts";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options extends Finishing {
  readonly userValues: Design;
}

/**
 * `\w` covers ASCII letters, digits and the underscore, so "Mk_2 v1.0" passes and "Café" fails. An
 * empty text passes too, which is why `#problem` tests for emptiness first.
 */
const isLatin = (text: string) => /^[\w.\s]*$/.test(text);

/** Gives a designed product its name and its picture, and buys the blueprint of it. */
export default class BlueprintsCreateFinishView extends QMItemView<Options> {
  override title = "Create Blueprint";
  override get events(): EventMap {
    return {
      "click js-select-logo": this.selectLogo,
      "input js-item-title": this.keepTyped,
      "input js-item-description": this.keepTyped,
      "click js-reset": () => this.app.screens.main("blueprints/create"),
      "click js-create": this.create,
    };
  }

  #logo: Logotype | undefined;
  #typed = { title: "", description: "" };

  protected template() {
    return finishing({
      ...this.options,
      ...this.#typed,
      logo: this.#logo,
      logoPrice: this.#logoPrice,
    });
  }

  /**
   * With a `price` of 50 and a `comission` of 5, this gives 5 for the player's own logotype and 50
   * for somebody else's.
   */
  get #logoPrice() {
    if (!this.#logo) return 0;
    const { user_id, comission, price } = this.#logo;
    return user_id === this.app.userId ? comission : price;
  }

  keepTyped(tap: Tap) {
    this.#typed = { ...this.#typed, [fieldName(tap)]: fieldValue(tap) };
  }

  selectLogo() {
    this.app.screens.dialog("blueprints/select-logo", {
      group: this.options.userValues.type.toLowerCase(),
      callback: (logo) => {
        this.#logo = logo;
        this.render();
      },
    });
  }

  get #problem() {
    const { title, description } = this.#typed;
    if (!title.trim()) return "Item title is empty";
    if (!isLatin(title)) return "Item title must contain only latin characters, space and dot";
    if (!description.trim()) return "Item Description is empty";
    if (!isLatin(description))
      return "Item description must contain only latin characters, space and dot";
    return this.#logo?.id ? undefined : "Logo is empty";
  }

  async create() {
    if (this.#problem) return this.showMessage(tr(this.#problem));
    // Typed texts are spread after the design, so they win over a field of the same name. `??
    // null` keeps `logo_code` in the JSON, since `JSON.stringify` drops keys whose value is
    // undefined.
    const blueprint = JSON.stringify({
      ...this.options.userValues,
      ...this.#typed,
      logo_id: this.#logo?.id,
      logo_code: this.#logo?.code ?? null,
    });
    const how = { fallback: "Server error" };
    if (!(await this.send("blueprints.create", { blueprint }, how))) return;
    this.app.screens.modal("common/success-popup", {
      msg: tr("Blueprint created"),
      callback: () => this.leadOn(() => this.app.screens.main("profile")),
    });
  }
}
