import { translations } from "../texts";

// Times are Unix seconds, as the game server sends them, and show in the player's time zone.

/** German writes dates and times as the whole game does: 05.03.2024 and 14:05. */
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

/** As newspapers date their articles, with the month in the player's language: 9:5 22, Dec 26 */
export function dateline(time: number): string {
  const date = new Date(time * 1000);
  const year = String(date.getFullYear()).slice(-2);
  return `${date.getHours()}:${date.getMinutes()} ${date.getDate()}, ${monthOf(date, "short")} ${year}`;
}

const minute = 60;
const hour = 60 * minute;
const wholeDay = 24 * hour;

const ages = [
  { unit: "year", size: 365 * wholeDay },
  { unit: "month", size: 30 * wholeDay },
  { unit: "day", size: wholeDay },
  { unit: "hour", size: hour },
  { unit: "minute", size: minute },
] as const;

const now = () => Math.floor(Date.now() / 1000);

/** How long ago something was, in the player's language: 3 hours ago. */
export function timeAgo(time: number): string {
  // A phone whose clock is slow must not put the past into the future.
  const age = Math.max(1, now() - time);
  const { unit, size } = ages.find(({ size }) => age >= size) ?? { unit: "second", size: 1 };
  return new Intl.RelativeTimeFormat(translations.language).format(-Math.floor(age / size), unit);
}

export const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, "0");

/** A length of time in hours and minutes, with as many hours as it takes: 25:00. */
export const hoursAndMinutes = (seconds: number): string =>
  `${twoDigits(seconds / hour)}:${twoDigits((seconds % hour) / minute)}`;

/** How long an effect lasts; the minute that has begun counts, except for the hours of a long one. */
export function lasting(seconds: number): string {
  const minutes = Math.ceil(seconds / minute);
  const hours = seconds > 23 * hour ? seconds / hour : minutes / 60;
  return `${twoDigits(hours)}:${twoDigits(minutes % 60)}`;
}

/** How far away a time is, in hours and minutes. */
export const distanceTo = (time: number): string => hoursAndMinutes(Math.abs(time - now()));

const clockOf = (seconds: number) =>
  `${hoursAndMinutes(seconds % wholeDay)}:${twoDigits(seconds % minute)}`;

/** What is left until a time, as days and a clock: 01 02:03:04. Nothing once it has come. */
export function countdown(until: number): string | undefined {
  const left = until - now();
  if (left <= 0) return undefined;
  return left < wholeDay ? clockOf(left) : longCountdown(until);
}

/** The same, but it names the days even where there are none, and stays when the time has come. */
export function longCountdown(until: number): string {
  const left = Math.max(0, until - now());
  return `${twoDigits(left / wholeDay)} ${clockOf(left)}`;
}

/** What is left until a time, with as many hours as it takes: 25:04:09. */
export function hoursLeft(until: number): string {
  const left = Math.max(0, until - now());
  return `${Math.floor(left / hour)}:${minutesAndSeconds(left % hour)}`;
}

/** What is left until a time, with as many minutes as it takes: 60:00. */
export const minutesLeft = (until: number): string => minutesAndSeconds(Math.max(0, until - now()));

const minutesAndSeconds = (seconds: number) =>
  `${twoDigits(seconds / minute)}:${twoDigits(seconds % minute)}`;
