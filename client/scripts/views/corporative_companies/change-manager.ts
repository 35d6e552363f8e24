/*
 * Adapts the shared choice of a manager to a corporation's company: candidates come from the
 * corporation's own search, and the chosen one is appointed by its own request.
 */
import ChangeManagerView from "../business/change-manager";

/** Finds one of those who may run a corporation's company. */
export default class ChangeCorporationManagerView extends ChangeManagerView {
  override title = "Select a Shareholder";
  protected override readonly appointment = "business.corporative_company.setManager";

  /**
   * The constant type keeps the pointer a literal, which ties the options to that one request.
   */
  protected override search(name: string, page: number) {
    const { companyId } = this.options;
    return {
      pointer: "business.corporative_company.searchManager",
      companyId,
      page,
      name,
    } as const;
  }
}
