/*
 * Plays a player in a chat room full of townspeople and checks when and by whom they are answered.
 * Fake timers stand in for the minutes that typing and pauses take, and the listener collects in
 * `heard` what others say.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { ChatNews, NewsOf } from "../../client/scripts/chat/frames";
import { ChatRoom } from "./room";
import { SmallTalk } from "./small-talk";

const player = { id: 1, username: "Anna", avatar: "1" };
const minute = 60_000;

let room: ChatRoom;
let heard: NewsOf<"message">[];

const listener = {
  person: player,
  hear(news: ChatNews) {
    // The room tells speakers their own messages too, so those of the player are left out.
    if (news.type === "message" && news.from.id !== player.id) heard.push(news);
  },
};

beforeEach(() => {
  vi.useFakeTimers();
  heard = [];
  // `Date.now` is looked up after the timers are faked, so the room's clock moves along with them.
  room = new ChatRoom(Date.now);
  new SmallTalk(room);
});

afterEach(() => {
  vi.useRealTimers();
});

it.each([
  ["Hello!", /./],
  ["Where do I find work?", /^Tomas$/],
  ["Ida, have you seen my umbrella?", /^Ida$/],
  ["Brandt, where do I find work?", /^Captain Brandt$/],
])("answers %j once, after the time that typing takes", (text, name) => {
  room.enter(listener);
  room.say(player, text);
  vi.advanceTimersByTime(1000);
  expect(heard).toEqual([]);
  // Typing takes at least 2 seconds, and a conversation starts after 20 at the earliest, so within
  // these 13 only an answer can be heard.
  vi.advanceTimersByTime(12_000);
  expect(heard).toHaveLength(1);
  expect(heard[0]?.from.username).toMatch(name);
});

it("leaves players alone who talk about something else", () => {
  room.enter(listener);
  // "Friday" has "ida" in it, which must not count as calling Ida.
  room.say(player, "On Friday it rained");
  vi.advanceTimersByTime(15_000);
  expect(heard).toEqual([]);
});

it("goes on talking while there are players, without repeating itself, and not without them", () => {
  room.enter(listener);
  vi.advanceTimersByTime(10 * minute);
  const texts = heard.map(({ text }) => text);
  expect(texts.length).toBeGreaterThan(10);
  // The deck holds 28 lines in 11 conversations. At most three were said at the start, so 25 are
  // left before one can come again.
  expect(new Set(texts.slice(0, 20)).size).toBe(Math.min(20, texts.length));

  const history = () => {
    heard = [];
    room.tellHistory(listener);
    return heard;
  };
  room.leave(listener);
  // A conversation that was planned while the player was there still runs to its end, which takes
  // less than two minutes.
  vi.advanceTimersByTime(2 * minute);
  const before = history();
  vi.advanceTimersByTime(60 * minute);
  expect(history()).toEqual(before);
});
