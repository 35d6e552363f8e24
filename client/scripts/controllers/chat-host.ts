import type { App } from "../app";
import type { ChatHost } from "../chat/chat";
import { getDeviceOs } from "../platform/device";

/** What the chat learns of the player who has signed in. */
export const chatHost = ({ credentials, server }: App): ChatHost => ({
  savedSignIn: () => credentials.get("auth"),
  async keyToChat() {
    if (credentials.get("auth") && getDeviceOs() !== "android") return undefined;
    // Without a key, name and password may do.
    const { reply } = await server.ask("chat.session", {});
    return reply?.users?.session;
  },
});
