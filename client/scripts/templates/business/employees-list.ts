/*
 * Lists those who work for a company, employees first and foreign specialists after them, each in
 * a card with a button to dismiss them. Both kinds share the text about their job but have
 * separate hooks, since a dismissal needs different ids. With nobody in either list, `nobodyWorks`
 * stands in.
 */
import { html } from "lit-html";
import type { Employee, Specialist, WorkersList } from "../../requests/replies/staff";
import { tr, withColon } from "../../texts";
import { card } from "../parts/card";
import { personRow, roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { section } from "../parts/section";
import { nobodyWorks } from "./nobody-works";

/** Those who come from abroad have no face of their own. */
const specialistPicture = () => picture({ src: "./images/business/icon-person-2.png", size: 56 });

/**
 * The salary is rounded to a whole number for display: 12.4 shows as 12 and 12.5 as 13.
 */
const job = ({ profession_name, profession_level, salary }: Employee | Specialist) => html`
  ${profession_name}, ${tr("lvl")}&nbsp;${profession_level}<br />
  ${withColon(tr("PP per day"))} <strong>${Math.round(salary)}</strong>
`;

/**
 * Two ids are in play: `user_id` goes to the row of the person, while `id` names the wrapper and
 * the worker to dismiss. They must not be swapped.
 */
const employeeCard = (employee: Employee) => html`
  <div class="worker_${employee.id}">
    ${card(
      personRow({
        id: employee.user_id,
        avatar: employee.avatar,
        name: employee.username,
        text: job(employee),
        buttons: roundButton({
          hook: "js-delete-worker",
          icon: "close",
          label: tr("To dismiss"),
          data: { "worker-id": employee.id },
        }),
      }),
    )}
  </div>
`;

/**
 * The button carries the id of the kind as well as that of the specialist.
 */
const specialistCard = (specialist: Specialist) => html`
  <div id="foreign_worker_${specialist.id}">
    ${card(
      personRow({
        picture: specialistPicture(),
        name: tr("Foreign specialist"),
        text: job(specialist),
        buttons: roundButton({
          hook: "js-delete-foreign-worker",
          icon: "close",
          label: tr("To dismiss"),
          data: {
            "worker-id": specialist.id,
            "foreign-worker-type-id": specialist.foreign_worker_type_id,
          },
        }),
      }),
    )}
  </div>
`;

interface Shown extends WorkersList {
  readonly companyId: number;
}

export function employeesList({ companyId, currentCompany, ...count }: Shown) {
  const { CompanyWorker: employees, UserForeignWorker: specialists } = currentCompany;
  if (employees.length + specialists.length === 0) return nobodyWorks(companyId);
  // The number in the title comes from the counts in the reply, not from the lengths of the two
  // lists.
  return section(
    tr("Employees"),
    [employees.map(employeeCard), specialists.map(specialistCard)],
    count.employees + count.foreign_employees,
  );
}
