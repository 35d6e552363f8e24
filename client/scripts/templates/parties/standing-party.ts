import { html } from "lit-html";
import type { CandidateParty } from "../../requests/replies/elections";
import { tr, withColon } from "../../texts";
import type { Content } from "../parts/content";
import { row } from "../parts/row";
import { partyLogo } from "./party-logo";

interface StandingParty {
  readonly party: CandidateParty;
  readonly hook: string;
  /** How many votes it has got. */
  readonly value?: Content;
}

/** A party in an election: who leads it, and what it wants. */
export const standingParty = ({ party, hook, value }: StandingParty) =>
  row({
    picture: partyLogo(party.party_file_name),
    title: party.name,
    text: html`${withColon(tr("Slogan"))} ${party.party_info}`,
    value,
    hook,
    data: { "party-id": party.id },
  });
