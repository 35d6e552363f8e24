import type { App } from "../app";
import { getDeviceOs } from "../platform/device";
import { Chat } from "./chat";

/** The chat of the player who has signed in. */
export const chatOf = ({ credentials, server }: App): Chat =>
  new Chat({
    savedSignIn: () => credentials.get("auth"),
    async keyToChat() {
      if (credentials.get("auth") && getDeviceOs() !== "android") return undefined;
      // Without a key, name and password may do.
      const { reply } = await server.ask("chat.session", {});
      return reply?.users?.session;
    },
  });
