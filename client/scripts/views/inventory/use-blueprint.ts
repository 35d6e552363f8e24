/*
 * Lets the player pick one of the companies passed in and sends the blueprint to its production.
 * The choice is held in one private field: the dialog's callback sets it and redraws, the template
 * looks up the company's name by it, and sending refuses to start without it.
 */
import type { UseForm } from "../../requests/replies/inventory";
import type { ItemType } from "../../requests/replies/items";
import { useBlueprint } from "../../templates/inventory/use-blueprint";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly itemId: number;
  /** What the blueprint lets a company make. */
  readonly productionItem: ItemType;
  readonly companies: UseForm["companies"];
}

type Choice = UseForm["companies"][number];

/**
 * A company in the city Rome gives "Rome", and one that also belongs to the corporation Acme gives
 * "Rome, Acme".
 */
const placeOf = ({ City, Corporation }: Choice) =>
  Corporation ? `${City.name}, ${Corporation.name}` : City.name;

/** Hands a blueprint to one of the player's companies. */
export default class UseBlueprintView extends QMItemView<Options> {
  override get events(): EventMap {
    return { "click js-select-company": this.selectCompany, "click js-use": this.use };
  }

  #selectedCompanyId: number | undefined;

  protected template() {
    const chosen = this.options.companies.find(
      ({ Company }) => Company.id === this.#selectedCompanyId,
    );
    return useBlueprint({ item: this.options.productionItem, company: chosen?.Company.name });
  }

  selectCompany() {
    const { companies } = this.options;
    // Company ids become the keys of the values, so two entries with the same id would merge into
    // one. The selected key is left out altogether until a company has been chosen.
    this.app.screens.modal("common/simple-select-dialog", {
      values: Object.fromEntries(
        companies.map((one) => [one.Company.id, `${one.Company.name} (${placeOf(one)})`]),
      ),
      ...(this.#selectedCompanyId && { selected: this.#selectedCompanyId }),
      callback: (id) => {
        // Object keys are strings, while the template compares ids with ===, so the id must become
        // a number again or no company would match.
        this.#selectedCompanyId = Number(id);
        this.render();
      },
    });
  }

  async use() {
    const companyId = this.#selectedCompanyId;
    if (!companyId) return this.showMessage(tr("Select company"));
    const options = { userItemId: this.options.itemId, companyId };
    const how = { fallback: "Something went wrong!" };
    const reply = await this.send("business.addBlueprintToProduction", options, how);
    // The screen is left after a failure too; only the success popup depends on the reply.
    this.back();
    if (reply) this.app.screens.modal("common/success-popup", { msg: tr("Blueprint used") });
  }
}
