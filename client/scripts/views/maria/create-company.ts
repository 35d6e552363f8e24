import { wordsOf } from "../../server/call";
import CreateCompanyView, { type Plan } from "../business/create-company";

/** Founds a company for the city, of any type and with the city's money. */
export default class MariaCreateCompanyView extends CreateCompanyView {
  protected override get dependsOnLevel() {
    return false;
  }

  protected override async found(plan: Plan) {
    const reply = await this.send("cityHall.createCompany", { ...plan });
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Company was created"));
  }
}
