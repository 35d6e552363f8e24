import { currency } from "../contract";
import { byKey, list, number, optional, record, text, type Value } from "../read";
import { timeLeft } from "./lots";

/** What a lot of money sells: 1 is zGold, 2 is dAdizuro. */
const direction = { currency_type: number };

const moneyLotFields = {
  id: number,
  ...direction,
  /** How much of what it sells is left. */
  number,
  /** In dAdizuro for 1 zGold, whichever is sold. */
  price: number,
};

/** How many lots there are of each currency. */
export const moneyOnOffer = record({
  exchanges: list(
    record({ CurrencyExchange: record(direction), currencyexchange: record({ count: number }) }),
  ),
});
export type MoneyOnOffer = Value<typeof moneyOnOffer>;

const moneyOffer = record({
  ...moneyLotFields,
  user_id: number,
  username: text,
  city: text,
  /** Whoever it would go to. */
  buyer: optional(text),
});
export type MoneyOffer = Value<typeof moneyOffer>;

export const moneyOffers = record({ count: number, offers: list(moneyOffer) });
export type MoneyOffers = Value<typeof moneyOffers>;

const ownMoneyLot = record({ ...moneyLotFields, ...timeLeft });
export type OwnMoneyLot = Value<typeof ownMoneyLot>;

export const ownMoneyLots = record({ offers: list(ownMoneyLot) });

/** What the player has of each currency. */
export const sellableMoney = record({
  items: list(record({ type: currency, name: text, count: number })),
});
export type SellableMoney = Value<typeof sellableMoney>;

/** `logo` names a file among the corporations' pictures. */
const corporation = record({ id: number, name: text, logo: text });

/** Whose shares are on offer, and for how much by currency. */
export const sharesOnOffer = record({
  /** The title of the place. */
  type: text,
  exchanges: list(
    record({
      corporation,
      companies_amount: number,
      lots: byKey(record({ min_price: text, count: number })),
    }),
  ),
});
export type SharesOnOffer = Value<typeof sharesOnOffer>;

const shareLotFields = {
  id: number,
  number,
  /** For each share, as it was sent. */
  price: text,
  currency: text,
};

const shareOffer = record({ ...shareLotFields, user_id: number, seller: text, city: text });

/** The lots of one corporation's shares in one currency. */
export const shareOffers = record({
  corporation_info: record({ name: text, image: text, type: text }),
  buyer: text,
  offers: list(shareOffer),
});
export type ShareOffers = Value<typeof shareOffers>;

const ownShareLot = record({
  ...shareLotFields,
  /** "stock": the settings of lots tell things and shares apart by it. */
  type: text,
  /** Of the corporation. */
  name: text,
  logo: text,
  ...timeLeft,
});
export type OwnShareLot = Value<typeof ownShareLot>;

export const ownShareLots = record({ exchanges: list(ownShareLot) });

/** The player's shares that are not on offer yet. */
export const sellableShares = record({
  stocks: list(
    record({ Corporation: corporation, CorporationStock: record({ stock_quantity: number }) }),
  ),
});
export type SellableShares = Value<typeof sellableShares>;
