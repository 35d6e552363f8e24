/*
 * Draws a party's logo from its file name, 56 in size unless told otherwise.
 */
import { partyPicture } from "../../formats/pictures";
import { picture } from "../parts/picture";

export const partyLogo = (file: string, size = 56) => picture({ src: partyPicture(file), size });
