import { onServer } from "../models/server-address";

type PictureName = string | number | null | undefined;

const avatarFile = (file: string) => onServer(`/img_origin/avatars/${file}`);

/** The large picture of a player; a player without one gets the server's stand-in. */
export const avatar = (name: PictureName): string =>
  avatarFile(`${String(name ?? "0").replace(/\..*/, "")}.png`);

/** The small picture of a player, for rows and the header. */
export const minAvatar = (name: PictureName): string =>
  avatarFile(name == null ? "0_min.png" : `${String(name).replace(/[._].*/, "")}_avatar.png`);

/** The logo of a corporation, by its file. */
export const corporationPicture = (file: string): string =>
  media(`attachments/corporations/${file}`);

/** The logo of a party, by its file. */
export const partyPicture = (file: string): string => media(`attachments/partylogo/${file}`);

/** Any other picture on the game server, by its path there. */
export const media = (path: string): string => onServer(`/${path}`);

/** What an action costs or brings, by the name of the picture. */
export const actionPicture = (name: string) => `./images/icons/action/${name}.png`;
