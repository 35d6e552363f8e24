import { type Said, said } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { Ballot, Tally } from "./ballot";
import { type LawName, laws, measured } from "./laws";

/** What somebody wants a law of the city to be. */
export interface Draft {
  readonly law: LawName;
  readonly value: number;
  readonly explanation: string;
}

interface Decision {
  readonly isAccepted: boolean;
  readonly tally: Tally;
}

/** The city votes twice: on whether to consider it at all, and then on the bill itself. */
export class Bill {
  readonly id: number;
  readonly city: City;
  readonly author: Player;
  draft: Draft;
  state: "initiative" | "active" | "archive" = "initiative";
  /** The one that is open; it begins with the state. */
  ballot: Ballot | undefined;
  decision: Decision | undefined;

  constructor(id: number, author: Player, draft: Draft) {
    this.id = id;
    this.city = author.city;
    this.author = author;
    this.draft = draft;
  }

  get tally(): Tally {
    return this.decision?.tally ?? this.ballot?.tally ?? { yes: 0, no: 0 };
  }

  get title(): Said {
    const { law, value } = this.draft;
    return [laws[law].name, " ", measured(law, value)];
  }

  vote(player: Player, isFor: boolean, state: Bill["state"]): void {
    if (this.state !== state || !this.ballot)
      throw new Refusal(said("CITY_HALL_NOT_SUCH_BILL_VOTING"));
    this.ballot.vote(player, isFor);
  }

  decide(decision: Decision): void {
    this.state = "archive";
    this.ballot = undefined;
    this.decision = decision;
  }

  /** Whether it can still be changed and talked about. */
  get isOpen(): boolean {
    return this.state === "initiative";
  }

  /** Only the author may. */
  amend(player: Player, draft: Omit<Draft, "law">): void {
    if (!this.isOpen || player !== this.author)
      throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
    this.draft = { ...this.draft, ...draft };
  }
}
