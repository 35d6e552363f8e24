/*
 * Draws the staff screen of a company in sections: the manager, the employees, the terms of
 * employment and the extension of work places. A company that `isStaffed` turns down gets
 * `nobodyWorks` instead, and the sections rely on that check having passed. The hooks carry the
 * company's id, so that whoever handles a tap needn't look it up.
 */
import { html, nothing } from "lit-html";
import { counted } from "../../formats/counts";
import { isStaffed, type Workers, type WorkersInfo } from "../../requests/replies/staff";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { card, panel } from "../parts/card";
import { to } from "../parts/links";
import { money, priced } from "../parts/money";
import { personRow, roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { payButton, priceTag } from "../parts/price";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { nobodyWorks, toRecruitment } from "./nobody-works";

/**
 * `managerId` and `hiresAbroad` are decided by the caller; each takes away a part of the screen
 * when undefined or false.
 */
interface Shown {
  readonly companyId: number;
  readonly workers: WorkersInfo;
  /** The user id of who runs the company; none where that is nobody's choice. */
  readonly managerId: number | undefined;
  readonly hiresAbroad: boolean;
}

/**
 * The person shown comes from `manager` in the reply, while `id`, the caller's `managerId`, is
 * what the button hands on as "manager-id".
 */
function managerCard({ manager }: Workers, data: { "company-id": number }, id: number) {
  return card(
    personRow({
      id: manager.user_id,
      avatar: manager.avatar,
      name: manager.username,
      buttons: roundButton({
        hook: "js-goto-change-manager",
        icon: "gear",
        label: tr("Change manager"),
        data: { ...data, "manager-id": id },
      }),
    }),
  );
}

/**
 * Without a discount the spread of false adds no key, so `before` is absent rather than undefined.
 * With a discount, 80 after 100 gives both `now` and `before`, in the same currency.
 */
const price = ({ price: now, old_price: before, has_discount, currency }: Workers["expansion"]) =>
  priceTag({
    now: money(now, currency),
    ...(has_discount && { before: money(before, currency) }),
  });

/** Who works for a company, on which terms, and how many more could. */
export function employees({ companyId, workers, managerId, hiresAbroad }: Shown) {
  const data = { "company-id": companyId };
  // Has to come before `employment` and `expansion` are read: the check narrows the type to
  // replies that have them.
  if (!isStaffed(workers)) return nobodyWorks(companyId);
  const { employment, expansion } = workers;
  // Foreign workers count towards the same limit: 4 employees and 2 from abroad, with 10 possible,
  // show as 6 from 10.
  const hired = workers.employees + workers.foreign_employees;
  // The rows that open a dialog spread the link first and `data` after it, so "company-id" stands
  // beside the link's own keys. The salary is fixed to two decimals: 7.5 shows as 7.50.
  return [
    managerId === undefined
      ? nothing
      : section(tr("Manager"), managerCard(workers, data, managerId)),
    section(
      tr("Employees"),
      card([
        row({
          title: tr("Hired"),
          value: html`${hired} ${tr("from")} ${workers.employees_possible}`,
        }),
        row({
          title: tr("List of employees"),
          hook: "js-goto-dialog js-goto-employees-list",
          data: { ...to("business/employees-list", { companyId }), ...data },
        }),
        hiresAbroad
          ? row({
              title: tr("To hire foreign workers"),
              hook: "js-goto-dialog js-goto-foreign-workers",
              data: { ...to("business/hiring-migrants", { companyId }), ...data },
            })
          : nothing,
      ]),
    ),
    section(
      tr("The conditions of employment"),
      card([
        row({
          title: tr("The salary for the PP"),
          value: priced(employment.salary.toFixed(2), "zd"),
        }),
        row({ title: tr("Min. skill level"), value: employment.level }),
        row({ title: tr("Change the conditions"), ...toRecruitment(companyId) }),
      ]),
    ),
    section(
      tr("Extension"),
      card([
        row({
          picture: picture({ src: "./images/business/icon-person-clean.png", size: 56 }),
          title: counted(expansion.additional_workplaces, "{count} work places"),
          text: tr("Increase the limit workers"),
          value: price(expansion),
        }),
        panel(
          actions(
            payButton({
              hook: "js-up-level",
              text: tr("Acquire"),
              currency: expansion.currency,
              data,
            }),
          ),
        ),
      ]),
    ),
  ];
}
