/*
 * Pairs players who look for a fight, has the battle fought out at once and books what it costs
 * and brings. A search either meets the one already waiting, or joins the queue until a timer
 * gives it a townsperson instead. Both ways lead to duelBetween, which records how the two look,
 * runs the fight and settles each side. The queue is the shared state: a search leaves it before
 * its promise is resolved or rejected, and the timer relies on that to tell whether it still has
 * work.
 */
import { said } from "../../words/said";
import type { City } from "../city";
import { demandLevel } from "../features";
import type { ItemType } from "../item-types";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { Thing } from "../stock";
import type { World } from "../world";
import { type Aftermath, comeThrough } from "./aftermath";
import { fight, type LogLine, type Outcome } from "./fight";
import { fighterOf } from "./fighter";

/**
 * Demanded when the search begins but taken only in settle, so a cancelled search costs nothing.
 */
export const energyPerDuel = 10;

/** Time for another player to turn up; then one of the townspeople has time. */
const searchLasts = 4000;
const leastHealth = 20;
/** Clones fight: the players feel only a part of it. */
const pain = 0.25;
const tokens = { won: 5, lost: 1 };
const experience = { won: 20, lost: 5 };

/** How somebody looked when the fight began. */
export interface Duellist {
  readonly player: Player;
  readonly city: City;
  readonly worn: readonly Thing[];
}

/** A fight as one of the two sees it. */
interface Duel extends Aftermath {
  readonly hasWon: boolean;
  readonly own: Duellist;
  readonly other: Duellist;
  readonly outcome: Outcome;
  readonly log: readonly LogLine[];
  readonly tokens: number;
  readonly experience: number;
}

interface Search {
  readonly player: Player;
  readonly found: (duel: Duel) => void;
  readonly calledOff: (refusal: Refusal) => void;
}

/** Lets players fight each other. */
export class Duels {
  readonly #world: World;
  /**
   * Holds one search at most, because the next player to come is paired with it at once.
   */
  #searches: readonly Search[] = [];

  constructor(world: World) {
    this.#world = world;
  }

  /** Waits for somebody who looks for a fight, too, or else for one of the townspeople. */
  search(player: Player): Promise<Duel> {
    // A refusal here is thrown straight from the call, before there is a promise; cancel rejects
    // the promise instead.
    this.#demandFitness(player);
    return new Promise((found, calledOff) => {
      const search = { player, found, calledOff };
      const [rival] = this.#searches;
      if (rival) {
        // The rival has to leave the queue here, or their timer would later give them a second
        // fight.
        this.#end(rival);
        const [duel, seenByRival] = duelBetween(player, rival.player);
        found(duel);
        rival.found(seenByRival);
        return;
      }
      this.#searches = [...this.#searches, search];
      const { calendar, now } = this.#world;
      calendar.at(now() + searchLasts, () => {
        // The timer is not stopped by a match or a cancellation, so it checks for itself. It
        // compares the search object, not the player: somebody who cancels and searches again is
        // not matched early by the old timer.
        if (!this.#searches.includes(search)) return;
        this.#end(search);
        found(duelBetween(player, this.#equalOf(player))[0]);
      });
    });
  }

  cancel(player: Player): void {
    const search = this.#searches.find((one) => one.player === player);
    if (!search) return;
    this.#end(search);
    search.calledOff(new Refusal(said("FIGHT_CANCELED")));
  }

  #end(search: Search): void {
    this.#searches = this.#searches.filter((one) => one !== search);
  }

  #demandFitness(player: Player): void {
    demandLevel(player.level, "UserRing");
    if (this.#searches.some((one) => one.player === player))
      throw new Refusal(said("FIGHTS_ALREADY_IN_QUEUE"));
    if (player.health.level < leastHealth) throw new Refusal(said("FIGHTS_LOW_HP"));
    player.demandEnergy(energyPerDuel);
  }

  /** One of the three whose levels are nearest. */
  #equalOf({ level }: Player): Player {
    const { townspeople, oneOf } = this.#world;
    // For level 10 and townspeople of levels 7, 9, 12 and 20, the distances are 3, 1, 2 and 10, so
    // 9, 12 and 7 remain to draw from.
    const equals = townspeople
      .toSorted((one, other) => Math.abs(one.level - level) - Math.abs(other.level - level))
      .slice(0, 3);
    const equal = oneOf(equals);
    if (!equal) throw new Refusal(said("No users found"));
    return equal;
  }
}

/**
 * Copies each worn thing, because settling the fight may change the player's belongings while the
 * duel should still show what was worn at the start.
 */
const duellist = (player: Player): Duellist => ({
  player,
  city: player.city,
  worn: player.belongings.worn.map((thing) => ({ ...thing })),
});

/** Each of the two gets the fight as they see it themselves. */
function duelBetween(challenger: Player, rival: Player): readonly [Duel, Duel] {
  const { luck } = challenger.world;
  const [one, other] = [duellist(challenger), duellist(rival)];
  const { winner, log, assailants, defenders } = fight(
    fighterOf(challenger),
    fighterOf(rival),
    luck,
  );
  const [ownOutcome, theirs] = [assailants[0], defenders[0]];
  if (!ownOutcome || !theirs) throw new Error("Nobody has fought");
  // The challenger is the assailant and so acts first in each round; if time runs out with equal
  // health, the rival wins.
  const hasWon = winner === "assailant";
  // The rival's log has its sides swapped, so that in either view "assailant" means the reader.
  const turned = log.map((line) => ({
    ...line,
    side: line.side === "assailant" ? ("defender" as const) : ("assailant" as const),
  }));
  return [
    { ...settle(one, ownOutcome, hasWon), own: one, other, log },
    { ...settle(other, theirs, !hasWon), own: other, other: one, log: turned },
  ];
}

/** Townspeople get over it by themselves. */
const unharmed: Aftermath = {
  health: 0,
  injuries: [],
  rank: undefined,
  spent: new Map<ItemType, number>(),
  broken: [],
};

function settle({ player }: Duellist, outcome: Outcome, hasWon: boolean) {
  const how = hasWon ? "won" : "lost";
  const result = { hasWon, outcome, tokens: tokens[how], experience: experience[how] };
  // Townspeople pay and gain nothing, yet their result still names the tokens and experience of a
  // win or loss.
  if (player.world.townspeople.includes(player)) return { ...unharmed, ...result };
  player.energy.change(-energyPerDuel);
  player.did({ energySpent: energyPerDuel });
  // Health never ends above where it began, so the loss felt is not negative. Going from 100 down
  // to 37 loses 63, a quarter of which rounds to 16, and comeThrough is told 84.
  const { fighter, health } = outcome;
  const felt = Math.round((fighter.health - health) * pain);
  const aftermath = comeThrough(player, { ...outcome, health: fighter.health - felt }, hasWon);
  player.combatTokens += result.tokens;
  player.gainExperience(result.experience);
  return { ...aftermath, ...result };
}
