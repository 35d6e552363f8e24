/*
 * Lists the tabs of the shop, with the one for codes depending on an option.
 */
import { options } from "../../options";
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

/**
 * The option is read once, as the module loads.
 */
export const shopTabs: readonly Tab[] = [
  { text: "Goods", to: to("shop") },
  { text: "zGold", to: to("shop/zgold"), opener: "js-zgold-buy" },
  ...(options.redeemCodesEnabled ? [{ text: "Redeem Code", to: to("shop/redeem-code") }] : []),
];
