import type { ElectionState } from "../../client/scripts/requests/events";
import { Purse } from "./purse";
import { Stock } from "./stock";

interface Facts {
  readonly id: number;
  readonly name: string;
  /** The text key of what most people speak there. */
  readonly language: string;
  /** The language of the game's texts there. */
  readonly locale: string;
  /** The mayor's election, while there is one. */
  readonly election?: ElectionState["mayor_election_status"]["status"];
}

const facts = {
  lindholm: {
    id: 1,
    name: "Lindholm",
    language: "English",
    locale: "eng",
    election: "participate",
  },
  portAvera: { id: 2, name: "Port Avera", language: "French", locale: "fr" },
  greystone: { id: 3, name: "Greystone", language: "German", locale: "deu" },
} as const satisfies Record<string, Facts>;

export interface City extends Facts {
  /** What taxes have brought. */
  readonly purse: Purse;
  /** What the city has bought. */
  readonly stock: Stock;
}

export type Cities = Readonly<Record<keyof typeof facts, City>>;

const open = <F extends Facts>(city: F) => ({ ...city, purse: new Purse(), stock: new Stock() });

export const openCities = (): Cities => ({
  lindholm: open(facts.lindholm),
  portAvera: open(facts.portAvera),
  greystone: open(facts.greystone),
});
