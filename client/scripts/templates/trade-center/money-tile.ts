import { actionPicture } from "../../formats/pictures";
import type { Currency } from "../../requests/contract";
import type { Content } from "../parts/content";
import { itemTile } from "../parts/item-tile";
import { currencyName } from "../parts/money";

const pictures = { zd: "money", zg: "zgold" } as const;

export const moneyPicture = (currency: Currency) => actionPicture(pictures[currency]);

/** Money that is for sale, like any other thing. */
export const moneyTile = (currency: Currency, count?: Content) =>
  itemTile({ src: moneyPicture(currency), name: currencyName(currency), count });
