import type { App } from "../app";
import { options } from "../options";
import { log } from "../platform/log";
import type { PushOptions } from "../platform/phone-services";
import { reportTo } from "../platform/reporting";

/** What each platform's push service wants to know. */
function pushOptions(platform: string): PushOptions {
  if (["android", "Android", "amazon-fireos"].includes(platform))
    return { android: { senderID: options.pushSenderId ?? "" } };
  if (platform === "windows") return { windows: { channelName: "MorvantaMain" } };
  return { ios: { badge: "true", sound: "true", alert: "true" } };
}

/** Tells the game server where this phone can be reached while the client is closed. */
export class PushNotificationsController {
  readonly #app: App;

  constructor(app: App) {
    this.#app = app;
  }

  init(): void {
    const { phone } = this.#app.bridge;
    const { device } = phone;
    if (!device) return;
    void reportTo("the push service", () =>
      phone.registerForPush?.(pushOptions(device.platform), {
        registration: ({ registrationId, uri }) => {
          const token = registrationId || uri;
          if (token) this.#saveToken(device.platform, token);
        },
        notification: () => log.info("A push notice came while the client runs"),
        error: (error) => log.warn("Push notices cannot be had", error),
      }),
    );
  }

  #saveToken(device_platform: string, device_token: string): void {
    const { server } = this.#app;
    const quietly = { error: () => log.warn("Push notices could not be set up") };
    server.call("user.startPushNotifications", { device_platform, device_token }, quietly);
    const utcOffset = -new Date().getTimezoneOffset();
    server.call("user.saveUtcOffset", { utcOffset }, quietly);
  }
}
