import type { App } from "./app";
import { options } from "./options";
import { store } from "./platform/store";
import type { ScreenId } from "./screens";

/** A malformed escape is taken as it stands: an odd link must not stop the start. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The player whose profile the address asks for; only the first pair of the query counts. */
export function askedPlayer(query: string): string | undefined {
  const [name, value] = (query.replace(/^\?/, "").split("&")[0] ?? "").split("=").map(decode);
  return name === "user_id" && value ? value : undefined;
}

/** Opens what the player sees first. */
export async function openFirstScreen(app: App): Promise<void> {
  const { credentials, screens } = app;
  const user_id = askedPlayer(location.search);
  const asked = user_id ? { user_id } : {};
  if (options.locked) return screens.main("app_locked");

  const redirect = options.debug && store.get("redirect");
  if (redirect) return openForDeveloper(app, redirect as ScreenId);

  if (credentials.get("auth") || credentials.get("auth_token"))
    return screens.main("auto_login", asked);
  await app.loadPhoneTexts();
  screens.main("login", asked);
}

/** Debug builds may start on any screen, to see a change at once. */
function openForDeveloper(app: App, screen: ScreenId): void {
  app.server.call("auth", app.credentials.get("auth") ?? {}, {
    success: ({ userId }) => {
      if (!userId) return;
      app.session.setUserId(userId);
      app.menu.init();
      app.shortInfo.init();
      app.screens.main(screen);
    },
    error: () => app.screens.main("login"),
  });
}
