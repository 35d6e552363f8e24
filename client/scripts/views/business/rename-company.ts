import { renameCompany } from "../../templates/business/rename-company";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";

export default class RenameCompanyView extends QMItemView<CompanyOptions> {
  override title = "Rename";
  override get events(): EventMap {
    return { "input name": this.changeName, "click js-apply": this.saveName };
  }

  #name = "";

  protected template() {
    return renameCompany({ name: this.#name });
  }

  changeName(tap: Tap) {
    this.#name = fieldValue(tap);
  }

  async saveName() {
    const name = this.#name;
    if (!name) return this.showMessage(tr("Specify the company's name"));
    const { companyId } = this.options;
    const reply = await this.send("business.editCompanyName", { companyId, name });
    if (!reply) return;
    this.back();
    this.showSuccess(reply, "Company has been renamed");
  }
}
