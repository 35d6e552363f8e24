import { flag, list, number, record, text, type Value } from "../read";

const cityOrder = record({
  id: number,
  /** What the city wants: its name, its kind and the path of its picture on the game server. */
  name: text,
  type: text,
  image: text,
  /** For a piece; `currency` is "dadizuro" or "zgold". */
  price: number,
  currency: text,
  /** How many pieces the city has ordered, and how many it has got. */
  need: number,
  quantity: number,
  /** How many the seller has. */
  user_count: number,
});
export type CityOrder = Value<typeof cityOrder>;

const orders = { city: text, exchanges: list(cityOrder) };

/** What the city buys of a player, whose name `seller` is. */
export const ordersForPlayer = record({ ...orders, seller: text });

export const ordersForCompany = record({
  ...orders,
  seller: record({ Company: record({ id: number, name: text }) }),
});

/** What a city buys, as those see it who govern the city. */
export const cityPurchases = record({
  /** Whether the player may stop an order for a while, and let it go on. */
  is_mayor: flag,
  cityItemProposals: list(
    record({
      ItemType: record({ name: text, image: text }),
      /** In the server's words. */
      status: text,
      paused: flag,
      CityItemProposal: record({
        id: number,
        /** How many pieces the city has ordered, and how many it has got. */
        need: number,
        quantity: number,
        /** "cancel" and "finish" are over. */
        proposal_type: text,
        /** For a piece; `currency` is "dadizuro" or "zgold". */
        price: number,
        currency: text,
      }),
    }),
  ),
});
export type CityPurchases = Value<typeof cityPurchases>;
