import { Company, type Owner } from "../company";
import { nameFrom } from "../names";
import { professionOf } from "../trades";
import type { World } from "../world";

/** A new company can make so many pieces before it has to buy anything. */
const firstPieces = 30;

const offer = { level: 1, salary: 12 };

interface Opening extends Pick<Company, "name" | "type" | "city"> {
  readonly owner: Owner;
}

/** Opens a company that nothing more has to be paid for. */
export function open(world: World, { name, type, city, owner }: Opening): Company {
  const id = 1 + Math.max(0, ...world.companies.map((one) => one.id));
  const company = new Company(world, { id, name: nameFrom(name), type, city });
  company.owner = owner;
  company.bringSupplies(firstPieces);
  company.staff.advertise({ ...offer, profession: professionOf[type] });
  company.staff.isHiring = false;
  world.companies.push(company);
  return company;
}
