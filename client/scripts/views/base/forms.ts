import type { Tap } from "./taps";

/** What stands in a field of the form that the player has submitted. */
export const typedIn = ({ element }: Tap, field: string): string =>
  String(new FormData(element as HTMLFormElement).get(field) ?? "");
