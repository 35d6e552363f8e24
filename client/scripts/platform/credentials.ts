import { type Bridge, bridge } from "./bridge";
import { log } from "./log";
import { randomId } from "./random-id";
import { inTime } from "./time-limit";

/** What a social network granted; kept as its provider wrote it. */
export interface SocialToken {
  readonly token: string;
  readonly refresh_token: string | null;
  /** In seconds since 1970. */
  readonly expires: number;
  readonly user_id: number | string | null;
  readonly email: string | null;
  readonly scopeMask?: number;
}

interface Records {
  auth: { readonly login: string; readonly password: string };
  /** The server's own token after a social sign-in. */
  auth_token: string;
  /** Stands for a device that has no id of its own. */
  device: string;
  social_data_fb: SocialToken;
  social_data_vk: SocialToken;
  social_data_google: SocialToken;
}

type Name = keyof Records;

const names = [
  "auth",
  "auth_token",
  "device",
  "social_data_fb",
  "social_data_vk",
  "social_data_google",
] as const satisfies readonly Name[];

/**
 * The player's secrets. They are read once, at the start, and from then on at hand without waiting;
 * changes reach the protected store in the background. Where there is none they last as long as the
 * page.
 */
export class Credentials {
  readonly #bridge: Pick<Bridge, "secrets">;
  #records: Partial<Records> = {};
  #saved: Promise<void> = Promise.resolve();
  #otherPages: BroadcastChannel | undefined;
  /** How often other pages of the browser have signed in or out. */
  signInsElsewhere = 0;

  constructor(device: Pick<Bridge, "secrets">) {
    this.#bridge = device;
  }

  async open(): Promise<void> {
    const reading = Promise.all(names.map(async (name) => [name, await this.#read(name)]));
    const read = await inTime(10_000, () => reading).catch(() => undefined);
    this.#records = Object.fromEntries(read ?? []);
    if (this.#records.device) return;
    const device = randomId();
    // A store that is only slow keeps the one it has: a guest's account hangs on it.
    if (read) this.set("device", device);
    else this.#records.device = device;
  }

  get<N extends Name>(name: N): Records[N] | undefined {
    return this.#records[name];
  }

  set<N extends Name>(name: N, value: Records[N]): void {
    this.#records[name] = value;
    this.#save(() => this.#bridge.secrets?.set(name, JSON.stringify(value)));
  }

  remove(name: Name): void {
    delete this.#records[name];
    this.#save(() => this.#bridge.secrets?.remove(name));
  }

  /** The pages of a browser share one sign-in. Tells when another page has renewed it, or ended or replaced it. */
  watch(heard: (isChanged: boolean) => void): void {
    try {
      this.#otherPages = new BroadcastChannel("sign-in");
    } catch {
      // Where a browser keeps nothing, there is nothing to share.
      return;
    }
    this.#otherPages.onmessage = async ({ data }) => {
      this.signInsElsewhere += 1;
      const isChanged = data !== this.#signIn;
      if (isChanged) {
        // What is still under way must not sign the former player in again.
        this.#records = {};
        await this.open();
      }
      heard(isChanged);
    };
  }

  /** Lets the other pages know by what the player is signed in now. */
  share(): void {
    const signIn = this.#signIn;
    this.#save(async () => this.#otherPages?.postMessage(signIn));
  }

  get #signIn(): string | undefined {
    const { auth, auth_token } = this.#records;
    return JSON.stringify(auth ?? auth_token);
  }

  async #read(name: Name): Promise<unknown> {
    try {
      const text = await this.#bridge.secrets?.get(name);
      return text ? JSON.parse(text) : undefined;
    } catch {
      // The error is not logged: it may quote the secret.
      log.warn(`The stored ${name} cannot be read`);
      return undefined;
    }
  }

  /** One change after the other: a sign-out must not be overtaken by the sign-in before it. */
  #save(change: () => Promise<void> | undefined): void {
    this.#saved = this.#saved
      .then(change)
      .catch((error: unknown) => log.warn("Credentials last only until the page closes", error));
  }
}

export const credentials = new Credentials(bridge);
