import { type Company, companyBones, companyFrame } from "../../templates/business/company-frame";
import type { Content } from "../../templates/parts/content";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import { CompanyFrame, type CompanyOptions } from "./company-frame";

/**
 * The base of a company's tabs. One that is derived from it loads `companyData` and what it shows
 * besides, and gives its own content.
 */
export abstract class CompanyTabView<
  Data extends Company = Company,
  Extra extends object = object,
> extends QMItemView<CompanyOptions & Extra> {
  override title = "";
  abstract override readonly data: DataFor<Data>;
  protected readonly frame = new CompanyFrame(this);
  override get events() {
    return this.frame.events;
  }

  protected abstract content(): Content;

  protected template() {
    const { id, loaded, frame } = this;
    return companyFrame({ ...loaded, ...frame.unfolded, screen: id }, this.content());
  }

  protected override skeleton() {
    return companyBones(this.id, this.options.companyId);
  }
}
