/*
 * Lists the open vacancies of a profession under a heading with their number, or suggests another
 * profession when there are none. Each card names the company, the salary and the level required,
 * and offers to apply.
 */
import { html, nothing } from "lit-html";
import type { Vacancies, Vacancy } from "../../requests/work";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { currencyIcon } from "../parts/money";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { companyRow } from "./company-row";

interface Shown {
  readonly info: Vacancies;
}

export function vacancies({ info }: Shown) {
  const { companyTypes, userWork } = info;
  if (info.vacancies.length === 0)
    return card(
      emptyText(
        `${tr("No open vacancies")}.`,
        tr("Try to choose a different profession or go later"),
      ),
    );
  // Undefined for a player who works at no company; it then equals no company's id, and each
  // vacancy gets its button.
  const employer = userWork.CompanyWorker?.company_id;

  // The company holds only the id of its type, so the name is looked up in companyTypes. Vacancies
  // at the player's present employer are listed without a button to apply.
  const vacancyCard = ({ Company, CompanyVacancy, ProfessionType }: Vacancy) =>
    card([
      companyRow({
        id: Company.id,
        name: Company.name,
        type: companyTypes[Company.company_type_id],
      }),
      row({
        title: html`${currencyIcon("zd")} ${CompanyVacancy.salary} / ${tr("pp")}`,
        text: `${withColon(tr("Required"))} ${ProfessionType.name}, ${tr("level")}\u00a0${CompanyVacancy.level}`,
        value:
          CompanyVacancy.company_id === employer
            ? nothing
            : button({
                hook: "js-accept-vacancy",
                text: tr("Apply for a job"),
                data: { "vacancy-id": CompanyVacancy.id },
              }),
      }),
    ]);
  // The number in the heading is the length of the same list that is drawn, so the two agree.
  return section(
    `${withColon(tr("Open vacancies"))} ${info.vacancies.length}`,
    info.vacancies.map(vacancyCard),
  );
}
