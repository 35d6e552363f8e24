import type { Company } from "../company";
import type { Corporation } from "../corporation";

/** Brings a company's balance up to a sum, as far as its corporation has the money. */
export class Accountant {
  isActive = true;
  /** In dAdizuro. */
  sum = 0;

  work({ purse }: Company, corporation: Corporation): void {
    const amount = Math.min(this.sum - purse.zd, corporation.purse.zd);
    if (amount > 0) corporation.purse.pay(purse, { currency: "zd", amount });
  }
}
