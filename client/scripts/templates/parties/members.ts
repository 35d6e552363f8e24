/*
 * Draws the members of a party in two groups, online and offline, under a search field. Whether
 * the viewer may change anything is worked out once for the whole list and handed down to each
 * row, which then has a gear or not. The role texts come from `roleIn`, which the settings popup
 * shares.
 */
import { html, nothing } from "lit-html";
import type { PartyMember, PartyMembers } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { personRow, roundButton } from "../parts/person";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";

/**
 * Leadership goes first: a leader who is also marked as deputy is still called the leader.
 */
export function roleIn({ isLeader, isDeputy }: { isLeader: boolean; isDeputy: boolean }): string {
  if (isLeader) return tr("Party leader");
  return tr(isDeputy ? "Deputy" : "Participant");
}

/**
 * Carries the id of the membership, not of the user; the two are different numbers.
 */
const gear = (memberId: number) =>
  roundButton({
    hook: "js-member-settings",
    icon: "gear",
    label: tr("Settings"),
    data: { "member-id": memberId },
  });

/**
 * The element is named after the membership, while the row inside gets the user's id. A deputy of
 * level 7 reads "lvl 7, Deputy" before translation.
 */
const member = (
  { PartyMember: { id, status, is_deputy: isDeputy }, User: user }: PartyMember,
  { isOnline, mayChange }: { isOnline: boolean; mayChange: boolean },
) => html`
  <div id="js-member-${id}" class="js-list-element">
    ${personRow({
      id: user.id,
      avatar: user.avatar,
      isOnline,
      name: user.username,
      text: `${tr("lvl")} ${user.level}, ${roleIn({ isLeader: status === "master", isDeputy })}`,
      buttons: mayChange ? gear(id) : nothing,
    })}
  </div>
`;

export function partyMembers({ party_name: name, members, userId, rights }: PartyMembers) {
  // Any one of these is enough for a gear, as each opens at least one choice in `memberSettings`.
  // A right that gets a button there must be added here too, or its holder can't reach the popup.
  const mayChange =
    name.Party.master_id === userId ||
    rights.remove_member ||
    rights.party_chief ||
    rights.parliamentaries_list;
  // An empty group vanishes with its heading: 2 online and 0 offline give one section with the
  // count 2.
  const group = (title: string, people: readonly PartyMember[], isOnline: boolean) => {
    const rows = people.map((one) => member(one, { isOnline, mayChange }));
    return people.length > 0 ? section(tr(title), card(rows), people.length) : nothing;
  };
  const isEmpty = members.online.length + members.offline.length === 0;
  return html`
    ${searchField({ label: tr("Enter the name of the player"), hook: "js-search" })}
    ${group("Online", members.online, true)} ${group("Offline", members.offline, false)}
    ${isEmpty ? card(standIn({ picture: "telescope", title: tr("No member has such a name") })) : nothing}
  `;
}
