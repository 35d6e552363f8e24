import { options } from "./options";
import { credentials } from "./platform/credentials";

/** The player whose profile the address asks for; only the first pair of the query counts. */
function askedPlayer(query: string): number | undefined {
  const [name, value] = [...new URLSearchParams(query)][0] ?? [];
  return name === "user_id" ? Number(value) || undefined : undefined;
}

/** What the player sees first. */
export function firstScreen() {
  if (options.locked) return { id: "app_locked" } as const;
  const user_id = askedPlayer(location.search);
  const isKnown = credentials.get("auth") || credentials.get("auth_token");
  return { id: isKnown ? "auto_login" : "login", options: user_id ? { user_id } : {} } as const;
}
