import type { App } from "../../app";
import type { Paged } from "../../requests/contract";
import type { CallError } from "../../server/call";
import { DataLoad } from "./data-load";
import type { DataEntry, ReplyTo } from "./data-map";

/** What the list needs of its screen. */
interface Host {
  readonly app: Pick<App, "server">;
  readonly isDestroyed: boolean;
  render(): void;
  showFailure(reason: CallError): void;
}

interface Source<Entry extends DataEntry, Item> {
  /** What asks for a page; nothing while there is nothing to look for. */
  readonly request: (page: number) => Entry | undefined;
  readonly items: (page: ReplyTo<Entry>) => readonly Item[];
}

/** Lists say in one of two ways that another page exists. */
const goesOn = ({ has_next, paging = {} }: Paged): boolean =>
  has_next === true || Object.values(paging).some(({ nextPage }) => nextPage);

/**
 * A list that the server sends page by page, as state for the shared `pagedList` to show. One load
 * at a time is on its way; a list that starts anew drops it.
 */
export class PagedList<const Entry extends DataEntry, Item> {
  /** A page that has not changed stays the same array, and redraws pass it over. */
  pages: readonly (readonly Item[])[] = [];
  /** The reply with the first page, for what it tells besides. */
  first: ReplyTo<Entry> | undefined;
  hasNext = false;
  isLoading = false;
  /** Why what was asked for last did not come. */
  failure: CallError | undefined;

  readonly #host: Host;
  readonly #source: Source<Entry, Item>;
  readonly #load: DataLoad;
  /** The number of the first page that was asked for last. */
  #asked = 1;
  #askAgain = (): void => this.start();

  constructor(host: Host, source: Source<Entry, Item>) {
    this.#host = host;
    this.#source = source;
    this.#load = new DataLoad(host.app.server);
  }

  /** True while a new first page is on its way; the former pages stay until it is in. */
  get isStartingAnew(): boolean {
    return this.isLoading && this.#asked === 1;
  }

  get isOutdated(): boolean {
    return this.#load.isOutdated;
  }

  get isStale(): boolean {
    return this.#load.isStale;
  }

  /** What it shows still serves, but is old. */
  invalidate(): void {
    this.#load.invalidate();
  }

  /** Shows the head of a list that the player has not seen yet. */
  start(): void {
    this.#ask([1]);
  }

  /** Brings what is shown up to date, all of it, so that the player keeps their place. */
  reload(): void {
    const count = Math.max(1, this.pages.length);
    this.#ask(Array.from({ length: count }, (_, index) => index + 1));
  }

  /** Asks for the next page, or again for what has failed. */
  more(): void {
    if (this.isLoading) return;
    if (this.failure) this.#askAgain();
    else if (this.hasNext) this.#ask([this.pages.length + 1]);
  }

  #ask(numbers: readonly number[]): void {
    this.#asked = numbers[0] ?? 1;
    this.#askAgain = () => this.#ask(numbers);
    const entries = numbers.flatMap((number) => this.#source.request(number) ?? []);
    this.isLoading = true;
    this.#load.start(Object.fromEntries(entries.entries()), {
      completed: () => {
        const { refusal } = this.#load;
        if (refusal) this.#fail(refusal);
        else this.#take(Object.values(this.#load.replies ?? {}) as ReplyTo<Entry>[]);
      },
      failed: (error) => this.#fail(error),
    });
    this.#host.render();
  }

  #take(replies: readonly ReplyTo<Entry>[]): void {
    const pages = replies.map((page) => this.#source.items(page));
    // A list that has grown shorter ends before pages that it had.
    const end = pages.findIndex((page, index) => index > 0 && page.length === 0);
    const arrived = end < 0 ? pages : pages.slice(0, end);
    if (this.#asked === 1) this.first = replies[0];
    if (this.#asked === 1) this.pages = arrived;
    else {
      // What is new at the front has pushed the last ones on to the next page.
      const shown = new Set(this.pages.flat().map((item) => JSON.stringify(item)));
      const isNew = (item: Item) => !shown.has(JSON.stringify(item));
      this.pages = [...this.pages, ...arrived.map((page) => page.filter(isNew))];
    }
    // A server that promises a next page on and on must not be asked on and on.
    this.hasNext =
      arrived.at(-1)?.length !== 0 &&
      replies.length > 0 &&
      end < 0 &&
      goesOn(replies.at(-1) as Paged);
    this.#settle();
  }

  /** What has failed adds nothing. */
  #fail(reason: CallError): void {
    // The list says so at its end, out of sight of a player who has just started it anew.
    const isOutOfSight = this.#asked === 1 && this.pages[0]?.length;
    if (isOutOfSight && !this.#host.isDestroyed) this.#host.showFailure(reason);
    this.#settle(reason);
  }

  #settle(failure?: CallError): void {
    this.isLoading = false;
    this.failure = failure;
    this.#host.render();
  }
}
