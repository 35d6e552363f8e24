/*
 * Builds the popup that asks the player to confirm one flight, with the price and the energy it
 * takes. It holds no state and starts nothing itself: the two buttons only carry hooks.
 */
import { html } from "lit-html";
import type { FlightPrice } from "../../requests/replies/airport";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { message } from "../parts/message";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { row } from "../parts/row";

/**
 * The minus before the energy is plain text, so 12 reads "- 12" and a negative number would show
 * two signs.
 */
export const flightPopup = ({ current, name, price, energy }: FlightPrice["toCity"]) =>
  popup({
    icon: picture({ src: "./images/menu/menu-airport.png", size: 96 }),
    title: tr("Flight"),
    content: [
      message(`${current} — ${name}`),
      card([
        row({ title: tr("To pay"), value: money(price, "zd") }),
        row({ title: tr("Energy consumption"), value: [icon("energy"), `- ${energy}`] }),
      ]),
      html`<p>${tr("Flight warning")}</p>`,
    ],
    actions: [
      button({ hook: "js-back", text: tr("Cancel"), kind: "secondary" }),
      button({ hook: "js-fly", text: tr("Flight") }),
    ],
  });
