import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";

interface Account {
  readonly username: string;
  readonly email: string;
  readonly passwd: string;
}

/** The game server takes a sign-up only with this digest of it; the salt is a setting of the build. */
export function registrationHash({ username, email, passwd }: Account, salt: string): string {
  const typed = `${username}${email}${passwd}`.toLowerCase();
  return bytesToHex(md5(utf8ToBytes(typed + salt)));
}
