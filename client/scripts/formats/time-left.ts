import { now } from "../platform/clock";
import { tr } from "../texts";
import { declOfNum } from "./counts";
import { replace } from "./strings";

const hour = 60 * 60;
const day = 24 * hour;

const days = ["day:день", "day:дня", "day:дней"];
const hours = ["hour:час", "hour:часа", "hour:часов"];

/** The word for so many of them. A key without a text says what it means before its colon. */
function word(count: number, keys: readonly string[]): string {
  const key = declOfNum(count, keys);
  const text = tr(key);
  return text === key ? key.replace(/:.*/, "") : text;
}

/**
 * How long something still lasts, in a sentence with {days} and {hours}, or in another one for less
 * than an hour; both are text keys.
 */
export function timeLeft(until: number, sentence: string, lessThanAnHour: string): string {
  const left = Math.max(0, until - now());
  const [wholeDays, wholeHours] = [Math.floor(left / day), Math.floor((left % day) / hour)];
  if (wholeDays + wholeHours === 0) return tr(lessThanAnHour);
  return replace(
    {
      "{days}": wholeDays > 0 ? `${wholeDays} ${word(wholeDays, days)},` : "",
      "{hours}": `${wholeHours} ${word(wholeHours, hours)}`,
    },
    tr(sentence),
  ).replace("  ", " ");
}
