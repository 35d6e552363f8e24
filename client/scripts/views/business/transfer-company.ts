/*
 * Lists the corporations page by page and transfers the company to the one that is tapped, once
 * the player has confirmed. The request's outcome decides what follows: a success or an unknown
 * outcome leads to the main business screen, while a plain refusal leaves the list open for
 * another choice.
 */
import { transferCompany } from "../../templates/business/transfer-company";
import { tr } from "../../texts";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";

/** Hands a company over to one of the player's corporations. */
export default class TransferCompanyView extends ListView<CompanyOptions> {
  override title = "Choose";
  override get events(): EventMap {
    return { "click js-select": this.transfer };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => ({ pointer: "business.corporationList", page }),
    items: ({ corporations }) => corporations,
  });

  protected template() {
    return transferCompany(this.list);
  }

  transfer({ element }: Tap) {
    const corporationId = Number(element.dataset.corporationId);
    this.askFirst(tr("Do you want to transfer company?"), () => this.#transferTo(corporationId));
  }

  async #transferTo(corporationId: number) {
    const { companyId } = this.options;
    // The error is taken along with the reply, since a refusal and an unknown outcome are handled
    // differently.
    const { reply, error } = await this.outcomeOf("business.company.transfer", {
      companyId,
      corporationId,
    });
    // The screens below are about a company that may be somebody else's now.
    if (reply || error?.isOutcomeUnknown) this.leadOn(() => this.app.screens.main("business"));
    // The messages come after the change of screens. With an unknown outcome the player is led on
    // and still told of the failure.
    if (error) this.showFailure(error);
    if (reply) this.showSuccess(reply, "Well done");
  }
}
