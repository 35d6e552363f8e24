import { options } from "../options";
import { translations } from "../texts";

/** The players' handbook in the player's language; a build may have none. */
export function wikiAddress(): string | undefined {
  if (!options.wikiURL) return undefined;
  const address = new URL(options.wikiURL);
  address.searchParams.set("setlang", translations.getLn());
  return address.href;
}
