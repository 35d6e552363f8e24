/*
 * Draws the chat window from the state it is given: a header, then either the messages or the
 * players, then a notice while there is no connection, and the form for writing. `chat` picks the
 * middle part by `room.shown`, and the header's first button leads to the other one. Messages from
 * the room come before those in `unheard`, which have been written here but not yet repeated by
 * the room. Nothing here changes state; clicks are found by the `js-` hooks and the data beside
 * them.
 */
import { html, nothing } from "lit-html";
import { repeat } from "lit-html/directives/repeat.js";
import type { Chat } from "../chat/chat";
import type { PersonInRoom } from "../chat/frames";
import { isBanned, type Message, type Room } from "../chat/room";
import { tr } from "../texts";
import { button } from "./parts/button";
import { emptyText } from "./parts/empty-text";
import { icon } from "./parts/icon";
import { listLoader } from "./parts/list-loader";
import { messageCorners } from "./parts/message-corners";
import { avatarPicture } from "./parts/picture";
import { writing } from "./parts/writing";

interface Shown extends Pick<Chat, "room" | "unheard" | "isConnected"> {
  /** What the player is writing. */
  readonly text: string;
  /** The player whom an administrator is about to ban. */
  readonly choosing: number | undefined;
}

/**
 * The first button names where it leads, the title where the player is: over the list of players,
 * the button says messages. The mark for unread messages shows only there, since whoever has the
 * messages open sees them arrive.
 */
function header({ shown, unread }: Room) {
  const showsPeople = shown === "people";
  return html`
    <div class="c-header-wrapper">
      <button
        type="button"
        id="chat-users"
        class="c-header__button js-chat-list"
        aria-label=${showsPeople ? tr("Messages") : tr("Players")}
      >
        ${icon(showsPeople ? "chat" : "users")}
        <span id="chat-msg-count" class="c-header__news chat_msg_count" ?hidden=${!showsPeople || !unread}></span>
      </button>
      <h2 id="chat-title" class="c-header__title">${showsPeople ? tr("Players") : tr("Chat")}</h2>
      <button
        type="button"
        id="chat-trigger"
        class="c-header__button js-chat-close"
        aria-label=${tr("Close")}
      >
        ${icon("close")}
      </button>
    </div>
  `;
}

/** A text that begins with the player's name is meant for them. */
function textFor(username: string | undefined, text: string) {
  // Without a name there is nothing to mark, and an empty one would match every text. For "Ann"
  // the text "Ann, hello" becomes a bold "Ann" followed by ", hello".
  if (!username || !text.startsWith(username)) return text;
  return html`<b>${username}</b>${text.slice(username.length)}`;
}

/**
 * Messages in a row from one sender form a group, found by comparing ids with both neighbours. For
 * senders 7, 7, 9 the first message opens a group, the second closes it, and the third does both.
 * Only the opening one shows picture and name. A text without a sender is a service line and
 * splits the group around it.
 */
function message({ from, text, isOwn }: Message, index: number, { messages, me }: Room) {
  if (!from) return html`<p class="c-message c-message-service">${text}</p>`;
  // At either end of the list the neighbour is undefined, which differs from any id, so the
  // outermost messages open or close a group.
  const isFirst = messages[index - 1]?.from?.id !== from.id;
  const isLast = messages[index + 1]?.from?.id !== from.id;
  const shape = messageCorners(isFirst, isLast);
  if (isOwn) return html`<p class="c-message c-message-out ${shape}">${text}</p>`;
  return html`
    <div class="c-message c-message--from js-add-name" data-name=${from.username}>
      ${
        isFirst
          ? html`
            <button type="button" class="c-msg-username">
              ${avatarPicture(from.avatar, 44)} ${from.username}
            </button>
          `
          : nothing
      }
      <p class="c-message-in ${shape}">${textFor(me?.username, text)}</p>
    </div>
  `;
}

/** Pale until the room repeats it, which is when others can read it. */
const onItsWay = (text: string) => html`
  <p class="c-message c-message-out c-message--sent msg-brdrs" aria-hidden="true">${text}</p>
`;

/**
 * The message object itself is its key, so an element stays with its message when the list shifts.
 * Replacing a message by a copy makes a new element, and the same object must not occur twice. The
 * text for an empty chat waits for the connection, because until then silence proves nothing.
 */
const messageList = ({ room, unheard, isConnected }: Shown) => html`
  <div
    id="chat-screen"
    class="c-chat_screen c-chat_screen--messages"
    role="log"
    tabindex="0"
    aria-labelledby="chat-title"
  >
    <div>
      ${repeat(
        room.messages,
        (one) => one,
        (one, index) => message(one, index, room),
      )}
      ${unheard.map(onItsWay)}
    </div>
    ${isConnected && room.messages.length + unheard.length === 0 ? emptyText(tr("Nobody has written anything yet")) : nothing}
  </div>
`;

const banSelector = (id: number) => html`
  <span id="chat-user-${id}" class="ban-slider">
    ${button({ hook: "c-ban-cancel-btn", text: "X", kind: "secondary" })}
    ${button({ hook: "c-ban-confirm-btn js-ban", text: tr("Ban"), kind: "danger", data: { "user-id": id } })}
  </span>
`;

function person({ id, username, avatar, is_banned }: PersonInRoom, { room, choosing }: Shown) {
  const { me } = room;
  // Takes an administrator who is not banned, and a player who is neither the administrator nor
  // banned already.
  const canBan = me?.is_admin && !isBanned(room) && id !== me.id && !is_banned;
  // The ban buttons need `canBan` as well as `choosing`, so they vanish once the player is banned,
  // even if the choice still stands.
  return html`
    <div
      class="c-chat-user ${is_banned ? "c-chat-user--banned" : ""} ${canBan ? "js-ban-selector" : ""}"
      data-user-id=${id}
    >
      <button type="button" class="c-chat-user__name js-add-name" data-name=${username}>
        ${avatarPicture(avatar, 36)} ${username}
      </button>
      ${canBan && choosing === id ? banSelector(id) : nothing}
    </div>
  `;
}

/**
 * The loader shows only while the list is unknown; an empty list is an answer and leaves the
 * screen blank.
 */
const peopleList = (shown: Shown) => html`
  <div id="users-screen" class="c-chat_screen">
    ${shown.room.people?.map((one) => person(one, shown)) ?? listLoader()}
  </div>
`;

/**
 * Undefined means that no connection has been made yet, false that it was lost or failed. `chat`
 * does not call this while connected.
 */
const connectionState = (isConnected?: boolean) => html`
  <p class="c-chat__state" role="status">
    ${
      isConnected === undefined
        ? tr("Connecting")
        : tr("Sorry, but there's some problem with your socket or the server is down.")
    }
  </p>
`;

const footer = ({ room, text }: Shown) => html`
  <form id="c-chat-footer" class="js-chat-form">
    ${writing({
      label: tr("Message"),
      text,
      hook: "js-chat-input",
      input: { id: "chat-msg", maxlength: 1000, "aria-invalid": String(isBanned(room)) },
      send: { id: "chat-send", hook: "js-chat-send" },
    })}
  </form>
`;

export const chat = (shown: Shown) => html`
  <section id="chat-window" class="c-chat" data-place="friends" role="dialog" aria-labelledby="chat-title" tabindex="-1">
    ${header(shown.room)}
    ${shown.room.shown === "people" ? peopleList(shown) : messageList(shown)}
    ${shown.isConnected ? nothing : connectionState(shown.isConnected)}
    ${footer(shown)}
  </section>
`;
