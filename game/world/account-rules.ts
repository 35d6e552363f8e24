import { filterUsername } from "../../client/scripts/formats/names";
import { type Said, said } from "../words/said";
import type { Player } from "./player";
import type { World } from "./world";

// Why a name, an address or a password can't be had; nothing where it can.

/** Players may write their own name in another way. */
export function problemOfName(name: string, world: World, player?: Player): Said | undefined {
  if (name.length < 3 || name.length > 20) return said("REG_AJAX_LENGTH_3_20");
  if (filterUsername(name) !== name) return said("USERS_SPECIALCHARS_USERNAME_ERROR");
  if (name === player?.name) return said("This is your name already");
  const owner =
    world.playerNamed(name) ??
    world.townspeople.find((one) => one.name.toLowerCase() === name.toLowerCase());
  return owner && owner !== player ? said("USERS_BUSY_USERNAME_ERROR") : undefined;
}

export function problemOfEmail(email: string, world: World): Said | undefined {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@.]+$/.test(email)) return said("USERS_EMAIL_FORMAT_ERROR");
  return world.playerNamed(email) && said("USERS_EMAIL_BUSY_ERROR");
}

export const problemOfPassword = (password: string) =>
  password.length < 6 ? said("Mimimum 6 characters long") : undefined;
