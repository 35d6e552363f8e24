/*
 * Searches for players by name and appoints the chosen one after a confirmation. A changed name is
 * stored in `#name` and starts the list, whose requests are built by `search`. A subclass can
 * serve another kind of company by overriding `search` and `appointment` together.
 */
import { changeManager } from "../../templates/business/change-manager";
import { tr } from "../../texts";
import { typedName } from "../base/forms";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";

interface Options extends CompanyOptions {
  /** The user id of who runs the company now. */
  readonly managerId: number;
}

type Search =
  | { readonly pointer: "business.searchManager"; readonly page: number; readonly name: string }
  | {
      readonly pointer: "business.corporative_company.searchManager";
      readonly companyId: number;
      readonly page: number;
      readonly name: string;
    };

/** Finds somebody to run a company. */
export default class ChangeManagerView extends ListView<Options> {
  override title = "Select a Player";
  override get events(): EventMap {
    return { "change js-name": this.onNameChange, "click js-set-manager": this.setManager };
  }

  protected readonly list = new PagedList(this, {
    // Undefined means there is nothing to ask yet. The test is against undefined and not for
    // emptiness, because an empty name is a real search.
    request: (page) => (this.#name === undefined ? undefined : this.search(this.#name, page)),
    items: ({ users }) => users,
  });
  protected readonly appointment:
    | "business.setManager"
    | "business.corporative_company.setManager" = "business.setManager";

  /** How the names begin that the player looks for; empty for all, nothing before the first search. */
  #name: string | undefined;

  protected template() {
    return changeManager({
      list: this.list,
      managerId: this.options.managerId,
      hasSearched: this.#name !== undefined,
    });
  }

  /** Asks for one page of those who may run the company. */
  protected search(name: string, page: number): Search {
    return { pointer: "business.searchManager", page, name };
  }

  onNameChange(tap: Tap) {
    const name = typedName(tap);
    if (name === undefined) return;
    this.#name = name;
    // Comes after `#name` is set, since the list's requests read it.
    this.list.start();
  }

  setManager({ element }: Tap) {
    const { companyId } = this.options;
    const managerId = Number(element.dataset.id);
    this.askFirst(tr("Are you sure you want assign a new manager?"), async () => {
      const reply = await this.send(this.appointment, { companyId, managerId });
      // Without a reply the screen stays, so another player can be tried. Otherwise it is left
      // before the success message is shown.
      if (!reply) return;
      this.back();
      this.showSuccess(reply, "Appointed new manager");
    });
  }
}
