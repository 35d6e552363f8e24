/*
 * Turns a company into the replies that the client shows, and finds the company and its owner for
 * other handlers. The replies are built in layers: identityOf is the core, outlineOf adds
 * production and staff to it, and cardOf and shortInfoOf add storage and management to that.
 * infoOf starts from identityOf again, because it tells of money, resources and reports instead of
 * staff numbers. standstillOf decides for the lists both the status text and whether the company
 * counts as producing, so the two agree.
 */
import type {
  CompanyCard,
  CompanyInfo,
  CompanyShortInfo,
} from "../../client/scripts/requests/replies/companies";
import type { Received } from "../http/read-form";
import { named, type Said, said, translated } from "../words/said";
import type { Company, Owner } from "../world/company";
import { reportTypes } from "../world/company/report";
import { paysWages } from "../world/company/working-hours";
import { Corporation } from "../world/corporation";
import { companyOf, demandSay } from "../world/market/on-behalf";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { experienceFor } from "../world/skill";
import { type CompanyType, companyTypes } from "../world/trades";
import { whole } from "./answer";
import { botsOf } from "./company-bots";

/** The company that a player runs, by the id in a request. */
export const ownCompany = (player: Player, id: Received | undefined) =>
  companyOf(player, whole(id));

/** Whose money and goods a player brings into a company, or takes out of it. */
export function ownerOf(company: Company, player: Player): Owner {
  // The result isn't used, so demandSay can stop a player only by throwing. It has to come before
  // the owner is handed out, as callers take money and goods from that owner.
  demandSay(player, company);
  const { owner } = company;
  // A company can be without an owner, and then there is nobody to pay for it or to receive its
  // goods.
  if (!owner) throw new Refusal(said("COMPANIES_ACCESS_DENIED"));
  return owner;
}

/** The client knows the types by their ids, which count from 1. */
export const typeId = (type: CompanyType) => companyTypes.indexOf(type) + 1;

/** The client's own pictures of what companies do. */
const pictures: Readonly<Record<CompanyType, string>> = {
  Bakery: "bakery",
  "Building firm": "building",
  "Clothing factory": "clothing",
  Fishery: "fishery",
  "Haulage company": "haulage",
  Pharmacy: "clinic",
  "Power plant": "power",
  Shipyard: "shipyard",
};

/**
 * A pharmacy gets "/business/clinic.png": the picture's name needn't resemble the type's, so a new
 * type needs an entry of its own in pictures.
 */
export const companyPicture = (type: CompanyType) => `/business/${pictures[type]}.png`;

/** The client knows only this one word for it, in whatever language it speaks. */
const outOfMoney = "Нет средств";

/** Why a company makes nothing now. */
function standstillOf(company: Company): Said | undefined {
  // An obstacle in production comes first. Unpaid wages count only while the staff is at work, so
  // outside that time a company that can't pay is not reported as standing still. Undefined means
  // that nothing holds it up.
  const { production, staff } = company;
  return production.obstacle ?? (staff.isAtWork && !paysWages(company) ? outOfMoney : undefined);
}

/**
 * Shared by the outline and the full info, so a field added here shows up in both.
 */
const identityOf = (company: Company) => ({
  id: company.id,
  name: company.name,
  city: company.city.name,
  img: companyPicture(company.type),
});

/**
 * The title is the reason for a standstill if there is one, and otherwise says that production
 * goes on. It is put in the reader's language here, so the reply holds plain text.
 */
const productOf = (company: Company, { locale }: Player) => ({
  name: company.production.recipe.product.name,
  img: company.production.recipe.product.image,
  production_progress: company.production.progress,
  production_status_title: translated(
    standstillOf(company) ?? said("Production in progress"),
    locale,
  ),
});

/** What lists and overviews tell of a company. */
const outlineOf = (company: Company, reader: Player) => ({
  ...identityOf(company),
  current_production: {
    ...productOf(company, reader),
    currently_producing: standstillOf(company) === undefined,
    quantity: company.stock.spare(company.production.recipe.product),
  },
  employees: company.staff.employees.length,
  foreign_employees: company.staff.foreigners.length,
  is_hiring: company.staff.isHiring,
});

/**
 * The load and the limit travel together, under the names that the storage reply uses too.
 */
const loadOf = ({ stock }: Company) => ({ prod_load: stock.load, max_prod: stock.capacity });

/**
 * The outline with the storage and the number of workplaces, which the client can set against
 * employees.
 */
export const cardOf = (company: Company, reader: Player): CompanyCard => ({
  ...outlineOf(company, reader),
  storage: loadOf(company),
  employees_limit: company.staff.workplaces,
});

/**
 * A company without a manager gets manager_id 0 and shows its city's name as the username. A
 * corporation's id of 0 means that the owner is somebody else, or that there is none.
 */
export function shortInfoOf(company: Company, reader: Player): CompanyShortInfo {
  const { owner, manager, staff, type } = company;
  return {
    company: {
      ...outlineOf(company, reader),
      type: named(type, reader.locale),
      manager_id: manager?.id ?? 0,
      employees_possible: staff.workplaces,
      corporation:
        owner instanceof Corporation ? { id: owner.id, name: owner.name } : { id: 0, name: "" },
    },
    manager: { avatar: manager?.avatar, username: manager?.name ?? company.city.name },
    storageLevel: loadOf(company),
  };
}

/** What whoever runs a company knows of it. */
export function infoOf(company: Company, player: Player): CompanyInfo {
  const { purse, production, staff, stock, manager, managersJob: job } = company;
  // This is the asking player's own skill in the manager's job. It goes into the reply only if
  // that player is the manager; for others the condition is false, and spreading false adds no
  // fields.
  const skill = player.career.skillFor(job);
  // Each resource is told with the recipe's count twice, as needs and needs_for_start, beside what
  // the stock can spare. With a need of 10 and 4 to spare, the client gets 10, 4 and 10. Foreign
  // workers' bots are added only for companies of corporations.
  return {
    company: {
      ...identityOf(company),
      company_level: staff.level,
      manager_id: manager?.id ?? 0,
      zd_balance: purse.zd,
      zg_balance: purse.zg,
      withdraw_tax: company.withdrawalTax,
      current_production: {
        ...productOf(company, player),
        resources: production.recipe.needs.map(([type, count]) => ({
          id: type.id,
          title: type.name,
          needs: count,
          have: stock.spare(type),
          needs_for_start: count,
        })),
      },
      can_start_production: !production.missing,
    },
    companyReport: {
      price: [reportTypes[1].price, reportTypes[2].price],
      count: company.reports.length,
    },
    ...(manager === player && {
      managerJobInfo: {
        profession_name: named(job.profession, player.locale),
        profession_level: skill.level,
        experience: skill.experience,
        nextLevelExp: experienceFor(skill.level),
      },
    }),
    ...(company.owner instanceof Corporation && botsOf(company.bots, player.locale)),
  };
}
