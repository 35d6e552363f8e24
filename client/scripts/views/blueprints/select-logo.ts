/*
 * Lists the logotypes of one group, lets a code be tried against one of them, and returns the
 * chosen logotype to the opener through `callback`. Accepted codes are kept in `#codes` for the
 * template; `buy` takes the code from the tapped element's data, not from the map.
 */
import { knownGroup } from "../../models/blueprints/logotype-groups";
import type { Logotype } from "../../requests/replies/blueprints";
import { selectLogo } from "../../templates/blueprints/select-logo";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly group?: string;
  /** Gets the logotype that was chosen, with the code that has opened it. */
  readonly callback?: (logo: Logotype) => unknown;
}

/** The logotypes on offer; whoever has opened the screen pays for the chosen one. */
export default class SelectLogoView extends ListView<Options> {
  override title = "Select Logo";
  override get events(): EventMap {
    return { "change js-logo-code": this.checkCode, "click js-buy-logo": this.buy };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => ({
      pointer: "blueprints.logo.list",
      group: knownGroup(this.options.group),
      page,
    }),
    items: ({ list }) => list,
  });

  #codes: ReadonlyMap<number, string> = new Map();

  protected template() {
    return selectLogo({ list: this.list, codes: this.#codes });
  }

  async checkCode(tap: Tap) {
    const code = fieldValue(tap);
    if (!code) return;
    const logoId = Number(tap.element.dataset.id);
    const { reply } = await this.outcomeOf("blueprints.logo.check_code", { logoId, code });
    if (!reply?.status) return this.showMessage(tr("Invalid logotype code"));
    // Builds a new map, since the field's type allows no changes in place; a second accepted code
    // for the same logotype replaces the first.
    this.#codes = new Map([...this.#codes, [logoId, code]]);
    this.render();
  }

  buy({ element: { dataset } }: Tap) {
    const logo = this.list.pages.flat().find(({ id }) => id === Number(dataset.id));
    if (!logo) return;
    this.back();
    const { code } = dataset;
    // A missing or empty `code` spreads nothing, so the logotype's own `code`, if it has one,
    // stays.
    return this.options.callback?.({ ...logo, ...(code && { code }) });
  }
}
