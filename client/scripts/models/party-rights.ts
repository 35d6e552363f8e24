/** What the leader of a party can let others do, in the words of the game server, each with its text key. */
export const partyRights = {
  party_edit: "Manage the settings of the party",
  parliamentaries_list: "Change the list of candidates",
  party_chief: "Appoint the leader of the party",
  remove_member: "Remove a party member",
  party_friends: "Change the list of parties-friends",
  parliamentary_request: "Submit/cancel requests to participate in the elections",
} as const;

export type PartyRight = keyof typeof partyRights;
