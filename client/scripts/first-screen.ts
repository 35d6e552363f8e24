import type { App } from "./app";
import { options } from "./options";

/** The player whose profile the address asks for; only the first pair of the query counts. */
function askedPlayer(query: string): string | undefined {
  const [name, value] = [...new URLSearchParams(query)][0] ?? [];
  return name === "user_id" && value ? value : undefined;
}

/** Opens what the player sees first. */
export async function openFirstScreen(app: App): Promise<void> {
  const { credentials, screens } = app;
  if (options.locked) return screens.main("app_locked");
  const user_id = askedPlayer(location.search);
  const asked = user_id ? { user_id } : {};
  if (credentials.get("auth") || credentials.get("auth_token"))
    return screens.main("auto_login", asked);
  await app.loadPhoneTexts();
  screens.main("login", asked);
}
