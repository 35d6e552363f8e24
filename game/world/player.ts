import { randomBytes } from "node:crypto";
import type { LiveEvent } from "../../client/scripts/requests/live-events";
import { said } from "../words/said";
import { AccountSettings } from "./account-settings";
import { Angler } from "./angler";
import { Athlete } from "./athlete";
import { Belongings } from "./belongings";
import { Career } from "./career";
import type { City } from "./city";
import { GangFights } from "./combat/gangs";
import { CombatSkills } from "./combat/skills";
import { type Deeds, noDeeds } from "./deeds";
import { Gauge } from "./gauge";
import {
  forFriendsLevel,
  forLevel,
  type Gift,
  givenThings,
  isThing,
  luggage,
  toChooseAt,
} from "./gifts";
import { Homes } from "./homes";
import { Injuries } from "./injuries";
import type { Licences } from "./licences";
import { Mailbox } from "./mailbox";
import type { NetworkPerson } from "./network-people";
import { News } from "./news";
import { type Price, Purse } from "./purse";
import { PlayerQuests } from "./quests";
import { Refusal } from "./refusal";
import type { Stock } from "./stock";
import type { Trader } from "./trader";
import type { World } from "./world";

const [maxEnergy, maxHealth] = [100, 100];
const second = 1000;
const [energyEvery, healthEvery] = [6 * second, 20 * second];

export interface Account {
  readonly name: string;
  readonly email?: string;
  readonly password: string;
  readonly avatar: string;
  readonly city: City;
  /** English unless it is known. */
  readonly locale?: string | undefined;
  readonly level?: number;
  readonly zd?: number;
  readonly zg?: number;
}

export class Player implements Trader {
  readonly world: World;
  readonly id: number;
  name: string;
  email: string | undefined;
  password: string;
  /** Signs the player in without name and password. */
  readonly token = randomBytes(18).toString("base64url");
  avatar: string;
  city: City;
  /** The language of the texts that the player reads. */
  locale: string;

  level: number;
  /** Gathered since the latest level. */
  experience = 0;
  readonly energy: Gauge;
  readonly health: Gauge;
  readonly injuries = new Injuries(this);

  readonly purse = new Purse();
  readonly belongings = new Belongings(this);
  /** Prestige that no thing lends the player. */
  fame = 0;

  /** A present for signing up, until it is taken. */
  welcomeGifts: readonly Gift[] = [];
  /** Whether the client shall lead the player through the game, or has begun to. */
  tutorial: "wanted" | "begun" | undefined;
  /** The player may have one of these for the latest level. */
  awards: readonly Gift[] = [];

  /** In all fights. */
  causedDamage = 0;
  /** What the military shop takes. */
  combatTokens = 0;
  readonly combatSkills: CombatSkills;
  readonly gangFights = new GangFights(this);
  /** Since the player joined. */
  readonly deeds: Deeds = { ...noDeeds };
  readonly quests: PlayerQuests;
  readonly career = new Career(this);
  readonly angler = new Angler(this);
  readonly homes = new Homes(this);
  readonly athlete: Athlete;
  licences: Licences = {};
  readonly settings = new AccountSettings(this);

  /** Gets something for each level that the player reaches. */
  invitedBy: Player | undefined;
  /** When the player signed up, in milliseconds since 1970. */
  joined: number;
  /** When the player signed in last, in milliseconds since 1970. */
  lastSeen: number;
  readonly mailbox = new Mailbox();
  /** For those whom nobody plays. */
  alwaysOnline = false;
  isBanned = false;
  readonly news = new News(this);

  /** Who the player is at social networks, by the networks' types. */
  readonly networks = new Map<string, NetworkPerson>();

  constructor(world: World, id: number, account: Account) {
    this.world = world;
    this.id = id;
    this.name = account.name;
    this.email = account.email;
    this.password = account.password;
    this.avatar = account.avatar;
    this.city = account.city;
    this.locale = account.locale ?? "eng";
    this.joined = world.now();
    this.lastSeen = world.now();
    this.level = account.level ?? 1;
    this.combatSkills = new CombatSkills(this);
    this.receive({ kind: "zd", amount: account.zd ?? 100 });
    this.receive({ kind: "zg", amount: account.zg ?? 0 });
    this.energy = new Gauge(maxEnergy, energyEvery, world.now);
    this.health = new Gauge(maxHealth, healthEvery, world.now);
    this.athlete = new Athlete(this);
    this.quests = new PlayerQuests(this);
    for (const [type, count] of luggage) this.belongings.add(type, count);
  }

  get stock(): Stock {
    return this.belongings;
  }

  get isOnline(): boolean {
    return this.alwaysOnline || this.mailbox.isRead;
  }

  get isHealthy(): boolean {
    return this.injuries.all.length === 0 && this.health.level === this.health.max;
  }

  get prestige(): number {
    const lent = this.belongings.effect("prestige") + (this.angler.yacht?.prestige ?? 0);
    return this.fame + lent + this.homes.prestige;
  }

  /** By how many seconds what the player has eaten shortens the wait for a point of energy. */
  get fasterRecovery(): number {
    const bonuses = this.belongings.meals.map(({ type }) => type.effects.energy_rest_speed_bonus);
    return bonuses.reduce<number>((sum, bonus = 0) => sum + bonus, 0);
  }

  /** After a change of what the player wears or has eaten, of the player's skills or injuries. */
  adjust(): void {
    const faster = Math.min(energyEvery - second, this.fasterRecovery * second);
    const energy = maxEnergy + this.belongings.effect("energy_bonus");
    const health = maxHealth + this.belongings.effect("hp_bonus") + this.athlete.bonus("health");
    const weakened = Math.floor((energy * (100 - this.injuries.effect)) / 100);
    this.energy.adjust(weakened, energyEvery - faster);
    this.health.adjust(health, healthEvery);
  }

  get experienceToNextLevel(): number {
    return 100 * this.level;
  }

  /** Counts what the player has just done: `player.did({ worked: 1, energySpent: 50 })`. */
  did(deeds: Readonly<Partial<Deeds>>): void {
    this.quests.count(deeds);
  }

  gainExperience(points: number): void {
    this.experience += points;
    while (this.experience >= this.experienceToNextLevel) {
      this.experience -= this.experienceToNextLevel;
      this.#levelUp();
    }
  }

  #levelUp(): void {
    this.level += 1;
    this.combatSkills.points += 1;
    for (const gift of forLevel(this.level)) this.receive(gift);
    for (const gift of forFriendsLevel(this.level)) this.invitedBy?.receive(gift);
    this.invitedBy?.news.tell(
      "level_up",
      said("REFERRER_{{name}}_LEVELED_UP_TO_{{level}}", { name: this.name, level: this.level }),
    );
    this.awards = toChooseAt(this.level);
    this.notify({ type: "levelup_notify" });
    this.news.tell("level_up", said("YOU_LEVELED_UP_TO_{{level}}", { level: this.level }));
    this.quests.tellNews();
  }

  /** Refuses what the player is too tired for; a guest may have to say first who they are. */
  demandEnergy(points: number): void {
    // The client knows this word, and asks.
    if (this.settings.isLocked) throw new Refusal("quick_reg_lock");
    if (points > this.energy.level) throw new Refusal(said("Not enough energy"));
  }

  receive({ kind, amount }: Gift): void {
    if (kind === "energy") this.energy.change(amount);
    else if (isThing(kind)) this.belongings.add(givenThings[kind], amount);
    else this.world.bank.pay(this.purse, { currency: kind, amount });
  }

  /** Pays the game itself; other players, companies and cities have purses of their own. */
  pay(price: Price): void {
    this.purse.pay(this.world.bank, price);
  }

  /** Tells the player's client at once, or as soon as it listens. */
  notify(event: LiveEvent): void {
    this.mailbox.post(event);
  }
}
