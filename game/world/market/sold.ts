/*
 * Builds the message that tells a seller who bought from their lot and what it brought. The
 * buyer's class picks one of three message keys, and the amount is written with two decimals, so
 * 60 becomes "60.00".
 */
import { type Said, said } from "../../words/said";
import { Company } from "../company";
import { Corporation } from "../corporation";
import { currencyNames, type Price } from "../purse";
import type { Trader } from "../trader";

/**
 * Whoever is neither a company nor a corporation counts as a user.
 */
function kindOf(buyer: Trader) {
  if (buyer instanceof Company) return "COMPANY";
  return buyer instanceof Corporation ? "CORPORATION" : "USER";
}

/** What a seller learns: `soldTo(rosa, "5", "Bread", { currency: "zd", amount: 60 })`. */
export const soldTo = (
  buyer: Trader,
  number: string,
  item: Said,
  { currency, amount }: Price,
): Said =>
  said(
    `${kindOf(buyer)}_{{buyer}}_BOUGHT_AMOUNT_{{number}}_OF_{{item}}_FROM_YOUR_LOT_YOU_RECEIVED_{{amount}}_{{currency}}`,
    {
      buyer: buyer.name,
      number,
      item,
      amount: amount.toFixed(2),
      currency: currencyNames[currency],
    },
  );
