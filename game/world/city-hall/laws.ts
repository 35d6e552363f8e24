import { percent as percentage, type Said, said } from "../../words/said";
import { currencyNames } from "../purse";

/** A figure that each city sets for itself. */
interface Law {
  readonly id: number;
  readonly name: Said;
  /** What the city takes, or what it pays some of its citizens each hour. */
  readonly kind: "tax" | "pay";
  /** Stands right behind the figure. */
  readonly unit: Said;
  readonly first: number;
  readonly most: number;
}

const percent = { kind: "tax", unit: "%" } as const;
const hourly = { kind: "pay", unit: [" ", currencyNames.zd] } as const;

export const laws = {
  incomeTax: { id: 1, name: said("Income tax"), ...percent, first: 10, most: 50 },
  withdrawalTax: { id: 2, name: said("Tax on companies' money"), ...percent, first: 10, most: 40 },
  tradeFee: { id: 3, name: said("Report sell tax"), ...percent, first: 5, most: 25 },
  newcomersAid: { id: 4, name: said("Newcomer's aid"), ...hourly, first: 20, most: 200 },
  pension: { id: 5, name: said("Pension"), ...hourly, first: 30, most: 300 },
  mayorsPay: { id: 6, name: said("Mayor's pay"), ...hourly, first: 250, most: 2_500 },
  deputysPay: {
    id: 7,
    name: said("Pay for members of parliament"),
    ...hourly,
    first: 90,
    most: 900,
  },
} as const satisfies Record<string, Law>;

/** `5%`, or `30 dAdizuro`. */
export const measured = (law: LawName, value: number): Said =>
  laws[law].unit === "%" ? percentage(value) : [value, laws[law].unit];

export type LawName = keyof typeof laws;

/** The laws of a city, by their figures; its bills change them. */
export type Figures = Record<LawName, number>;

export const lawNames = Object.keys(laws) as readonly LawName[];

export const firstFigures = (): Figures => ({
  incomeTax: laws.incomeTax.first,
  withdrawalTax: laws.withdrawalTax.first,
  tradeFee: laws.tradeFee.first,
  newcomersAid: laws.newcomersAid.first,
  pension: laws.pension.first,
  mayorsPay: laws.mayorsPay.first,
  deputysPay: laws.deputysPay.first,
});
