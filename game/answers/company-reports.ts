/*
 * Makes work reports on request and lists those a company already has. Both handlers go through
 * ownCompany and then reportReply, so a fresh report looks just like the same one in the list.
 * reportReply divides workers into players and foreigners and gives each kind of tax the shape and
 * currency codes that the client expects.
 */
import { round } from "../../client/scripts/formats/numbers";
import type { Currency } from "../../client/scripts/requests/contract";
import type { CompanyReport } from "../../client/scripts/requests/replies/company-reports";
import { named } from "../words/said";
import { type Report, type ReportType, reportTypes } from "../world/company/report";
import { Player } from "../world/player";
import type { Price } from "../world/purse";
import { Refusal } from "../world/refusal";
import { type Answers, inSeconds, whole } from "./answer";
import { ownCompany } from "./company-reply";

/** Tells owners what has come of their companies' work. */
export const companyReports: Answers = {
  "business.generateReport"({ companyId, reportType }, player) {
    const type = whole(reportType);
    // This check is what makes the cast to ReportType below it true, so it must stay ahead of it.
    if (!(type in reportTypes)) throw new Refusal();
    const report = ownCompany(player, companyId).report(type as ReportType, player);
    return { report: reportReply(report, player) };
  },

  "business.getReports": ({ companyId }, player) => ({
    reports: ownCompany(player, companyId).reports.map((report) => reportReply(report, player)),
  }),
};

/** Amounts of money stand in records under "0", each list with currency codes of its own. */
const amounts = (prices: readonly Price[], codes: Readonly<Record<Currency, string>>) =>
  prices.map(({ currency, amount }) => ({ 0: { sum: amount, currency: codes[currency] } }));

/**
 * Sales, the sale tax and commissions use these codes, while withdrawals use shortCodes. A
 * withdrawal tax of 3 zd becomes { 0: { sum: 3, currency: "zd" } }; the same commission says
 * "dadizuro".
 */
const longCodes = { zd: "dadizuro", zg: "zgold" };
const shortCodes = { zd: "zd", zg: "zg" };

function reportReply(report: Report, { locale }: Player): CompanyReport {
  // Points are rounded once, before the workers are divided between the two lists.
  const workers = [...report.work].map(([worker, points]) => [worker, round(points)] as const);
  // In both lists of workers flatMap filters and maps at once: an empty array drops the worker, an
  // object stays as one entry. A product of which 0 were made and 5 sold has an empty production
  // list and one sale. The city's tax is an object keyed by currency, unlike the other taxes, so
  // it has room for one amount in each currency.
  return {
    CompanyReport: {
      type: report.type,
      from: inSeconds(report.from),
      to: inSeconds(report.to),
      foreignWorkers: workers.flatMap(([worker, sum]) =>
        worker instanceof Player
          ? []
          : {
              ForeignWorkerType: { name: named(worker.name, locale), level: worker.level },
              0: { sum },
            },
      ),
      usersWork: workers.flatMap(([worker, sum]) =>
        worker instanceof Player ? { User: { username: worker.name }, 0: { sum } } : [],
      ),
      production: report.products.map(({ product, made, sold }) => ({
        name: product.name,
        production: made > 0 ? [{ sum: made }] : [],
        sale: sold
          ? [
              {
                sum_amount: sold.count,
                total_price: sold.price.amount,
                currency: longCodes[sold.price.currency],
              },
            ]
          : [],
      })),
      tax: {
        city: Object.fromEntries(
          report.taxes("sale").map(({ currency, amount }) => [longCodes[currency], amount]),
        ),
        commission: amounts(report.taxes("commission"), longCodes),
        widthraw: amounts(report.taxes("withdrawal"), shortCodes),
      },
    },
  };
}
