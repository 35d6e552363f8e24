/*
 * Answers for players who run companies: lists, details, funds, work, renaming and transfer.
 * Received ids and amounts are turned into numbers first; then `ownCompany` or the world finds the
 * company, and the world's objects make the change or refuse it by throwing. `addFunds` and
 * `takeFunds` build one handler for each currency, which private, city and corporate companies
 * share. So a change in either of them reaches every route that uses it.
 */
import type { Currency } from "../../client/scripts/requests/contract";
import type { ReceivedOptions } from "../http/match";
import { said, translated } from "../words/said";
import { Corporation } from "../world/corporation";
import { cityOf, demandSay, isAppointed } from "../world/market/on-behalf";
import { nameFrom } from "../world/names";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, money, text, told, whole } from "./answer";
import { cardOf, infoOf, ownCompany, ownerOf, shortInfoOf } from "./company-reply";
import { pageOf } from "./page";
import { workDone } from "./work";

type Funds = ReceivedOptions<"business.addFundsZd">;

/** Money comes from whoever owns the company, and goes back there; to a corporation's, players give their own. */
const addFunds =
  (currency: Currency) =>
  ({ companyId, amount }: Funds, player: Player) => {
    const company = ownCompany(player, companyId);
    const owner = ownerOf(company, player);
    // `ownerOf` may give a corporation, a city or a player. For a corporation's company the
    // deposit leaves the player's own purse, so a manager can't pay in with the corporation's
    // money here.
    const { purse } = owner instanceof Corporation ? player : owner;
    purse.pay(company.purse, { currency, amount: money(amount) });
    return {};
  };

const takeFunds =
  (currency: Currency) =>
  ({ companyId, amount }: Funds, player: Player) => {
    const company = ownCompany(player, companyId);
    // Taking money out goes through the company and not straight from purse to purse, because a
    // withdrawal is taxed: 100 taken leaves 95 for the owner. A corporation's money lands in the
    // corporation's purse, not with the player who asked.
    company.withdraw({ currency, amount: money(amount) }, ownerOf(company, player).purse);
    return {};
  };

/** What players do with the companies that they run. */
export const companies: Answers = {
  "business.companyList"({ page, limit }, player) {
    // A player sees companies owned in person and those that they are appointed to, even when
    // somebody else owns them.
    const own = player.world.companies.filter(
      (company) => company.owner === player || isAppointed(player, company),
    );
    // Without a limit a page holds 20; the default is text because `whole` reads it as it reads
    // what a client sends.
    const { items, nextPage } = pageOf(own, page, whole(limit ?? "20"));
    return {
      companies: items.map((company) => cardOf(company, player)),
      paging: { Company: { nextPage } },
      currentLevel: player.level,
    };
  },

  "cityHall.companies"(_, player) {
    const city = cityOf(player);
    // The comparison is by identity, so only companies that the city itself owns are listed, not
    // those that merely stand in it.
    const own = player.world.companies.filter(({ owner }) => owner === city);
    return { companies: own.map((company) => cardOf(company, player)) };
  },

  "business.companyInfo": ({ companyId }, player) => infoOf(ownCompany(player, companyId), player),

  "business.companyShortInfo": ({ companyId }, player) =>
    shortInfoOf(player.world.company(whole(companyId)), player),

  "business.company.effects": ({ companyId }, { world, city, locale }) => ({
    effects: (companyId ? world.company(whole(companyId)).city : city).effects.all.flatMap(
      ({ name, description, picture, tax, work }) => {
        // An effect counts by its tax, or by its work when it has no tax. A tax of 0 doesn't fall
        // through to work; it is dropped below like an effect with neither.
        const value = tax ?? work;
        // The others do nothing for companies.
        if (!value) return [];
        const image = `${picture}.png`;
        // A minus sign comes with the number, but a plus has to be added: 5 becomes "+5" and -10
        // stays "-10".
        const change = `${value > 0 ? "+" : ""}${value}`;
        const words = {
          name: translated(name, locale),
          description: translated(description, locale),
        };
        return [{ Effect: { ...words, image, value: change, value_is_percent: true } }];
      },
    ),
  }),

  "business.addFundsZd": addFunds("zd"),
  "business.addFundsZg": addFunds("zg"),
  "business.takeFundsZd": takeFunds("zd"),
  "business.takeFundsZg": takeFunds("zg"),
  "cityHall.addFunds": addFunds("zd"),
  "cityHall.takeFunds"(asked, player) {
    // A refusal throws here, so the message of success is sent only after the money has moved.
    takeFunds("zd")(asked, player);
    return told(said("CITY_MONEY_TRANSFERED"));
  },
  "business.corporative_company.addFundsZd": addFunds("zd"),
  "business.corporative_company.addFundsZg": addFunds("zg"),
  "business.corporative_company.takeFundsZd": takeFunds("zd"),
  "business.corporative_company.takeFundsZg": takeFunds("zg"),

  "work.beginWork"({ energy, companyId }, player) {
    const amount = whole(energy);
    const company = player.world.company(whole(companyId));
    // `help` runs before `workDone`, which gets its result and makes the report from it. The
    // energy is read once and used for both.
    return workDone(player, player.career.help(company, amount), amount);
  },

  "business.editCompanyName"({ companyId, name }, player) {
    const company = ownCompany(player, companyId);
    // Running a company isn't enough for a new name: the player must also have a say in it, which
    // adding and taking funds don't ask for.
    demandSay(player, company);
    company.name = nameFrom(text(name));
    return told(said("COMPANIES_NAME_CHANGED"));
  },

  "business.company.transfer"({ companyId, corporationId }, player) {
    const company = ownCompany(player, companyId);
    demandSay(player, company);
    const corporation = player.world.corporation(whole(corporationId));
    // Checked before the handover, so without a single share the company stays as it was.
    if (corporation.sharesOf(player) === 0)
      throw new Refusal(said("Companies can only go to a corporation that you have a share in"));
    // Owner and manager change while the storage keeps its goods.
    company.handOver(corporation);
    return told(said("COMPANIES_TRANSFER_COMPLETED"));
  },
};
