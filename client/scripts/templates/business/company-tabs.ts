/*
 * Builds the tab strip of a company for the three families of screens that show one. The screen
 * that is open decides the family, so the player stays within it when changing tabs.
 */
import type { ScreenId } from "../../screens";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { to } from "../parts/links";
import { tabStrip } from "../parts/tabs";

/**
 * Each family must name all three tabs, and the type accepts only known screen ids.
 */
type Tabs = Readonly<Record<"common" | "employees" | "storage", ScreenId>>;

const ofPlayer: Tabs = {
  common: "business/common",
  employees: "business/employees",
  storage: "business/storage",
};
const ofCorporation: Tabs = {
  common: "corporative_companies/common",
  employees: "corporative_companies/employees",
  storage: "corporative_companies/storage",
};
const ofCity: Tabs = {
  common: "maria/company",
  employees: "maria/employees",
  storage: "maria/company-storage",
};

const names = { common: "Overall", employees: "Employees", storage: "Storage" } as const;

/** Leads from one tab of a company to the others; `current` is the id of the screen that shows. */
export function companyTabs(current: string, companyId: number): Content {
  // Looks for the family that holds the current screen: `maria/employees` finds `ofCity`, so the
  // other tabs lead to `maria/company` and `maria/company-storage`. A screen in neither of the two
  // gets the player's own tabs, and if it isn't among those either, no tab is marked as current.
  const tabs =
    [ofCorporation, ofCity].find((group) => Object.values(group).some((id) => id === current)) ??
    ofPlayer;
  return tabStrip(
    (["common", "employees", "storage"] as const).map((name) => ({
      text: tr(names[name]),
      isCurrent: tabs[name] === current,
      hook: `js-goto-tab js-goto-${name}`,
      data: { ...to(tabs[name], { companyId }), "company-id": companyId },
    })),
  );
}
