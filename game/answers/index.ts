/*
 * Gathers the handlers of all topics into two tables keyed by request pointer and sends each
 * request to its handler. Requests that need no player are tried first and receive the whole
 * visitor; the others receive only the visitor's player. Replies to players have their flash
 * messages translated on the way out, so those handlers can return messages without knowing the
 * language. A pointer in neither table is logged and refused.
 */
import type { Reply } from "../../client/scripts/requests/contract";
import type { ReceivedRequest } from "../http/match";
import { said, translated } from "../words/said";
import { Refusal } from "../world/refusal";
import { account } from "./account";
import type { Answers, OpenAnswers, Visitor } from "./answer";
import { bonuses } from "./bonuses";
import { cityBills } from "./city-bills";
import { cityHall } from "./city-hall";
import { cityHonours } from "./city-honours";
import { cityOrders } from "./city-orders";
import { cityStorage } from "./city-storage";
import { companies } from "./companies";
import { companyBots } from "./company-bots";
import { companyMarket } from "./company-market";
import { companyReports } from "./company-reports";
import { companyStorage } from "./company-storage";
import { corporationStorage } from "./corporation-storage";
import { corporations } from "./corporations";
import { districts } from "./districts";
import { duels } from "./duels";
import { elections } from "./elections";
import { events } from "./events";
import { exchange } from "./exchange";
import { feed } from "./feed";
import { founding } from "./founding";
import { friends } from "./friends";
import { hospital } from "./hospital";
import { inventory } from "./inventory";
import { itemMarket } from "./item-market";
import { laboratory } from "./laboratory";
import { letters } from "./letters";
import { licences } from "./licences";
import { menu } from "./menu";
import { military } from "./military";
import { parties } from "./parties";
import { partyMembers } from "./party-members";
import { places } from "./places";
import { player } from "./player";
import { posts } from "./posts";
import { press } from "./press";
import { production } from "./production";
import { profile } from "./profile";
import { proposals } from "./proposals";
import { publicProfile } from "./public-profile";
import { quests } from "./quests";
import { ratings } from "./ratings";
import { rebelShop } from "./rebel-shop";
import { rebelWars } from "./rebel-wars";
import { referrals } from "./referrals";
import { registration } from "./registration";
import { research } from "./research";
import { shop } from "./shop";
import { signIn } from "./sign-in";
import { linking, social } from "./social";
import { stadium } from "./stadium";
import { staff } from "./staff";
import { suggestions } from "./suggestions";
import { tactics } from "./tactics";
import { takeovers } from "./takeovers";
import { texts } from "./texts";
import { work } from "./work";

/**
 * These are looked up before the players' table, so a pointer present in both would be answered
 * from here.
 */
const forEveryone: OpenAnswers = { ...signIn, ...registration, ...social, ...texts };

/**
 * In a spread, a later entry silently replaces an earlier one with the same pointer, so pointers
 * must stay unique across the topics. Linking comes from the same module as the open social
 * answers but belongs here, because it is answered for a player.
 */
const forPlayers: Answers = {
  ...account,
  ...bonuses,
  ...cityBills,
  ...cityHall,
  ...cityHonours,
  ...cityOrders,
  ...cityStorage,
  ...companies,
  ...companyBots,
  ...companyMarket,
  ...companyReports,
  ...companyStorage,
  ...corporations,
  ...corporationStorage,
  ...districts,
  ...duels,
  ...events,
  ...elections,
  ...exchange,
  ...feed,
  ...founding,
  ...friends,
  ...hospital,
  ...inventory,
  ...itemMarket,
  ...laboratory,
  ...letters,
  ...licences,
  ...linking,
  ...menu,
  ...military,
  ...parties,
  ...partyMembers,
  ...places,
  ...player,
  ...posts,
  ...press,
  ...production,
  ...profile,
  ...proposals,
  ...publicProfile,
  ...quests,
  ...ratings,
  ...rebelShop,
  ...rebelWars,
  ...referrals,
  ...research,
  ...shop,
  ...stadium,
  ...staff,
  ...tactics,
  ...takeovers,
  ...suggestions,
  ...work,
};

/** The reply to a request, in the player's language; throws a `Refusal` where the game says no. */
export async function answer(
  { pointer, options }: ReceivedRequest,
  visitor: Visitor,
): Promise<Reply> {
  const openAnswer = forEveryone[pointer];
  // Returned as it comes: the translation of flash messages below does not apply to open answers,
  // which have to deliver their texts ready to show.
  if (openAnswer) return openAnswer(options, visitor);
  const playersAnswer = forPlayers[pointer];
  if (playersAnswer) {
    const { player } = visitor;
    // Awaiting lets handlers be plain or asynchronous. The flash messages are split off because
    // they still have to be translated.
    const { setFlash, ...reply } = await playersAnswer(options, player);
    if (!setFlash) return reply;
    // Each flash message is rebuilt from its msg alone, so any other field a handler put on it
    // does not reach the reply.
    return {
      ...reply,
      setFlash: setFlash.map(({ msg }) => ({ msg: translated(msg, player.locale) })),
    };
  }
  // The log names the pointer, which the general refusal shown to the player does not.
  console.info(`The local game has no answer to ${pointer} yet`);
  throw new Refusal(said("Comming Soon"));
}
