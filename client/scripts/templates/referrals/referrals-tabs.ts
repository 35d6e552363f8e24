/*
 * Tabs that lead to the invitation and to the list of referrals.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const referralsTabs: readonly Tab[] = [
  { text: "Invite", to: to("referrals") },
  { text: "My referrals", to: to("referrals/referrals-list") },
];
