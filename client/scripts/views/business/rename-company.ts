/*
 * Asks for a new name for a company and sends it to the server. The typed text lives in one field
 * object, which the template shows and the save reads; an empty name is stopped before the
 * request.
 */
import { renameCompany } from "../../templates/business/rename-company";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import type { CompanyOptions } from "./company-frame";

export default class RenameCompanyView extends QMItemView<CompanyOptions> {
  override title = "Rename";
  override get events(): EventMap {
    return { "input name": this.#name.type, "click js-apply": this.saveName };
  }

  readonly #name = new Typed(this);

  protected template() {
    return renameCompany({ name: this.#name.text });
  }

  async saveName() {
    const name = this.#name.text;
    if (!name) return this.showMessage(tr("Specify the company's name"));
    const { companyId } = this.options;
    const reply = await this.send("business.editCompanyName", { companyId, name });
    if (!reply) return;
    // The form closes before the message opens, and a failed request returns earlier, leaving the
    // form as it was.
    this.back();
    this.showSuccess(reply, "Company has been renamed");
  }
}
