/*
 * Draws the settings of an existing party: the fields it shares with the founding form, a switch
 * for taking in members, and one button that applies it all.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { switchControl } from "../parts/switch-control";
import { type PartyForm, partyForm } from "./party-form";

interface Shown extends PartyForm {
  /** Whoever asks becomes a member. */
  readonly isOpen: boolean;
}

/**
 * The switch is split off, as `partyForm` knows nothing of it. The hint is passed as a text key,
 * because `partyForm` translates it itself.
 */
export const managePartyForm = ({ isOpen, ...form }: Shown) => [
  card(partyForm({ ...form, hint: "Up to 100 characters" })),
  section(
    tr("Welcome to the party"),
    card(panel(switchControl({ hook: "", text: tr("Take automatically"), on: isOpen }))),
  ),
  screenFooter(button({ hook: "js-apply", text: tr("Apply changes"), isBig: true })),
];
