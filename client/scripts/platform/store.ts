/** A purchase that the game server has verified and not finished. */
export interface VerifiedPayment {
  /** The id under which the phone's store sells it. */
  readonly product: string;
  readonly payment_id: string;
  /** The player who gets it. */
  readonly buyer: number;
}

/** What a player was writing when something took them away from it. */
interface UnfinishedArticle {
  readonly userId: number;
  readonly texts: { readonly title: string; readonly body: string; readonly tags: string };
}

/** How each value is read back; one that makes no sense counts as absent. */
const readers = {
  recent_locale: text,
  /** Debug builds start on this screen. */
  redirect: text,
  scrollPositionTabs: record<Readonly<Record<string, number>>>,
  /** The level at the last gain that analytics heard of. */
  user_level: number,
  payments_count: number,
  /** By the transaction at the phone's store. */
  unfinished_payments: record<Readonly<Record<string, VerifiedPayment>>>,
  /** Who was the last to order each product of the phone's store. */
  zgold_buyers: record<Readonly<Record<string, number>>>,
  tutorial_active_tutorial: text,
  tutorial_user_id: number,
  tutorial_step: number,
  tutorial_skipped: text,
  /** The chosen subgroup by group of the feed; an empty one stands for all. */
  feedSubgroups: record<Readonly<Record<string, string>>>,
  trainers_sort: record<{ readonly sortField: string; readonly order: "asc" | "desc" }>,
  mbLastBandId: number,
  unfinished_article: record<UnfinishedArticle>,
  /** When each script that an event brought ends, by its digest. */
  ran_scripts: record<Readonly<Record<string, number>>>,
};

type Key = keyof typeof readers;
type Value<K extends Key> = NonNullable<ReturnType<(typeof readers)[K]>>;

function text(stored: string): string {
  return stored;
}

function number(stored: string): number | undefined {
  const value = Number(stored);
  return Number.isNaN(value) ? undefined : value;
}

function record<Shape extends object>(stored: string): Shape | undefined {
  const value: unknown = JSON.parse(stored);
  return value instanceof Object ? (value as Shape) : undefined;
}

/** Some browsers refuse the store, or any more of it: the game then goes on without a memory. */
function attempt<Result>(action: () => Result): Result | undefined {
  try {
    return action();
  } catch {
    return undefined;
  }
}

/** What the client remembers on this device from one start to the next. Nothing secret. */
export const store = {
  get<K extends Key>(key: K): Value<K> | undefined {
    return attempt(() => {
      const stored = localStorage.getItem(key);
      return stored === null ? undefined : (readers[key](stored) as Value<K> | undefined);
    });
  },

  set<K extends Key>(key: K, value: Value<K>): void {
    attempt(() =>
      localStorage.setItem(key, typeof value === "string" ? value : JSON.stringify(value)),
    );
  },

  remove(key: Key): void {
    attempt(() => localStorage.removeItem(key));
  },
};
