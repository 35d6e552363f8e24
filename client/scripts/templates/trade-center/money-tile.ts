import { formatCurrency } from "../../formats/money";
import { actionPicture } from "../../formats/pictures";
import type { Currency } from "../../requests/contract";
import { itemTile } from "../parts/item-tile";
import { currencyName } from "../parts/money";

const pictures = { zd: "money", zg: "zgold" } as const;

export const moneyPicture = (currency: Currency) => actionPicture(pictures[currency]);

/** Whole units say enough, but less than one is still something. */
const short = (amount: number) => formatCurrency(amount, amount < 1 ? 2 : 0);

/** Money that is for sale, like any other thing. */
export const moneyTile = (currency: Currency, amount?: number) =>
  itemTile({
    src: moneyPicture(currency),
    name: currencyName(currency),
    count: amount === undefined ? undefined : short(amount),
  });
