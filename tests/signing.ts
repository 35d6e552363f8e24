import { generateKeyPairSync } from "node:crypto";
import { signScript } from "../tools/sign-script.mjs";

const keys = generateKeyPairSync("ec", { namedCurve: "P-256" });

/** The key of a build that runs the scripts signed here. */
export const scriptKey = keys.publicKey.export({ type: "spki", format: "der" }).toString("base64");

export const sign = (script: string, ...purpose: string[]) =>
  signScript(keys.privateKey, script, purpose);
