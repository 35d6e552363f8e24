import type { PartyRequests } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { personRow, roundButton } from "../parts/person";
import { standIn } from "../parts/stand-in";

/**
 * Both buttons carry the id of the request, so an answer concerns this request and not the user as
 * such.
 */
const answers = (id: number) => [
  roundButton({
    hook: "js-accept",
    icon: "check-green",
    label: tr("Accept"),
    isMain: true,
    data: { "request-id": id },
  }),
  roundButton({
    hook: "js-decline",
    icon: "close",
    label: tr("Reject"),
    data: { "request-id": id },
  }),
];

/**
 * The town comes once with the reply and is the same text in every row.
 */
export const partyRequests = ({ requests, town }: PartyRequests) =>
  card(
    requests.length > 0
      ? requests.map(({ PartyRequest: { id }, User: user }) =>
          personRow({
            id: user.id,
            avatar: user.avatar,
            name: user.username,
            text: town,
            buttons: answers(id),
          }),
        )
      : standIn({ picture: "letterbox", title: tr("Nobody is waiting for an answer") }),
  );
