import { account } from "./account";
import { airport } from "./airport";
import { blueprints } from "./blueprints";
import { bonuses } from "./bonuses";
import { cityBills } from "./city-bills";
import { cityHall } from "./city-hall";
import { companies } from "./companies";
import type { Options, ReplyTo, RequestDescription } from "./contract";
import { corporations } from "./corporations";
import { elections } from "./elections";
import { events } from "./events";
import { feed } from "./feed";
import { friends } from "./friends";
import { hospital } from "./hospital";
import { house } from "./house";
import { inventory } from "./inventory";
import { messages } from "./messages";
import { military } from "./military";
import { news } from "./news";
import { parties } from "./parties";
import { player } from "./player";
import { port } from "./port";
import { quests } from "./quests";
import { ratings } from "./ratings";
import { rebelWars } from "./rebel-wars";
import { shop } from "./shop";
import { signIn } from "./sign-in";
import { social } from "./social";
import { stadium } from "./stadium";
import { suggestions } from "./suggestions";
import { takeovers } from "./takeovers";
import { texts } from "./texts";
import { tradeCenter } from "./trade-center";
import { work } from "./work";

/**
 * Every request of the game server by its pointer, the dotted name that screens call it by. Of two that
 * look the same on their way, the local game takes the first.
 */
export const requests = {
  ...signIn,
  ...player,
  ...social,
  ...texts,
  ...account,
  ...bonuses,
  ...friends,
  ...military,
  ...hospital,
  ...stadium,
  ...takeovers,
  ...rebelWars,
  ...airport,
  ...port,
  ...suggestions,
  ...messages,
  ...feed,
  ...inventory,
  ...tradeCenter,
  ...work,
  ...news,
  ...companies,
  ...corporations,
  ...quests,
  ...events,
  ...cityHall,
  ...cityBills,
  ...elections,
  ...parties,
  ...house,
  ...shop,
  ...ratings,
  ...blueprints,
};

export type Pointer = keyof typeof requests;

/** The same for those who take any of them: one type fits all. */
export const descriptions: Readonly<Record<Pointer, RequestDescription>> = requests;

export type OptionsOf<P extends Pointer> = Options<(typeof requests)[P]>;

export type ReplyOf<P extends Pointer> = ReplyTo<(typeof requests)[P]>;
