import { shortDay } from "../../formats/dates";
import { numberFormat } from "../../formats/numbers";
import type { Dividends } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { priced } from "../parts/money";
import { row } from "../parts/row";

/** What a corporation has paid to its shareholders at one time: for a share, and in all. */
export function paymentRow({ CorporationSolution }: Dividends["dividends_info"][number]) {
  const { updated, type, solution } = CorporationSolution;
  const isGold = type !== "dividends_dollars";
  const currency = isGold ? "zg" : "zd";
  const total = solution[`${currency}_amount_reserved`] ?? "";
  return row({
    title: shortDay(updated),
    text: [tr("Common"), " ", priced(isGold ? total : numberFormat(total), currency)],
    value: priced(solution[type] ?? "", currency),
  });
}
