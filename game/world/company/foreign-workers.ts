import { type Said, said } from "../../words/said";
import type { Company } from "../company";
import { type Profession, professionOf } from "../trades";
import type { Specialist } from "./ledger";

/** People of one kind who come from abroad. */
export interface Kind {
  readonly id: number;
  readonly profession: Profession;
  readonly level: number;
  /** In dAdizuro, for each production point. */
  readonly salary: number;
  readonly description: Said;
}

/** For how long they come. */
export const contractDays = 3;

const stay = { days: contractDays };

const grades = [
  { level: 1, salary: 14, description: said("Knows the basics, stays {days} days", stay) },
  { level: 3, salary: 18, description: said("Knows the trade, stays {days} days", stay) },
  { level: 5, salary: 24, description: said("Knows every trick, stays {days} days", stay) },
] as const;

/** Who would come to work for a company. */
export const kindsFor = ({ type }: Company): readonly Kind[] => {
  const profession = professionOf[type];
  return grades.map((grade, index) => ({ ...grade, id: index + 1, profession }));
};

/** One of them, while they are here. */
export class ForeignWorker implements Specialist {
  readonly id: number;
  readonly kind: Kind;
  /** When they go home, in milliseconds since 1970. */
  readonly until: number;
  /** What they have cost, in dAdizuro. */
  earned = 0;

  constructor(id: number, kind: Kind, until: number) {
    this.id = id;
    this.kind = kind;
    this.until = until;
  }

  /** As reports name them. */
  get name(): string {
    return this.kind.profession;
  }

  get level(): number {
    return this.kind.level;
  }
}
