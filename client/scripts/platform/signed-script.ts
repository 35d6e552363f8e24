import { options } from "../options";
import { log } from "./log";

const signing = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };

const fromBase64 = (text: string) =>
  Uint8Array.from(atob(text.trim()), (character) => character.charCodeAt(0));

/** Signatures are in Web Crypto's form: the two numbers, 32 bytes each, one after the other. */
async function isSigned(script: BufferSource, signature: string): Promise<boolean> {
  if (!options.scriptKey) return false;
  const key = await crypto.subtle.importKey("spki", fromBase64(options.scriptKey), signing, false, [
    "verify",
  ]);
  return crypto.subtle.verify(signing, key, fromBase64(signature), script);
}

/** A module of its own, so that no text is ever evaluated. */
async function run(script: BufferSource): Promise<object> {
  const address = URL.createObjectURL(new Blob([script], { type: "text/javascript" }));
  try {
    return await import(/* @vite-ignore */ address);
  } finally {
    URL.revokeObjectURL(address);
  }
}

async function runIfSigned(script: BufferSource, signature: string): Promise<object | undefined> {
  if (await isSigned(script, signature)) return run(script);
  log.warn("A script without a valid signature was not run");
  return undefined;
}

async function download(address: string): Promise<Response> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${address} answered ${reply.status}`);
  return reply;
}

/**
 * Loads a module whose signature lies beside it, at its address with ".sig" added. Gives nothing when
 * it cannot be had, is not signed for this build or does not run.
 */
export async function loadSigned(address: string): Promise<object | undefined> {
  try {
    const [script, signature] = await Promise.all([
      download(address).then((reply) => reply.arrayBuffer()),
      download(`${address}.sig`).then((reply) => reply.text()),
    ]);
    return await runIfSigned(script, signature);
  } catch (error) {
    log.warn(`The script ${address} did not load`, error);
    return undefined;
  }
}

/** Runs a script that came with its signature and tells whether it ran. */
export async function runSigned(text: string, signature: string): Promise<boolean> {
  try {
    return (await runIfSigned(new TextEncoder().encode(text), signature)) !== undefined;
  } catch (error) {
    log.warn("A signed script failed", error);
    return false;
  }
}
