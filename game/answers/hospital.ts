import { translated } from "../words/said";
import { type Answers, whole } from "./answer";

/** What first aid costs, whatever it takes. */
const firstAid = { currency: "zd", amount: 20 } as const;

export const hospital: Answers = {
  "hospital.service": (_, { health, injuries, locale }) => ({
    heal_hp_cost: { HealCost: { heal_hp_price: firstAid.amount } },
    User: {
      low_hp: health.level < health.max,
      traumas: Object.fromEntries(
        injuries.all.map(({ id, description, severity }) => [
          id,
          { msg: translated(description, locale), healCost: severity.price },
        ]),
      ),
    },
  }),

  "hospital.service.healFullHP"(_, player) {
    const { health } = player;
    // Health comes back by itself, too, and then there is nothing to pay for.
    if (health.level < health.max) player.pay(firstAid);
    health.change(health.max);
    player.quests.tellNews();
    return {};
  },

  "hospital.service.healTrauma"({ traumaId }, { injuries }) {
    injuries.heal(whole(traumaId));
    return {};
  },
};
