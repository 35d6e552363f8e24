import { byKey, list, number, record, text, type Value } from "../read";

const points = record({ sum: number });
const amount = record({ sum: number, currency: text });

/** What has come of a company's work over some days; sums stand in records under "0". */
export const companyReport = record({
  CompanyReport: record({
    /** 1: over one day, 2: over seven. */
    type: number,
    /** In Unix seconds. */
    from: number,
    to: number,
    /** The production points of each kind of foreign specialist, and of each player. */
    foreignWorkers: list(
      record({ ForeignWorkerType: record({ name: text, level: number }), 0: points }),
    ),
    usersWork: list(record({ User: record({ username: text }), 0: points })),
    production: list(
      record({
        name: text,
        /** One entry, or none where nothing was made. */
        production: list(points),
        /** One entry, or none where nothing was sold. */
        sale: list(record({ sum_amount: number, total_price: number, currency: text })),
      }),
    ),
    tax: record({
      /** On sales, by the currency. */
      city: byKey(number),
      commission: list(record({ 0: amount })),
      /** On withdrawals, as the server spells it. */
      widthraw: list(record({ 0: amount })),
    }),
  }),
});
export type CompanyReport = Value<typeof companyReport>;

export const generated = record({ report: companyReport });

export const archive = record({ reports: list(companyReport) });
