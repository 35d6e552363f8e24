import type { NetworkName } from "../models/social-networks";
import type { Configuration } from "../options";
import type { Bridge } from "../platform/bridge";
import type { Credentials } from "../platform/credentials";
import type { SocialProvider } from "./social/provider";

/** Speaks with social networks, of which a build names those that it knows. */
export class Social {
  readonly #configs: NonNullable<Configuration["social"]>;
  readonly #bridge: Pick<Bridge, "isPhoneShell" | "openPage">;
  readonly #credentials: Credentials;

  constructor(
    configs: Configuration["social"],
    bridge: Pick<Bridge, "isPhoneShell" | "openPage">,
    credentials: Credentials,
  ) {
    this.#configs = configs ?? {};
    this.#bridge = bridge;
    this.#credentials = credentials;
  }

  /** Those that the build knows. */
  get networks(): readonly NetworkName[] {
    return Object.keys(this.#configs) as NetworkName[];
  }

  /**
   * A new sign-in at a network. To be called within a tap: in it alone browsers open a window, which stands
   * empty until the network's address is known. Whoever asked closes the provider at the end.
   */
  async getProvider(name: string | undefined): Promise<SocialProvider | undefined> {
    const type = this.networks.find((known) => known === name);
    const config = type && this.#configs[type];
    if (!config) return undefined;
    const bridge = this.#bridge;
    const page = bridge.isPhoneShell
      ? undefined
      : bridge.openPage("about:blank", { exit: () => {} });
    const [{ SocialProvider }, { networks }] = await Promise.all([
      import("./social/provider"),
      import("./social/networks"),
    ]).catch((failure) => {
      page?.close();
      throw failure;
    });
    return new SocialProvider(type, networks[type], {
      appId: String(config.app_id),
      hosts: config.hosts,
      bridge,
      page,
      credentials: this.#credentials,
    });
  }
}
