import { options } from "../options";
import { log } from "./log";
import { store } from "./store";

const signing = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };

const fromBase64 = (text: string) =>
  Uint8Array.from(atob(text.trim()), (character) => character.charCodeAt(0));

/**
 * What is signed: a line that says what the script is for, and the script. So it runs as nothing else
 * and in no other version. tools/sign-script.mjs writes the same.
 */
function statement(purpose: readonly string[], script: BlobPart): Promise<ArrayBuffer> {
  const [kind, ...details] = purpose;
  const line = JSON.stringify([kind, options.version.value, ...details]);
  return new Blob([line, "\n", script]).arrayBuffer();
}

/** Signatures are in Web Crypto's form: the two numbers, 32 bytes each, one after the other. */
async function isSigned(signed: BufferSource, signature: string): Promise<boolean> {
  if (!options.scriptKey) return false;
  const key = await crypto.subtle.importKey("spki", fromBase64(options.scriptKey), signing, false, [
    "verify",
  ]);
  return crypto.subtle.verify(signing, key, fromBase64(signature), signed);
}

/** A module of its own, so that no text is ever evaluated. */
async function run(script: BlobPart): Promise<object> {
  const address = URL.createObjectURL(new Blob([script], { type: "text/javascript" }));
  try {
    return await import(/* @vite-ignore */ address);
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** When each script of an event that has run here ends; later it would not run anyway. */
let ran: Readonly<Record<string, number>> = {};

/** Notes that a script runs, and tells whether it is the first time. */
function isFirstRun(digest: string, until: number): boolean {
  const known = { ...ran, ...store.get("ran_scripts") };
  if (Object.hasOwn(known, digest)) return false;
  const all = Object.entries({ ...known, [digest]: until });
  ran = Object.fromEntries(all.filter(([, end]) => end > Date.now()));
  store.set("ran_scripts", ran);
  return true;
}

async function digestOf(signed: BufferSource): Promise<string> {
  const digest = await crypto.subtle.digest("SHA-256", signed);
  return btoa(String.fromCharCode(...new Uint8Array(digest)));
}

async function download(address: string): Promise<Response> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${address} answered ${reply.status}`);
  return reply;
}

/**
 * Loads the module of a screen whose signature lies beside it, at its address with ".sig" added. Gives nothing when
 * it cannot be had, is not signed for this screen and build or does not run.
 */
export async function loadSigned(address: string, screen: string): Promise<object | undefined> {
  try {
    const [script, signature] = await Promise.all([
      download(address).then((reply) => reply.arrayBuffer()),
      download(`${address}.sig`).then((reply) => reply.text()),
    ]);
    if (await isSigned(await statement(["screen", screen], script), signature))
      return await run(script);
    log.warn(`The script ${address} has no valid signature and was not run`);
    return undefined;
  } catch (error) {
    log.warn(`The script ${address} did not load`, error);
    return undefined;
  }
}

/** A script that the game server sends to one player; it runs once, before its end. */
export interface EventScript {
  readonly script: string;
  readonly signature: string;
  /** In milliseconds since 1970. */
  readonly until: number;
}

/** Runs a script that came in an event and tells whether it ran. */
export async function runSigned(event: EventScript, userId: number): Promise<boolean> {
  const { script, signature, until } = event;
  try {
    const signed = await statement(["event", String(userId), String(until)], script);
    const isValid = until > Date.now() && (await isSigned(signed, signature));
    if (isValid && isFirstRun(await digestOf(signed), until)) {
      await run(script);
      return true;
    }
    log.warn("A script that is not signed for this player and moment, or has run, was not run");
  } catch (error) {
    log.warn("A signed script failed", error);
  }
  return false;
}
