/*
 * Draws the form for founding a party: the shared party fields in a card, then a footer with the
 * paying button. The footer depends on the price being known.
 */
import { nothing } from "lit-html";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { money } from "../parts/money";
import { payButton } from "../parts/price";
import { screenFooter } from "../parts/screen-layout";
import { type PartyForm, partyForm } from "./party-form";

interface Shown extends PartyForm {
  /**
   * While this is undefined the form shows without its button, so nothing can be bought before the
   * cost is there.
   */
  readonly price: { readonly currency: Currency; readonly amount: string } | undefined;
}

/**
 * Price is split off so that `partyForm` gets only its own fields; its amount is text and goes
 * through Number before `money` formats it.
 */
export const createParty = ({ price, ...form }: Shown) => [
  card(partyForm({ ...form, hint: "Up to 120 characters" })),
  price
    ? screenFooter(
        payButton({
          hook: "js-create-party",
          text: tr("Create Party"),
          busyText: tr("Creating"),
          isBig: true,
          currency: price.currency,
          cost: money(Number(price.amount), price.currency),
        }),
      )
    : nothing,
];
