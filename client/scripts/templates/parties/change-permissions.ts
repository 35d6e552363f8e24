/*
 * Draws a switch for each right in partyRights, showing whether a party member has it.
 */
import { html } from "lit-html";
import { type PartyRight, partyRights } from "../../models/party-rights";
import type { MemberRights } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { switchControl } from "../parts/switch-control";

interface Shown {
  readonly rights: MemberRights;
  /**
   * The right to show flipped, if any.
   */
  readonly turned: string | undefined;
}

function right(name: PartyRight, { rights, turned }: Shown) {
  // Only the look is flipped. If a right is held and is the turned one, the switch is off and
  // reads "Prohibited", while its data still says "yes", the state in the reply.
  const on = name === turned ? !rights[name] : rights[name];
  return panel(
    switchControl({
      hook: "js-push-state",
      text: html`${tr(partyRights[name])}<br /><small>${tr(on ? "Allowed" : "Prohibited")}</small>`,
      on,
      data: { type: name, state: rights[name] ? "yes" : "no" },
    }),
  );
}

export const changePermissions = (shown: Shown) =>
  card((Object.keys(partyRights) as PartyRight[]).map((name) => right(name, shown)));
