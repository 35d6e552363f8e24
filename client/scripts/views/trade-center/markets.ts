import type { App } from "../../app";
import type { ScreenId } from "../../screens";

/** The markets that have screens of their own, by the keys of the game server. */
const markets: Readonly<Record<"buy" | "sell", ReadonlyMap<string | undefined, ScreenId>>> = {
  buy: new Map([
    ["currencies", "trade-center/currencies"],
    ["shares", "trade-center/shares"],
  ]),
  sell: new Map([
    ["currencies", "trade-center/currencies-sell-grouped"],
    ["stocks", "trade-center/stocks-sell-grouped"],
  ]),
};

/** Whatever else the game server names is not open yet. */
export function openMarket(app: App, side: "buy" | "sell", key: string | undefined): void {
  const screen = markets[side].get(key);
  if (screen) app.screens.dialog(screen);
  else app.tellComingSoon();
}
