/*
 * Keeps the register of parties and carries out whatever changes who belongs to one: founding,
 * joining, leaving, expulsion, moving away and disbanding. Public methods check first and throw a
 * refusal before they change anything; the private ones then update members, requests, lists and
 * news together. Membership isn't stored with the player but found by searching the parties, so
 * dropping a party from the register frees its members.
 */
import { said } from "../../words/said";
import type { City } from "../city";
import { demandLevel } from "../features";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import { type Looks, type Member, Party } from "./party";

export const foundingPrice = { currency: "zg", amount: 20 } as const satisfies Price;

/** All parties, and who is in which: nobody is in two. */
export class Parties {
  all: readonly Party[] = [];
  /**
   * Shared by parties, members and applicants, so an id is not used twice even across these kinds.
   */
  #lastId = 0;

  of(player: Player): Party | undefined {
    return this.all.find((party) => party.memberNamed(player));
  }

  /** The player's own party. */
  own(player: Player): Party {
    const party = this.of(player);
    if (!party) throw new Refusal(said("PARTY_NOT_PARTY_MEMBER"));
    return party;
  }

  in(city: City): readonly Party[] {
    return this.all.filter((party) => party.city === city);
  }

  party(id: number): Party {
    const party = this.all.find((one) => one.id === id);
    if (!party) throw new Refusal(said("PARTY_DISBAND_SUCCESS"));
    return party;
  }

  /** A member of the player's own party. */
  member(player: Player, id: number): Member {
    // Searches the player's own party, so the id of somebody in another party is refused.
    const member = this.own(player).members.find((one) => one.id === id);
    if (!member) throw new Refusal(said("PARTY_MEMBER_NOT_FOUND"));
    return member;
  }

  found(leader: Player, looks: Looks): Party {
    demandLevel(leader.level, "UserCreateParty");
    if (this.of(leader)) throw new Refusal(said("PARTY_ALREADY_IN_PARTY"));
    this.#demandFreeName(looks.name);
    // The constructor checks the looks, so bad ones are refused before the leader pays; the party
    // is registered after the payment has gone through.
    const party = new Party(this.#nextId(), leader, looks);
    leader.pay(foundingPrice);
    this.all = [...this.all, party];
    this.#enter(party, leader);
    party.list = [leader];
    return party;
  }

  edit(by: Player, looks: Looks, isOpen: boolean): void {
    const party = this.own(by);
    party.demand(by, "party_edit");
    // An unchanged name must skip the check, or the party would collide with itself.
    if (looks.name !== party.name) this.#demandFreeName(looks.name);
    party.looks = looks;
    party.isOpen = isOpen;
  }

  /** What is in the treasury goes to the leader, who has answered for it. */
  disband(by: Player): void {
    const party = this.own(by);
    party.demandLeader(by);
    this.#end(party);
  }

  /** Whether the player is a member now; else somebody has to decide first. */
  askToJoin(player: Player, party: Party): boolean {
    demandLevel(player.level, "UserJoinParty");
    if (this.of(player)) throw new Refusal(said("PARTY_ALREADY_IN_PARTY"));
    if (party.city !== player.city)
      throw new Refusal(said("PARTY_YOU_CANNON_ENTER_IN_PARTY_FROM_OTHER_CITY"));
    if (party.isFull) throw new Refusal(said("PARTIES_ACHIEVED_MAX_NUMBER_OF_MEMBERS"));
    // Looks at this party alone: a player may have requests open with several parties until one
    // takes them in.
    if (party.applicants.some((one) => one.player === player))
      throw new Refusal(said("PARTY_ALREADY_REQUESTED"));
    if (party.isOpen) this.#enter(party, player);
    else party.applicants = [...party.applicants, { id: this.#nextId(), player }];
    return party.isOpen;
  }

  /** The leader and whoever has got rights from them decide. */
  decide(by: Player, id: number, isWelcome: boolean): void {
    const party = this.own(by);
    // Any single right is enough here; it need not concern members.
    if (by !== party.leader && !party.memberNamed(by)?.rights.size)
      throw new Refusal(said("PARTY_NOT_MASTER"));
    const applicant = party.applicants.find((one) => one.id === id);
    if (!applicant) throw new Refusal("This request has been answered already");
    // Checked before the request is removed, so it stays open until there is room. Turning
    // somebody down works in a full party too.
    if (isWelcome && party.isFull)
      throw new Refusal(said("PARTIES_ACHIEVED_MAX_NUMBER_OF_MEMBERS"));
    party.applicants = party.applicants.filter((one) => one !== applicant);
    if (isWelcome) this.#enter(party, applicant.player);
  }

  leave(player: Player): void {
    const party = this.own(player);
    if (player === party.leader) throw new Refusal(said("PARTY_MASTER_CANT_LEAVE"));
    this.#exit(party, player);
  }

  exclude(by: Player, { player }: Member): void {
    const party = this.own(by);
    party.demand(by, "remove_member");
    if (player === party.leader)
      throw new Refusal(said(by === player ? "PARTY_CANT_EXCLUDE_YOURSELF" : "PARTY_NOT_MASTER"));
    // News of the exit goes to those who remain, so the expelled player gets a message of their
    // own below.
    this.#exit(party, player);
    const text = said("You have been expelled from the party {party}", { party: party.name });
    player.news.tell("party_user_left", text);
  }

  /** Whoever moves to another city leaves the party, and it goes on without them. */
  moveAway(player: Player): void {
    // Requests can go to parties of one's own city alone, so the old ones lapse with the move.
    this.#forgetRequests(player);
    const party = this.of(player);
    // New members are appended, so the heir is the one who has been in longest among the others.
    const heir = party?.members.find((one) => one.player !== player)?.player;
    if (party && player === party.leader) {
      if (!heir) {
        this.#end(party);
        return;
      }
      // The heir must take over before the exit, which doesn't touch the leadership.
      party.leader = heir;
    }
    if (party) this.#exit(party, player);
  }

  #enter(party: Party, player: Player): void {
    this.#forgetRequests(player);
    party.members = [...party.members, { id: this.#nextId(), player, rights: new Set() }];
    // A founder enters an empty party, so there is nobody to tell. For others, the news reaches
    // the newcomer as well, who is already among the members.
    if (player === party.leader) return;
    for (const member of party.members)
      member.player.news.tell(
        "party_user_joined",
        said("PARTY_{{user}}_JOINED_TO_YOUR_PARTY_{{party}}", {
          user: player.name,
          party: party.name,
        }),
      );
  }

  #forgetRequests(player: Player): void {
    for (const party of this.all)
      party.applicants = party.applicants.filter((one) => one.player !== player);
  }

  #exit(party: Party, player: Player): void {
    party.members = party.members.filter((one) => one.player !== player);
    for (const member of party.members)
      member.player.news.tell(
        "party_user_left",
        said("PARTY_{{user}}_LEFT_YOUR_PARTY_{{party}}", { user: player.name, party: party.name }),
      );
    // Places on the election list and in parliament are held through the party, so both go with
    // the membership.
    party.list = party.list.filter((one) => one !== player);
    const { government } = party.city;
    government.deputies = government.deputies.filter((one) => one !== player);
  }

  #end(party: Party): void {
    // Needs the leader still in place, as the money goes into their purse.
    party.purse.empty(party.leader.purse);
    for (const { player } of party.members)
      if (player !== party.leader)
        player.news.tell("party_user_left", said("PARTY_DISBAND_PRIVATE_MESSAGE"));
    this.all = this.all.filter((one) => one !== party);
    // Other parties refer to this one as a friend and would otherwise keep it after its end.
    for (const other of this.all)
      other.friends = new Set([...other.friends].filter((one) => one !== party));
  }

  #demandFreeName(name: string): void {
    // Capitals make no difference: "open sea" is taken once "Open Sea" exists.
    if (this.all.some((party) => party.name.toLowerCase() === name.toLowerCase()))
      throw new Refusal(said("Another party has this name"));
  }

  #nextId(): number {
    this.#lastId += 1;
    return this.#lastId;
  }
}
