import { formatCurrency } from "../../formats/money";
import { problemWith, withPoint } from "../../models/amount";
import type { Funds } from "../../templates/business/funds";
import { tr } from "../../texts";
import type { QMItemView } from "../base/item-view";

/** What the player has to give, for forms that take the player's own money. */
export function ownBalances({ app }: Pick<QMItemView, "app">): Funds["balances"] {
  const user = app.shortInfo.view?.info?.user.User;
  return user && { zd: formatCurrency(user.zd_balance, 2), zg: formatCurrency(user.zg_balance, 2) };
}

/** A typed sum as the game server reads it; nothing where it can't be moved, and the player is told why. */
export function sumToMove(
  form: Pick<QMItemView, "showMessage">,
  typed: string,
): string | undefined {
  const problem = problemWith(typed);
  if (!problem) return withPoint(typed);
  form.showMessage(tr(problem));
  return undefined;
}
