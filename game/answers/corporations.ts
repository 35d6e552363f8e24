/*
 * Answers the client's requests about corporations: listing, founding, details, dividends,
 * shareholders and investments. Each handler passes raw request fields through helpers such as
 * whole, text and money, finds the corporation through the player's world, and shapes a reply with
 * the field names the client reads. Company entries are built on cardOf, which needs the asking
 * player as well as the company. Both invest requests end in the same function and differ in
 * nothing but the currency.
 */
import type { CompanySummary } from "../../client/scripts/requests/replies/corporations";
import { named, said } from "../words/said";
import type { Company } from "../world/company";
import type { Corporation } from "../world/corporation";
import { firstLogo, foundCorporation, openingPrice } from "../world/corporation/founding";
import type { Player } from "../world/player";
import type { Price } from "../world/purse";
import { type Answers, fileName, inSeconds, money, text, told, whole } from "./answer";
import { cardOf } from "./company-reply";
import { pageOf } from "./page";

/** Corporations, and what their shareholders do with money of their own. */
export const corporations: Answers = {
  "business.corporationList"({ page }, player) {
    // Holding at least one share puts a corporation on this list; managing it without shares does
    // not.
    const own = player.world.corporations.filter((one) => one.sharesOf(player) > 0);
    const { items, nextPage } = pageOf(own, page);
    return {
      corporations: items.map(({ id, logo, name, companies }) => ({
        id,
        img: logo,
        name,
        companies_count: companies.length,
      })),
      paging: { Corporation: { nextPage } },
      currentLevel: player.level,
    };
  },

  "business.corporationOpenPrice": () => ({
    new_corporation_info: {
      price: openingPrice.amount,
      currency: openingPrice.currency,
      default_picture: firstLogo,
    },
  }),

  "business.corporationLogo"({ file }, { world }) {
    // The result of demandPicture is dropped, so it has to throw to turn a name down. Otherwise
    // the same name goes back as the image.
    const name = text(file);
    world.uploads.demandPicture(name);
    return { image: name };
  },

  "business.createCorporation"({ name_en, logo }, player) {
    // The name loses its outer spaces before founding. An empty file name falls back to firstLogo,
    // the picture that the open price reply announces as the default.
    foundCorporation(player, text(name_en).trim(), fileName(logo) || firstLogo);
    return told(said("CORPORATION_REGISTRY_SUCCESS"));
  },

  "business.corporationInfo"({ corporationId, page, limit }, player) {
    const corporation = player.world.corporation(whole(corporationId));
    // A missing limit becomes "20", as text because whole takes raw request values. An empty
    // string is not missing for ??, so it reaches whole as it is.
    const { items, nextPage } = pageOf(corporation.companies, page, whole(limit ?? "20"));
    const { id, name, logo, purse } = corporation;
    return {
      currentCorporation: { id, name, logo, zd_balance: purse.zd, zg_balance: purse.zg },
      companies: items.map((company) => summaryOf(company, player)),
      paging: { Company: { nextPage } },
      is_manager: corporation.managers.includes(player),
      userId: player.id,
    };
  },

  "business.corporationDividends"({ corporationId, limit }, { world }) {
    // A limit of 0 turns into undefined below, and slice(0, undefined) keeps the whole list, where
    // slice(0, 0) would send nothing.
    const { dividends } = world.corporation(whole(corporationId));
    return {
      dividends_info: dividends
        .slice(0, whole(limit) || undefined)
        .map((paid) => ({ CorporationSolution: paymentOf(paid) })),
    };
  },

  "business.corporationShortInfo"({ corporationId }, player) {
    const corporation = player.world.corporation(whole(corporationId));
    const { name, logo, managers, companies } = corporation;
    return {
      currentCorporation: {
        name,
        logo,
        managers: managers.map(({ avatar, name: username }) => ({ User: { avatar, username } })),
      },
      companies: companies.map((company) => {
        // The card is computed once because its storage is sent twice: under its own name through
        // the spread, and again as storage_level.
        const card = cardOf(company, player);
        return {
          ...card,
          type_name: named(company.type, player.locale),
          storage_level: card.storage,
        };
      }),
    };
  },

  "business.shareHolders"({ corporationId }, { id: userId, world }) {
    const { managers, shareholders, shares } = world.corporation(whole(corporationId));
    // The share is a percentage with one decimal, sent as text: 1 of 3 shares gives 333.3, rounded
    // to 333, then "33.3". Because of the rounding, the shares of all holders need not add up to
    // exactly 100.
    return {
      totalHolders: shareholders.length,
      totalStocks: shares,
      userId,
      listStockholders: shareholders.map(([holder, own]) => ({
        id: holder.id,
        username: holder.name,
        avatar: holder.avatar,
        status: managers.includes(holder) ? "manager" : "holder",
        stock_share: String(Math.round((1000 * own) / shares) / 10),
        stock_quantity: own,
      })),
    };
  },

  "business.corporationInvestZd": ({ corporationId, amount }, player) =>
    invest(player, whole(corporationId), { currency: "zd", amount: money(amount) }),
  "business.corporationInvestZg": ({ corporationId, amount }, player) =>
    invest(player, whole(corporationId), { currency: "zg", amount: money(amount) }),
};

/**
 * Moves money from the player's own purse into the corporation's and grants no shares for it. The
 * corporation is looked up before pay runs, so a failing lookup costs the player nothing.
 */
function invest({ purse, world }: Player, id: number, price: Price) {
  purse.pay(world.corporation(id).purse, price);
  return {};
}

/**
 * The type also serves as the key of the amount per share. With 1.5 zg a share and a total of 300,
 * the solution holds dividends_gold "1.5", zd_amount_reserved "0" and zg_amount_reserved "300".
 */
function paymentOf({ time, forShare, total }: Corporation["dividends"][number]) {
  const isGold = forShare.currency === "zg";
  const type = isGold ? "dividends_gold" : "dividends_dollars";
  return {
    updated: inSeconds(time),
    type,
    solution: {
      [type]: String(forShare.amount),
      zd_amount_reserved: String(isGold ? 0 : total),
      zg_amount_reserved: String(isGold ? total : 0),
    },
  };
}

/**
 * A company without a manager is sent with manager_id 0.
 */
const summaryOf = (company: Company, reader: Player): CompanySummary => ({
  ...cardOf(company, reader),
  manager_id: company.manager?.id ?? 0,
});
