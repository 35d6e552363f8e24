import { onServer } from "../models/server-address";
import { options } from "../options";
import { isThisMachine } from "../platform/this-machine";

/** Where the chat listens. The player's password goes there: in the clear only within a machine. */
export function chatAddress(configured = options.webSocketUrl): string {
  const address = new URL(configured, onServer("/").replace("http", "ws"));
  if (!isThisMachine(address.hostname)) address.protocol = "wss:";
  return address.href;
}
