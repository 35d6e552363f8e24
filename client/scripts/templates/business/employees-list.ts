import { html } from "lit-html";
import type { Employee, Specialist, WorkersList } from "../../requests/replies/staff";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { personRow, roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";

/** Those who come from abroad have no face of their own. */
export const specialistPicture = () =>
  picture({ src: "./images/business/icon-person-2.png", size: 56 });

const job = ({ profession_name, profession_level, salary }: Employee | Specialist) => html`
  ${profession_name}, ${tr("lvl")}&nbsp;${profession_level}<br />
  ${tr("PP per day")}: <b>${Math.round(salary)}</b>
`;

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

const specialistCard = (specialist: Specialist) => html`
  <div id="foreign_worker_${specialist.id}">
    ${card(
      row({
        picture: specialistPicture(),
        title: tr("Foreign specialist"),
        text: job(specialist),
        value: roundButton({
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

export const employeesList = ({ employees, foreign_employees, currentCompany }: WorkersList) =>
  section(
    tr("Employees"),
    [
      currentCompany.CompanyWorker.map(employeeCard),
      currentCompany.UserForeignWorker.map(specialistCard),
    ],
    employees + foreign_employees,
  );
