import type { GatedAction } from "../../client/scripts/models/level-access-config";

export interface Feature {
  readonly id: number;
  readonly action: GatedAction;
  readonly level: number;
  /** A picture in `game/images/level_access/`. */
  readonly image: string;
  readonly title: string;
  readonly description: string;
}

type Row = readonly [GatedAction, level: number, image: string, title: string, description: string];

const rows: readonly Row[] = [
  ["UserTraining", 2, "stadium", "Stadium", "Train to grow stronger"],
  ["UserBandsList", 2, "gangs", "Gangs", "Clear the streets of bandits"],
  ["UserFishing", 3, "fishing", "Fishing", "Try your luck at the port"],
  ["UserRing", 3, "ring", "Duels", "Measure yourself against other players"],
  ["UserNewspapersComment", 4, "comment", "Comments", "Have your say under articles"],
  ["UserTrainerRequest", 4, "trainer", "Trainers", "Train with a professional"],
  ["UserJoinParty", 5, "party", "Parties", "Join those who think as you do"],
  ["UserAllowedFly", 5, "flight", "Flights", "See the other cities"],
  ["UserAddSuggestion", 5, "suggestion", "Suggestions", "Tell how the game can get better"],
  ["UserCreateCompany", 6, "company", "Companies", "Found a business of your own"],
  ["UserBigFight", 6, "big_fight", "Big Fight", "Fight for your city"],
  ["UserTitanQuest", 7, "titans", "Survey of the Titans", "Win prestige against the titans"],
  ["UserAreasTakeovers", 8, "takeover", "District takeovers", "Fight for the city's districts"],
  ["UserTrainerLicenceCreate", 8, "trainer_licence", "Trainer's licence", "Train others for money"],
  ["UserDoctorLicenceCreate", 8, "doctor_licence", "Doctor's licence", "Treat others for money"],
  ["NewspaperCreate", 9, "newspaper", "Newspapers", "Found a newspaper of your own"],
  ["UserBuyShip", 9, "yacht", "Yachts", "Sail out to where the big fish are"],
  ["UserCreateParty", 10, "own_party", "Your party", "Found a party of your own"],
  ["UserMayor", 10, "mayor", "Mayor", "Propose who shall lead the city"],
  ["UserCreateCorporation", 12, "corporation", "Corporations", "Unite companies under one roof"],
];

/** What opens to a player with the levels. */
export const features: readonly Feature[] = rows.map(
  ([action, level, image, title, description], index) => ({
    id: index + 1,
    action,
    level,
    image: `${image}.png`,
    title,
    description,
  }),
);
