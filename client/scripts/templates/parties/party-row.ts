import { counted } from "../../formats/counts";
import type { ListedParty } from "../../requests/parties";
import type { Content } from "../parts/content";
import { row } from "../parts/row";
import { partyLogo } from "./party-logo";

interface PartyRow {
  readonly hook?: string;
  /** In place of the arrow. */
  readonly sign?: Content;
}

/** A party in a list: its logo, its name and its size. */
export const partyRow = (party: ListedParty, how: PartyRow) =>
  row({
    picture: partyLogo(party.party_file_name),
    title: party.name,
    text: counted(party.members_count, "{count} participants"),
    data: { "party-id": party.id },
    ...how,
  });
