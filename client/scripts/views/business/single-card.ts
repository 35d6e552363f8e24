import type { CompanyCard, CompanyShortInfo } from "../../requests/replies/companies";

/** The server tells of a single company in a shape of its own. */
export const cardOf = ({ company, storageLevel }: CompanyShortInfo) => ({
  ...company,
  storage: storageLevel,
  employees_limit: company.employees_possible,
});

interface List<Card> {
  pages: readonly (readonly Card[])[];
}

/** Puts what is known of a company now in the place of what its list shows. */
export function renewCard<Card extends CompanyCard>(list: List<Card>, fresh: Card): void {
  list.pages = list.pages.map((page) =>
    page.some(({ id }) => id === fresh.id)
      ? page.map((company) => (company.id === fresh.id ? fresh : company))
      : page,
  );
}
