/*
 * Draws the player's list of corporations and, below it, the way to found another. The list comes
 * in pages, and both parts depend on whether the first page is there: until then the offer to
 * found one stays away.
 */
import { html, nothing } from "lit-html";
import type { OwnCorporations } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import type { LevelGate } from "../parts/level-gate";
import { to } from "../parts/links";
import { type Pages, pagedList } from "../parts/paged-list";
import { wayToMore } from "../parts/way-to-more";
import { corporationRow } from "./corporation-row";

interface Shown {
  readonly list: Pages<OwnCorporations["corporations"][number]>;
  /** What still keeps the player from founding one. */
  readonly gate: LevelGate | undefined;
}

const toMarket = () =>
  button({
    hook: "js-goto-dialog",
    text: tr("Buy shares"),
    kind: "secondary",
    data: to("trade-center/shares"),
  });

export function corporations({ list, gate }: Shown) {
  // True only for a first page that has come and holds nothing. With no pages yet the optional
  // chain gives undefined, not 0, so `pagedList` is drawn and the empty text doesn't show too
  // early. As emptiness is dealt with here, the list gets `nothing` for its own.
  const isEmpty = list.pages[0]?.length === 0;
  const none = emptyText(
    tr("No corporations yet"),
    tr("Found one, or buy shares of others on the market"),
    toMarket(),
  );
  return html`
    ${card(isEmpty ? none : pagedList(list, { id: "js-main-list-content-corporations", item: corporationRow, none: nothing }))}
    ${
      list.pages.length > 0
        ? wayToMore({ gate, text: "Open Corporation", link: to("business/create-corporation") })
        : nothing
    }
  `;
}
