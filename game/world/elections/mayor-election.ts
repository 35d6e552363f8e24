/*
 * Fills in the election steps for the office of mayor: players pay to stand, up to three
 * townspeople are drawn by lot, and the winner is entered in the city's government. The base class
 * calls nominate when registration begins, appeal while it counts, and takeOffice once the
 * outcomes are sorted.
 */
import { labelled, said, withFacts } from "../../words/said";
import { demandLevel, isOpenAt } from "../features";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import { Election } from "./election";

const rivals = 3;

/** Who leads the city. */
export class MayorElection extends Election<Player> {
  protected readonly beginning = said("CITY_MAYOR_ELECTIONS_STARTED_IN_{{city}}", {
    city: this.city.name,
  });
  protected readonly event = "mayor_election_notify";
  readonly price = { currency: "zd", amount: 500 } as const satisfies Price;

  stand(player: Player): void {
    if (this.step !== "participate") throw new Refusal(said("CITY_HALL_NOT_ELECTIONS_PARTICIPATE"));
    if (player.city !== this.city) throw new Refusal("Only citizens can stand for election");
    if (this.candidates.includes(player)) throw new Refusal(said("CITY_HALL_ALREADY_CANDIDATE"));
    demandLevel(player.level, "UserMayor");
    // Paying comes after the checks and before the list grows, so a refusal costs nothing and a
    // payment that throws leaves the player off the list.
    player.purse.pay(this.city.purse, this.price);
    // Reading candidates leaves out those who have moved to another city, so writing the result
    // back strikes them off until they stand again.
    this.candidates = [...this.candidates, player];
  }

  protected nominate(): readonly Player[] {
    const { luck, townspeople } = this.world;
    return townspeople
      .filter(({ city, level }) => city === this.city && isOpenAt(level, "UserMayor"))
      .map((person) => ({ person, wish: luck() }))
      .toSorted((one, other) => other.wish - one.wish)
      .slice(0, rivals)
      .map(({ person }) => person);
  }

  /** People vote for themselves, and like their friends and those of their own party. */
  protected appeal(candidate: Player, voter: Player): number {
    // The base class multiplies this by luck, and others reach 9 at most, so nearly any draw above
    // 0 makes people choose themselves.
    if (candidate === voter) return Number.MAX_VALUE;
    const { friendships, parties } = this.world;
    const party = parties.of(voter);
    const isFriend = friendships.between(candidate, voter)?.isAccepted;
    // A friend of the same party gets 1 + 4 + 4 = 9, a stranger 1. The check on party keeps two
    // people without a party from passing as members of the same one.
    return 1 + (isFriend ? 4 : 0) + (party && party === parties.of(candidate) ? 4 : 0);
  }

  protected isEligible({ city }: Player): boolean {
    return city === this.city;
  }

  protected takeOffice(): void {
    const [winner] = this.outcomes;
    const { government, name } = this.city;
    // Without candidates the former mayor stays in office and no news goes out.
    if (!winner) return;
    government.mayor = winner.candidate;
    const news = said("CITY_{{user}}_IS_NEW_MAYOR_OF_{{city}}", {
      user: winner.candidate.name,
      city: name,
    });
    const votes = this.outcomes.map(
      ({ candidate, voters }) => `${candidate.name} ${voters.length}`,
    );
    const results = withFacts(news, labelled(said("Votes count"), votes.join(", ")));
    for (const { candidate } of this.outcomes)
      candidate.news.tell("city_mayor_elections_ended", results);
  }
}
