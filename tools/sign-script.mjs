// @ts-check
// Signs a script for the client and writes the signature. README.md tells when and how.
import { createPrivateKey, sign } from "node:crypto";
import { readFileSync } from "node:fs";
import { pathToFileURL } from "node:url";

/**
 * The first line says what the script is for, so that it runs as nothing else.
 * @param {import("node:crypto").KeyObject} key
 * @param {string | Uint8Array} script
 * @param {string[]} purpose
 */
export function signScript(key, script, purpose) {
  const signed = Buffer.concat([Buffer.from(`${JSON.stringify(purpose)}\n`), Buffer.from(script)]);
  return sign("sha256", signed, { key, dsaEncoding: "ieee-p1363" }).toString("base64");
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  const [keyFile, scriptFile, ...purpose] = process.argv.slice(2);
  const needed = { screen: 3, event: 4 }[purpose[0] ?? ""];
  if (!keyFile || !scriptFile || purpose.length !== needed) {
    console.error("sign-script.mjs KEY SCRIPT screen VERSION ID | event VERSION PLAYER UNTIL");
    process.exit(1);
  }
  console.log(
    signScript(createPrivateKey(readFileSync(keyFile)), readFileSync(scriptFile), purpose),
  );
}
