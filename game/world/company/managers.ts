import { said } from "../../words/said";
import type { Company } from "../company";
import { isOpenAt } from "../features";
import type { Player } from "../player";
import { Refusal } from "../refusal";

export const canManage = ({ level }: Player) => isOpenAt(level, "UserCreateCompany");

/** Lets somebody run a company for its owner. */
export function appoint(company: Company, manager: Player): void {
  if (!canManage(manager)) throw new Refusal(said("Player level is to low"));
  company.manager = manager;
}
