import { paged } from "../contract";
import {
  byKey,
  flag,
  list,
  maybe,
  number,
  optional,
  partsOf,
  type Read,
  record,
  text,
  type Value,
  word,
} from "../read";
import { type CompanyCard, companyCard } from "./companies";
import { itemDetails, itemType } from "./items";

/** Those of which the player holds shares. */
export const ownCorporations = record({
  ...paged,
  corporations: list(
    record({
      id: number,
      /** The picture's file on the game server. */
      img: text,
      name: text,
      companies_count: number,
    }),
  ),
  /** The player's level. */
  currentLevel: number,
});
export type OwnCorporations = Value<typeof ownCorporations>;

export { uploadedLogo } from "./uploaded-logo";

const price = record({ price: number, currency: text });

export const openingOffer = record({
  new_corporation_info: record({
    price: number,
    currency: text,
    /** The file of the logo that a corporation has until it gets its own. */
    default_picture: text,
  }),
});
export const renamePrice = record({ rename_corporation_price: price });
export const emissionPrice = record({ emission_price: record({ price: number }) });

const corporation = record({
  id: number,
  name: text,
  /** The picture's file on the game server. */
  logo: text,
  zd_balance: number,
  zg_balance: number,
});

/** One of its companies. */
export type CompanySummary = CompanyCard & { readonly manager_id: number };

const companySummary: Read<CompanySummary> = (sent) => ({
  ...companyCard(sent),
  manager_id: number(partsOf(sent).manager_id),
});

/** A corporation with one page of its companies. */
export const office = record({
  ...paged,
  currentCorporation: corporation,
  companies: list(companySummary),
  /** Whether the player is one of its managers. */
  is_manager: flag,
  userId: number,
});
export type CorporationOffice = Value<typeof office>;

const payment = record({
  /** In Unix seconds. */
  updated: number,
  /** "dividends_dollars"; any other type is a payment in zGold. */
  type: text,
  /** What a share was paid, by the type, and the totals: `zd_amount_reserved`, `zg_amount_reserved`. */
  solution: byKey(text),
});

export const dividends = record({ dividends_info: list(record({ CorporationSolution: payment })) });
export type Dividends = Value<typeof dividends>;

export const corporationCard = record({
  currentCorporation: record({
    name: text,
    logo: text,
    managers: list(record({ User: record({ avatar: text, username: text }) })),
  }),
  companies: list(
    record({
      id: number,
      img: text,
      name: text,
      type_name: text,
      city: text,
      current_production: maybe(record({ currently_producing: flag, name: text })),
      employees: number,
      foreign_employees: number,
      storage_level: record({ prod_load: number, max_prod: number }),
    }),
  ),
});
export type CorporationCard = Value<typeof corporationCard>;

export const shareholders = record({
  totalHolders: number,
  totalStocks: number,
  userId: number,
  listStockholders: list(
    record({
      id: number,
      username: text,
      avatar: text,
      status: word<"holder" | "manager">,
      /** In percent, as it was sent. */
      stock_share: text,
      stock_quantity: number,
    }),
  ),
});
export type Shareholders = Value<typeof shareholders>;

const proposal = record({
  id: number,
  description: text,
  is_stocks_buyout: flag,
  sub_description: text,
  price_per_share: text,
  currency: text,
  /** Who offers to buy, and whose shares. */
  user_id: number,
  shareholder_id: number,
  can_voted: flag,
  author_id: optional(number),
  author_name: optional(text),
  result_voted: text,
  vote_yes: number,
  vote_no: number,
});
export type Proposal = Value<typeof proposal>;

export const votes = record({
  on_approval: list(proposal),
  archives: list(proposal),
  infos: record({ user_id: number }),
});
export type Votes = Value<typeof votes>;

export const corporationStorage = record({
  storage: list(
    record({
      CorporationItem: record({ item_type_id: number, quantity: number }),
      ItemType: itemType,
    }),
  ),
  /** Which categories of items come first, by their ids: those of little weight. */
  categorySortWeight: byKey(number),
  is_manager: flag,
});
export type CorporationStorage = Value<typeof corporationStorage>;

export const corporationItem = record({ itemInfo: itemDetails });

/** What an item can be used for: names by their ids. */
export const corporationUseForm = record({ options: byKey(text) });
