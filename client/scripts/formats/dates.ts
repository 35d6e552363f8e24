import { now } from "../platform/clock";
import { translations } from "../texts";
import { twoDigits } from "./durations";

// Times are Unix seconds, as the game server sends them, and show in the player's time zone.

/**
 * German writes dates and times as the whole game does: 05.03.2024 and 14:05. A slow phone takes its time to make
 * these, so nothing that loads before the sign-in may need them.
 */
const calendar = new Intl.DateTimeFormat("de", {
  day: "2-digit",
  month: "2-digit",
  year: "numeric",
});
const clock = new Intl.DateTimeFormat("de", { hour: "2-digit", minute: "2-digit" });

/** 05.03.2024 */
export const day = (time: number): string => calendar.format(time * 1000);

const shortCalendar = new Intl.DateTimeFormat("de");

/** 5.3.2024 */
export const shortDay = (time: number): string => shortCalendar.format(time * 1000);

/** 14:05 */
export const timeOfDay = (time: number): string => clock.format(time * 1000);

/** As reports of battles tell the time: 9.07 */
export const reportTime = (time: number): string =>
  timeOfDay(time).replace(":", ".").replace(/^0/, "");

/** When something was, in few letters: 14:05 today, 07.03 before. */
export const moment = (time: number): string =>
  time * 1000 > new Date().setHours(0, 0, 0, 0) ? timeOfDay(time) : day(time).slice(0, 5);

/** Date and time with the month's name, in the player's language. */
export const dayAndTime = (time: number): string =>
  new Intl.DateTimeFormat(translations.language, {
    dateStyle: "medium",
    timeStyle: "short",
  }).format(time * 1000);

/** The month in the player's language, as it stands beside a day: Slavic languages decline it. */
function monthOf(date: Date, month: "long" | "short"): string {
  const words = new Intl.DateTimeFormat(translations.language, { day: "numeric", month });
  return words.formatToParts(date).find(({ type }) => type === "month")?.value ?? "";
}

/** 5 March 2024, 2:05, with the hours of a clock face. */
export function dateAndClock(time: number): string {
  const date = new Date(time * 1000);
  const clockTime = `${date.getHours() % 12 || 12}:${twoDigits(date.getMinutes())}`;
  return `${date.getDate()} ${monthOf(date, "long")} ${date.getFullYear()}, ${clockTime}`;
}

/** As newspapers date their articles, with the month in the player's language: 09:05 22, Dec 26 */
export function dateline(time: number): string {
  const date = new Date(time * 1000);
  const year = String(date.getFullYear()).slice(-2);
  return `${timeOfDay(time)} ${date.getDate()}, ${monthOf(date, "short")} ${year}`;
}

const hour = 60 * 60;
const wholeDay = 24 * hour;

const ages = [
  { unit: "year", size: 365 * wholeDay },
  { unit: "month", size: 30 * wholeDay },
  { unit: "day", size: wholeDay },
  { unit: "hour", size: hour },
  { unit: "minute", size: 60 },
] as const;

/** How long ago something was, in the player's language: 3 hours ago. */
export function timeAgo(time: number): string {
  // A phone whose clock is slow must not put the past into the future.
  const age = Math.max(1, now() - time);
  const { unit, size } = ages.find(({ size }) => age >= size) ?? { unit: "second", size: 1 };
  return new Intl.RelativeTimeFormat(translations.language).format(-Math.floor(age / size), unit);
}
