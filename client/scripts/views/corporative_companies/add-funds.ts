import AddFunds from "../business/add-funds";

/** Puts the corporation's money into one of its companies. */
export default class AddCorporationFunds extends AddFunds {
  protected override readonly requests = {
    zd: "business.corporative_company.addFundsZd",
    zg: "business.corporative_company.addFundsZg",
  } as const;

  /** It is not the player's money that counts. */
  protected override get balances() {
    return undefined;
  }
}
