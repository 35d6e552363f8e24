/*
 * Takes proposals for city laws from draft to decision. A new bill gets one ballot, and a second
 * if that accepts it; only then does its value become law. A refusal at either ballot ends the
 * bill. All cities share one list, which is filtered by city on reading, and citizens are told
 * when a bill is added and when it is decided.
 */
import { said } from "../../words/said";
import type { City } from "../city";
import { Discussion } from "../discussion";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { Ballot } from "./ballot";
import { Bill, type Draft } from "./bill";
import { tellOfBill } from "./citizens";
import { laws, measured } from "./laws";

/** So many decided bills of each city are kept. */
const remembered = 20;

const longestExplanation = 200;

/** How long players can talk about what townspeople propose; bills of their own go on at once. */
const talk = 2 * 60_000;

function demandDraft({ law, value, explanation }: Draft): void {
  const { most } = laws[law];
  // Written as a negation so that NaN, for which both comparisons are false, is refused too.
  if (!(value >= 0 && value <= most))
    throw new Refusal(said("Choose from 0 to {most}", { most: measured(law, most) }));
  if (!Number.isInteger(value)) throw new Refusal(said("Input int number"));
  if (explanation.length > longestExplanation)
    throw new Refusal(said("At most {count} letters, please", { count: longestExplanation }));
}

/** Townspeople like it best as it has always been. */
const isModest = ({ draft: { law, value } }: Bill) =>
  Math.abs(value - laws[law].first) <= laws[law].most / 5;

/** What is to become of the cities' laws. */
export class Bills {
  readonly comments: Discussion<Bill>;

  readonly #world: World;
  /** The latest first. */
  #all: readonly Bill[] = [];
  #lastId = 0;

  constructor(world: World) {
    this.#world = world;
    this.comments = new Discussion(world, ({ isOpen }) => isOpen);
  }

  of(city: City): readonly Bill[] {
    return this.#all.filter((bill) => bill.city === city);
  }

  /** Those of other cities are nobody's business. */
  seenBy({ city }: Player, id: number): Bill {
    const bill = this.of(city).find((one) => one.id === id);
    if (!bill) throw new Refusal(said("CITY_HALL_NOT_SUCH_BILL_VOTING"));
    return bill;
  }

  propose(author: Player, draft: Draft): Bill {
    const { city } = author;
    if (city.government.roleOf(author) === "CITIZEN")
      throw new Refusal(said("Only the mayor and the members of parliament propose bills"));
    demandDraft(draft);
    if (draft.value === city.laws[draft.law]) throw new Refusal(said("It is so already"));
    // Both voting states count as waiting, so a city has at most one undecided proposal for a law.
    const isWaiting = ({ state, draft: { law } }: Bill) => state !== "archive" && law === draft.law;
    if (this.of(city).some(isWaiting))
      throw new Refusal(said("There is a bill about this already"));

    const bill = this.record(author, draft);
    // The second ballot starts with no votes, since each call makes a new one.
    this.#ask(bill, "initiative", () => this.#ask(bill, "active", () => this.#enact(bill)));
    tellOfBill(this.#world, city, "city_bill_added", bill.title);
    return bill;
  }

  amend(player: Player, id: number, change: Omit<Draft, "law">): void {
    const bill = this.seenBy(player, id);
    // The change names no law, so it is checked together with the draft it alters, whose law sets
    // the range.
    demandDraft({ ...bill.draft, ...change });
    bill.amend(player, change);
  }

  /** Notes a bill on which nobody votes yet. */
  record(author: Player, draft: Draft): Bill {
    this.#lastId += 1;
    const bill = new Bill(this.#lastId, author, draft);
    this.#all = [bill, ...this.#all];
    return bill;
  }

  #ask(bill: Bill, state: Bill["state"], onAccepted: () => void): void {
    bill.state = state;
    const isByTownspeople = this.#world.townspeople.includes(bill.author);
    bill.ballot = new Ballot(this.#world, {
      city: bill.city,
      talk: state === "initiative" && isByTownspeople ? talk : 0,
      // Judged when each townsperson votes, so an amendment made before then counts. With a first
      // value of 10 and a most of 50, values from 0 to 20 please.
      pleases: () => isModest(bill),
      // A tie, such as 2 to 2, is not accepted and closes the bill.
      onDecision: (isAccepted) => (isAccepted ? onAccepted() : this.#close(bill, false)),
    });
  }

  #enact(bill: Bill): void {
    const { law, value } = bill.draft;
    // Amending ends with the first ballot, so this is the value that the second one was about.
    bill.city.laws[law] = value;
    this.#close(bill, true);
  }

  #close(bill: Bill, isAccepted: boolean): void {
    // Read before deciding, which drops the ballot that holds the votes.
    const { city, tally, title } = bill;
    bill.decide({ isAccepted, tally });
    const archive = this.of(city).filter(({ state }) => state === "archive");
    // The list has the latest proposal first, so with 21 decided bills the one proposed earliest
    // goes, even if it was decided last.
    const forgotten = archive.slice(remembered);
    this.#all = this.#all.filter((one) => !forgotten.includes(one));
    tellOfBill(this.#world, city, isAccepted ? "city_bill_approved" : "city_bill_rejected", title);
  }
}
