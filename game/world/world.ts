/*
 * Builds one whole game world and keeps what its parts share, such as the clock, the calendar, the
 * bank, the cities and the players. Many parts get the world itself and reach the others through
 * it, so the order of building matters: field initializers run first, then the constructor fills
 * in the rest and puts recurring work on the calendar. Guests and other newcomers enter through
 * methods that all end in the same list of players. Lookups by id throw a refusal when they find
 * nothing.
 */
import { randomBytes } from "node:crypto";
import { said } from "../words/said";
import { Calendar, type Clock } from "./calendar";
import { type City, openCities } from "./city";
import { Bills } from "./city-hall/bills";
import { Motions } from "./city-hall/motions";
import { payByLaw } from "./city-hall/pay";
import { startPolitics } from "./city-hall/politicians";
import { foundPublicCompanies } from "./city-hall/public-companies";
import { Research } from "./city-hall/research";
import { Duels } from "./combat/duels";
import type { Company } from "./company";
import { openForWork } from "./company/working-hours";
import type { Corporation } from "./corporation";
import { proposeDividends } from "./corporation/initiatives";
import { Elections } from "./elections/elections";
import { bigFightIn } from "./events/big-fight";
import type { Contest } from "./events/contest";
import { type Option, titansSurveyIn } from "./events/titans-survey";
import { foundCompanies } from "./first-companies";
import { foundCorporations } from "./first-corporations";
import { drawLogotypes } from "./first-logotypes";
import { Friendships } from "./friendships";
import { GiftCodes } from "./gift-codes";
import { forNewcomers } from "./gifts";
import { Inventions } from "./inventions";
import { Letters } from "./letters";
import { Logotypes } from "./logotypes";
import { CityOrders } from "./market/city-orders";
import { CurrencyMarket } from "./market/currency-market";
import { ItemMarket } from "./market/item-market";
import { openStalls } from "./market/merchants";
import { openExchangeOffices } from "./market/money-changers";
import { RebelShop } from "./market/rebel-shop";
import { openStockExchange } from "./market/share-dealers";
import { ShareMarket } from "./market/share-market";
import { foundFirstParties } from "./parties/first-parties";
import { Parties } from "./parties/parties";
import { talkPolitics } from "./parties/town-talk";
import { Payments } from "./payments";
import { type Account, Player } from "./player";
import { letPressLive } from "./press/living-press";
import { Press } from "./press/press";
import { Purse } from "./purse";
import { Refusal } from "./refusal";
import { armyWares, cityWares, forGold, forTokens, Shop } from "./shop";
import { Suggestions } from "./suggestions/suggestions";
import { letTownSuggest } from "./suggestions/town-opinion";
import { seatDeputies, settleTownspeople } from "./townspeople";
import { townTrainers } from "./trainers";
import { Uploads } from "./uploads";
import { letVisitorsCome } from "./visitors";
import { RebelWars } from "./war/rebel-wars";
import { Takeovers } from "./war/takeovers";

const minute = 60_000;
const hour = 60 * minute;

/** The players and what they share. */
export class World {
  readonly now: Clock;
  readonly calendar: Calendar;
  readonly shop: Shop;
  readonly armyShop: Shop;
  /** The game's own money: what it gives away comes from here, what it takes for itself goes here. */
  readonly bank = new Purse({ mayOwe: true });
  readonly cities = openCities();
  /**
   * In order of joining. Townspeople must stay out of it: the takeovers look a mayor up here to
   * decide whether a war is put to the vote or declared at once.
   */
  readonly players: Player[] = [];
  readonly townspeople: readonly Player[];
  readonly companies: Company[];
  readonly corporations: Corporation[];
  /**
   * Parts made in place with this world get it while its clock, calendar and shops are still
   * undefined, since initializers run before the body of the constructor. Their own constructors
   * may keep the world, but can't ask it for the time or plan anything yet.
   */
  readonly bills = new Bills(this);
  /** Whether cities shall go to war for districts. */
  readonly warBills = new Motions(this);
  readonly cityOrders: CityOrders;
  readonly research: Research;
  readonly takeovers: Takeovers;
  readonly rebelShop = new RebelShop();
  readonly rebelWars = new RebelWars(this);
  readonly giftCodes = new GiftCodes();
  readonly itemMarket = new ItemMarket(this);
  readonly currencyMarket = new CurrencyMarket(this);
  readonly shareMarket = new ShareMarket(this);
  /** Clients lead newcomers through the game. */
  teachesNewcomers = true;
  /** From 0 up to 1. */
  luck = Math.random;
  /** Lets luck choose; nothing where there is no choice. */
  readonly oneOf = <Choice>(choices: readonly Choice[]): Choice | undefined =>
    choices[Math.floor(this.luck() * choices.length)];
  readonly trainers = townTrainers();
  readonly friendships = new Friendships(this);
  readonly letters = new Letters(this);
  readonly uploads = new Uploads();
  readonly inventions = new Inventions();
  readonly logotypes = new Logotypes(this);
  readonly payments = new Payments();
  readonly duels = new Duels(this);
  readonly bigFight: Contest<City>;
  readonly titansSurvey: Contest<Option>;
  readonly press = new Press(this);
  readonly suggestions = new Suggestions(this);
  readonly parties = new Parties();
  readonly elections: Elections;
  /** Guests by the id of the phone that they play on. */
  readonly #guests = new Map<string, Player>();

  /**
   * Each step sees only what has been assigned above it, so moving one up can hand it a world that
   * lacks what it reads.
   */
  constructor(now: Clock) {
    this.now = now;
    // The calendar and both shops run on this one clock, so they agree about the time.
    this.calendar = new Calendar(now);
    this.shop = new Shop(now, cityWares, forGold);
    this.armyShop = new Shop(now, armyWares, forTokens);
    // Until this returns, the list of townspeople is undefined, and looking anybody up by id or by
    // a townsperson's name would fail.
    this.townspeople = settleTownspeople(this);
    seatDeputies(this);
    payByLaw(this);
    startPolitics(this);
    foundFirstParties(this);
    this.elections = new Elections(this);
    talkPolitics(this);
    drawLogotypes(this);
    this.companies = foundCompanies(this);
    this.corporations = foundCorporations(this);
    foundPublicCompanies(this);
    this.cityOrders = new CityOrders(this);
    this.research = new Research(this);
    // Its constructor declares a first war at once if portAvera holds a district. That pays the
    // bank and asks for the time, and a job on the calendar follows, so all of these must exist by
    // now. With no war over yet, the truce ends at 0 + 600,000 ms: a clock that shows less makes
    // the declaration, and with it the whole constructor, end in a refusal.
    this.takeovers = new Takeovers(this);
    openStalls(this);
    openExchangeOffices(this);
    openStockExchange(this);
    this.calendar.every(hour / 2, () => this.logotypes.sellOne());
    proposeDividends(this);
    // The list is read anew at each run, so companies added to it later sell too.
    this.calendar.every(hour, () => {
      for (const company of this.companies) company.sellToCity();
    });
    this.calendar.every(minute, () => {
      for (const { bots } of this.companies) bots.work();
      this.itemMarket.tidyUp();
    });
    openForWork(this);
    letVisitorsCome(this);
    letPressLive(this);
    letTownSuggest(this);
    this.bigFight = bigFightIn(this);
    this.titansSurvey = titansSurveyIn(this);
  }

  /**
   * The id is the place in the list, counted from 1: after two players the next one gets 3. Ids
   * stay unique only as long as nobody is taken out of the list.
   */
  join(account: Account): Player {
    const player = new Player(this, this.players.length + 1, account);
    this.players.push(player);
    return player;
  }

  /** Lets somebody new in, with presents. */
  welcome(account: Account): Player {
    const player = this.join(account);
    player.welcomeGifts = forNewcomers;
    // The flag is read at this moment, so switching it changes nothing for those who are already
    // in.
    if (this.teachesNewcomers) player.tutorial = "wanted";
    return player;
  }

  /** A player or one of the townspeople. */
  player(id: number): Player {
    // Players are searched first, so a player would hide one of the townspeople who had the same
    // id.
    const player = [...this.players, ...this.townspeople].find((one) => one.id === id);
    if (!player) throw new Refusal(said("USERS_NOT_SUCH_USER"));
    return player;
  }

  townsperson(name: string): Player {
    // The name must match exactly, capitals included; a miss is a plain error here, not a refusal
    // as in the lookups by id.
    const person = this.townspeople.find((one) => one.name === name);
    if (!person) throw new Error(`No ${name} lives here`);
    return person;
  }

  company(id: number): Company {
    const company = this.companies.find((one) => one.id === id);
    if (!company) throw new Refusal(said("COMPANY_ID_ERROR"));
    return company;
  }

  corporation(id: number): Corporation {
    const corporation = this.corporations.find((one) => one.id === id);
    if (!corporation) throw new Refusal("This corporation is closed");
    return corporation;
  }

  /** By name or e-mail address. */
  playerNamed(name: string): Player | undefined {
    // Spaces around the name and capitals don't matter: " ANNA " finds Anna. Townspeople are not
    // searched, and a player without an e-mail address is compared by name alone.
    const wanted = name.trim().toLowerCase();
    return this.players.find((player) =>
      [player.name, player.email].some((own) => own?.toLowerCase() === wanted),
    );
  }

  /** A phone gets the same guest until that one has a password of their own, which is nobody else's business. */
  guestOn(deviceId: string, locale?: string): Player {
    const known = this.#guests.get(deviceId);
    // The mark on the password is what ties a guest to the phone. Once it is gone, or if the phone
    // is unknown, a new guest takes the place in the map, while the earlier player stays in the
    // list of players. The locale counts only for a new guest.
    const guest = known?.settings.madeUp.has("password") ? known : this.#newGuest(locale);
    this.#guests.set(deviceId, guest);
    return guest;
  }

  #newGuest(locale?: string): Player {
    // The same number becomes the id, as nobody joins in between. It also picks an avatar from 1
    // to 6: number 5 gives 6, number 6 gives 1. The nine random bytes below make a password of 12
    // characters.
    const number = this.players.length + 1;
    const guest = this.welcome({
      name: `Newcomer${number}`,
      password: randomBytes(9).toString("base64url"),
      avatar: String((number % 6) + 1),
      city: this.cities.lindholm,
      locale,
    });
    // Without the mark on the password, the phone would get another guest at each call.
    guest.settings.madeUp.add("name").add("password");
    return guest;
  }
}
