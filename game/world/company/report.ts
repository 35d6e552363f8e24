/*
 * Sums up a company's ledger over one or seven days. A report picks its entries once, when it is
 * made, and its getters work out points, products and taxes from them anew at each reading.
 * Amounts in different currencies are never added together.
 */
import type { ItemType } from "../item-types";
import type { Player } from "../player";
import type { Price } from "../purse";
import type { Entry, Ledger, Specialist } from "./ledger";

const day = 24 * 60 * 60_000;

/** Over how many days a report goes, and what it costs in dAdizuro. */
export const reportTypes = {
  1: { days: 1, price: 20 },
  2: { days: 7, price: 100 },
} as const;

export type ReportType = keyof typeof reportTypes;

interface Line {
  readonly product: ItemType;
  readonly made: number;
  readonly sold?: { readonly count: number; readonly price: Price };
}

type Taxed = Extract<Entry, { readonly tax: string }>["tax"];

const currencies = ["zd", "zg"] as const;

/** What has come of a company's work until some moment. */
export class Report {
  readonly type: ReportType;
  /** In milliseconds since 1970. */
  readonly from: number;
  readonly to: number;
  readonly #entries: readonly Entry[];

  constructor(ledger: Ledger, type: ReportType, to: number) {
    this.type = type;
    // Type 2 goes back 7 * 86,400,000 = 604,800,000 milliseconds from its end.
    this.from = to - reportTypes[type].days * day;
    this.to = to;
    // The ledger hands out a new filtered array, so what is noted later does not change this
    // report.
    this.#entries = ledger.between(this.from, to);
  }

  /** The production points of everybody who has worked. */
  get work(): ReadonlyMap<Player | Specialist, number> {
    const work = new Map<Player | Specialist, number>();
    for (const entry of this.#entries)
      if ("worker" in entry) work.set(entry.worker, (work.get(entry.worker) ?? 0) + entry.points);
    return work;
  }

  /** One line for each product; what was sold for both currencies has another one. */
  get products(): readonly Line[] {
    const products = this.#entries.flatMap((entry) =>
      "made" in entry ? entry.made : "sold" in entry ? entry.sold : [],
    );
    // The set keeps one of each product, in the order in which they first turn up in the ledger.
    return [...new Set(products)].flatMap((product) => {
      const made = this.#sum((entry) =>
        "made" in entry && entry.made === product ? entry.count : 0,
      );
      const [first, ...others] = currencies.flatMap((currency) => this.#sales(product, currency));
      // Only the first line carries the number made, so that adding up lines counts no piece
      // twice. With 10 made, 4 sold for zd and 2 for zg, the lines are 10 made with the zd sale,
      // then 0 made with the zg sale. Without sales, the line has no sold field at all.
      return [
        { product, made, ...(first && { sold: first }) },
        ...others.map((sold) => ({ product, made: 0, sold })),
      ];
    });
  }

  #sales(product: ItemType, currency: Price["currency"]): NonNullable<Line["sold"]>[] {
    const sales = this.#entries.flatMap((entry) =>
      "sold" in entry && entry.sold === product && entry.price.currency === currency ? entry : [],
    );
    if (sales.length === 0) return [];
    const count = sales.reduce((sum, sale) => sum + sale.count, 0);
    // An entry's price is for the whole sale, not for one piece, so it isn't multiplied by the
    // count.
    const amount = sales.reduce((sum, sale) => sum + sale.price.amount, 0);
    return [{ count, price: { currency, amount } }];
  }

  /** What was paid of each currency. */
  taxes(taxed: Taxed): readonly Price[] {
    return currencies.flatMap((currency) => {
      const amount = this.#sum((entry) =>
        "tax" in entry && entry.tax === taxed && entry.price.currency === currency
          ? entry.price.amount
          : 0,
      );
      // A currency in which nothing was paid is left out, so the list can be empty.
      return amount > 0 ? [{ currency, amount }] : [];
    });
  }

  #sum(part: (entry: Entry) => number): number {
    return this.#entries.reduce((sum, entry) => sum + part(entry), 0);
  }
}
