import { paged } from "../contract";
import { flag, list, maybe, number, type Read, record, text, type Value } from "../read";

/** More workplaces for sale. */
const expansion = record({
  additional_workplaces: number,
  currency: text,
  price: number,
  has_discount: flag,
  /** Before the discount. */
  old_price: number,
});

const workers = record({
  /** Who runs the company. */
  manager: record({ user_id: number, avatar: text, username: text }),
  employees: number,
  foreign_employees: number,
  employees_possible: number,
  /** A city may keep its companies from hiring abroad; all others can. */
  foreign_employees_is_enabled: flag,
  /** What the company offers to whoever comes to work there. */
  employment: record({
    /** In dAdizuro, for each production point. */
    salary: number,
    /** How good at their profession applicants must be. */
    level: number,
    is_hiring: flag,
  }),
  expansion,
  /** The least that the city lets companies pay. */
  min_salary: text,
});
export type Workers = Value<typeof workers>;

/** Empty where there is nothing to tell. */
export type WorkersInfo = Partial<Workers>;

export const workersInfo: Read<WorkersInfo> = (sent) => maybe(workers)(sent) ?? {};

export const isStaffed = (info: WorkersInfo): info is Workers => info.employment !== undefined;

const job = {
  id: number,
  profession_name: text,
  profession_level: number,
  /** Production points a day. */
  salary: number,
};

const employee = record({ ...job, user_id: number, avatar: text, username: text });
export type Employee = Value<typeof employee>;

/** Somebody from abroad, whom nobody plays. */
const specialist = record({ ...job, foreign_worker_type_id: number });
export type Specialist = Value<typeof specialist>;

export const workersList = record({
  employees: number,
  foreign_employees: number,
  currentCompany: record({ CompanyWorker: list(employee), UserForeignWorker: list(specialist) }),
});
export type WorkersList = Value<typeof workersList>;

const specialistOffer = record({
  foreign_worker_type_id: number,
  description: text,
  profession_name: text,
  level: number,
  salary: number,
});
export type SpecialistOffer = Value<typeof specialistOffer>;

/** The server sends 0 in the place of a list where the company has no free workplace. */
const offersIfRoom: Read<readonly SpecialistOffer[] | undefined> = (sent) =>
  typeof sent === "object" ? list(specialistOffer)(sent) : undefined;

export const foreignWorkers = record({ companyId: number, available: offersIfRoom });
export type ForeignWorkers = Value<typeof foreignWorkers>;

export const foreignSalary = record({ salary: text });

const candidate = record({
  User: record({
    id: number,
    username: text,
    avatar: text,
    online: flag,
    /** The player's level allows running a company. */
    createCompanyAccess: flag,
  }),
  City: record({ name: text }),
});
export type Candidate = Value<typeof candidate>;

export const candidates = record({ ...paged, users: list(candidate) });
