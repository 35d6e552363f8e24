import { onServer } from "../models/server-address";
import { options } from "../options";
import { isThisMachine } from "../platform/this-machine";

/**
 * Where the chat listens. The player's password goes there: in the clear only within a machine, or where
 * the game server hears it in the clear anyway.
 */
export function chatAddress(configured = options.webSocketUrl): string {
  const address = new URL(configured, onServer("/").replace("http", "ws"));
  if (options.serverURLProtocol === "https" && !isThisMachine(address.hostname))
    address.protocol = "wss:";
  return address.href;
}
