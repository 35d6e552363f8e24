import type { Player } from "./player";

/** In the game server's words. */
export type Role = "MAYOR" | "DEPUTY" | "CITIZEN";

/** Who governs a city; elections change it. */
export class Government {
  mayor: Player | undefined;
  /** The members of parliament. */
  deputies: readonly Player[] = [];

  get members(): readonly Player[] {
    const { mayor, deputies } = this;
    return mayor ? [mayor, ...deputies.filter((deputy) => deputy !== mayor)] : deputies;
  }

  roleOf(player: Player): Role {
    if (player === this.mayor) return "MAYOR";
    return this.deputies.includes(player) ? "DEPUTY" : "CITIZEN";
  }
}
