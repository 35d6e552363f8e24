import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/friends"));

export const friends = {
  "friends.list": {
    url: "/user_friends/index.json?name={name=-}",
    cache: false,
    reply: replies("friends"),
  },
  "friends.search": {
    url: "/user_friends/search.json?page={page=1}&name={name=-}",
    cache: false,
    reply: replies("found"),
  },
  "friends.search_social": {
    url: "/user_friends/search_social.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[provider]": "provider", "data[friendIds]": "friendIds" },
    vpageUrl: "/api/user_friends/search_social/{provider}",
    reply: replies("foundAtNetwork"),
  },
  "friends.requests": {
    url: "/user_friends/requests.json?type={type=all}&name={name=-}",
    cache: false,
    reply: replies("requests"),
  },
  "friends.requests_count": {
    url: "/user_friends/requests_count.json?type={type=to}",
    cache: false,
    reply: replies("requestsCount"),
  },
  "friends.remove_friend": {
    url: "/user_friends/remove_friend.json",
    method: "POST",
    data: { "data[UserFriend][friend_id]": "friendId" },
    required: ["friendId"],
    vpageUrl: "/api/user_friends/remove_friend/{friendId}",
  },
  "friends.add_request": {
    url: "/user_friends/add_request.json",
    method: "POST",
    data: { "data[UserFriend][friend_id]": "friendId" },
    required: ["friendId"],
    vpageUrl: "/api/user_friends/add_request/{friendId}",
  },
  "friends.accept_request": {
    url: "/user_friends/accept_request.json",
    method: "POST",
    data: { "data[UserFriend][friend_id]": "friendId" },
    required: ["friendId"],
    invalidate: ["user.notification_badges"],
    after: { menu: "busy" },
    vpageUrl: "/api/user_friends/accept_request/{friendId}",
  },
  "friends.reject_request": {
    url: "/user_friends/reject_request.json",
    method: "POST",
    data: { "data[UserFriend][friend_id]": "friendId" },
    required: ["friendId"],
    vpageUrl: "/api/user_friends/reject_request/{friendId}",
  },
  "friends.revoke_request": {
    url: "/user_friends/revoke_request.json",
    method: "POST",
    data: { "data[UserFriend][friend_id]": "friendId" },
    required: ["friendId"],
    vpageUrl: "/api/user_friends/revoke_request/{friendId}",
  },
} as const satisfies Record<string, RequestDescription>;
