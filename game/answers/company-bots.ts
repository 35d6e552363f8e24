/*
 * Lets players hire, teach, switch and instruct a company's bots, and tells the client how those
 * bots stand. The handlers reach the bots through `botsIn`, which checks the player's rights
 * before anything changes. `botsOf` goes the other way and turns the bots into the part of a
 * company's record that shows them and their prices.
 */
import type { CompanyInfo } from "../../client/scripts/requests/replies/companies";
import { accountant, logistician } from "../../client/scripts/requests/replies/company-bots";
import type { Received } from "../http/read-form";
import { labelled, said, translated, withFacts } from "../words/said";
import { type Bots, botPrices } from "../world/company/bots";
import { workplacesPerLevel } from "../world/company/staff";
import { companyOf, demandSay } from "../world/market/on-behalf";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, money, whole } from "./answer";

/** What players do with the bots of a corporation's company. */
export const companyBots: Answers = {
  "business.hireBot"({ companyId, botType }, player) {
    const bots = botsIn(companyId, player);
    // Whatever doesn't name the accountant means the logistician, here and in `toggleActive`.
    if (botType === accountant) bots.hireAccountant();
    else bots.hireLogistician();
    return {};
  },

  "business.botLvlUp"({ companyId }, player) {
    // The kind of bot isn't read, as the logistician is the only one with a second level.
    botsIn(companyId, player).teachLogistician();
    return {};
  },

  "business.toggleActive"({ companyId, botType }, player) {
    const bots = botsIn(companyId, player);
    const bot = botType === accountant ? bots.accountant : bots.logistician;
    // A bot that was never hired is undefined, and there would be nothing to switch.
    if (!bot) throw new Refusal(said("YOU DONT HAVE THIS BOT"));
    bot.isActive = !bot.isActive;
    return {};
  },

  "business.updateAccountant"({ companyId, sum }, player) {
    // `money` reads the typed sum, so "2500.50" becomes 2500.5, and the accountant then tops the
    // purse up to it.
    botsIn(companyId, player).keepBalance(money(sum));
    return {};
  },

  "business.updateLogistican"({ companyId, values }, player) {
    // Anything but an object counts as no minimums, which hands an empty map on.
    const minimums = Object.entries(typeof values === "object" ? values : {});
    // Keys are ids of item types and values the amounts to keep. A field left blank counts as 0,
    // so { "7": "40", "8": "" } becomes 7 → 40 and 8 → 0.
    botsIn(companyId, player).keepResources(
      new Map(minimums.map(([id, count]) => [whole(id), whole(count || "0")])),
    );
    return {};
  },
};

/**
 * Gives the bots only to a player with a say in the company. A refusal throws, so callers need no
 * check of their own, but must get their bots from here.
 */
function botsIn(companyId: Received | undefined, player: Player): Bots {
  const company = companyOf(player, whole(companyId));
  demandSay(player, company);
  return company.bots;
}

/**
 * Where bots are cheap, this stands in place of the price for the second level. It names the
 * condition instead: level 2 and the work places that two levels bring.
 */
const secondLevel = withFacts(labelled(said("Level"), 2), [
  `${2 * workplacesPerLevel} `,
  said("work places"),
]);

/** What a company's record tells of its bots. */
export const botsOf = (
  { accountant: clerk, logistician: porter, areCheap }: Bots,
  locale: string,
): Pick<CompanyInfo, "companyBots" | "companyBotsPrices"> => ({
  companyBots: {
    ...(clerk && { [accountant]: { level: 1, is_active: clerk.isActive, sum: clerk.sum } }),
    ...(porter && {
      [logistician]: {
        level: porter.level,
        is_active: porter.isActive,
        sum: 0,
        values: Object.fromEntries([...porter.minimums].map(([id, count]) => [id, String(count)])),
      },
    }),
  },
  companyBotsPrices: {
    createAccountant: String(botPrices.accountant),
    createLogistican: areCheap
      ? translated(said("FOR_FREE"), locale)
      : String(botPrices.logistician),
    createLogisticanHasDiscount: false,
    createLogisticanOldPrice: "",
    logisticanLvlUp: areCheap ? translated(secondLevel, locale) : String(botPrices.secondLevel),
    logisticanLvlUpHasDiscount: false,
    logisticanLvlUpOldPrice: "",
  },
});
