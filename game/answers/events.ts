/*
 * Answers requests for two contests between sides: a fight of cities and a survey with two
 * options. Both are served alike: a silent request for the stage, a full view with ranking, prices
 * and prizes, and a kick that changes the contest and reports the effect. The contests keep the
 * rounds, points and prices themselves; the helpers at the end translate stages, times and money
 * for the client.
 */
import { translated } from "../words/said";
import type { City } from "../world/city";
import { fightPrizes } from "../world/events/big-fight";
import type { Contest } from "../world/events/contest";
import {
  type Option,
  questionOf,
  surveyPrizes,
  wearDownPrestige,
} from "../world/events/titans-survey";
import { demandLevel } from "../world/features";
import { itemTypes } from "../world/item-types";
import type { Price } from "../world/purse";
import { type Answers, inSeconds, whole } from "./answer";

/**
 * Limits the ranking shown in both events.
 */
const shownPlaces = 10;

/** The two events in which the whole city takes part. */
export const events: Answers = {
  "events.bb.silent": (_, { world }) => ({
    active: world.bigFight.stage !== "rest",
    bigFight: { BigFight: phasesOf(world.bigFight) },
  }),

  "events.bb"(_, player) {
    // The now function is taken out of the world and called on its own, so it must work without a
    // this.
    const { bigFight: fight, now } = player.world;
    const [first, second] = fight.sides;
    const city = (side: City) => ({
      id: side.id,
      emblem: `${side.id}.png`,
      damage: fight.pointsOf(side),
    });
    // The fight counts as ended from the wait stage on, but the winner stays 0 until the result. A
    // city_id of 0 means that the player has no side. The id is the round plus one, the number
    // that a kick must send back.
    return {
      currentLevel: player.level,
      ended: fight.stage === "wait" || fight.stage === "result",
      bigFight: {
        BigFight: {
          id: fight.round + 1,
          name: `${first.name} – ${second.name}`,
          type: "cities",
          ...timesOf(fight, now()),
        },
        City1: city(first),
        City2: city(second),
      },
      bigFightMember: { BigFightMember: { city_id: fight.sideOf(player)?.id ?? 0 } },
      winner: (fight.stage === "result" && fight.winner?.id) || 0,
      price: priceReply(fight.priceFor(player)),
      prizes: prizes.map((prize) => ({ BigFightPrize: { ...noPrize, ...prize } })),
      top: fight.ranking.slice(0, shownPlaces).map((entry) => ({
        User: { avatar: entry.player.avatar, username: entry.player.name },
        BigFightMember: { current_user: entry.player === player, full_damage: entry.points },
      })),
    };
  },

  "events.bb.kick"({ bbId }, player) {
    const { bigFight: fight } = player.world;
    demandLevel(player.level, "UserBigFight");
    // Catches kicks meant for another round: in round 4 the id is 5, and any other bbId passes
    // undefined as the side, which kick has to refuse.
    const isOpen = whole(bbId) === fight.round + 1;
    // The kick comes first, as the reply reads the next price and the player's total after it.
    const damage = fight.kick(player, isOpen ? fight.sideOf(player) : undefined);
    return {
      next_kick_cost: priceReply(fight.priceFor(player)),
      kick_report: {
        kick_damage: damage,
        full_damage: fight.entryOf(player)?.points ?? 0,
        time_to_end: inSeconds(fight.ends),
      },
    };
  },

  "events.ot.silent": (_, { world }) => ({
    active: world.titansSurvey.stage !== "rest",
    PrestigeWar: phasesOf(world.titansSurvey),
  }),

  "events.ot"(_, player) {
    const { titansSurvey: survey, now } = player.world;
    const { name, description } = questionOf(survey.round);
    const [left, right] = survey.sides;
    const team = (side: Option) => ({
      ...side,
      name: translated(side.name, player.locale),
      full_damage: survey.pointsOf(side),
    });
    // The times are spread before is_result on purpose: they bring an is_result of their own,
    // which is true in the result stage alone and must be overridden here.
    return {
      currentLevel: player.level,
      PrestigeWar: {
        name: translated(name, player.locale),
        description: translated(description, player.locale),
        ...timesOf(survey, now()),
        // The survey knows no counting: nobody votes any more, and the points are known.
        is_result: survey.stage === "wait" || survey.stage === "result",
        left_team: team(left),
        right_team: team(right),
        prestige_war_kick_cost: priceReply(survey.priceFor(player)),
        prize_currency: "zd",
        prize: surveyPrizes.voter,
        prize_of_best: surveyPrizes.best,
        top_dd: survey.ranking.slice(0, shownPlaces).map((entry) => ({
          avatar: entry.player.avatar,
          username: entry.player.name,
          current_user: entry.player === player,
          full_damage: entry.points,
        })),
      },
      User: { team_id: survey.sideOf(player)?.id ?? 0 },
    };
  },

  "events.ot.kick"({ teamId }, player) {
    const { titansSurvey: survey } = player.world;
    demandLevel(player.level, "UserTitanQuest");
    // An unknown team gives undefined, and kick decides what to do with it.
    const option = survey.sides.find(({ id }) => id === whole(teamId));
    const points = survey.kick(player, option);
    // Building this reply has an effect: wearDownPrestige lowers the strength of the player's
    // equipment and returns the loss. It runs after the kick, so a refused kick wears nothing
    // down.
    return {
      next_kick_cost: priceReply(survey.priceFor(player)),
      kick_report: {
        user_damage: points,
        total_user_damage: survey.entryOf(player)?.points ?? 0,
        prestige_equipment_lost_points: wearDownPrestige(player),
        time_to_end: inSeconds(survey.ends),
      },
      infos: { city_id: player.city.id },
    };
  },
};

/**
 * The part of a contest that doesn't depend on its kind of side, so that both events can share the
 * helpers below.
 */
type Course = Pick<Contest<never>, "stage" | "starts" | "ends">;

const phasesOf = ({ stage }: Course) => ({
  is_announce: stage === "announce",
  is_fight: stage === "fight",
  is_wait: stage === "wait",
  is_result: stage === "result",
});

/**
 * Unlike phasesOf, this counts the rest stage as announced. Seconds are rounded up, so 59,001 ms
 * are sent as 60 and the countdown doesn't reach 0 early. Moments in the past come out negative,
 * such as -1500 ms as -1.
 */
const timesOf = ({ stage, starts, ends }: Course, now: number) => ({
  is_announce: stage === "rest" || stage === "announce",
  is_result: stage === "result",
  time_to_start: Math.ceil((starts - now) / 1000),
  time_to_end: Math.ceil((ends - now) / 1000),
});

const priceReply = ({ currency, amount }: Price) => ({ currency, cost: amount });

/**
 * Defaults for the fields of a prize. They are spread first, so whatever a prize sets itself wins.
 */
const noPrize = {
  is_user: false,
  for_top_damager: false,
  type: "money",
  value: 0,
  params: "",
  prize_title: "",
  prize_image: "",
} as const;

const { city, researchPoints, fighter, best, drinks } = fightPrizes;
const { energyDrink } = itemTypes;

/**
 * Entries name just what differs from noPrize. The amounts come from fightPrizes, but the currency
 * words are written here, so a prize that changes its currency there needs a change here as well.
 */
const prizes = [
  { value: city.amount, params: "dadizuro" },
  { type: "evolution_points", value: researchPoints },
  { is_user: true, value: fighter.amount, params: "dadizuro" },
  {
    is_user: true,
    type: "item",
    value: drinks,
    prize_title: energyDrink.name,
    prize_image: energyDrink.image,
  },
  { is_user: true, for_top_damager: true, value: best.amount, params: "zgold" },
] as const;
