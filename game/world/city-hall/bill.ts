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

export interface Comment {
  readonly id: number;
  readonly author: Player;
  text: string;
  /** When it was last changed, in milliseconds since 1970. */
  time: number;
}

interface Decision {
  readonly isAccepted: boolean;
  readonly tally: Tally;
}

const longest = 2000;

function demandText(text: string): void {
  if (text === "") throw new Refusal(said("Comment cannot be empty"));
  if (text.length > longest)
    throw new Refusal(said("At most {count} letters, please", { count: longest }));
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
  comments: readonly Comment[] = [];
  #lastComment = 0;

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

  /** Only the author may, and only before the city considers it. */
  amend(player: Player, draft: Omit<Draft, "law">): void {
    this.#demandInitiative();
    if (player !== this.author) throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
    this.draft = { ...this.draft, ...draft };
  }

  comment(author: Player, text: string): void {
    this.#demandInitiative();
    demandText(text);
    this.#lastComment += 1;
    const comment = { id: this.#lastComment, author, text, time: author.world.now() };
    this.comments = [...this.comments, comment];
  }

  commentBy(player: Player, id: number): Comment {
    const comment = this.comments.find((one) => one.id === id && one.author === player);
    if (!comment) throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
    return comment;
  }

  changeComment(player: Player, id: number, text: string): void {
    this.#demandInitiative();
    demandText(text);
    const comment = this.commentBy(player, id);
    comment.text = text;
    comment.time = player.world.now();
  }

  deleteComment(player: Player, id: number): void {
    this.#demandInitiative();
    const comment = this.commentBy(player, id);
    this.comments = this.comments.filter((one) => one !== comment);
  }

  #demandInitiative(): void {
    if (this.state !== "initiative") throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
  }
}
