import { webcrypto } from "node:crypto";

const signing = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };
const base64 = (bytes: ArrayBuffer) => Buffer.from(bytes).toString("base64");
const keys = await webcrypto.subtle.generateKey(signing, true, ["sign", "verify"]);

/** The key of a build that runs the scripts signed here. */
export const scriptKey = base64(await webcrypto.subtle.exportKey("spki", keys.publicKey));

export const sign = async (script: string) =>
  base64(await webcrypto.subtle.sign(signing, keys.privateKey, new TextEncoder().encode(script)));
