/*
 * Passes the client's reports to the phone's tracker if there is one that takes them, and
 * otherwise to the command function of the web library. `start` prepares both; while the library
 * loads, `#web` is a queue, which is replayed after the set-up commands. The phone path also uses
 * what earlier calls left in `#referrer` and `#currency`, so the player's source should be set
 * before the reports that are to carry it, and a transaction must precede its items.
 */
import { type Configuration, options } from "../options";
import { bridge } from "./bridge";
import { log } from "./log";
import type { NativeTracker, PhoneServices } from "./phone-services";
import { reportTo } from "./reporting";

type Detail = string | number;

interface Transaction {
  readonly id: string;
  readonly revenue: number;
  readonly currency: string;
}

interface TransactionItem {
  /** The transaction's. */
  readonly id: string;
  readonly name: string;
  readonly sku: string;
  readonly category: string;
  readonly price: number;
  readonly currency: string;
}

/** Everything that the client reports. */
export type Report =
  | [command: "send", hit: "pageview", view: { readonly page: string; readonly title?: string }]
  | [command: "send", hit: "tutorpageview", view: { readonly page: string }]
  | [
      command: "send",
      hit: "event",
      category: string,
      action?: Detail,
      label?: Detail,
      value?: Detail,
    ]
  | [command: "set", field: "userId", id: Detail]
  | [command: "set", field: "dimension", index: string, value: string]
  | [command: "set", field: "metric1" | "metric2", increase: number]
  | [command: "ecommerce:addTransaction", transaction: Transaction]
  | [command: "ecommerce:addItem", item: TransactionItem]
  | [command: "ecommerce:send"];

/** The command function of the web tracker's library. */
type WebTracker = (...command: unknown[]) => void;

/** The share of a purchase that is reported as its tax. */
const taxShare = { withCampaign: 0.65, without: 0.3 };

export class Analytics {
  readonly #options: Partial<Configuration>;
  readonly #phone: PhoneServices;
  /**
   * Until `start` begins to load the library, web reports end here and are not kept for later.
   */
  #web: WebTracker = () => {};
  /** The campaign or site that the player came from. */
  #referrer = "";
  /**
   * Set by the latest transaction, for the items that follow it.
   */
  #currency = "";

  constructor(settings: Partial<Configuration>, phone: PhoneServices) {
    this.#options = settings;
    this.#phone = phone;
  }

  /** Can always be called: what comes while the library loads waits for it. */
  readonly ga = (...report: Report): void => {
    if (this.#options.googleAnalyticsEnabled) void reportTo("analytics", () => this.#send(report));
  };

  async start(): Promise<void> {
    const {
      googleAnalyticsEnabled: enabled,
      googleAnalyticsTrackingCode: property,
      googleAnalyticsLibrary: library,
    } = this.#options;
    if (!enabled || !property) return;
    void reportTo("analytics", () => {
      const { tracker } = this.#phone;
      tracker?.debugMode();
      tracker?.startTrackerWithId(property);
      tracker?.allowIDFACollection();
    });
    if (library) await this.#load(new URL(library, document.baseURI).href, property);
  }

  async setUserRegistrationSource(source: string): Promise<void> {
    // Stored before the phone is asked, so reports made meanwhile carry the source, and it remains
    // when the phone fails or knows no campaign.
    this.#referrer = source;
    try {
      const campaign = await this.#phone.installReferrer?.();
      if (campaign !== undefined) this.#referrer = `my-scheme://content/?${campaign}`;
    } catch (error) {
      log.warn("PREFERENCES ERROR", error);
    }
  }

  async #load(library: string, property: string): Promise<void> {
    const waiting: unknown[][] = [];
    // This runs before the first `await`, so even a report made right after an unawaited `start`
    // is queued.
    this.#web = (...command) => waiting.push(command);
    try {
      const { ga }: { ga: WebTracker } = await import(/* @vite-ignore */ library);
      // Nothing is awaited from here to the end of the replay, so no new report can get ahead of
      // the set-up or of the queued ones.
      this.#web = ga;
      this.#setUp(property);
      for (const command of waiting) ga(...command);
    } catch (error) {
      // Also reached when the set-up or a replayed command throws. Later web reports are then
      // dropped instead of piling up in the queue, and `start` still resolves.
      this.#web = () => {};
      log.warn("The analytics library did not load", error);
    }
  }

  #setUp(property: string): void {
    this.#web("require", "ecommerce");
    this.#web("create", property, "none");
    // A phone's page has neither a web address nor cookies.
    this.#web("set", "checkProtocolTask", null);
    this.#web("set", "checkStorageTask", null);
    if (this.#options.serverURLProtocol === "https") this.#web("set", "forceSSL", true);
    this.#web("send", "pageview");
  }

  #send(report: Report): void {
    const { tracker } = this.#phone;
    // A report goes to one outlet only; the web library gets it when the tracker does not know its
    // kind.
    if (tracker && this.#reportToPhone(tracker, report)) return;
    // The web library takes the index as part of the field's name: "dimension", "2", "7" is sent
    // as "dimension2", "7".
    if (report[0] === "set" && report[1] === "dimension")
      this.#web("set", `dimension${report[2]}`, report[3]);
    else this.#web(...report);
  }

  /** Tells whether the phone's tracker knows this kind of report. */
  #reportToPhone(tracker: NativeTracker, report: Report): boolean {
    // The `ecommerce` commands are told apart first, as their second element is a record or
    // absent. `tutorpageview`, the two metrics and `ecommerce:send` match no branch and give
    // false.
    const campaign = this.#referrer;
    if (report[0] === "ecommerce:addTransaction") {
      const { id, revenue, currency } = report[1];
      // A revenue of 10 gives a tax of 6.5 with a referrer and 3 without.
      const tax = revenue * (campaign ? taxShare.withCampaign : taxShare.without);
      this.#currency = currency;
      tracker.addTransaction(id, campaign, revenue, tax, 0, currency);
    } else if (report[0] === "ecommerce:addItem") {
      // The item's own currency is passed over for that of the latest transaction; the quantity is
      // fixed at 1.
      const { id, name, sku, category, price } = report[1];
      tracker.addTransactionItem(id, name, sku, category, price, 1, this.#currency);
    } else if (report[1] === "pageview") tracker.trackView(report[2].page, campaign);
    else if (report[1] === "event") {
      // The campaign goes between category and action, so the order differs from the report's.
      const [, , category, action, label, value] = report;
      tracker.trackEvent(category, campaign, action, label, value);
    } else if (report[1] === "userId") tracker.setUserId(String(report[2]));
    else if (report[1] === "dimension") tracker.addCustomDimension(report[2], report[3]);
    else return false;
    return true;
  }
}

export const analytics = new Analytics(options, bridge.phone);
