import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

interface Gated extends Tab {
  /** Whose tab it is, in the game server's words; everybody's without. */
  readonly roles?: readonly string[];
}

const tabs: readonly Gated[] = [
  { text: "Summary", to: to("maria") },
  { text: "Titles", to: to("maria/titles") },
  { text: "Cups", to: to("maria/cups") },
  { text: "Districts", to: to("maria/districts") },
  { text: "Government", to: to("maria/government") },
  { text: "Bills", to: to("maria/bills") },
  { text: "Technology", to: to("maria/technologies") },
  { text: "City Warehouse", to: to("maria/storage"), roles: ["MAYOR", "DEPUTY"] },
  { text: "Public company", to: to("maria/companies"), roles: ["MAYOR"] },
  { text: "New users", to: to("maria/user-listing") },
];

/** The tabs of the city hall for whoever has this role in the city. */
export const cityHallTabs = (role: string): readonly Tab[] =>
  tabs.filter(({ roles }) => !roles || roles.includes(role));
