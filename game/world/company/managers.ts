/*
 * Puts players in charge of companies and ends the jobs of workers, and tells those concerned
 * through their news.
 */
import { said } from "../../words/said";
import type { Company } from "../company";
import { isOpenAt } from "../features";
import type { Player } from "../player";
import { Refusal } from "../refusal";

export const canManage = ({ level }: Player) => isOpenAt(level, "UserCreateCompany");

/** Lets somebody run a company; whoever decides about it always may. */
export function appoint(company: Company, manager: Player, by: Player): void {
  // Bosses pass at any level; anybody else must have reached the level for founding companies.
  if (!canManage(manager) && !company.bosses.includes(manager))
    throw new Refusal(said("Player level is to low"));
  company.manager = manager;
  // Whoever appoints themselves needs no news of it.
  if (manager === by) return;
  const names = { user: by.name, company: company.name };
  manager.news.tell(
    "company_hired_user",
    said("USER_{{user}}_APPOINTED_YOU_AS_MANAGER_OF_{{company}}", names),
  );
}

/** Unlike whoever resigns, they have to be told. */
export function dismiss(worker: Player, { name: company }: Company): void {
  // Resigning does the actual work; only the news makes it a dismissal.
  worker.career.resign();
  const text = said("COMPANY_{{company}}_FIRED_USER_{{user}}", { company, user: worker.name });
  worker.news.tell("company_fired_user", text);
}
