/** The player's password travels in the clear only within a machine. */
export const isThisMachine = (hostname: string) =>
  ["localhost", "127.0.0.1", "[::1]"].includes(hostname);
