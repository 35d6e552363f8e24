/*
 * Signs a small script with a key pair made for the run and checks when runSigned and loadSigned
 * let it run. The script counts its runs on globalThis, which tells a refusal from a run whose
 * result was lost. The mocked options are shared by all tests, so beforeEach sets the key and
 * version again and clears the counter.
 */
import { generateKeyPairSync } from "node:crypto";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { signScript } from "../../../tools/sign-script.mjs";
import { loadSigned, runSigned } from "./signed-script";

/**
 * The mock's factory is moved above the imports, so the object it returns has to be hoisted too.
 * Tests change it in place, and signed-script reads it anew at each call.
 */
const options = vi.hoisted(() => ({ scriptKey: "" as string | undefined, version: { value: "" } }));
vi.mock("../options", () => ({ options }));

const script = "globalThis.runs = (globalThis.runs ?? 0) + 1; export default 'patched';";
const runs = () => Reflect.get(globalThis, "runs") as number | undefined;

const [own, foreign] = [1, 2].map(() => generateKeyPairSync("ec", { namedCurve: "P-256" }));
if (!own || !foreign) throw new Error("no keys");
const publicKey = ({ publicKey }: typeof own) =>
  publicKey.export({ type: "spki", format: "der" }).toString("base64");
/**
 * The purpose has to match, part by part, the line that statement builds: kind, version, then
 * details.
 */
const sign = (...purpose: string[]) => signScript(own.privateKey, script, purpose);

/** An event for player 7, with an end of its own. */
let until = Date.now() + 60_000;
const event = () => ({ script, until, signature: sign("event", "3.90", "7", `${until}`) });

beforeEach(() => {
  // The list of scripts that have run outlives a test. The end is part of the signed text, so a
  // new end gives a new digest and the script counts as new.
  until += 1;
  options.scriptKey = publicKey(own);
  options.version.value = "3.90";
  Reflect.deleteProperty(globalThis, "runs");
  // Node imports no blob addresses, and runs a module of the same address only once.
  vi.spyOn(URL, "createObjectURL").mockImplementation(
    () => `data:text/javascript,${encodeURIComponent(script)}//${crypto.randomUUID()}`,
  );
});

afterEach(() => vi.restoreAllMocks());

it("runs the script of an event once, however often it is sent", async () => {
  const sent = event();
  // Two calls overlap here and a third follows. isFirstRun checks and notes the digest without
  // awaiting in between, so just one call gets through.
  const ran = await Promise.all([runSigned(sent, 7), runSigned(sent, 7)]);
  expect([...ran, await runSigned(sent, 7)].filter(Boolean)).toHaveLength(1);
  expect(runs()).toBe(1);
});

it.each<[string, () => Promise<boolean>]>([
  ["another text", () => runSigned({ ...event(), script: `${script} ` }, 7)],
  ["a signature that is none", () => runSigned({ ...event(), signature: "not base64!" }, 7)],
  ["another player", () => runSigned(event(), 8)],
  ["another end", () => runSigned({ ...event(), until: until + 1 }, 7)],
  [
    "a screen's signature",
    () => runSigned({ ...event(), signature: sign("screen", "3.90", "a") }, 7),
  ],
  [
    "an end that is over",
    () => {
      // This signature matches its end, which leaves the clock as the only ground for refusing.
      const signature = sign("event", "3.90", "7", "1000");
      return runSigned({ script, signature, until: 1000 }, 7);
    },
  ],
  [
    "another version of the client",
    () => {
      // The signature names 3.90 outright, so the statement built with 3.91 differs from what was
      // signed.
      options.version.value = "3.91";
      return runSigned(event(), 7);
    },
  ],
  [
    "another build's key",
    () => {
      options.scriptKey = publicKey(foreign);
      return runSigned(event(), 7);
    },
  ],
  [
    "no key",
    () => {
      options.scriptKey = undefined;
      return runSigned(event(), 7);
    },
  ],
])("runs nothing with %s", async (_, attempt) => {
  // A signature that atob cannot read throws inside runSigned, which catches it and answers false
  // like the other refusals.
  expect(await attempt()).toBe(false);
  expect(runs()).toBeUndefined();
});

it.each([
  ["of its own", sign("screen", "3.90", "a"), "patched"],
  ["of another screen", sign("screen", "3.90", "b"), undefined],
  ["missing", undefined, undefined],
])("loads the module of a screen with a signature %s", async (_, signature, loaded) => {
  const files = new Map([["https://game.test/a.js", script]]);
  if (signature) files.set("https://game.test/a.js.sig", `${signature}\n`);
  vi.spyOn(globalThis, "fetch").mockImplementation(async (address) => {
    const file = files.get(String(address));
    return new Response(file, { status: file ? 200 : 404 });
  });
  const module = await loadSigned("https://game.test/a.js", "a");
  expect(module && Reflect.get(module, "default")).toBe(loaded);
  // Where the module loads, "patched" && 1 gives 1; otherwise undefined is expected, as the script
  // never touched the counter.
  expect(runs()).toBe(loaded && 1);
});
