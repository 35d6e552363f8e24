import { options } from "../options";

/** Where a path lies on the game server; paths begin with a slash. */
export const onServer = (path: string): string =>
  `${options.serverURLProtocol}://${options.serverURL}${path}`;
