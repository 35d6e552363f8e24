/*
 * Lets a shareholder pick what to propose to a corporation. Each kind is a row whose link opens
 * the dialog for it, with the corporation's id inside.
 */
import { tr } from "../../texts";
import { card } from "../parts/card";
import { type IconName, icon } from "../parts/icon";
import { type Link, to } from "../parts/links";
import { row } from "../parts/row";
import { section } from "../parts/section";

/**
 * The text is kept untranslated and goes through `tr` when the row is drawn.
 */
type Kind = readonly [text: string, sign: IconName, leadsTo: Link];

export function initiative(corporationId: number) {
  const id = { corporationId };
  // The rows keep this order. A buyout has no form of its own here: it leads to the list of
  // shareholders, with `is_stock_buyout` set beside the id.
  const kinds: readonly Kind[] = [
    ["Payment of dividends", "star", to("business/initiative-dividends", id)],
    ["Issue of shares", "add-amount", to("business/initiative-emission", id)],
    ["Change of name", "info", to("business/initiative-rename", id)],
    ["Change manager", "users", to("business/initiative-manager", id)],
    ["Liquidation of the company", "close", to("business/initiative-liquidation", id)],
    ["Stocks buyout", "cart", to("business/shareholders", { ...id, is_stock_buyout: true })],
  ];
  return section(
    tr("Select type of suggestion"),
    card(
      kinds.map(([text, sign, data]) =>
        row({ picture: icon(sign), title: tr(text), hook: "js-goto-dialog", data }),
      ),
    ),
  );
}
