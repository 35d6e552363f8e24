import { filterUsername } from "../../client/scripts/formats/names";
import type { Player } from "./player";
import type { World } from "./world";

// Why a name, an address or a password can't be had; nothing where it can.

/** Players may write their own name in another way. */
export function problemOfName(name: string, world: World, player?: Player): string | undefined {
  if (name.length < 3) return "At least 3 characters, please";
  if (name.length > 20) return "At most 20 characters, please";
  if (filterUsername(name) !== name) return "Only letters, digits, dots and spaces, please";
  if (name === player?.name) return "This is your name already";
  const owner = world.playerNamed(name);
  return owner && owner !== player ? "This name is taken" : undefined;
}

export function problemOfEmail(email: string, world: World): string | undefined {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return "A valid e-mail address, please";
  return world.playerNamed(email) && "Somebody plays with this address already";
}

export const problemOfPassword = (password: string) =>
  password.length < 6 ? "At least 6 characters, please" : undefined;
