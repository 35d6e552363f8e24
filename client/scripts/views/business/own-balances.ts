import type { App } from "../../app";
import { formatCurrency } from "../../formats/money";
import type { Funds } from "../../templates/business/funds";

/** What the player has to give, for forms that take the player's own money. */
export function ownBalances({ shortInfo }: App): Funds["balances"] {
  const user = shortInfo.view?.info?.user.User;
  return user && { zd: formatCurrency(user.zd_balance, 2), zg: formatCurrency(user.zg_balance, 2) };
}
