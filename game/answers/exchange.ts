/*
 * Answers the trade center's requests: listing, buying, offering and repricing lots of the two
 * currencies and of corporation shares. The handlers turn raw options into numbers and text, leave
 * the trading itself to the currency market or share market of the player's world, and shape the
 * outcome into the field names of the reply. Browsing asks the markets for lots on offer to the
 * player, while the lists of a player's own lots come from a separate query. Nothing is stored
 * here, so each reply reflects the markets at that moment.
 */
import type { Currency } from "../../client/scripts/requests/contract";
import { lotCurrencies } from "../../client/scripts/requests/replies/lots";
import { named, said, withFacts } from "../words/said";
import type { Corporation } from "../world/corporation";
import { type CurrencyLot, restOf } from "../world/market/currency-market";
import type { ShareLot } from "../world/market/share-market";
import type { Player } from "../world/player";
import { inWords } from "../world/purse";
import { type Answers, money, text, told, whole } from "./answer";
import { currencyNamed, priceIn, pricesByCurrency, timeLeft } from "./lots";

/** Where players trade in money and in shares of corporations. */
export const exchange: Answers = {
  "tradeCenter.currencyLotsList": (_, player) => ({
    exchanges: (["zg", "zd"] as const).map((currency) => ({
      CurrencyExchange: { currency_type: directionOf(currency) },
      currencyexchange: { count: lotsThatSell(currency, player).length },
    })),
  }),

  "tradeCenter.currencyLotsByType"({ type }, player) {
    // Any type other than "1" selects dAdizuro. This matches directionOf, which writes 1 for zGold
    // and 2 for dAdizuro.
    const currency = text(type) === "1" ? "zg" : "zd";
    // With rates 30 and 40, a buyer of zGold sees 30 first, since the difference is multiplied by
    // 1. For dAdizuro the factor -1 turns the order round and 40 comes first.
    const offers = lotsThatSell(currency, player)
      // The best rate first: few dAdizuro for 1 zGold, or many.
      .toSorted((one, other) => (one.rate - other.rate) * (currency === "zg" ? 1 : -1))
      .map((lot) => ({
        ...moneyLot(lot),
        user_id: lot.seller.id,
        username: lot.seller.name,
        city: lot.seller.city.name,
        buyer: player.name,
      }));
    return { count: offers.length, offers };
  },

  "tradeCenter.buyCurrencyLot"({ exchangeId, number }, player) {
    // The market returns what was received first and what was paid second; the message below shows
    // them the other way round, as paid → got.
    const [got, paid] = player.world.currencyMarket.buy(player, whole(exchangeId), money(number));
    const change = [inWords(paid), " → ", inWords(got)];
    return told(withFacts(said("EXCHANGES_CURRENCY_BOUGHT"), change));
  },

  "tradeCenter.availableCurrency": (_, { purse }) => ({
    items: [
      { type: "zg", name: "zGold", count: purse.zg },
      { type: "zd", name: "dAdizuro", count: purse.zd },
    ],
  }),

  "tradeCenter.createCurrencyLot"({ amount, price, type }, player) {
    // Currency and amount travel together as one sum, while the price goes to the market as a
    // separate argument.
    const offer = { currency: currencyNamed(type), amount: money(amount) };
    player.world.currencyMarket.offer(player, offer, money(price));
    return {};
  },

  "tradeCenter.userCurrencyLots": (_, player) => ({
    offers: player.world.currencyMarket.lots
      .of(player)
      .map((lot) => ({ ...moneyLot(lot), ...timeLeft(lot, player.world) })),
  }),

  "tradeCenter.editCurrencyLot"({ exchangeId, price }, player) {
    player.world.currencyMarket.change(player, whole(exchangeId), money(price));
    return {};
  },

  "tradeCenter.stocksByCorporation"({ itemName }, player) {
    // The search ignores case and outer blanks. Blank input becomes an empty string, which every
    // name includes, so the name filter then lets all corporations through.
    const wanted = text(itemName).trim().toLowerCase();
    // A matching name is not enough to be listed: the last filter drops corporations whose price
    // table for this player has no keys.
    return {
      type: named("Stock exchange", player.locale),
      exchanges: player.world.corporations
        .filter(({ name }) => name.toLowerCase().includes(wanted))
        .map((corporation) => {
          const { id, name, logo, companies } = corporation;
          return {
            corporation: { id, name, logo },
            companies_amount: companies.length,
            lots: pricesByCurrency(sharesFor(player, corporation)),
          };
        })
        .filter(({ lots }) => Object.keys(lots).length > 0),
    };
  },

  "tradeCenter.lotsOfferShares"({ currency, corporationId }, player) {
    // The corporation is looked up as an object, not just an id, because sharesFor compares it by
    // identity with the one in each lot.
    const corporation = player.world.corporation(whole(corporationId));
    // Narrowing to one currency has to come before sorting, because bare amounts compare only
    // within the same currency. The cheapest lot comes first.
    const offers = sharesFor(player, corporation)
      .filter(({ price }) => price.currency === currencyNamed(currency))
      .toSorted((one, other) => one.price.amount - other.price.amount)
      .map((lot) => ({
        ...shareLot(lot),
        user_id: lot.seller.id,
        seller: lot.seller.name,
        city: lot.seller.city.name,
      }));
    const { name, logo } = corporation;
    const corporation_info = { name, image: logo, type: named("Shares", player.locale) };
    return { corporation_info, buyer: player.name, offers };
  },

  "tradeCenter.buySharesLot"({ exchangeId, number }, player) {
    // Converted once, so that the purchase and the message below use the same number.
    const count = whole(number);
    const { corporation } = player.world.shareMarket.buy(player, whole(exchangeId), count);
    return told(
      said("STOCKS_YOU_BOUGHT_{{amount}}_STOCKS_OF_{{corporation}}", {
        amount: count,
        corporation: corporation.name,
      }),
    );
  },

  "tradeCenter.availableStock": (_, player) => ({
    stocks: player.world.corporations
      .map((corporation) => ({
        Corporation: { id: corporation.id, name: corporation.name, logo: corporation.logo },
        CorporationStock: { stock_quantity: player.world.shareMarket.spare(player, corporation) },
      }))
      .filter(({ CorporationStock }) => CorporationStock.stock_quantity > 0),
  }),

  "tradeCenter.createStockLot"({ corporationId, amount, ...asked }, player) {
    // Whatever the options hold besides corporation and amount stays together in the rest object,
    // from which priceIn builds the price.
    const corporation = player.world.corporation(whole(corporationId));
    player.world.shareMarket.offer(player, corporation, whole(amount), priceIn(asked));
    return {};
  },

  "tradeCenter.userStockLots": (_, player) => ({
    exchanges: player.world.shareMarket.lots.of(player).map((lot) => ({
      ...shareLot(lot),
      type: "stock",
      name: lot.corporation.name,
      logo: lot.corporation.logo,
      ...timeLeft(lot, player.world),
    })),
  }),

  "tradeCenter.editStockLot"({ exchangeId, ...asked }, player) {
    player.world.shareMarket.change(player, whole(exchangeId), priceIn(asked));
    return {};
  },
};

const directionOf = (currency: Currency) => (currency === "zg" ? 1 : 2);

/**
 * Filters by what a lot sells, so "zg" finds the offers from which the buyer receives zGold.
 */
const lotsThatSell = (currency: Currency, buyer: Player) =>
  buyer.world.currencyMarket.lots.onOfferTo(buyer).filter(({ sells }) => sells === currency);

/** The shares of a corporation that others sell. */
const sharesFor = (buyer: Player, corporation: Corporation) =>
  buyer.world.shareMarket.lots.onOfferTo(buyer).filter((lot) => lot.corporation === corporation);

/**
 * Used for both the public list and the player's own, each of which adds its own fields. The type
 * names the currency being sold, and the number is what restOf gives for the lot, not a stored
 * field.
 */
const moneyLot = (lot: CurrencyLot) => ({
  id: lot.id,
  currency_type: directionOf(lot.sells),
  number: restOf(lot),
  price: lot.rate,
});

/**
 * The price leaves as text with two decimals, so 12.5 becomes "12.50", unlike the rate in
 * moneyLot, which stays as it is. The currency is mapped through lotCurrencies to the name used in
 * replies about lots.
 */
const shareLot = ({ id, left, price }: ShareLot) => ({
  id,
  number: left,
  price: price.amount.toFixed(2),
  currency: lotCurrencies[price.currency],
});
