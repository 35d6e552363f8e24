import { serverList } from "./server-list";

/** What only opens to a player at some level. */
export type GatedAction =
  | "UserCreateCompany"
  | "UserCreateCorporation"
  | "UserBigFight"
  | "UserTitanQuest"
  | "UserBandsList"
  | "UserRing"
  | "UserAreasTakeovers"
  | "NewspaperCreate"
  | "UserNewspapersComment"
  | "UserCreateParty"
  | "UserJoinParty"
  | "UserMayor"
  | "UserAddSuggestion"
  | "UserTraining"
  | "UserTrainerRequest"
  | "UserTrainerLicenceCreate"
  | "UserDoctorLicenceCreate"
  | "UserFishing"
  | "UserBuyShip"
  | "UserAllowedFly";

interface LevelAccess {
  readonly action: string;
  readonly level: number;
}

/** From which level on each action is open; what the game server does not list is open to all. */
export class LevelAccessConfig {
  #gates: readonly LevelAccess[] = [];

  async fetch(): Promise<void> {
    this.#gates = await serverList<LevelAccess>("/levels/level_access/get.json").catch(() => []);
  }

  availableFrom(action: GatedAction): number {
    return Number(this.#gates.find((gate) => gate.action === action)?.level ?? 0);
  }

  isAvailable(level: number, action: GatedAction): boolean {
    return level >= this.availableFrom(action);
  }
}
