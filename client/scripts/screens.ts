/*
 * Maps screen ids to the modules that draw them, and derives from that one table the types by
 * which screens can be named and given their options. An entry takes one of two forms: a module
 * brought in by a static import, or a function that starts a dynamic import and returns a promise
 * of the module. ScreenId is read from the keys, ModuleOf evens out the two forms, and
 * OptionsOfScreen looks into the class that the module exports by default. A key that is added,
 * renamed or removed therefore changes the types with it, and there is no second list to keep in
 * step.
 */
import { withLongTexts } from "./texts";
import * as appBan from "./views/app_ban";
import * as appIncorrectVersion from "./views/app_incorrect_version";
import * as appLocked from "./views/app_locked";
import * as appNeedReauth from "./views/app_need_reauth";
import * as autoLogin from "./views/auto_login";
import type { QMItemView } from "./views/base/item-view";
import * as connectionErrorPopup from "./views/common/connection-error-popup";
import * as infoPopup from "./views/common/info-popup";
import * as login from "./views/login";
import * as quests from "./views/quests";

/**
 * Every screen by its id. A screen's module loads while the player reads what leads there, or else when the
 * screen first opens; those that receive the player or tell of trouble are at hand from the start, since they
 * must open without a connection.
 */
export const screens = {
  login,
  auto_login: autoLogin,
  app_locked: appLocked,
  app_need_reauth: appNeedReauth,
  app_ban: appBan,
  app_incorrect_version: appIncorrectVersion,
  // The arrow function is what delays the load: import() starts as soon as it is evaluated, so
  // without the arrow the module would be requested while this table is being built. Whoever reads
  // an entry must tell the two forms apart, calling and awaiting a function but using a module
  // directly. The policy and rules entries hand their import promise on to withLongTexts, so for
  // those two ModuleOf works from the type which that function returns.
  quick_reg_lock: () => import("./views/quick_reg_lock"),
  "login/password-recovery": () => import("./views/login/password-recovery"),
  "login/policy": () => withLongTexts(import("./views/login/policy")),
  "login/rules": () => withLongTexts(import("./views/login/rules")),
  "login/sign-up": () => import("./views/login/sign-up"),
  "login/login-with-social": () => import("./views/login/login-with-social"),
  "login/sign-up-social": () => import("./views/login/sign-up-social"),

  "common/info-popup": infoPopup,
  "common/info2-popup": infoPopup,
  "common/connection-error-popup": connectionErrorPopup,
  "common/success-popup": () => import("./views/common/success-popup"),
  "common/confirmation-popup": () => import("./views/common/confirmation-popup"),
  "common/buy-popup": () => import("./views/common/buy-popup"),
  "common/select-dialog": () => import("./views/common/select-dialog"),
  "common/select-dialog-cb": () => import("./views/common/select-dialog-cb"),
  "common/simple-select-dialog": () => import("./views/common/simple-select-dialog"),
  "common/level-up-first-popup": () => import("./views/common/level-up-first-popup"),
  "common/level-up-addition-bonuses": () => import("./views/common/level-up-addition-bonuses"),
  "common/registration-bonus": () => import("./views/common/registration-bonus"),
  "common/energy-popup": () => import("./views/common/energy-popup"),
  "common/injury-popup": () => import("./views/common/injury-popup"),
  "common/double-back-popup": () => import("./views/common/double-back-popup"),
  "bonus/opened-info": () => import("./views/bonus/opened-info"),
  "bonus/bonus-info": () => import("./views/bonus/bonus-info"),
  /** Opened by the chat itself. */
  chat: () => import("./views/chat"),

  /** Lies over the screens. */
  tutor: () => import("./tutorial/overlay"),
  "tutor-blank-start": () => import("./views/tutor-blank-start"),
  quests,
  "quests/quest": () => import("./views/quests/quest"),
  // The slash in an id has no meaning to the table, which is one flat object. The form of a parent
  // entry says nothing about its children: quests is a static import, while "quests/quest" is a
  // loader of its own.
  guide: () => import("./views/guide"),

  // The path names no file ending, so module resolution decides whether it means a file called
  // profile or the index file of a folder with that name. Either layout can replace the other
  // without a change here, as long as the default export stays.
  profile: () => import("./views/profile"),
  "profile/awards": () => import("./views/profile/awards"),
  "profile/attributes": () => import("./views/profile/attributes"),
  "profile/combat": () => import("./views/profile/combat"),
  "profile/fortune": () => import("./views/profile/fortune"),
  "profile/user_awards": () => import("./views/profile/user_awards"),
  "inventory/popup": () => import("./views/inventory/popup"),
  "inventory/select": () => import("./views/inventory/select"),
  "inventory/choose-type": () => import("./views/inventory/choose-type"),
  "inventory/choose-city": () => import("./views/inventory/choose-city"),
  "inventory/use-blueprint": () => import("./views/inventory/use-blueprint"),
  "inventory/energy-popup": () => import("./views/inventory/energy-popup"),
  // The paths are written out as literals on purpose of typing and bundling: TypeScript can check
  // that the module exists and knows its exports, and a bundler can give it a chunk of its own. A
  // path put together from the id at run time would yield the type any, and OptionsOfScreen could
  // no longer find a screen's options.
  settings: () => import("./views/settings"),
  "settings/email": () => import("./views/settings/email"),
  "settings/nickname": () => import("./views/settings/nickname"),
  "settings/password": () => import("./views/settings/password"),
  "settings/avatar": () => import("./views/settings/avatar"),
  "settings/notifications": () => import("./views/settings/notifications"),

  // To trace one id through the types: the entry for "job" has the type () => Promise<module>,
  // ModuleOf infers the promise as the return type, Awaited unwraps it, and what remains is the
  // module with its default export. "job/job-done" and "job/job-done-2" are two keys with two
  // modules, so their options are worked out separately and may differ.
  job: () => import("./views/job"),
  "job/job-center": () => import("./views/job/job-center"),
  "job/vacancies": () => import("./views/job/vacancies"),
  "job/office": () => import("./views/job/office"),
  "job/license-settings": () => import("./views/job/license-settings"),
  "job/job-done": () => import("./views/job/job-done"),
  "job/job-done-2": () => import("./views/job/job-done-2"),

  // The last part of an id is not unique. "hospital/licenses" and "stadium/licenses" load
  // different modules, so a lookup needs the full id.
  hospital: () => import("./views/hospital"),
  "hospital/licenses": () => import("./views/hospital/licenses"),
  // Keys must be unique across the whole table, not just within their group. TypeScript reports a
  // repeated key in an object literal, whereas plain JavaScript would let the later entry silently
  // replace the earlier one.
  stadium: () => import("./views/stadium"),
  "stadium/licenses": () => import("./views/stadium/licenses"),
  "stadium/trainers-coefficients": () => import("./views/stadium/trainers-coefficients"),
  "stadium/choose-trainer": () => import("./views/stadium/choose-trainer"),
  "stadium/training-popup": () => import("./views/stadium/training-popup"),
  "stadium/injury-short-popup": () => import("./views/stadium/injury-short-popup"),
  // Id and path mostly look alike, but nothing derives one from the other. A module can move by
  // changing the right-hand side alone, while the id stays as its callers know it; "tutor", for
  // example, loads its module from the tutorial folder.
  house: () => import("./views/house"),
  // A parent need not be loaded before its children. The loader for "port/fishing-popup" imports
  // its module by itself, whether or not the one for "port" has ever run.
  port: () => import("./views/port"),
  "port/fishing-popup": () => import("./views/port/fishing-popup"),
  "port/rename-yacht": () => import("./views/port/rename-yacht"),
  // "airport/popup" and "inventory/popup" end alike but are separate screens, so a shortened id
  // such as "popup" is not a ScreenId and does not compile where one is required.
  airport: () => import("./views/airport"),
  "airport/popup": () => import("./views/airport/popup"),

  // A prefix is not an id by itself. The blueprints group has no bare "blueprints" key, so that
  // string is not part of ScreenId, although "blueprints/create" is. Depth is free as well:
  // "blueprints/create" and "blueprints/logotypes/create" are two keys that lead to two modules.
  lab: () => import("./views/lab"),
  "blueprints/blueprint-popup": () => import("./views/blueprints/blueprint-popup"),
  "blueprints/create": () => import("./views/blueprints/create"),
  "blueprints/create-finish": () => import("./views/blueprints/create-finish"),
  "blueprints/select-logo": () => import("./views/blueprints/select-logo"),
  "blueprints/logotypes/user-list": () => import("./views/blueprints/logotypes/user-list"),
  "blueprints/logotypes/moderation-list": () =>
    import("./views/blueprints/logotypes/moderation-list"),
  "blueprints/logotypes/create": () => import("./views/blueprints/logotypes/create"),

  // Ids about corporations are spread over two prefixes: "business/corporations" and its relatives
  // stand here, while "corporative_companies/" has its own employees, storage, add-funds and
  // withdraw next to the business ones of the same name. A change to one of such a pair does not
  // reach the other through this table. The initiatives likewise have an id for each kind, such as
  // "business/initiative-rename", beside the general "business/initiative".
  business: () => import("./views/business"),
  "business/common": () => import("./views/business/common"),
  "business/employees": () => import("./views/business/employees"),
  "business/storage": () => import("./views/business/storage"),
  "business/select-company-type": () => import("./views/business/select-company-type"),
  "business/create-company": () => import("./views/business/create-company"),
  "business/add-funds": () => import("./views/business/add-funds"),
  "business/withdraw": () => import("./views/business/withdraw"),
  "business/change-production": () => import("./views/business/change-production"),
  "business/rename-company": () => import("./views/business/rename-company"),
  "business/settings": () => import("./views/business/settings"),
  "business/transfer-company": () => import("./views/business/transfer-company"),
  "business/company-reports/archive": () => import("./views/business/company-reports/archive"),
  "business/company-reports/report": () => import("./views/business/company-reports/report"),
  "business/employees-list": () => import("./views/business/employees-list"),
  "business/hiring-migrants": () => import("./views/business/hiring-migrants"),
  "business/recruitment": () => import("./views/business/recruitment"),
  "business/change-manager": () => import("./views/business/change-manager"),
  "business/move-item-to-company-popup": () =>
    import("./views/business/move-item-to-company-popup"),
  "business/move-item-to-user-popup": () => import("./views/business/move-item-to-user-popup"),
  "business/move-item-from-city-storage-popup": () =>
    import("./views/business/move-item-from-city-storage-popup"),
  "business/move-item-to-city-storage-popup": () =>
    import("./views/business/move-item-to-city-storage-popup"),
  "business/company-overview": () => import("./views/business/company-overview"),

  "corporative_companies/common": () => import("./views/corporative_companies/common"),
  "corporative_companies/employees": () => import("./views/corporative_companies/employees"),
  "corporative_companies/change-manager": () =>
    import("./views/corporative_companies/change-manager"),
  "corporative_companies/storage": () => import("./views/corporative_companies/storage"),
  "corporative_companies/move-item-to-company-popup": () =>
    import("./views/corporative_companies/move-item-to-company-popup"),
  "corporative_companies/move-item-to-corporation-popup": () =>
    import("./views/corporative_companies/move-item-to-corporation-popup"),
  "corporative_companies/add-funds": () => import("./views/corporative_companies/add-funds"),
  "corporative_companies/withdraw": () => import("./views/corporative_companies/withdraw"),

  "business/corporations": () => import("./views/business/corporations"),
  "business/create-corporation": () => import("./views/business/create-corporation"),
  "business/capital": () => import("./views/business/capital"),
  "business/corp-invest": () => import("./views/business/corp-invest"),
  "business/corporation-dividends": () => import("./views/business/corporation-dividends"),
  "business/corporation-overview": () => import("./views/business/corporation-overview"),
  "business/corp-storage": () => import("./views/business/corp-storage"),
  "business/corporation-use-item": () => import("./views/business/corporation-use-item"),
  "business/corp-choose-type": () => import("./views/business/corp-choose-type"),
  "business/shareholders": () => import("./views/business/shareholders"),
  "business/management": () => import("./views/business/management"),
  "business/initiative": () => import("./views/business/initiative"),
  "business/initiative-dividends": () => import("./views/business/initiative-dividends"),
  "business/initiative-emission": () => import("./views/business/initiative-emission"),
  "business/initiative-rename": () => import("./views/business/initiative-rename"),
  "business/initiative-manager": () => import("./views/business/initiative-manager"),
  "business/initiative-liquidation": () => import("./views/business/initiative-liquidation"),
  "business/initiative-stocks-buyout": () => import("./views/business/initiative-stocks-buyout"),

  "trade-center": () => import("./views/trade-center"),
  "trade-center/items-buy-grouped": () => import("./views/trade-center/items-buy-grouped"),
  "trade-center/lots": () => import("./views/trade-center/lots"),
  "trade-center/sell": () => import("./views/trade-center/sell"),
  "trade-center/lot-categories": () => import("./views/trade-center/lot-categories"),
  "trade-center/items-sell-grouped": () => import("./views/trade-center/items-sell-grouped"),
  "trade-center/purchase-item": () => import("./views/trade-center/purchase-item"),
  "trade-center/sell-item": () => import("./views/trade-center/sell-item"),
  "trade-center/lot-settings": () => import("./views/trade-center/lot-settings"),

  "trade-center/trade-center-business": () => import("./views/trade-center/trade-center-business"),
  "trade-center/items-buy-grouped-business": () =>
    import("./views/trade-center/items-buy-grouped-business"),
  "trade-center/lots-company": () => import("./views/trade-center/lots-company"),
  "trade-center/purchase-item-company": () => import("./views/trade-center/purchase-item-company"),
  "trade-center/trade-center-business-sell": () =>
    import("./views/trade-center/trade-center-business-sell"),
  "trade-center/trade-center-corporation": () =>
    import("./views/trade-center/trade-center-corporation"),
  "trade-center/sell-item-company": () => import("./views/trade-center/sell-item-company"),
  "trade-center/sell-item-corporation": () => import("./views/trade-center/sell-item-corporation"),

  "trade-center/trade-center-maria": () => import("./views/trade-center/trade-center-maria"),
  "trade-center/items-buy-grouped-maria": () =>
    import("./views/trade-center/items-buy-grouped-maria"),
  "trade-center/purchase-item-maria": () => import("./views/trade-center/purchase-item-maria"),
  "trade-center/rebel/category": () => import("./views/trade-center/rebel/category"),
  "trade-center/items-buy-rebel": () => import("./views/trade-center/items-buy-rebel"),
  "trade-center/lots-cityHall": () => import("./views/trade-center/lots-cityHall"),
  "trade-center/sell-item-maria": () => import("./views/trade-center/sell-item-maria"),
  "trade-center/lots-cityHall-company": () => import("./views/trade-center/lots-cityHall-company"),
  "trade-center/sell-item-maria-company": () =>
    import("./views/trade-center/sell-item-maria-company"),

  "trade-center/currencies": () => import("./views/trade-center/currencies"),
  "trade-center/currencies-by-type": () => import("./views/trade-center/currencies-by-type"),
  "trade-center/purchase-currency": () => import("./views/trade-center/purchase-currency"),
  "trade-center/currencies-sell-grouped": () =>
    import("./views/trade-center/currencies-sell-grouped"),
  "trade-center/sell-currency": () => import("./views/trade-center/sell-currency"),
  "trade-center/currency-lot-settings": () => import("./views/trade-center/currency-lot-settings"),
  "trade-center/shares": () => import("./views/trade-center/shares"),
  "trade-center/shares-corporation": () => import("./views/trade-center/shares-corporation"),
  "trade-center/purchase-share": () => import("./views/trade-center/purchase-share"),
  "trade-center/stocks-sell-grouped": () => import("./views/trade-center/stocks-sell-grouped"),
  "trade-center/sell-stock": () => import("./views/trade-center/sell-stock"),
  "trade-center/stock-lot-settings": () => import("./views/trade-center/stock-lot-settings"),

  // A loader resolves to the module's namespace object and not to the view class, so its caller
  // still has to take the default export. The static entries hold the same kind of object, which
  // is why both forms can be treated alike once a loader has been awaited.
  shop: () => import("./views/shop"),
  "shop/purchase-popup": () => import("./views/shop/purchase-popup"),
  "shop/redeem-code": () => import("./views/shop/redeem-code"),
  "shop/redeem-code-popup": () => import("./views/shop/redeem-code-popup"),
  "shop/zgold": () => import("./views/shop/zgold"),
  "shop/fail-popup": () => import("./views/shop/fail-popup"),

  // Calling a loader again is cheap after a success: import() gives a new promise each time, but
  // the module behind it is evaluated once and shared. State kept at the top level of a view
  // module therefore outlives a single opening of the screen.
  referrals: () => import("./views/referrals"),
  "referrals/referrals-list": () => import("./views/referrals/referrals-list"),
  // The promise of a loader rejects when its module cannot be fetched or throws while it is
  // evaluated. Nothing in the table catches that, so the code that calls the loader has to deal
  // with it.
  feed: () => import("./views/feed"),
  // Three searches live side by side as "friends/search", "messages/search" and "users/search",
  // each with its own module.
  friends: () => import("./views/friends"),
  "friends/requests": () => import("./views/friends/requests"),
  "friends/search": () => import("./views/friends/search"),
  // The users and ratings groups that follow have no bare parent key, unlike messages, so code
  // that cuts an id at its slash cannot count on the first part being a screen. Ids are
  // case-sensitive too: "ratings/filter_productionType" matches in exactly that spelling.
  messages: () => import("./views/messages"),
  "messages/conversations": () => import("./views/messages/conversations"),
  "messages/search": () => import("./views/messages/search"),
  "users/profile": () => import("./views/users/profile"),
  "users/search": () => import("./views/users/search"),
  "ratings/players": () => import("./views/ratings/players"),
  "ratings/companies": () => import("./views/ratings/companies"),
  "ratings/corporations": () => import("./views/ratings/corporations"),
  "ratings/cities": () => import("./views/ratings/cities"),
  "ratings/pvp": () => import("./views/ratings/pvp"),
  "ratings/filter_time": () => import("./views/ratings/filter_time"),
  "ratings/filter_users": () => import("./views/ratings/filter_users"),
  "ratings/filter_city": () => import("./views/ratings/filter_city"),
  "ratings/filter_productionType": () => import("./views/ratings/filter_productionType"),

  // "news/open-newspaper" and "news/new-newspaper" load the same module, so both ids have the same
  // class and the same options type, and an edit to that view shows under both.
  // "common/info-popup" and "common/info2-popup" share a module in the same way.
  news: () => import("./views/news"),
  "news/latest": () => import("./views/news/latest"),
  "news/all-news": () => import("./views/news/all-news"),
  "news/my-newspaper": () => import("./views/news/my-newspaper"),
  "news/search-article": () => import("./views/news/search-article"),
  "news/article": () => import("./views/news/article"),
  "news/edit-comment": () => import("./views/news/edit-comment"),
  "news/donate-popup": () => import("./views/news/donate-popup"),
  "news/create-article": () => import("./views/news/create-article"),
  "news/edit-article": () => import("./views/news/edit-article"),
  "news/newspaper": () => import("./views/news/newspaper"),
  "news/open-newspaper": () => import("./views/news/open-newspaper"),
  "news/new-newspaper": () => import("./views/news/open-newspaper"),
  "news/manage-newspaper": () => import("./views/news/manage-newspaper"),

  // "suggestions/edit-comment" has namesakes under news and maria. They are three modules, so a
  // change to how comments are edited may have to be made in each.
  suggestions: () => import("./views/suggestions"),
  "suggestions/my-suggestions": () => import("./views/suggestions/my-suggestions"),
  "suggestions/popular-suggestions": () => import("./views/suggestions/popular-suggestions"),
  "suggestions/create-suggestion": () => import("./views/suggestions/create-suggestion"),
  "suggestions/suggestion": () => import("./views/suggestions/suggestion"),
  "suggestions/edit-comment": () => import("./views/suggestions/edit-comment"),

  // The table sets no order between screens: "maria/technologies" and its steps 2 and 3 are
  // independent entries, and each can be loaded without the one before it. Spelling differs inside
  // this group and has to be kept, as in "maria/rebel-war" with a hyphen and
  // "maria/rebel_wars/donate-popup" with an underscore.
  maria: () => import("./views/maria"),
  "maria/donate": () => import("./views/maria/donate"),
  "maria/titles": () => import("./views/maria/titles"),
  "maria/cups": () => import("./views/maria/cups"),
  "maria/districts": () => import("./views/maria/districts"),
  "maria/start-takeover": () => import("./views/maria/start-takeover"),
  "maria/select-area": () => import("./views/maria/select-area"),
  "maria/government": () => import("./views/maria/government"),
  "maria/bills": () => import("./views/maria/bills"),
  "maria/initiative": () => import("./views/maria/initiative"),
  "maria/edit-bill": () => import("./views/maria/edit-bill"),
  "maria/edit-comment": () => import("./views/maria/edit-comment"),
  "maria/new-bill": () => import("./views/maria/new-bill"),
  "maria/technologies": () => import("./views/maria/technologies"),
  "maria/technologies-step-2": () => import("./views/maria/technologies-step-2"),
  "maria/technologies-step-3": () => import("./views/maria/technologies-step-3"),
  "maria/storage": () => import("./views/maria/storage"),
  "maria/user-listing": () => import("./views/maria/user-listing"),
  "maria/companies": () => import("./views/maria/companies"),
  "maria/create-company": () => import("./views/maria/create-company"),
  "maria/rebel-war": () => import("./views/maria/rebel-war"),
  "maria/rebel_wars/agitation-popup": () => import("./views/maria/rebel_wars/agitation-popup"),
  "maria/rebel_wars/donate-popup": () => import("./views/maria/rebel_wars/donate-popup"),
  "maria/company": () => import("./views/maria/company"),
  "maria/add-funds": () => import("./views/maria/add-funds"),
  "maria/withdraw": () => import("./views/maria/withdraw"),
  "maria/city-effects": () => import("./views/maria/city-effects"),
  "maria/employees": () => import("./views/maria/employees"),
  "maria/company-storage": () => import("./views/maria/company-storage"),
  "media-center": () => import("./views/media-center"),
  "media-center/ad": () => import("./views/media-center/ad"),
  "media-center/create-ad": () => import("./views/media-center/create-ad"),
  "media-center/create-poll": () => import("./views/media-center/create-poll"),
  "media-center/poll": () => import("./views/media-center/poll"),
  "mayor-election": () => import("./views/mayor-election"),
  "mayor-election/add": () => import("./views/mayor-election/add"),
  "parlament-election": () => import("./views/parlament-election"),
  // The spelling "parlament" is part of several ids and paths, here and in "parlament-election".
  // Correcting it in a key alone would break the code that names the screen, and in a path alone
  // the import, so a rename has to cover both sides together with the files.
  parties: () => import("./views/parties"),
  "parties/create-party": () => import("./views/parties/create-party"),
  "parties/common": () => import("./views/parties/common"),
  "parties/members": () => import("./views/parties/members"),
  "parties/member-settings": () => import("./views/parties/member-settings"),
  "parties/change-permissions": () => import("./views/parties/change-permissions"),
  "parties/requests": () => import("./views/parties/requests"),
  "parties/manage": () => import("./views/parties/manage"),
  "parties/friendly-party": () => import("./views/parties/friendly-party"),
  "parties/parlament": () => import("./views/parties/parlament"),
  "parties/budget": () => import("./views/parties/budget"),
  "parties/donate": () => import("./views/parties/donate"),
  "parties/parlament-results": () => import("./views/parties/parlament-results"),
  "military-base/pvp": () => import("./views/military-base/pvp"),
  "military-base/store": () => import("./views/military-base/store"),
  "military-base/equipment": () => import("./views/military-base/equipment"),
  "military-base/areas-takeover": () => import("./views/military-base/areas-takeover"),
  "military-base/tactical-map": () => import("./views/military-base/tactical-map"),
  "military-base/tactics": () => import("./views/military-base/tactics"),
  "military-base/at-round-result-popup": () =>
    import("./views/military-base/at-round-result-popup"),
  "military-base/at-post-log-popup": () => import("./views/military-base/at-post-log-popup"),
  "military-base/blockpost-popup": () => import("./views/military-base/blockpost-popup"),
  "military-base/blockpost-error-popup": () =>
    import("./views/military-base/blockpost-error-popup"),
  "military-base/gangs": () => import("./views/military-base/gangs"),
  "military-base/gangs-list": () => import("./views/military-base/gangs-list"),
  "military-base/fight-result-popup": () => import("./views/military-base/fight-result-popup"),
  "military-base/fight-log-popup": () => import("./views/military-base/fight-log-popup"),
  "military-base/combat-skills-popup": () => import("./views/military-base/combat-skills-popup"),
  "military-base/pvp-search-popup": () => import("./views/military-base/pvp-search-popup"),
  "military-base/fight-pvp-result-popup": () =>
    import("./views/military-base/fight-pvp-result-popup"),
  "military-base/fight-pvp-details-popup": () =>
    import("./views/military-base/fight-pvp-details-popup"),
  "military-base/fight-pvp-log-popup": () => import("./views/military-base/fight-pvp-log-popup"),
  "military-base/new-rank-popup": () => import("./views/military-base/new-rank-popup"),
  "events/bb": () => import("./views/events/bb"),
  "events/bb-popup": () => import("./views/events/bb-popup"),
  "events/ot": () => import("./views/events/ot"),
  "events/ot-popup": () => import("./views/events/ot-popup"),
  "events/low-level-popup": () => import("./views/events/low-level-popup"),
};

/**
 * The union of literal keys survives because the table has no type annotation. Declared as a
 * Record<string, ...>, it would make this plain string, mistyped ids would compile, and the module
 * types behind the entries would be lost.
 */
export type ScreenId = keyof typeof screens;

/**
 * A module is not callable, so a static entry fails the test for a function and is taken as it
 * stands; a loader passes, and its promise is unwrapped. Use it with one id at a time: the
 * condition does not distribute over a union, so a mix of static and lazy ids fails the test as a
 * whole and leaves the loaders unresolved.
 */
type ModuleOf<Id extends ScreenId> = (typeof screens)[Id] extends () => infer Module
  ? Awaited<Module>
  : (typeof screens)[Id];

/** The options that a screen's class declares. */
export type OptionsOfScreen<Id extends ScreenId> =
  ModuleOf<Id> extends {
    /**
     * Parameters typed as never[] let a constructor with any parameters match, where unknown[]
     * would turn away those that ask for specific types. What is read is the public instance
     * property: a view that declares options: { msg: string } yields { msg: string }. Where there
     * is no default class, or its options are missing, not public or not an object, the result is
     * the wide type object, which checks no option names.
     */
    default: new (...args: never[]) => { options: infer Options extends object };
  }
    ? Options
    : object;

/**
 * Describes a concrete class that can be created with the arguments of QMItemView and gives a
 * View. An abstract class does not fit, nor does a subclass whose constructor demands more
 * arguments than the base. QMItemView comes in through a type-only import, so naming it here adds
 * no dependency at run time.
 */
export type ViewClass<View extends QMItemView = QMItemView> = new (
  ...args: ConstructorParameters<typeof QMItemView>
) => View;
