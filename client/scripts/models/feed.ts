/*
 * Sorts the events of the game into the tabs of the feed, and leads from an event to the screen
 * where the player can act on it. The tabs and the events are separate tables: the first gives
 * headings and their order, the second lists event types by screen. A lookup goes through the
 * screens in the order written and takes the first whose list holds exactly that type, so
 * "city_bill_added" leads to "maria/bills" while plain "city" leads to "maria". A type listed
 * twice would reach only the earlier screen. The newspaper types stand both under "news" and in
 * the check for posts; a new one may belong in both.
 */
import type { ScreenId } from "../screens";

/**
 * One tab of the feed with the narrower choices under it. The tab's own key, such as "war", stands
 * outside the group in the table that holds it, so a group alone can't tell which tab it is.
 */
interface Group {
  /** Titles are text keys. */
  readonly title: string;
  /**
   * Keys are the game server's words and values are text keys. Neither can be derived from the
   * other: "work" is headed "Job". Entries keep the order they are written in, as none of the keys
   * looks like a whole number; a key such as "1" would jump to the front.
   */
  readonly subgroups: Readonly<Record<string, string>>;
}

/** What the feed tells of, in the order of its tabs, by the words of the game server. */
export const feedGroups: Readonly<Record<string, Group>> = {
  politics: {
    title: "Politics",
    subgroups: { city: "City", parties: "Parties", parliament: "Parliament" },
  },
  economics: {
    title: "Economics",
    subgroups: {
      work: "Job",
      companies: "Companies",
      corporations: "Corporations",
      stocks: "Stocks",
      "trade-center": "Trade center",
      licenses: "Licenses",
    },
  },
  war: {
    title: "War",
    subgroups: { stadium: "Stadium", hospital: "Hospital", "military-base": "Military base" },
  },
  communication: {
    title: "Communication",
    subgroups: { friends: "Friends", referrals: "Referrals", news: "News" },
  },
  personal: {
    title: "Personal",
    subgroups: {
      quests: "Quests",
      progress: "Progress",
      havings: "Havings",
      suggestions: "Suggestions",
    },
  },
};

/** Where the player can follow up what has happened. */
const eventsOfScreens: Readonly<Partial<Record<ScreenId, readonly string[]>>> = {
  "trade-center": ["sold_goods", "city_corporation_stock_sold"],
  profile: [
    "item_breaking_military",
    "item_breaking_havings",
    "low_ammunition",
    "no_ammunition",
    "level_up",
    "level_up_bonus",
    "level_up_bonus_money",
    "level_up_bonus_items",
    "level_up_bonus_referral_money",
    "level_up_bonus_referral_items",
    "pve_result_money",
    "pve_result_items",
  ],
  "profile/attributes": [
    "profession_level_up",
    "doctor_licence_points_left",
    "coach_licence_points_left",
    "personal_sports_level",
  ],
  "hospital/licenses": ["doctor_licence_expired"],
  "stadium/licenses": ["coach_licence_expired"],
  "profile/awards": ["medal", "personal_medal_earned"],
  "military-base/gangs": ["pve_result"],
  "military-base/pvp": ["pvp_result"],
  suggestions: [
    "suggestion",
    "personal_suggestions_daily",
    "personal_suggestion_commented",
    "personal_suggestion_approved",
  ],
  hospital: ["personal_sports_trauma"],
  friends: [
    "personal_became_friends",
    "friend_add_friend",
    "friend_level_up",
    "friend_opened_company",
    "friend_became_shareholder",
    "friend_moved_to_city",
    "friend_became_parliamentary",
    "friend_run_for_mayor",
    "friend_became_mayor",
    "friend_joined_party",
    "friend_became_deputy",
    "friend_left_party",
    "friend_created_party",
    "friend_wrote_post",
    "friend_started_newspaper",
  ],
  job: ["personal_get_job_in_company"],
  parties: ["politics", "party_user_joined", "party_user_left", "party_user_donated"],
  "military-base/areas-takeover": ["area_takeover"],
  news: ["newspaper_subscription", "newspaper_global", "newspaper_city"],
  business: [
    "business",
    "production",
    "company_lot_sale",
    "company_lot_sale_all",
    "company_manager_add_lot",
    "company_manager_bought_lot",
    "company_hired_user",
    "company_fired_user",
    "company_user_brought_pp",
    "company_manager_changed_salary",
    "company_daily_stats",
    "company_not_enough_money_to_pay_salary",
    "company_not_enough_resources",
  ],
  "business/corporations": [
    "corporation_dividends_payed",
    "corporation_solution_voting_ended",
    "corporation_solution_voting_started",
  ],
  maria: ["city", "city_snap_election_started"],
  "maria/cups": ["city_got_cup", "city_lost_title"],
  "maria/titles": ["city_win_title", "city_became_city_of_day"],
  "maria/bills": ["city_bill_added", "city_bill_approved", "city_bill_rejected"],
  "maria/government": [
    "city_parliamentary_elections_started",
    "city_parliamentary_elections_ended",
    "city_mayor_elections_started",
    "city_mayor_elections_ended",
  ],
  "maria/districts": ["city_area_takeovers_started", "city_area_takeovers_ended"],
  quests: ["quest_available", "quest_completed"],
};

/** None for what leads nowhere. */
export const screenOfEvent = (type: string): ScreenId | undefined =>
  (Object.keys(eventsOfScreens) as ScreenId[]).find((id) => eventsOfScreens[id]?.includes(type));

/** News of a newspaper whose post can be read. */
export const tellsOfPost = (type: string): boolean =>
  ["newspaper_city", "newspaper_global", "newspaper_subscription"].includes(type);
