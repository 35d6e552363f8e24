/*
 * Describes the message requests as data: address, form fields, required options, and which other
 * requests a call makes outdated. The code in match.ts reads descriptions of this shape backwards,
 * from a sent address and form to the options.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/messages"));

/**
 * In match.ts, /messages/new_msg/7/page:2.json reads back as userId "7" and page "2", both text.
 * Sending, deleting and hiding put userId in the same form field, so the address tells them apart.
 */
export const messages = {
  messages: { url: "/messages/message_list.json", cache: false, reply: replies("dialogs") },
  "messages.fromUser": {
    url: "/messages/new_msg/{userId}/page:{page}.json",
    required: ["userId", "page"],
    invalidate: ["messages", "user.notification_badges"],
    reply: replies("conversation"),
  },
  "messages.usersSearch": {
    url: "/users/ajax_search_user.json?query={query}&onlyOnline={onlyOnline}",
    required: ["query", "onlyOnline"],
    after: { menu: "busy" },
  },
  "messages.send": {
    url: "/messages/new_message.json",
    method: "POST",
    data: { "data[Message][receiver_id]": "userId", "data[Message][body]": "message" },
    required: ["userId", "message"],
    invalidate: ["messages", "messages.fromUser"],
    showLoader: false,
  },
  "messages.deleteDialog": {
    url: "/messages/delete.json",
    method: "POST",
    data: { "data[Message][receiver_id]": "userId" },
    required: ["userId"],
    invalidate: ["messages", "messages.fromUser"],
  },
  "messages.hideDialog": {
    url: "/messages/hide.json",
    method: "POST",
    data: { "data[Message][receiver_id]": "userId" },
    required: ["userId"],
    invalidate: ["messages", "messages.fromUser"],
  },
} as const satisfies Record<string, RequestDescription>;
