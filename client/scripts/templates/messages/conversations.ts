/*
 * Renders one conversation as a log with the oldest loaded message on top, buttons for further
 * pages at both ends and the writing footer below. Each message looks at its neighbours to tell
 * where a block by one player begins and ends, which decides its corners and whether the face is
 * seen. The text being written comes from the caller and goes back into the footer on every
 * render.
 */
import { html, nothing } from "lit-html";
import { moment } from "../../formats/dates";
import type { Conversation, Message } from "../../requests/replies/messages";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { messageCorners } from "../parts/message-corners";
import { avatarPicture } from "../parts/picture";
import { standIn } from "../parts/stand-in";
import { writingFooter } from "../parts/writing";

interface Shown {
  readonly conversation: Conversation;
  /** The player's own face. */
  readonly avatar: string;
  readonly userId: number;
  /** What the player is writing. */
  readonly text: string;
}

const said = ({ Body: { body, created } }: Message, look: string) => html`
  <p class=${look}>${body}<small class="c-message__time">${moment(created)}</small></p>
`;

/** A block of messages by the same player stands under one face. */
const message = (one: Message, index: number, all: readonly Message[], userId: number) => {
  // `all` has to be the reversed list that `index` belongs to, since the neighbours are looked up
  // in it.
  const { User: user } = one;
  // Before the first message there is no neighbour; undefined differs from the user's id, so a
  // block starts there. The end of the list closes a block in the same way. For the authors 7, 7,
  // 9 the first opens a block, the second closes it, and the third does both.
  const isFirst = all[index - 1]?.User.id !== user.id;
  const shape = messageCorners(isFirst, all[index + 1]?.User.id !== user.id);
  // The player's own messages stand without face or name.
  if (user.id === userId)
    return html`<div class="c-message">${said(one, `c-message-out ${shape}`)}</div>`;
  // Within a block the button stays in the page and is merely hidden, so each message from others
  // has the same structure.
  return html`
    <div class="c-message c-message--from">
      <button
        type="button"
        class="c-msg-username js-goto-profile"
        ?hidden=${!isFirst}
        data-user-id=${user.id}
        data-user-has-profile=${user.has_profile}
      >
        ${avatarPicture(user.avatar, 44)} ${user.username}
        ${user.isOnline ? html`<i class="c-online" role="img" aria-label=${tr("Online")}></i>` : nothing}
      </button>
      ${said(one, `c-message-in ${shape}`)}
    </div>
  `;
};

const more = (hook: string, text: string, isThere: boolean) =>
  isThere ? html`<button type="button" class="c-more ${hook}">${tr(text)}</button>` : nothing;

const silence = () =>
  card(standIn({ picture: "letterbox", title: tr("Nobody has written anything yet") }));

export function conversations({ conversation, avatar, userId, text }: Shown) {
  // Pages are counted from the newest message backwards: the next page holds older ones, so its
  // button stands on top and speaks of previous messages.
  const { nextPage, prevPage } = conversation.paging.Message;
  return html`
    <div class="c-conversation" role="log">
      ${more("js-next-page", "Load previous messages", nextPage)}
      ${conversation.messages.length === 0 ? silence() : nothing}
      ${conversation.messages.toReversed().map((one, index, all) => message(one, index, all, userId))}
      ${more("js-prev-page", "Load next messages", prevPage)}
    </div>
    ${writingFooter({
      form: "js-send-message-form",
      face: html`
        <button type="submit" class="js-send-message" tabindex="-1" aria-hidden="true">
          ${avatarPicture(avatar, 48)}
        </button>
      `,
      label: tr("Message"),
      text,
      hook: "js-message",
      send: { hook: "js-send-message" },
    })}
  `;
}
