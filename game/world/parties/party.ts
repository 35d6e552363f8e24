import type { PartyRight } from "../../../client/scripts/models/party-rights";
import { said } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import { type Price, Purse } from "../purse";
import { Refusal } from "../refusal";

/** How a party presents itself. */
export interface Looks {
  readonly name: string;
  readonly motto: string;
  /** The file of its picture. */
  readonly logo: string;
}

export interface Member {
  readonly id: number;
  readonly player: Player;
  /** What the leader lets them do. */
  rights: ReadonlySet<PartyRight>;
}

/** Somebody who would like to join. */
interface Applicant {
  readonly id: number;
  readonly player: Player;
}

/** Money that came into the treasury or was spent, with the reason in the game server's words. */
interface Payment extends Price {
  readonly reason: "donate" | "level_up" | "election";
  readonly by: Player;
  /** In milliseconds since 1970. */
  readonly time: number;
}

const placesPerLevel = 25;
const [longestName, longestMotto] = [40, 120];

function demandLooks({ name, motto, logo }: Looks): void {
  if (!name || name.length > longestName)
    throw new Refusal(said("A name has up to {count} letters", { count: longestName }));
  if (!motto || motto.length > longestMotto)
    throw new Refusal(said("A motto has up to {count} letters", { count: longestMotto }));
  if (!logo) throw new Refusal(said("PARTY_EMPTY_LOGO"));
}

/** People of one city who want the same. */
export class Party {
  readonly id: number;
  readonly city: City;
  readonly purse = new Purse();
  leader: Player;
  members: readonly Member[] = [];
  applicants: readonly Applicant[] = [];
  /** Takes whoever asks. */
  isOpen = false;
  level = 1;
  /** Who gets its seats in parliament, the first one first. */
  list: readonly Player[] = [];
  /** Their members vote for this party where their own does not stand. */
  friends: ReadonlySet<Party> = new Set();
  /** The latest first. */
  payments: readonly Payment[] = [];
  #looks: Looks;

  constructor(id: number, leader: Player, looks: Looks) {
    demandLooks(looks);
    this.id = id;
    this.city = leader.city;
    this.leader = leader;
    this.#looks = looks;
  }

  get looks(): Looks {
    return this.#looks;
  }

  set looks(looks: Looks) {
    demandLooks(looks);
    this.#looks = looks;
  }

  get name(): string {
    return this.looks.name;
  }

  get places(): number {
    return placesPerLevel * this.level;
  }

  get isFull(): boolean {
    return this.members.length >= this.places;
  }

  /** What the next level, with more places, costs the treasury. */
  get levelPrice(): Price {
    return { currency: "zg", amount: 10 * this.level };
  }

  memberNamed(player: Player): Member | undefined {
    return this.members.find((member) => member.player === player);
  }

  may(player: Player, right: PartyRight): boolean {
    return player === this.leader || this.memberNamed(player)?.rights.has(right) === true;
  }

  demand(player: Player, right: PartyRight): void {
    if (!this.may(player, right)) throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
  }

  demandLeader(player: Player): void {
    if (player !== this.leader) throw new Refusal(said("PARTY_NOT_MASTER"));
  }

  levelUp(by: Player): void {
    this.demand(by, "party_edit");
    this.spend(by, "level_up", this.levelPrice);
    this.level += 1;
  }

  donate(by: Player, price: Price): void {
    if (!this.memberNamed(by)) throw new Refusal(said("PARTY_NOT_PARTY_MEMBER"));
    if (!(price.amount > 0)) throw new Refusal(said("The amount must be greater than zero"));
    by.purse.pay(this.purse, price);
    this.#note(by, "donate", price);
  }

  spend(by: Player, reason: Payment["reason"], price: Price): void {
    const { bank } = by.world;
    this.purse.pay(bank, price, said("PARTY_HAVE_NOT_MANY"));
    this.#note(by, reason, price);
  }

  /** Puts a member at the end of those who stand for parliament, or takes them off. */
  nominate(by: Player, player: Player, stands: boolean): void {
    this.demand(by, "parliamentaries_list");
    if (!this.memberNamed(player)) throw new Refusal(said("PARTY_MEMBER_NOT_FOUND"));
    const others = this.list.filter((one) => one !== player);
    this.list = stands ? [...others, player] : others;
  }

  /** Takes a new order of the same people. */
  sort(by: Player, list: readonly Player[]): void {
    this.demand(by, "parliamentaries_list");
    const isSame = new Set(list).size === this.list.length && list.length === this.list.length;
    if (!isSame || !list.every((player) => this.list.includes(player)))
      throw new Refusal("The list has changed in the meantime");
    this.list = list;
  }

  befriend(by: Player, other: Party, isFriend: boolean): void {
    this.demand(by, "party_friends");
    if (other === this) throw new Refusal(said("PARTY_FRIEND_ALREADY_ADDED"));
    const others = [...this.friends].filter((one) => one !== other);
    this.friends = new Set(isFriend ? [...others, other] : others);
  }

  #note(by: Player, reason: Payment["reason"], price: Price): void {
    this.payments = [{ ...price, by, reason, time: by.world.now() }, ...this.payments.slice(0, 49)];
  }
}
