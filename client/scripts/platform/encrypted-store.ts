import { createStore, del, get, set, update } from "idb-keyval";
import type { SecretStore } from "./bridge";

interface Sealed {
  readonly iv: Uint8Array<ArrayBuffer>;
  readonly data: ArrayBuffer;
}

const records = createStore("credentials", "records");
/** No record's name holds a blank. */
const keyName = "the key";

/** Two pages that start together must end up with the same key. */
async function openKey(): Promise<CryptoKey> {
  const stored = await get<CryptoKey>(keyName, records);
  if (stored) return stored;
  const algorithm = { name: "AES-GCM", length: 256 };
  const fresh = await crypto.subtle.generateKey(algorithm, false, ["encrypt", "decrypt"]);
  await update<CryptoKey>(keyName, (other) => other ?? fresh, records);
  return (await get<CryptoKey>(keyName, records)) ?? fresh;
}

/** Bound to its name, a record cannot stand in for another. */
const cipher = (name: string, iv: Uint8Array<ArrayBuffer>) => ({
  name: "AES-GCM",
  iv,
  additionalData: new TextEncoder().encode(name),
});

/** Keeps texts in the browser's database, encrypted with a key that no script can read out. */
export class EncryptedStore implements SecretStore {
  #key: Promise<CryptoKey> | undefined;

  async get(name: string): Promise<string | undefined> {
    const sealed = await get<Sealed>(name, records);
    if (!sealed) return undefined;
    const text = await crypto.subtle.decrypt(
      cipher(name, sealed.iv),
      await this.#openKey(),
      sealed.data,
    );
    return new TextDecoder().decode(text);
  }

  async set(name: string, text: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      cipher(name, iv),
      await this.#openKey(),
      new TextEncoder().encode(text),
    );
    await set(name, { iv, data } satisfies Sealed, records);
  }

  remove(name: string): Promise<void> {
    return del(name, records);
  }

  #openKey(): Promise<CryptoKey> {
    this.#key ??= openKey();
    return this.#key;
  }
}
