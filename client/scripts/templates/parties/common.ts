/*
 * Draws the overview of a party: a card about it with the button to join, quit or dissolve, then
 * management, then the friendly parties. What a player sees depends on two replies: the first
 * tells whether they are its leader or a member, the second brings the rights they hold. Leaders
 * need none of those rights, as each check lets them through first.
 */
import { html, nothing } from "lit-html";
import type { PartyFriends, PartyInfo } from "../../requests/replies/parties";
import { tr, withColon } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { icon } from "../parts/icon";
import type { LevelGate } from "../parts/level-gate";
import { roundButton } from "../parts/person";
import { lockedButton } from "../parts/price";
import { row } from "../parts/row";
import { partyLogo } from "./party-logo";

interface Shown {
  readonly info: PartyInfo;
  /**
   * Besides the friendly parties this holds the player's rights, which also decide on the
   * management card.
   */
  readonly friends: PartyFriends;
  /** What still keeps the player from joining a party. */
  readonly gate: LevelGate | undefined;
}

const isLeader = ({ info }: Shown) => info.master.User.id === info.userId;

function membership(shown: Shown) {
  const { info, gate } = shown;
  // Leaders come first: one who also counts as a member must be offered to dissolve the party, not
  // to quit it.
  if (isLeader(shown))
    return button({ hook: "js-disband-party", text: tr("Dissolve"), kind: "secondary" });
  if (info.is_member)
    return button({ hook: "js-leave-party", text: tr("Quit"), kind: "secondary" });
  // The gate matters only to those outside the party, so members can quit whatever it says.
  return gate
    ? lockedButton({ gate })
    : button({ hook: "js-join-to-party", text: tr("Become a member") });
}

function about(shown: Shown) {
  const { party, master, town, members_count: members } = shown.info;
  const { name, level, party_info: motto, party_file_name: logo } = party.Party;
  return card([
    head({
      picture: partyLogo(logo, 88),
      name: `${name}, ${tr("level")}\u00a0${level}`,
      text: town,
    }),
    panel(html`<p>${motto}</p>`),
    row({
      picture: icon("prestige"),
      title: `${withColon(tr("Leader"))} ${master.User.username}`,
      hook: "js-profile",
      data: { "user-id": master.User.id },
    }),
    row({
      picture: icon("users"),
      title: `${withColon(tr("Participants"))} ${members}`,
    }),
    panel(actions(membership(shown))),
  ]);
}

const management = ({ info }: Shown) =>
  card([
    row({
      title: tr("Increase the limit of the party members"),
      text: `(${tr("current")} ${info.party.Party.max_number_of_members} ${tr("people")})`,
      hook: "js-goto-party-level-up",
    }),
    row({ title: tr("Party management"), hook: "js-goto-party-manage" }),
  ]);

function friendlyParties(shown: Shown) {
  const { friends, rights } = shown.friends;
  // No list means no card at all, while an empty list still gives a card that says "None so far".
  if (!friends) return nothing;
  // A right of its own: party_edit opens the management card but gives no gears here.
  const mayChange = isLeader(shown) || rights.party_friends;
  // The gear in the top row carries 0 and belongs to no listed party; the others carry the id of
  // the party in their row.
  const gear = (partyId: number) =>
    mayChange
      ? roundButton({
          hook: "js-friendly-select",
          icon: "gear",
          label: tr("Choice of party"),
          data: { "party-id": partyId },
        })
      : nothing;
  return card([
    row({
      title: tr("Friendly party"),
      text: friends.length > 0 ? "" : tr("None so far"),
      value: gear(0),
    }),
    friends.map(({ FriendlyParty: { id, name } }) =>
      row({ picture: icon("users"), title: name, value: gear(id), data: { "party-id": id } }),
    ),
  ]);
}

export const partyOverview = (shown: Shown) => html`
  ${about(shown)}
  ${isLeader(shown) || shown.friends.rights.party_edit ? management(shown) : nothing}
  ${friendlyParties(shown)}
`;
