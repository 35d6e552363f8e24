import { describe, expect, it } from "vitest";
import type { ChatNews } from "./frames";
import { emptyRoom, hear, type Room, show } from "./room";

const anna = { id: 1, username: "Anna", avatar: "1" };
const marek = { id: 2, username: "Marek", avatar: "2" };

/** As Anna gets it. */
const message = (id: number, from = marek): ChatNews => ({
  type: "message",
  id,
  from,
  to: anna,
  text: `message ${id}`,
});

const ban: ChatNews = {
  type: "service",
  subtype: "ban",
  id: 5,
  user_id: 2,
  username: "Marek",
  ban_time: "tomorrow",
};

const hearAll = (room: Room, ...news: readonly ChatNews[]) => news.reduce(hear, room);

const idsIn = ({ messages }: Room) => messages.map(({ id }) => id);

it("keeps messages in the order of their ids, each once, whenever they come", () => {
  const room = hearAll(show(emptyRoom, "messages"), message(7), message(9));
  const withHistory = hearAll(room, message(3), message(7), message(8), message(9), message(10));
  expect(idsIn(withHistory)).toEqual([3, 7, 8, 9, 10]);
});

it("forgets the oldest messages of a long talk", () => {
  const ids = Array.from({ length: 600 }, (_, index) => index + 1);
  const room = hearAll(show(emptyRoom, "messages"), ...ids.map((id) => message(id)), message(3));
  expect(idsIn(room)).toEqual(ids.slice(100));
});

it("keeps its own notices where they came, without taking an id from a message", () => {
  const banned = { type: "banned", ban_time: "tomorrow" } as const;
  const room = hearAll(show(emptyRoom, "messages"), message(7), banned, banned);
  const texts = hearAll(room, message(8), message(3)).messages.map(({ text }) => text);
  const notice = "You are banned untill tomorrow";
  expect(texts).toEqual(["message 3", "message 7", notice, notice, "message 8"]);
});

describe("unread", () => {
  it.each([
    ["another player's message", message(5), 1],
    ["the player's own message", message(5, anna), 0],
    ["a notice", ban, 1],
    ["a ban of the player", { type: "banned", ban_time: 0 } as const, 1],
    ["who is here", { type: "users", users: [] } as const, 0],
  ])("counts %s only while the messages are not shown", (_, news, count) => {
    expect(hear(emptyRoom, news).unread).toBe(count);
    const beside = hear(show(emptyRoom, "people"), news);
    expect(beside.unread).toBe(count);
    expect(show(beside, "messages").unread).toBe(0);
    expect(hear(show(emptyRoom, "messages"), news).unread).toBe(0);
  });

  it("counts nothing twice", () => {
    expect(hearAll(emptyRoom, message(5), message(5)).unread).toBe(1);
  });
});

describe("bans", () => {
  const time = new Date(2024, 1, 3, 9, 5).getTime();

  it.each([
    [{ ...ban, ban_time: time }, "Marek banned untill 02.03-09:05 by administration"],
    [{ ...ban, operator_name: "Irina" }, "Marek banned untill tomorrow by user Irina"],
    [{ type: "service", id: 5, text: "Closed", ban_time: `${time}` }, "Closed 02.03-09:05"],
    [{ type: "service", id: 5, text: "Welcome" }, "Welcome"],
  ] as const)("are told in words: %j", (news, text) => {
    expect(hear(emptyRoom, news).messages).toMatchObject([{ text }]);
  });

  it("show in the list of people, and end with what the server says of the player", () => {
    const people = [anna, marek].map((one) => ({ ...one, is_banned: false }));
    const info = { type: "info", id: 1, username: "Anna", is_admin: false } as const;
    const banned = hearAll(
      emptyRoom,
      { type: "users", users: people },
      { ...info, is_banned: true, banned_until: time },
      ban,
    );
    expect(banned.bannedUntil).toBe(time);
    expect(banned.people?.map(({ is_banned }) => is_banned)).toEqual([true, true]);

    const free = hear(banned, { ...info, is_banned: false });
    expect(free.bannedUntil).toBeUndefined();
    expect(free.people?.map(({ is_banned }) => is_banned)).toEqual([false, true]);
  });
});
