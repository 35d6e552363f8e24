import { filterUsername } from "../../formats/names";
import type { Tap } from "./taps";

/** What stands in a field of the form that the player has submitted. */
export const typedIn = ({ element }: Tap, field: string): string =>
  String(new FormData(element as HTMLFormElement).get(field) ?? "");

/** What the player has typed into a field, or chosen there. */
export const fieldValue = ({ element }: Tap): string =>
  "value" in element ? String(element.value) : "";

/** Puts another text into the field, such as what will be read of it. */
export function setFieldValue({ element }: Tap, text: string): void {
  if ("value" in element) element.value = text;
}

/** The name by which its form knows the field. */
export const fieldName = ({ element }: Tap): string => element.getAttribute("name") ?? "";

/**
 * The beginning of a player's name that was typed to look for, empty for all; nothing for one or two
 * letters, which begin too many names to be worth a request.
 */
export function typedName(tap: Tap): string | undefined {
  const name = filterUsername(fieldValue(tap));
  setFieldValue(tap, name);
  return name.length === 1 || name.length === 2 ? undefined : name;
}
