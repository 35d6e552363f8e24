import { lawNames, laws } from "../world/city-hall/laws";
import { citizensOf } from "../world/city-hall/pay";
import { Refusal } from "../world/refusal";
import { type Answers, money, whole } from "./answer";

/** What everybody may know of their city, and give to it. */
export const cityHall: Answers = {
  cityHall(_, { city, world }) {
    const figures = (kind: "tax" | "pay") =>
      lawNames
        .filter((law) => laws[law].kind === kind)
        .map((law) => ({
          description: laws[law].name,
          value: city.laws[law],
          measure: laws[law].unit,
        }));
    return {
      cityId: city.id,
      dadizuroBalance: city.purse.zd,
      zgoldBalance: city.purse.zg,
      payments: figures("pay"),
      activeCitizens: String(citizensOf(city, world).length),
      taxes: figures("tax"),
    };
  },

  "cityHall.donate"({ cityId, amount, currency }, { city, purse }) {
    if (whole(cityId) !== city.id) throw new Refusal("You live in another city now");
    const price = { currency: currency === "zg" ? "zg" : "zd", amount: money(amount) } as const;
    if (price.amount === 0) throw new Refusal("Something went wrong");
    purse.pay(city.purse, price);
    return { setFlash: [{ msg: `${city.name} thanks you` }] };
  },
};
