import { html } from "lit-html";
import { moment } from "../formats/dates";
import { truncate } from "../formats/strings";
import type { Dialog, Dialogs } from "../requests/replies/messages";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card } from "./parts/card";
import { faceAndTexts } from "./parts/face-and-texts";
import { to } from "./parts/links";
import { roundButton } from "./parts/person";
import { avatarPicture } from "./parts/picture";
import { standIn } from "./parts/stand-in";

interface Shown {
  readonly dialogs: Dialogs;
  /** Whose row the player has drawn aside. */
  readonly drawn: number | undefined;
}

const longestPreview = 50;

/** The beginning of what the player has written, or all that the other one has. */
function preview({ 0: last }: Dialog, own: string, isNew: boolean) {
  const { last_message_body: body } = last;
  // The status `sent` marks the player's own message, which gets their avatar and is cut to
  // `longestPreview`.
  if (last.last_message_status === "sent")
    return html`${avatarPicture(own, 24)} <span>${truncate(body, longestPreview)}</span>`;
  return html`<span>${isNew ? html`<b>${body}</b>` : body}</span>`;
}

/**
 * `data-is-drawn` is a plain attribute, so lit-html writes `true` or `false` into it and it is
 * present on every row; styles have to compare its value. An undefined `drawn` matches no row.
 */
function dialog(one: Dialog, { dialogs, drawn }: Shown) {
  // A dialog keeps its last message under the key 0, next to the receiver.
  const { Receiver: receiver, 0: last } = one;
  // A message that the player sent does not count as new, even when its flag says so.
  const isNew = last.last_message_isNew && last.last_message_status !== "sent";
  const id = { "user-id": receiver.id };
  return html`
    <div
      class="c-panel c-person c-message-wrapper ${isNew ? "c-message-wrapper--new" : ""}"
      data-is-drawn=${receiver.id === drawn}
    >
      ${faceAndTexts({
        id: receiver.id,
        name: receiver.username,
        avatar: receiver.avatar,
        isOnline: last.userOnline,
        hasProfile: receiver.has_profile,
        isFaceless: !receiver.avatar,
        faceHook: "js-goto-profile",
        hook: "js-message js-goto-conversations",
        texts: html`
          <b>${receiver.username}</b>
          <time>${moment(last.last_message_timestamp)}</time>
          <span class="c-message-wrapper__text">${preview(one, dialogs.user.User.avatar, isNew)}</span>
        `,
      })}
      <span class="c-message-btns">
        ${roundButton({ hook: "js-hide-dialog", icon: "hide", label: tr("Hide"), data: id })}
        ${roundButton({ hook: "js-delete-dialog", icon: "close", label: tr("Delete"), data: id })}
      </span>
    </div>
  `;
}

/**
 * A negative result puts `one` first: with times 300 and 100 it is 100 - 300 = -200, so the later
 * message leads.
 */
const latestFirst = (one: Dialog, other: Dialog) =>
  other[0].last_message_timestamp - one[0].last_message_timestamp;

const write = () =>
  button({
    hook: "js-goto-dialog",
    text: tr("New message"),
    isBig: true,
    data: to("messages/search"),
  });

export const messages = (shown: Shown) => {
  // `toSorted` makes a new array, so the order within the caller's `dialogs` stays as it was.
  const all = shown.dialogs.messages.toSorted(latestFirst);
  return html`
    ${card(
      all.length > 0
        ? all.map((one) => dialog(one, shown))
        : standIn({
            picture: "letterbox",
            title: tr("It seems you have no messages"),
            text: tr("try again later"),
          }),
    )}
    ${write()}
  `;
};
