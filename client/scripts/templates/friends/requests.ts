/*
 * Sorts friend requests into those the player has sent and those sent to them, and draws a person
 * row for each. One test, on the id in `UserFriend`, picks both the group and the buttons of a
 * row, so the two can't disagree.
 */
import type { FriendRequest } from "../../requests/replies/friends";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { personRow, roundButton } from "../parts/person";
import { peopleGroups } from "./people-groups";

interface Shown {
  readonly total: number;
  readonly requests: readonly FriendRequest[];
  /** The player's own id. */
  readonly userId: number;
}

const answers = (id: number) => [
  roundButton({
    hook: "js-accept",
    icon: "check-green",
    label: tr("Accept"),
    isMain: true,
    data: { id },
  }),
  roundButton({ hook: "js-reject", icon: "close", label: tr("Reject"), data: { id } }),
];

const revoke = (id: number) =>
  button({ hook: "js-revoke", text: tr("Revoke"), kind: "secondary", data: { id } });

export function requests({ total, requests, userId }: Shown) {
  // With `userId` 7, a request whose `user_id` is 7 stands under "From me" with Revoke; one with 9
  // stands under "To me" with Accept and Reject.
  const isOwn = ({ UserFriend }: FriendRequest) => UserFriend.user_id === userId;
  const row = (request: FriendRequest) => {
    const { User: user, City: city } = request;
    return personRow({
      id: user.id,
      avatar: user.avatar,
      name: user.username,
      text: city.name,
      buttons: isOwn(request) ? revoke(user.id) : answers(user.id),
    });
  };
  return peopleGroups({
    total,
    none: { picture: "letterbox", title: tr("No requests") },
    groups: [
      { title: "From me", people: requests.filter(isOwn) },
      { title: "To me", people: requests.filter((request) => !isOwn(request)) },
    ],
    row,
  });
}
