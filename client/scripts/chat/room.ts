import { tr } from "../texts";
import { formatBanTime } from "./ban-time";
import type { BanTime, ChatNews, NewsOf, NewsType, Person, PersonInRoom } from "./frames";

/** Something that stands in the room for all to read. */
export interface Message {
  /** The server's number; a notice of the client's own has that of the message before it. */
  readonly id: number;
  readonly text: string;
  /** Absent where the room itself speaks. */
  readonly from?: Person;
  readonly isOwn: boolean;
}

/** What the player knows of the room. */
export interface Room {
  /** In the order of their ids. */
  readonly messages: readonly Message[];
  /** Absent until the server has told who is here. */
  readonly people?: readonly PersonInRoom[];
  readonly me?: Omit<NewsOf<"info">, "type">;
  /** When the player's own ban ends; absent for players who may write. */
  readonly bannedUntil?: BanTime | undefined;
  readonly shown: "nothing" | "messages" | "people";
  /** What has come while the messages were not shown. */
  readonly unread: number;
}

export const emptyRoom: Room = { messages: [], shown: "nothing", unread: 0 };

/** A ban ends by itself; one whose end is no time lasts until the server says otherwise. */
export function isBanned({ bannedUntil }: Room): boolean {
  const end = Number(bannedUntil || Number.NaN);
  return bannedUntil !== undefined && !(end <= Date.now());
}

/** Whether the headers of the screens tell that something is unread; an open window does it itself. */
export const isNewsOutside = ({ shown, unread }: Room) => shown === "nothing" && unread > 0;

export const show = (room: Room, shown: Room["shown"]): Room => ({
  ...room,
  shown,
  unread: shown === "messages" ? 0 : room.unread,
});

/** More than anybody reads back; a window with many more would open slowly. */
const capacity = 500;

function insert(room: Room, at: number, message: Message): Room {
  const { messages, shown, unread } = room;
  const isNews = shown !== "messages" && !message.isOwn;
  return {
    ...room,
    messages: [...messages.slice(0, at), message, ...messages.slice(at)].slice(-capacity),
    unread: isNews ? unread + 1 : unread,
  };
}

function add(room: Room, message: Message): Room {
  const { messages } = room;
  if (messages.some(({ id }) => id === message.id)) return room;
  return insert(room, messages.findLastIndex(({ id }) => id < message.id) + 1, message);
}

/** Tells the player, and nobody else, that they may not write; this comes after all that is known. */
export const remindOfBan = (room: Room): Room =>
  insert(room, room.messages.length, {
    id: room.messages.at(-1)?.id ?? 0,
    text: `${tr("You are banned untill")} ${formatBanTime(room.bannedUntil)}`,
    isOwn: false,
  });

function textOf({ subtype, username, ban_time, operator_name, text }: NewsOf<"service">): string {
  const time = formatBanTime(ban_time);
  if (subtype !== "ban") return [text, time].filter(Boolean).join(" ");
  const by = operator_name ? `${tr("by user")} ${operator_name}` : tr("by administration");
  return `${username} ${tr("banned untill")} ${time} ${by}`;
}

const withBan = (room: Room, userId: number | undefined, is_banned: boolean): Room =>
  room.people
    ? {
        ...room,
        people: room.people.map((one) => (one.id === userId ? { ...one, is_banned } : one)),
      }
    : room;

export const isOwn = ({ from, to }: NewsOf<"message">) => from.id === to?.id;

const reactions: { readonly [Type in NewsType]: (room: Room, news: NewsOf<Type>) => Room } = {
  message: (room, news) =>
    news.text == null
      ? room
      : add(room, { id: news.id, from: news.from, text: String(news.text), isOwn: isOwn(news) }),

  service(room, news) {
    const known = add(room, { id: news.id, text: textOf(news), isOwn: false });
    return news.subtype === "ban" ? withBan(known, news.user_id, true) : known;
  },

  banned: (room, { ban_time }) =>
    remindOfBan({ ...withBan(room, room.me?.id, true), bannedUntil: ban_time }),

  users: (room, { users }) => ({ ...room, people: [...users] }),

  info: (room, { type: _, ...me }) => ({
    ...withBan(room, me.id, me.is_banned),
    me,
    bannedUntil: me.is_banned ? (me.banned_until ?? "") : undefined,
  }),
};

/** The room after the server has told something; news that nobody knows changes nothing. */
export function hear(room: Room, news: ChatNews): Room {
  if (!Object.hasOwn(reactions, news.type)) return room;
  return (reactions[news.type] as (room: Room, news: ChatNews) => Room)(room, news);
}
