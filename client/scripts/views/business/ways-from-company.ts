import type { ScreenId } from "../../screens";
import type { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";

/** The forms through which money goes in and out. */
export interface FundsForms {
  readonly add: ScreenId;
  readonly take: ScreenId;
}

/** Where the taps on a company's money and on its product lead. */
export function waysFrom(
  { app, options: { companyId } }: Pick<QMItemView<CompanyOptions>, "app" | "options">,
  { add, take }: FundsForms,
): EventMap {
  const addFunds = () => app.screens.dialog(add, { companyId });
  const takeFunds = ({ element }: Tap) =>
    app.screens.dialog(take, { companyId, withdrawTax: Number(element.dataset.withdrawTax) });
  const changeProd = () => app.screens.dialog("business/change-production", { companyId });
  return {
    "click js-add-funds": addFunds,
    "click js-take-funds": takeFunds,
    "click js-change-prod": changeProd,
  };
}
