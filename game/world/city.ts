import type { ElectionState } from "../../client/scripts/requests/events";

export interface City {
  readonly id: number;
  readonly name: string;
  /** The mayor's election, while there is one. */
  readonly election?: ElectionState["mayor_election_status"]["status"];
}

export const cities = {
  lindholm: { id: 1, name: "Lindholm", election: "participate" },
  portAvera: { id: 2, name: "Port Avera" },
  greystone: { id: 3, name: "Greystone" },
} as const satisfies Record<string, City>;
