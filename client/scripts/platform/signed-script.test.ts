import { afterEach, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { loadSigned, runSigned } from "./signed-script";

const options = vi.hoisted(() => ({ scriptKey: "" as string | undefined }));
vi.mock("../options", () => ({ options }));

const algorithm = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };
const script = "globalThis.runs = (globalThis.runs ?? 0) + 1; export default 'patched';";
const base64 = (bytes: ArrayBuffer) => Buffer.from(bytes).toString("base64");
const runs = () => Reflect.get(globalThis, "runs") as number | undefined;

let signature: string;
let ownKey: string;
let foreignKey: string;

beforeAll(async () => {
  const [own, foreign] = await Promise.all(
    [1, 2].map(() => crypto.subtle.generateKey(algorithm, true, ["sign", "verify"])),
  );
  if (!own || !foreign) throw new Error("no keys");
  ownKey = base64(await crypto.subtle.exportKey("spki", own.publicKey));
  foreignKey = base64(await crypto.subtle.exportKey("spki", foreign.publicKey));
  signature = base64(
    await crypto.subtle.sign(algorithm, own.privateKey, new TextEncoder().encode(script)),
  );
});

beforeEach(() => {
  options.scriptKey = ownKey;
  Reflect.deleteProperty(globalThis, "runs");
  // Node imports no blob addresses, and runs a module of the same address only once.
  vi.spyOn(URL, "createObjectURL").mockImplementation(
    () => `data:text/javascript,${encodeURIComponent(script)}//${crypto.randomUUID()}`,
  );
});

afterEach(() => vi.restoreAllMocks());

it("runs a script that was signed for this build", async () => {
  expect(await runSigned(script, signature)).toBe(true);
  expect(runs()).toBe(1);
});

it.each([
  ["another text", () => runSigned(`${script} `, signature)],
  ["a signature that is none", () => runSigned(script, "not base64!")],
  ["an empty signature", () => runSigned(script, "")],
  [
    "another build's key",
    () => {
      options.scriptKey = foreignKey;
      return runSigned(script, signature);
    },
  ],
  [
    "no key",
    () => {
      options.scriptKey = undefined;
      return runSigned(script, signature);
    },
  ],
])("runs nothing with %s", async (_, attempt) => {
  expect(await attempt()).toBe(false);
  expect(runs()).toBeUndefined();
});

it.each([
  ["beside it", "patched"],
  ["missing", undefined],
])("loads a module with its signature %s", async (_, loaded) => {
  const files = new Map([["https://game.test/a.js", script]]);
  if (loaded) files.set("https://game.test/a.js.sig", `${signature}\n`);
  vi.spyOn(globalThis, "fetch").mockImplementation(async (address) => {
    const file = files.get(String(address));
    return new Response(file, { status: file ? 200 : 404 });
  });
  const module = await loadSigned("https://game.test/a.js");
  expect(module && Reflect.get(module, "default")).toBe(loaded);
  expect(runs()).toBe(loaded && 1);
});
