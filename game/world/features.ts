/*
 * Holds the level at which each action opens, and answers from that one table whether a player may
 * do it. The rows become features with picture and texts; isOpenAt gives a plain answer, while
 * demandLevel throws a refusal that names the level needed.
 */
import type { GatedAction } from "../../client/scripts/models/level-access-config";
import { type Said, said } from "../words/said";
import { Refusal } from "./refusal";

export interface Feature {
  readonly id: number;
  readonly action: GatedAction;
  readonly level: number;
  /** The picture of where in the city it opens. */
  readonly image: string;
  readonly title: Said;
  readonly description: Said;
}

type Row = readonly [GatedAction, level: number, place: string];

/**
 * The position of a row becomes the feature's id, starting at 1, so a row put in between shifts
 * the ids of those after it. New rows at the end leave them alone.
 */
const rows: readonly Row[] = [
  ["UserTraining", 2, "stadium"],
  ["UserBandsList", 2, "military-base"],
  ["UserFishing", 3, "port"],
  ["UserRing", 3, "military-base"],
  ["UserNewspapersComment", 4, "news"],
  ["UserTrainerRequest", 4, "stadium"],
  ["UserJoinParty", 5, "parties"],
  ["UserAllowedFly", 5, "airport"],
  ["UserAddSuggestion", 5, "suggestions"],
  ["UserCreateCompany", 6, "business"],
  ["UserBigFight", 6, "military"],
  ["UserTitanQuest", 7, "military"],
  ["UserAreasTakeovers", 8, "military-base"],
  ["UserTrainerLicenceCreate", 8, "stadium"],
  ["UserDoctorLicenceCreate", 8, "hospital"],
  ["NewspaperCreate", 9, "news"],
  ["UserBuyShip", 9, "port"],
  ["UserCreateParty", 10, "parties"],
  ["UserMayor", 10, "maria"],
  ["UserCreateCorporation", 12, "business"],
];

/** What opens to a player with the levels. */
export const features: readonly Feature[] = rows.map(([action, level, place], index) => ({
  id: index + 1,
  action,
  level,
  image: `menu-${place}.png`,
  title: said(action.toUpperCase()),
  description: said(`${action.toUpperCase()}_DESCRIPTION`),
}));

/**
 * An action without a row counts as opening at level 0, so it is not held back.
 */
const opensAt = (action: GatedAction) =>
  features.find((feature) => feature.action === action)?.level ?? 0;

export const isOpenAt = (level: number, action: GatedAction) => level >= opensAt(action);

/** Refuses what opens at a later level. */
export function demandLevel(level: number, action: GatedAction): void {
  // The level itself is enough: UserMayor opens at 10, so 9 is refused and 10 passes.
  if (!isOpenAt(level, action))
    throw new Refusal(said("Available from level {level}", { level: opensAt(action) }));
}
