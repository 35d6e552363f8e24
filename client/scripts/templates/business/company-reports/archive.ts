/*
 * Lists the reports a company has ordered, each row leading to one report, or offers the way back
 * when there are none.
 */
import { html } from "lit-html";
import { dayAndTime } from "../../../formats/dates";
import type { CompanyReport } from "../../../requests/replies/company-reports";
import { tr } from "../../../texts";
import { button } from "../../parts/button";
import { card } from "../../parts/card";
import { icon } from "../../parts/icon";
import { row } from "../../parts/row";
import { section } from "../../parts/section";
import { standIn } from "../../parts/stand-in";

/**
 * Type 1 names just the moment at which the report ends; other types show both ends of their
 * period.
 */
const period = ({ type, from, to }: CompanyReport["CompanyReport"]) =>
  type === 1 ? dayAndTime(to) : `${dayAndTime(from)} - ${dayAndTime(to)}`;

/**
 * A row is known by its place in the list and not by an id, so the index must be looked up in the
 * same list in the same order.
 */
const reportRow = ({ CompanyReport: report }: CompanyReport, index: number) =>
  row({
    picture: icon("clock"),
    title: tr("Report for"),
    text: period(report),
    hook: "js-show-report",
    data: { "report-index": index },
  });

export const reportsArchive = (reports: readonly CompanyReport[], companyName: string) =>
  section(
    html`${tr("Company reports of company")} ${companyName}`,
    card(
      reports.length > 0
        ? reports.map(reportRow)
        : standIn({
            picture: "typewriter",
            title: tr("No reports yet"),
            text: tr("Order one on the screen of the company"),
            action: button({ hook: "js-back", text: tr("Back"), isBig: true }),
          }),
    ),
  );
