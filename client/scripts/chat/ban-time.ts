import { timeOfDay } from "../formats/dates";
import { twoDigits } from "../formats/durations";

/** When a ban ends, as 11.05-14:07 for the 5th of November; a text that is ready stays as it is. */
export function formatBanTime(time: unknown): string {
  const ms = Number(time || Number.NaN);
  if (Number.isNaN(ms)) return typeof time === "string" ? time : "";
  const date = new Date(ms);
  const day = `${twoDigits(date.getMonth() + 1)}.${twoDigits(date.getDate())}`;
  return `${day}-${timeOfDay(ms / 1000)}`;
}
