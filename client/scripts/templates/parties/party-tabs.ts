import { badge } from "../parts/badge";
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

interface PartyTabs {
  /** How many would like to join. */
  readonly requests: number;
  /** Some tabs are for the members of the party alone. */
  readonly isMember: boolean;
  /** The party, where it may be another than the player's own. */
  readonly partyId: string | undefined;
}

const forMembers = (requests: number): readonly Tab[] => [
  { text: "Requests", to: to("parties/requests"), sign: badge(requests) },
  { text: "Parliamentary list", to: to("parties/parlament") },
  { text: "Treasury", to: to("parties/budget") },
];

export const partyTabs = ({ requests, isMember, partyId }: PartyTabs): readonly Tab[] => [
  { text: "Overall", to: { ...to("parties/common"), "screen-options": partyId } },
  { text: "Participants", to: { ...to("parties/members"), "screen-options": partyId } },
  ...(isMember ? forMembers(requests) : []),
];
