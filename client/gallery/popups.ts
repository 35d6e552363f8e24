import { html } from "lit-html";
import { badge } from "../scripts/templates/parts/badge";
import { button } from "../scripts/templates/parts/button";
import { card } from "../scripts/templates/parts/card";
import type { Content } from "../scripts/templates/parts/content";
import { icon } from "../scripts/templates/parts/icon";
import { message } from "../scripts/templates/parts/message";
import { currencyIcon, money } from "../scripts/templates/parts/money";
import { picture } from "../scripts/templates/parts/picture";
import { popup } from "../scripts/templates/parts/popup";
import { row } from "../scripts/templates/parts/row";
import { section } from "../scripts/templates/parts/section";

const ok = (text: string) => button({ hook: "js-ok", text });

export const popups: Readonly<Record<string, () => Content>> = {
  Message: () => popup({ content: message("Not enough energy"), actions: ok("Ok") }),
  Question: () =>
    popup({
      content: message(html`License renewal price 100 ${currencyIcon("zg")}`),
      actions: [ok("Ok"), button({ hook: "js-close", text: "Cancel", kind: "secondary" })],
    }),
  Success: () =>
    popup({
      icon: icon("check-green"),
      title: "Purchase completed",
      content: message(money(500, "zg")),
      actions: ok("Well done"),
    }),
  Reward: () =>
    popup({
      icon: picture({ src: "./images/menu/avatar.png", size: 96 }),
      title: html`You have reached <strong>12</strong> level!`,
      content: [
        section(
          "You get",
          card([
            row({
              picture: picture({ src: "./images/icons/action/energy.png" }),
              title: "Energy",
              value: badge("+100"),
            }),
            row({ title: "dAdizuro", value: money(600, "zd") }),
          ]),
        ),
        section(
          "New features",
          card(
            ["Job", "Port", "Airport", "Parties", "News", "Shop", "Maria"].map((name) =>
              row({
                picture: picture({ src: "./images/menu/menu-port.png" }),
                title: name,
                text: "Try your luck at the port",
                hook: "js-opened-info",
              }),
            ),
          ),
        ),
      ],
      actions: ok("Well done"),
    }),
};
