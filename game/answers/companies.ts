import type { Received } from "../http/read-form";
import { nameFor } from "../world/company/founding";
import { corporationOf } from "../world/market/on-behalf";
import type { Player } from "../world/player";
import type { Price } from "../world/purse";
import { type Answers, money, text, whole } from "./answer";
import { cardOf, infoOf, ownCompany, shortInfoOf } from "./company-reply";
import { pageOf } from "./page";
import { workDone } from "./work";

/** What players do with companies of their own. */
export const companies: Answers = {
  "business.companyList"({ page, limit }, player) {
    const own = player.world.companies.filter(({ owner }) => owner === player);
    const { items, nextPage } = pageOf(own, page, limit);
    return {
      companies: items.map(cardOf),
      paging: { Company: { nextPage } },
      currentLevel: player.level,
    };
  },

  "business.companyInfo": ({ companyId }, player) => infoOf(ownCompany(player, companyId), player),

  "business.companyShortInfo": ({ companyId }, { world }) =>
    shortInfoOf(world.company(whole(companyId))),

  "business.company.effects": ({ companyId }, { world, city }) => ({
    effects: (companyId ? world.company(whole(companyId)).city : city).effects.map(
      ({ name, description, tax }) => ({
        Effect: {
          name,
          description,
          image: "money.png",
          value: `${tax > 0 ? "+" : ""}${tax}`,
          value_is_percent: true,
        },
      }),
    ),
  }),

  "business.addFundsZd": ({ companyId, amount }, player) =>
    addFunds(player, companyId, { currency: "zd", amount: money(amount) }),
  "business.addFundsZg": ({ companyId, amount }, player) =>
    addFunds(player, companyId, { currency: "zg", amount: money(amount) }),
  "business.takeFundsZd": ({ companyId, amount }, player) =>
    takeFunds(player, companyId, { currency: "zd", amount: money(amount) }),
  "business.takeFundsZg": ({ companyId, amount }, player) =>
    takeFunds(player, companyId, { currency: "zg", amount: money(amount) }),

  "work.beginWork"({ energy, companyId }, player) {
    const amount = whole(energy);
    const company = player.world.company(whole(companyId));
    return workDone(player, player.career.help(company, amount), amount);
  },

  "business.editCompanyName"({ companyId, name }, player) {
    ownCompany(player, companyId).name = nameFor(text(name));
    return { setFlash: [{ msg: "The new name is on the sign" }] };
  },

  "business.company.transfer"({ companyId, corporationId }, player) {
    const company = ownCompany(player, companyId);
    const corporation = corporationOf(player, whole(corporationId));
    company.owner = corporation;
    return { setFlash: [{ msg: `${company.name} belongs to ${corporation.name} now` }] };
  },
};

function addFunds(player: Player, id: Received | undefined, price: Price) {
  player.purse.pay(ownCompany(player, id).purse, price);
  return {};
}

function takeFunds(player: Player, id: Received | undefined, price: Price) {
  ownCompany(player, id).withdraw(price, player.purse);
  return {};
}
