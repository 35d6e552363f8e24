import type { ScreenId } from "../screens";

/** The places of the city. `styles/places.css` has the colours and the view of each. */
export type Place =
  | "home"
  | "work"
  | "market"
  | "companies"
  | "laboratory"
  | "stadium"
  | "hospital"
  | "house"
  | "port"
  | "airport"
  | "city-hall"
  | "parties"
  | "press"
  | "military"
  | "tactical"
  | "shop"
  | "friends"
  | "profile";

type Group<Id extends string> = Id extends `${infer First}/${string}` ? First : Id;

/** Popups stay in the place where they open. */
type PopupGroup = "common" | "bonus" | "chat" | "tutor";

/** Where each group of screens lies, and the few screens that lie elsewhere than their group. */
const places: Readonly<
  Record<Exclude<Group<ScreenId>, PopupGroup>, Place> & Partial<Record<ScreenId, Place>>
> = {
  login: "home",
  auto_login: "home",
  app_locked: "home",
  app_need_reauth: "home",
  app_ban: "home",
  app_incorrect_version: "home",
  quick_reg_lock: "home",
  "tutor-blank-start": "home",
  quests: "home",
  guide: "home",

  job: "work",
  "trade-center": "market",
  business: "companies",
  corporative_companies: "companies",
  lab: "laboratory",
  blueprints: "laboratory",
  shop: "shop",

  stadium: "stadium",
  hospital: "hospital",
  house: "house",
  port: "port",
  airport: "airport",

  maria: "city-hall",
  "mayor-election": "city-hall",
  "parlament-election": "city-hall",
  parties: "parties",
  "media-center": "press",
  news: "press",
  suggestions: "press",
  feed: "press",

  "military-base": "military",
  "military-base/tactical-map": "tactical",
  events: "military",

  friends: "friends",
  messages: "friends",
  users: "friends",
  "users/profile": "profile",
  ratings: "friends",
  referrals: "friends",
  profile: "profile",
  inventory: "profile",
  settings: "profile",
};

const byId: Readonly<Record<string, Place | undefined>> = places;

/** None for what opens anywhere: it stays in the place where the player is. */
export const placeOf = (screen: string): Place | undefined =>
  byId[screen] ?? byId[screen.replace(/\/.*/, "")];
