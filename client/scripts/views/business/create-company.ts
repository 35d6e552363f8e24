/*
 * Lets the player pick a type, a name and a currency from the loaded catalogue, then founds the
 * company for the player or for a corporation. What is chosen is worked out from the last tapped
 * type, the currency and the allowed tiers whenever it is needed, so the drawing and the founding
 * can't disagree. `createCompany` checks the input and builds the plan, and `found` sends it and
 * leaves the form.
 */
import { wordsOf } from "../../server/call";
import { createCompany, priceOf } from "../../templates/business/create-company";
import { tr } from "../../texts";
import { CurrencySwitch } from "../base/currency-switch";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { toggled } from "../base/toggled";
import { Typed } from "../base/typed";

interface Options {
  /** For which the company is founded; else it is the player's own. */
  readonly corporationId?: number;
}

/** What the server needs to know of a new company. */
export interface Plan {
  readonly type: number;
  readonly name: string;
  readonly currency: "dadizuro" | "zgold";
  readonly itemId: number;
}

/**
 * For a corporation's company, where the player's level plays no part; a further tier has to be
 * added here before it can be chosen.
 */
const allTiers = [1, 2, 3, 4];

/** Founds a company, for the player or for a corporation. */
export default class CreateCompanyView extends QMItemView<Options> {
  override title = "The new company";
  override readonly data = load({ business: "business" });
  override get events(): EventMap {
    return {
      "input js-name": this.#name.type,
      "click o-switcher": this.#currency.change,
      "click js-toogle-tier": this.toogleTier,
      "click js-select-type": this.selectType,
      "click js-create-company": this.createCompany,
    };
  }

  readonly #name = new Typed(this);
  /** dAdizuro, unless nothing is to be had for them. */
  readonly #currency = new CurrencySwitch(this, () => {
    // The catalogue isn't loaded yet when the fields are set up, so this is a function to be
    // called later. One tier with a `zd` price is enough to start with `zd`.
    const tiers = Object.values(this.loaded.business.company_tiers);
    return tiers.some(({ creating_price }) => creating_price.zd !== undefined) ? "zd" : "zg";
  });
  /** What the player has tapped last; see `#chosen`. */
  #typeId: number | undefined;
  #unfolded: ReadonlySet<number> = new Set();

  /** Whether the player's own level decides what can be founded. */
  protected get dependsOnLevel(): boolean {
    return this.options.corporationId === undefined;
  }

  protected template() {
    const { business: catalogue } = this.loaded;
    return createCompany({
      catalogue,
      name: this.#name.text,
      currency: this.#currency.current,
      typeId: this.#chosen?.type.id,
      allowed: this.#allowed,
      unfolded: this.#unfolded,
      showsLevels: this.dependsOnLevel,
    });
  }

  get #allowed(): readonly number[] {
    return this.dependsOnLevel ? this.loaded.business.company_allowed_tiers : allTiers;
  }

  /** A type counts as chosen only while it can be had for the currency. */
  get #chosen() {
    const { company_types, company_tiers } = this.loaded.business;
    const type = company_types.find(({ id }) => id === this.#typeId);
    const tier = type && company_tiers[type.tier];
    // The tapped type is kept when the currency changes. If its tier has a price in `zd` only,
    // switching to `zg` leaves nothing chosen, and switching back brings the choice back.
    const isOnSale = tier && priceOf(tier, this.#currency.current) !== undefined;
    return isOnSale && this.#allowed.includes(tier.id) ? { type, tier } : undefined;
  }

  toogleTier({ element }: Tap) {
    this.#unfolded = toggled(this.#unfolded, Number(element.dataset.tierId));
    this.render();
  }

  selectType({ element }: Tap) {
    this.#typeId = Number(element.dataset.typeId);
    this.render();
  }

  async createCompany() {
    const chosen = this.#chosen;
    // This also catches a type that was tapped but can't be had for the current currency.
    if (!chosen) return this.showMessage(tr("Select company type"));
    if (!this.#name.text) return this.showMessage(tr("Specify the company's name"));
    await this.found({
      type: chosen.type.id,
      name: this.#name.text,
      currency: this.#currency.current === "zd" ? "dadizuro" : "zgold",
      itemId: chosen.tier.item_id,
    });
  }

  protected async found(plan: Plan) {
    const { corporationId } = this.options;
    const reply =
      corporationId === undefined
        ? await this.#foundOwn(plan)
        : await this.send("business.createCorporationCompany", { corporationId, ...plan });
    // After a failure the form stays open with all that was entered.
    if (!reply) return;
    // Going back comes first, so that the message appears over the screen below and isn't left
    // with the closing form.
    this.back();
    this.showMessage(wordsOf(reply, "Company was created"));
  }

  async #foundOwn(plan: Plan) {
    const reply = await this.send("business.createCompany", { ...plan });
    // Only a company that was really founded is counted, with its id and cost taken from the
    // reply.
    if (!reply) return undefined;
    const { company_id: id, company_price: price } = reply;
    this.app.ga("send", "event", "business", "create", `company ${id}`, price.cost);
    return reply;
  }
}
