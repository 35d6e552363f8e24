/*
 * Draws the player's friends, those online before the others, each with a button to remove them.
 * `peopleGroups` does the layout, and `friend` supplies the row for one person.
 */
import type { Friend } from "../requests/replies/friends";
import { tr } from "../texts";
import { peopleGroups } from "./friends/people-groups";
import { personRow, roundButton } from "./parts/person";

interface Shown {
  /** All of them, whatever name is looked for. */
  readonly total: number;
  /**
   * The ones to draw. If this is empty while `total` isn't zero, the search field stays and no
   * group is shown.
   */
  readonly friends: readonly Friend[];
}

/**
 * The id stands on the row and again on the remove button, each of which has its own hook.
 */
const friend = ({ User: user, City: city }: Friend) =>
  personRow({
    id: user.id,
    hook: "js-go-to-profile",
    data: { "has-profile": String(user.has_profile) },
    avatar: user.avatar,
    isOnline: user.online,
    name: user.username,
    text: city.name,
    buttons: roundButton({
      hook: "js-remove",
      icon: "close",
      label: tr("Remove"),
      data: { id: user.id },
    }),
  });

/**
 * The two filters are opposites, so a friend lands in exactly one group; a group without people is
 * dropped by `peopleGroups`.
 */
export const friends = ({ total, friends }: Shown) =>
  peopleGroups({
    total,
    none: { title: tr("No friends :(") },
    groups: [
      { title: "Online", people: friends.filter(({ User }) => User.online) },
      { title: "Offline", people: friends.filter(({ User }) => !User.online) },
    ],
    row: friend,
  });
