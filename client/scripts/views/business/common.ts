import { CompanyOverallView } from "./company-overall-view";

/** One of the player's own companies. */
export default class BusinessCommonView extends CompanyOverallView {
  protected readonly funds = { add: "business/add-funds", take: "business/withdraw" } as const;
}
