import type { GatedAction } from "../../client/scripts/models/level-access-config";
import { said } from "../words/said";
import { Refusal } from "./refusal";

interface Feature {
  readonly id: number;
  readonly action: GatedAction;
  readonly level: number;
  /** The picture of where in the city it opens. */
  readonly image: string;
  readonly title: string;
  readonly description: string;
}

type Row = readonly [GatedAction, level: number, place: string, title: string, description: string];

const rows: readonly Row[] = [
  ["UserTraining", 2, "stadium", "Stadium", "Train to grow stronger"],
  ["UserBandsList", 2, "military-base", "Gangs", "Clear the streets of bandits"],
  ["UserFishing", 3, "port", "Fishing", "Try your luck at the port"],
  ["UserRing", 3, "military-base", "Duels", "Measure yourself against other players"],
  ["UserNewspapersComment", 4, "news", "Comments", "Have your say under articles"],
  ["UserTrainerRequest", 4, "stadium", "Trainers", "Train with a professional"],
  ["UserJoinParty", 5, "parties", "Parties", "Join those who think as you do"],
  ["UserAllowedFly", 5, "airport", "Flights", "See the other cities"],
  ["UserAddSuggestion", 5, "suggestions", "Suggestions", "Tell how the game can get better"],
  ["UserCreateCompany", 6, "business", "Companies", "Found a business of your own"],
  ["UserBigFight", 6, "military", "Big Fight", "Fight for your city"],
  ["UserTitanQuest", 7, "military", "Survey of the Titans", "Win prestige against the titans"],
  ["UserAreasTakeovers", 8, "military-base", "District takeovers", "Fight for the districts"],
  ["UserTrainerLicenceCreate", 8, "stadium", "Trainer's licence", "Train others for money"],
  ["UserDoctorLicenceCreate", 8, "hospital", "Doctor's licence", "Treat others for money"],
  ["NewspaperCreate", 9, "news", "Newspapers", "Found a newspaper of your own"],
  ["UserBuyShip", 9, "port", "Yachts", "Sail out to where the big fish are"],
  ["UserCreateParty", 10, "parties", "Your party", "Found a party of your own"],
  ["UserMayor", 10, "maria", "Mayor", "Propose who shall lead the city"],
  ["UserCreateCorporation", 12, "business", "Corporations", "Unite companies under one roof"],
];

/** What opens to a player with the levels. */
export const features: readonly Feature[] = rows.map(
  ([action, level, place, title, description], index) => ({
    id: index + 1,
    action,
    level,
    image: `menu-${place}.png`,
    title,
    description,
  }),
);

const opensAt = (action: GatedAction) =>
  features.find((feature) => feature.action === action)?.level ?? 0;

export const isOpenAt = (level: number, action: GatedAction) => level >= opensAt(action);

/** Refuses what opens at a later level. */
export function demandLevel(level: number, action: GatedAction): void {
  if (!isOpenAt(level, action))
    throw new Refusal(said("Available from level {level}", { level: opensAt(action) }));
}
