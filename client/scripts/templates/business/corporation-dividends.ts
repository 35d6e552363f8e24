/*
 * Lists a corporation's dividend payments, one `paymentRow` for each in the order they came, or
 * explains in a card without a section title that there are none.
 */
import type { Dividends } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { section } from "../parts/section";
import { paymentRow } from "./payment-row";

export const corporationDividends = ({ dividends_info: payments }: Dividends) =>
  payments.length > 0
    ? section(tr("Dividends"), card(payments.map(paymentRow)))
    : card(emptyText(tr("No dividends yet"), tr("Any shareholder can propose some")));
