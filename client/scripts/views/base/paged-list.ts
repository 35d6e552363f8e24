import type { App } from "../../app";
import type { Paged } from "../../requests/contract";
import { type CallError, wordsOf } from "../../server/call";
import { DataLoad } from "./data-load";
import type { DataEntry, DataMap, Loaded } from "./data-map";

/** What the list needs of its screen. */
interface Host {
  readonly app: Pick<App, "server" | "showConnectionError">;
  render(): void;
  showMessage(message: string): void;
}

type PageOf<Entry extends DataEntry> = Loaded<{ page: Entry }>["page"];

interface Source<Entry extends DataEntry, Item> {
  /** What asks for a page; nothing while there is nothing to look for. */
  readonly request: (page: number) => Entry | undefined;
  readonly items: (page: PageOf<Entry>) => readonly Item[];
}

/** Lists say in one of two ways that another page exists. */
const goesOn = ({ has_next, paging = {} }: Paged): boolean =>
  has_next === true || Object.values(paging).some(({ nextPage }) => nextPage);

/**
 * A list that the server sends page by page, as state for the shared `pagedList` to show. One page
 * at a time is on its way; a list that starts anew drops it.
 */
export class PagedList<const Entry extends DataEntry, Item> {
  /** A page that has not changed stays the same array, and redraws pass it over. */
  pages: readonly (readonly Item[])[] = [];
  hasNext = false;
  isLoading = false;
  /** Why the page that was asked for last did not come. */
  failure: string | undefined;

  readonly #host: Host;
  readonly #source: Source<Entry, Item>;
  readonly #load: DataLoad;
  #next = 1;

  constructor(host: Host, source: Source<Entry, Item>) {
    this.#host = host;
    this.#source = source;
    this.#load = new DataLoad(host.app.server);
  }

  /** True while a new first page is on its way; the former pages stay until it is in. */
  get isStartingAnew(): boolean {
    return this.isLoading && this.#next === 1;
  }

  get isStale(): boolean {
    return this.#load.isStale;
  }

  start(): void {
    this.#next = 1;
    this.#ask();
  }

  /** Asks for the next page, or again for the one that has failed. */
  more(): void {
    if (!this.isLoading && (this.hasNext || this.failure)) this.#ask();
  }

  #ask(): void {
    const request = this.#source.request(this.#next);
    const map: DataMap = request ? { page: request } : {};
    this.isLoading = true;
    this.#load.start(map, {
      completed: () => {
        const { refusal } = this.#load;
        if (refusal) this.#fail(refusal);
        else this.#take();
      },
      failed: (error) => this.#fail(error),
    });
    this.#host.render();
  }

  #take(): void {
    const { page } = this.#load.replies as { readonly page?: PageOf<Entry> };
    const items = page ? this.#source.items(page) : [];
    const former = this.#next === 1 ? [] : this.pages;
    this.pages = page ? [...former, items] : [];
    // A server that promises a next page on and on must not be asked on and on.
    this.hasNext = items.length > 0 && goesOn(page as Paged);
    this.#next += 1;
    this.#settle();
  }

  /** A failed page adds nothing and keeps its number. */
  #fail(reason: Partial<CallError>): void {
    const text = wordsOf(reason);
    // The list says so at its end, out of sight of a player who has just started it anew.
    if (this.#next === 1 && this.pages[0]?.length) {
      if (reason.isConnectionError) this.#host.app.showConnectionError(text);
      else this.#host.showMessage(text);
    }
    this.#settle(text);
  }

  #settle(failure?: string): void {
    this.isLoading = false;
    this.failure = failure;
    this.#host.render();
  }
}
