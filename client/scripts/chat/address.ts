import { onServer } from "../models/server-address";
import { options } from "../options";

const thisMachine = ["localhost", "127.0.0.1", "[::1]"];

/** Where the chat listens. The player's password goes there: in the clear only within a machine. */
export function chatAddress(configured = options.webSocketUrl): string {
  const address = new URL(configured, onServer("/").replace("http", "ws"));
  if (!thisMachine.includes(address.hostname)) address.protocol = "wss:";
  return address.href;
}
