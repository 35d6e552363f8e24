import AddFunds from "../business/add-funds";

/** Puts the player's money into a company of a corporation. */
export default class AddCorporationFunds extends AddFunds {
  protected override readonly requests = {
    zd: "business.corporative_company.addFundsZd",
    zg: "business.corporative_company.addFundsZg",
  } as const;
}
