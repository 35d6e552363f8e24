import type { App } from "../app";
import { getDeviceOs } from "../platform/device";
import { Chat } from "./chat";

/** The chat of the player who has signed in. */
export const chatOf = ({ credentials, server }: App): Chat =>
  new Chat({
    savedSignIn: () => credentials.get("auth"),
    async keyToChat() {
      if (credentials.get("auth") && getDeviceOs() !== "android") return undefined;
      return new Promise((resolve) => {
        server.call(
          "chat.session",
          {},
          {
            success: ({ users }) => resolve(users?.session),
            // Name and password may do.
            error: () => resolve(undefined),
          },
        );
      });
    },
  });
