import { now } from "../platform/clock";

// Times are Unix seconds, as the game server sends them, lengths of time seconds.

const minute = 60;
const hour = 60 * minute;
const wholeDay = 24 * hour;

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
export const distanceTo = (time: number): string => hoursAndMinutes(Math.max(0, time - now()));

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
