/*
 * Builds the popup that confirms a success, with an optional gain above the message and an
 * optional sum below it.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { type Gain, gains } from "../parts/gains";
import { icon } from "../parts/icon";
import { message } from "../parts/message";
import { money } from "../parts/money";
import { popup } from "../parts/popup";
import { row } from "../parts/row";

export interface SuccessPopup {
  readonly msg: string;
  /**
   * Left out or zero, it draws no sum.
   */
  readonly amount?: number;
  /**
   * Read only together with `amount`; without it `money` gets an empty string.
   */
  readonly currency?: string;
  /** What the player has got. */
  readonly gain?: Gain;
}

export const successPopup = ({ msg, amount, currency = "", gain }: SuccessPopup) =>
  popup({
    icon: icon("check-green"),
    content: [
      gain && gains([gain]),
      message(msg),
      amount ? card(row({ title: tr("Sum"), value: money(amount, currency) })) : null,
    ],
    actions: button({ hook: "js-ok", text: tr("Well done") }),
  });
