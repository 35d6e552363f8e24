/*
 * Builds the popup with what the viewer may do to one member of a party. Two people matter here:
 * the member shown and the viewer, each compared with the party's leader. From these and the
 * viewer's rights each button is either drawn or left out.
 */
import { html, nothing } from "lit-html";
import type { OneMember } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { face } from "../parts/person";
import { popup } from "../parts/popup";
import { roleIn } from "./members";

export function memberSettings({ member, userId, authority }: OneMember) {
  const { User: user, PartyMember: membership, Party: party } = member;
  // About the member shown; it hides the buttons for appointing and excluding, which make no sense
  // for the leader.
  const isLeader = membership.user_id === party.master_id;
  // About the viewer, not the member: naming or dismissing a deputy hangs on this alone, and no
  // right can stand in for it.
  const leads = userId === party.master_id;
  // The leader has every right without its being listed. A viewer with just "remove_member" who
  // opens an ordinary member gets the profile and the exclusion, and for the leader just the
  // profile.
  const may = (right: OneMember["authority"][number]) => leads || authority.includes(right);
  // Takes a text key and translates it here, so callers must not pass text that has been through
  // `tr`.
  const choice = (isOpen: boolean, hook: string, text: string, kind?: "danger") =>
    isOpen ? button({ hook, text: tr(text), kind: kind ?? "secondary" }) : nothing;
  const mayNominate = may("parliamentaries_list");
  return popup({
    icon: face({ avatar: user.avatar, size: 96 }),
    title: user.username,
    content: html`
      <p class="c-popup__message">${roleIn({ isLeader, isDeputy: membership.is_deputy })}</p>
      <div class="c-actions">
        ${button({
          hook: "js-profile",
          text: tr("User profile"),
          kind: "secondary",
          data: { "user-id": user.id },
        })}
        ${choice(!isLeader && may("party_chief"), "js-set-master", "To appoint a leader")}
        ${choice(leads && membership.is_deputy, "js-remove-from-office", "party:To dismiss")}
        ${choice(leads && !membership.is_deputy, "js-change-rights", "To delegate authority")}
        ${
          membership.is_parliamentary
            ? choice(
                mayNominate,
                "js-remove-from-parliament-list",
                "Exclude from the parliamentary list",
              )
            : choice(mayNominate, "js-add-to-parliament-list", "Write in the parliamentary list")
        }
        ${choice(
          !isLeader && may("remove_member"),
          "js-remove-from-members",
          "Exclude from party",
          "danger",
        )}
      </div>
    `,
    actions: button({ hook: "js-back", text: tr("Cancel"), kind: "quiet" }),
  });
}
