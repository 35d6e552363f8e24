import type { ElectionState } from "../../client/scripts/requests/events";

export interface City {
  readonly id: number;
  readonly name: string;
  /** The text key of what most people speak there. */
  readonly language: string;
  /** The mayor's election, while there is one. */
  readonly election?: ElectionState["mayor_election_status"]["status"];
}

export const cities = {
  lindholm: { id: 1, name: "Lindholm", language: "English", election: "participate" },
  portAvera: { id: 2, name: "Port Avera", language: "French" },
  greystone: { id: 3, name: "Greystone", language: "German" },
} as const satisfies Record<string, City>;
