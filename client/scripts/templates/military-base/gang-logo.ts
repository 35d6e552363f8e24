import { onServer } from "../../models/server-address";
import type { Gang } from "../../requests/replies/military";
import { picture } from "../parts/picture";

/** Some are the client's own pictures, all others the game server's. */
export const gangLogo = ({ logo }: Gang, size = 64) =>
  picture({ src: logo.startsWith("./") ? logo : onServer(logo), size });
