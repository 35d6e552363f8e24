import type { LiveEvent } from "../../../client/scripts/requests/live-events";
import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import { labelled, type Said, said, withFacts } from "../../words/said";
import type { City } from "../city";
import { gainRank } from "../combat/aftermath";
import type { Fighter } from "../combat/fighter";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { fightForPost } from "./battle";
import type { District } from "./district";
import { moveFront, type Post, setUpPosts } from "./posts";
import { Round } from "./round";
import { Scouts } from "./scouts";
import type { Squad } from "./squad";
import { sendVolunteers } from "./volunteers";

const second = 1000;

/** How long a city calls its people together, how long a round waits for clones, and how long a post's fight takes. */
const [mobilisation, gathering, fight] = [60 * second, 75 * second, 4 * second];

/** After so many at the latest it is over. */
const mostRounds = 8;

/** An uprising: partisans fight beside the clones of the city that has called for it. */
export interface Uprising {
  /** Of the rebel war. */
  readonly id: number;
  /** Partisans who live. */
  alive: number;
  /** Those of them who stand at posts in this round. */
  sent: number;
  /** Whom each of them fights like. */
  readonly fighter: Fighter;
  /** Called when the war is over. */
  end(): void;
}

/** What one side has put into a war, and done in it. */
interface Effort {
  clones: number;
  damage: number;
}

interface War {
  readonly id: number;
  readonly district: District;
  readonly assailant: City;
  readonly uprising?: Uprising | undefined;
}

/** A city's war for a district that another one holds. */
export class Takeover {
  readonly id: number;
  readonly district: District;
  readonly assailant: City;
  readonly defender: City;
  readonly uprising: Uprising | undefined;
  readonly posts = setUpPosts();
  readonly scouts = new Scouts();
  readonly efforts: Readonly<Record<Side, Effort>> = {
    assailants: { clones: 0, damage: 0 },
    defenders: { clones: 0, damage: 0 },
  };
  /** When the first round begins, in milliseconds since 1970. */
  readonly beginsAt: number;
  /** The latest last. */
  rounds: readonly Round[] = [];
  /** How it has ended, and when. */
  outcome: { readonly winner: Side; readonly time: number } | undefined;
  readonly #world: World;

  constructor(world: World, { id, district, assailant, uprising }: War) {
    this.#world = world;
    this.id = id;
    this.district = district;
    this.assailant = assailant;
    this.defender = district.holder;
    this.uprising = uprising;
    this.beginsAt = world.now() + mobilisation;
    world.calendar.at(this.beginsAt, () => {
      this.#beginRound();
      this.tell({ type: "areas_notify" });
    });
  }

  /** None while the cities still call their people together. */
  get round(): Round | undefined {
    return this.rounds.at(-1);
  }

  sideOf(city: City): Side | undefined {
    if (city === this.assailant) return "assailants";
    return city === this.defender ? "defenders" : undefined;
  }

  /** How many posts a side holds. */
  held(side: Side): number {
    return this.posts.filter(({ holder }) => holder === side).length;
  }

  post(index: number): Post {
    const post = this.posts[index];
    if (!post) throw new Refusal(said("AT_WRONG_POST"));
    return post;
  }

  /** The posts that are fought for. */
  get front(): readonly Post[] {
    return this.posts.filter(({ holder }) => !holder);
  }

  /** The round that still takes clones; refuses while they fight. */
  get openRound(): Round {
    const { round } = this;
    if (!round) throw new Refusal(said("FIGHTS_WAIT_FIGHT_WILL_STARTING"));
    if (!round.isOpen) throw new Refusal(said("The clones are fighting. Wait for the next round"));
    return round;
  }

  send(squad: Squad): void {
    const round = this.openRound;
    if (squad.post.holder) throw new Refusal(said("Post cannot be attacked"));
    round.squads = [...round.squads, squad];
    this.efforts[squad.side].clones += squad.count;
  }

  /** Lets the players of both cities know. */
  tell(event: LiveEvent, news?: Said): void {
    for (const player of this.#world.players.filter(({ city }) => this.sideOf(city))) {
      player.notify(event);
      if (news) player.news.tell("area_takeover", news);
    }
  }

  /** Nothing tells the client whose fight it is: it must not stir the map of another war. */
  #tellWatchers(event: LiveEvent): void {
    const { players, takeovers } = this.#world;
    for (const player of players) if (takeovers.watched.get(player) === this) player.notify(event);
  }

  #beginRound(): void {
    const { now, calendar, takeovers } = this.#world;
    const round = new Round(takeovers.nextRoundId(), this.rounds.length, now() + gathering);
    this.rounds = [...this.rounds, round];
    sendVolunteers(this, round, this.#world);
    calendar.at(round.fightAt, () => this.#fight(round));
  }

  #fight(round: Round): void {
    const { now, calendar } = this.#world;
    const fought = this.front.filter((post) => round.squadsAt(post).length > 0);
    round.isOpen = false;
    this.#tellWatchers({ type: "areas_takeovers_round_fight_start" });
    for (const [order, { index }] of fought.entries())
      calendar.at(now() + order * fight, () =>
        this.#tellWatchers({ type: "areas_takeovers_post_fight", postId: index }),
      );
    calendar.at(now() + Math.max(1, fought.length) * fight, () => this.#endRound(round, fought));
  }

  #endRound(round: Round, fought: readonly Post[]): void {
    round.results = fought.map((post) => fightForPost(post, round.squadsAt(post), this.#world));
    for (const { post, winner } of round.results) post.holder = winner;
    round.holders = this.posts.map(({ holder }) => holder);
    moveFront(this.posts, fought);
    const isDecided = this.front.length === 0 || this.rounds.length === mostRounds;
    if (isDecided) this.#end();
    else this.#beginRound();
    this.#tellWatchers({ type: "areas_takeovers_round_fight_end" });
    this.#reward(round);
  }

  /** Everybody learns how the clones have done that they have sent. */
  #reward({ id, clones, squads }: Round): void {
    for (const { squad, dealt } of clones) this.efforts[squad.side].damage += dealt;
    for (const owner of new Set(squads.map((squad) => squad.owner))) {
      const own = clones.filter(({ squad }) => squad.owner === owner);
      if (owner) {
        const { points } = owner.combatSkills;
        gainRank(
          owner,
          own.reduce((sum, { dealt }) => sum + dealt, 0),
        );
        const fight_points = owner.combatSkills.points - points;
        owner.notify({ type: "areas_takeovers_rounds_notify", roundsIds: [id], fight_points });
      } else if (this.uprising) {
        this.uprising.alive -= own.filter(({ isDown }) => isDown).length;
        this.uprising.sent = 0;
      }
    }
  }

  /** Whoever holds more posts has won; the city that held the district keeps it otherwise. */
  #end(): void {
    const winner = this.held("assailants") > this.held("defenders") ? "assailants" : "defenders";
    this.outcome = { winner, time: this.#world.now() };
    if (winner === "assailants") this.district.holder = this.assailant;
    this.uprising?.end();
    const { district } = this;
    // Nobody rises any more where the city has won its district back in another way.
    if (district.holder === district.city) this.#world.rebelWars.in(district)?.end();
    const news = said("AREA_TAKEOVER_{{areaName}}_ENDING_FEED", { areaName: district.name });
    this.tell(
      { type: "areas_notify" },
      withFacts(news, labelled(said("WINNER"), district.holder.name)),
    );
  }
}
