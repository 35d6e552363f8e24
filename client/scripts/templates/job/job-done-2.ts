/*
 * Builds the detailed report on a finished shift as a popup of rows, running from the efficiency
 * and energy through the effects and points to the wage, tax and salary. Points and sums go
 * through one formatter, so they line up at two decimals.
 */
import { percent } from "../../formats/punctuation";
import type { WorkReport } from "../../requests/work";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { priced } from "../parts/money";
import { popup } from "../parts/popup";
import { row } from "../parts/row";

/**
 * Gives text, not a number: 3 becomes "3.00".
 */
const exact = (value: number) => value.toFixed(2);

/**
 * The unit is joined to the number before the currency is added, so 1.5 with "\PP" is passed on as
 * "1.50\PP".
 */
const pay = (amount: number, per = "") => priced(exact(amount) + per, "zd");

export function jobReport(report: WorkReport) {
  // A report may come without company effects, and the empty default keeps the spread below from
  // throwing. The city's and the user's effects have no default and must be arrays.
  const { CityEffects, UserEffects, CompanyEffects = [] } = report;
  return popup({
    title: tr("Detailed report"),
    content: card([
      row({ title: tr("Your efficiency factor"), value: report.user_production_coefficient }),
      row({ title: tr("You expend energy"), value: `x${report.user_energy_spent}` }),
      [...CityEffects, ...UserEffects, ...CompanyEffects].map(({ description, value }) =>
        row({ title: description, value }),
      ),
      row({ title: tr("Total PP you`ve got"), value: exact(report.user_production_points) }),
      row({ title: tr("Wage"), value: pay(report.salary_per_production_point, `\\${tr("PP")}`) }),
      row({ title: tr("Tax on profits"), value: `-${percent(exact(report.tax))}` }),
      row({ title: tr("Your salary"), value: pay(report.salary) }),
    ]),
    actions: [
      button({ hook: "js-back", text: tr("Back"), kind: "secondary", data: { "reset-energy": 1 } }),
      button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-repeat", text: tr("Repeat"), data: { "close-popup": 1 } }),
    ],
  });
}
