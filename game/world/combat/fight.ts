import { percent, type Said, said, withFacts } from "../../words/said";
import { type ItemType, itemTypes } from "../item-types";
import { type Fighter, needsBullets, type Weapon } from "./fighter";

type Side = "assailant" | "defender";

/** One thing that happened in a fight. */
export interface LogLine {
  readonly side: Side;
  readonly type: "move" | "attack" | "use" | "die";
  readonly message: Said;
}

/** How a fighter has come out of a fight. */
export interface Outcome {
  readonly fighter: Fighter;
  readonly health: number;
  /** All damage that the fighter has done. */
  readonly dealt: number;
  /** How often each weapon has struck, and how much of everything else is gone. */
  readonly used: ReadonlyMap<ItemType, number>;
}

export interface Fight {
  readonly winner: Side;
  readonly log: readonly LogLine[];
  /** In the order in which they came. */
  readonly assailants: readonly Outcome[];
  readonly defenders: readonly Outcome[];
}

/** From 0 up to 1, as `world.luck`. */
type Luck = () => number;

/** In metres: both sides begin as far apart, and come closer by so much at a time. */
const [farApart, stride] = [8, 4];
/** Whoever still stands after so many rounds has had enough. */
const mostRounds = 25;
/** In percent, as long as nobody is better at it than the other. */
const [usualDodge, usualCritical, mostLikely] = [6, 8, 60];

class Combatant implements Outcome {
  readonly fighter: Fighter;
  readonly side: Side;
  readonly used = new Map<ItemType, number>();
  health: number;
  dealt = 0;
  hits = 0;
  misses = 0;

  constructor(fighter: Fighter, side: Side) {
    this.fighter = fighter;
    this.side = side;
    this.health = fighter.health;
  }

  get isUp(): boolean {
    return this.health > 0;
  }

  has(type: ItemType): boolean {
    return (this.fighter.supplies.get(type) ?? 0) > (this.used.get(type) ?? 0);
  }

  use(type: ItemType): void {
    this.used.set(type, (this.used.get(type) ?? 0) + 1);
  }

  /** The best one that gets that far. */
  weaponFor(distance: number): Weapon | undefined {
    return this.fighter.weapons.find(
      (weapon) =>
        weapon.reach >= distance && (!needsBullets(weapon) || this.has(itemTypes.bullets)),
    );
  }
}

const sumOf = (all: readonly Combatant[], field: "health" | "dealt" | "hits" | "misses") =>
  all.reduce((sum, one) => sum + one[field], 0);

class Battle {
  readonly log: LogLine[] = [];
  readonly #luck: Luck;
  readonly #all: readonly Combatant[];
  #distance = farApart;

  constructor(all: readonly Combatant[], luck: Luck) {
    this.#all = all;
    this.#luck = luck;
  }

  on(side: Side): readonly Combatant[] {
    return this.#all.filter((one) => one.side === side);
  }

  /** Blow by blow, until one side is down or all have had enough. */
  run(): Side {
    for (const one of this.#all) this.#enter(one);
    for (let round = 0; round < mostRounds; round += 1)
      for (const one of this.#all) {
        const foe = this.#foeOf(one);
        if (!foe) return this.#end(one.side);
        if (one.isUp) this.#act(one, foe);
      }
    const isAhead = sumOf(this.on("assailant"), "health") > sumOf(this.on("defender"), "health");
    const winner = isAhead ? "assailant" : "defender";
    this.#tell("die", winner, [said("FIGHTS_TEAM_WON_LOG"), this.#nameOf(winner)]);
    return this.#end(winner);
  }

  #enter({ fighter, side }: Combatant): void {
    const { name, weakened } = fighter;
    if (weakened === 0) return;
    const loss = percent(weakened);
    const text = said("{fighter} is hurt or tired: every hit is {loss} weaker", {
      fighter: name,
      loss,
    });
    this.#tell("move", side, text);
  }

  #foeOf({ side, fighter: { aim } }: Combatant): Combatant | undefined {
    const foes = this.#all.filter((one) => one.side !== side && one.isUp);
    if (!aim) return foes[0];
    const byHealth = foes.toSorted((one, other) => one.health - other.health);
    return aim === "weakest" ? byHealth[0] : byHealth.at(-1);
  }

  #act(one: Combatant, foe: Combatant): void {
    const { fighter, side } = one;
    const weapon = one.weaponFor(this.#distance);
    const { health, healsBelow = 50 } = fighter;
    if (one.health < (health * healsBelow) / 100 && one.has(itemTypes.firstAid)) this.#heal(one);
    else if (one.has(itemTypes.grenade)) this.#throwAt(foe, one);
    else if (weapon) this.#strike(one, foe, weapon);
    else {
      this.#distance -= stride;
      this.#tell("move", side, this.#phrase("MOVE", fighter.name));
    }
  }

  #heal(one: Combatant): void {
    const { name, health } = one.fighter;
    const { hp_bonus: heals = 0 } = itemTypes.firstAid.effects;
    one.use(itemTypes.firstAid);
    one.health = Math.min(health, one.health + heals);
    this.#tell("use", one.side, this.#phrase("MED", name, heals));
  }

  #throwAt(foe: Combatant, one: Combatant): void {
    const { bonus_damage: damage = 0 } = itemTypes.grenade.effects;
    one.use(itemTypes.grenade);
    this.#harm(one, foe, damage, (caused) =>
      this.#tell(
        "use",
        one.side,
        withFacts(
          said("FIGHT_LOG_THROW_GRENADE", {
            clone: one.fighter.name,
            "grenade.name": itemTypes.grenade.name,
          }),
          said("FIGHT_LOG_RECEIVE_GRENADE_DAMAGE", { clone: foe.fighter.name, caused }),
        ),
      ),
    );
  }

  #strike(one: Combatant, foe: Combatant, weapon: Weapon): void {
    const [{ name, ...own }, { name: other, ...theirs }] = [one.fighter, foe.fighter];
    if (weapon.type) one.use(weapon.type);
    if (needsBullets(weapon)) one.use(itemTypes.bullets);
    if (this.#happens(usualDodge + theirs.dodge - own.antidodge)) {
      one.misses += 1;
      this.#tell("attack", one.side, this.#phrase("DODGE", name, other));
      return;
    }
    one.hits += 1;
    const isCritical = this.#happens(usualCritical + own.critical - theirs.anticritical);
    const force = weapon.min + this.#luck() * (weapon.max - weapon.min);
    const weakened = (force * (isCritical ? 2 : 1) * Math.max(10, 100 - own.weakened)) / 100;
    this.#harm(one, foe, weakened, (done, kept) => {
      const blow = this.#phrase(isCritical ? "CRITICAL" : "HIT", name, other, done);
      const arms = weapon.type?.name ?? said("FIGHTS_TYPE_WITHOUT_WEAPON");
      const armour = kept > 1 ? [said("{damage} absorbed", { damage: kept })] : [];
      this.#tell("attack", one.side, withFacts(blow, arms, ...armour));
    });
  }

  /** Armour and toughness take their part of it; something always gets through. */
  #harm(
    one: Combatant,
    foe: Combatant,
    force: number,
    tell: (done: number, kept: number) => void,
  ): void {
    const absorbed = Math.min(mostLikely, foe.fighter.dmg_absorb) / 100;
    const done = Math.max(1, Math.round(force * (1 - absorbed)));
    one.dealt += Math.min(done, foe.health);
    foe.health = Math.max(0, foe.health - done);
    tell(done, Math.round(force) - done);
    if (!foe.isUp) this.#tell("die", foe.side, this.#phrase("DEAD", foe.fighter.name));
  }

  /** What it came to, so that whoever has lost knows what to do better. */
  #end(winner: Side): Side {
    const sides = [winner, winner === "assailant" ? "defender" : "assailant"] as const;
    for (const side of sides) {
      const all = this.on(side);
      if (all.length === 0) continue;
      const [hits, misses] = [sumOf(all, "hits"), sumOf(all, "misses")];
      const summary = said("{fighters}: accuracy {hits} / {blows}, {damage} damage", {
        fighters: this.#nameOf(side),
        hits,
        blows: hits + misses,
        damage: sumOf(all, "dealt"),
      });
      this.#tell("die", side, summary);
    }
    return winner;
  }

  #nameOf(side: Side): Said {
    return this.on(side).flatMap(({ fighter }, index) => [index > 0 ? ", " : "", fighter.name]);
  }

  #happens(percent: number): boolean {
    return 100 * this.#luck() < Math.min(mostLikely, percent);
  }

  /** There are 19 ways to say it, in some languages at least: a log goes through them. */
  #phrase(event: "CRITICAL" | "DEAD" | "DODGE" | "HIT" | "MED" | "MOVE", ...values: Said[]): Said {
    return said(`FIGHT_LOG_${event}_${2 + (this.log.length % 19)}`, ...values);
  }

  #tell(type: LogLine["type"], side: Side, message: Said): void {
    this.log.push({ side, type, message });
  }
}

/** Lets both sides fight it out; a single fighter is a side, too. */
export function fight(
  assailants: Fighter | readonly Fighter[],
  defenders: Fighter | readonly Fighter[],
  luck: Luck,
): Fight {
  const sides = { assailant: [assailants].flat(), defender: [defenders].flat() };
  const battle = new Battle(
    [
      ...sides.assailant.map((one) => new Combatant(one, "assailant")),
      ...sides.defender.map((one) => new Combatant(one, "defender")),
    ],
    luck,
  );
  const winner = battle.run();
  return {
    winner,
    log: battle.log,
    assailants: battle.on("assailant"),
    defenders: battle.on("defender"),
  };
}
