/*
 * Shows one work report in a popup: first the workers in two folds, then a panel for each product
 * and one for the taxes. `companyReport` hands the report to these parts, and they write amounts
 * of money with their currency.
 */
import { html } from "lit-html";
import type { CompanyReport } from "../../../requests/replies/company-reports";
import { tr } from "../../../texts";
import { plain } from "../../inventory/stored-item";
import { button } from "../../parts/button";
import { card, panel } from "../../parts/card";
import type { Content } from "../../parts/content";
import { fold } from "../../parts/fold";
import { icon } from "../../parts/icon";
import { money } from "../../parts/money";
import { popup } from "../../parts/popup";
import { row } from "../../parts/row";
import { sum } from "../../parts/sum";
import { points } from "../points";

type Report = CompanyReport["CompanyReport"];

/**
 * The open state of the two folds is kept by the caller and comes in with each drawing.
 */
export interface Unfolded {
  readonly foreign: boolean;
  readonly users: boolean;
}

const line = (label: string, value: Content) => sum(tr(label), value);

/**
 * In both lists the worker's details have a name, while the points made lie under the key 0 of the
 * same record, which is why the patterns below read `0: { sum: made }`.
 */
const workers = ({ foreignWorkers, usersWork }: Report, { foreign, users }: Unfolded) =>
  card([
    fold({
      title: tr("Report foreign workers"),
      count: foreignWorkers.length,
      hook: "js-toggle-foreign",
      isOpen: foreign,
      content: () => html`
        <div class="js-foreign-workers">
          ${foreignWorkers.map(({ ForeignWorkerType: type, 0: { sum: made } }) =>
            row({ title: type.name, text: `${tr("Level")} ${type.level}`, value: points(made) }),
          )}
        </div>
      `,
    }),
    fold({
      title: tr("Report summ PP"),
      count: usersWork.length,
      hook: "js-toggle-users",
      isOpen: users,
      content: () => html`
        <div class="js-user-workers">
          ${usersWork.map(({ User, 0: { sum: made } }) =>
            row({ title: User.username, value: points(made) }),
          )}
        </div>
      `,
    }),
  ]);

/**
 * Production and sale come as lists of which the first entry is used. Either may be empty: a
 * product that was made but not sold has no `sold`, so its amount and its sum both show 0, and no
 * currency is needed.
 */
function product({ name, production: [made], sale: [sold] }: Report["production"][number]) {
  return panel([
    html`<h3>${plain(name)}</h3>`,
    line("Report produced", made?.sum ?? 0),
    line("Report sold", sold?.sum_amount ?? 0),
    line("Sum", sold ? money(sold.total_price, sold.currency) : 0),
  ]);
}

/**
 * The city's tax is an object from currency to amount, the other two are lists with both under the
 * key 0. All three are turned into pairs of currency and amount, the one shape that `sums` takes.
 */
const taxes = ({ tax: { city, commission, widthraw } }: Report) =>
  panel([
    html`<h3>${tr("Tax")}</h3>`,
    line("Report sell tax", sums(Object.entries(city))),
    line("Commision", sums(commission.map(({ 0: { currency, sum: paid } }) => [currency, paid]))),
    line("Widthraw", sums(widthraw.map(({ 0: { currency, sum: paid } }) => [currency, paid]))),
  ]);

/**
 * Nothing is added up, as currencies can't be mixed: 5 zd and 2 zg stand side by side with a space
 * after each. Two pairs of one currency would also stay apart. Without pairs it gives a plain 0.
 */
const sums = (amounts: readonly (readonly [currency: string, sum: number])[]): Content =>
  amounts.length > 0 ? amounts.map(([currency, paid]) => [money(paid, currency), " "]) : 0;

export const companyReport = (report: Report, unfolded: Unfolded) =>
  popup({
    icon: icon("gear"),
    title: tr("Report for work"),
    content: [workers(report, unfolded), card([...report.production.map(product), taxes(report)])],
    actions: button({ hook: "js-close", text: tr("Close") }),
  });
