import { partyTabs } from "../../templates/parties/party-tabs";
import { type DataFor, dispensable } from "../base/data-map";
import { PartyView } from "./party-view";

interface Counted {
  readonly request_count: { readonly count: number };
}

/** What every tab of a party loads. */
export const requestsCount = { request_count: dispensable("party.requests.count") } as const;

/** The base of a party's tabs. One that is derived from it loads `requestsCount` and what it shows besides. */
export abstract class PartyTab<Extra extends object = object> extends PartyView<Extra> {
  abstract override readonly data: DataFor<Counted>;

  /** Some tabs are for members alone. Until the screen knows better, only one's own party has them. */
  protected get isMember(): boolean {
    return !this.options.screen_options;
  }

  protected override currentTabs() {
    return partyTabs({
      requests: this.loaded?.request_count.count ?? 0,
      isMember: this.isMember,
      partyId: this.options.screen_options,
    });
  }
}
