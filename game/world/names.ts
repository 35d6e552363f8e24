import { said } from "../words/said";
import { Refusal } from "./refusal";

const most = 40;

/** A name as somebody has typed it; refuses what can't be read on a sign. */
export function nameFrom(typed: string, least = 1): string {
  const name = typed.trim();
  if (name.length < least || name.length > most)
    throw new Refusal(said("From {least} to {most} letters, please", { least, most }));
  return name;
}
