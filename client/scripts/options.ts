/** Where a network signs players in, answers questions and lets them share. */
export type NetworkHosts = Readonly<Record<"sign" | "api" | "web", string>>;

interface SocialNetwork {
  /** The game's id at the network. */
  readonly app_id: string | number;
  readonly hosts: NetworkHosts;
}

/** One record per build; a flag that a build leaves out is off, a group or address is absent. */
export interface Configuration {
  /** Host of the game server, without a scheme. */
  readonly serverURL: string;
  readonly serverURLProtocol: "http" | "https";
  /** Goes into the digest that the sign-up requests carry. */
  readonly regSalt: string;
  readonly debug?: boolean;
  readonly locked?: boolean;
  readonly patcher?: boolean;
  /** Public key (SPKI, base64) that scripts from the server must be signed for; without it none run. */
  readonly scriptKey?: string;
  /** Whose notices an Android phone accepts. */
  readonly pushSenderId?: string;
  readonly googleAnalyticsEnabled?: boolean;
  readonly googleAnalyticsTrackingCode?: string;
  /** Address of the web tracker's library, a module that exports its command function `ga`. */
  readonly googleAnalyticsLibrary?: string;
  readonly wikiURL?: string;
  readonly fbGroupURL?: string;
  readonly vkGroupURL?: string;
  readonly adjustEnabled?: boolean;
  readonly adjustApiKey?: string;
  /** Attribution event tokens by milestone, issued by the attribution service. */
  readonly adjustTokens?: Readonly<Record<string, string>>;
  /** Without a scheme it takes the page's. */
  readonly webSocketUrl: string;
  readonly social?: Readonly<Partial<Record<"vk" | "fb" | "google", SocialNetwork>>>;
  readonly redeemCodesEnabled?: boolean;
  /** What players pay with for zGold, by the platforms that they play on. */
  readonly payments?: Readonly<Partial<Record<"platform" | "xsolla", { devices: string[] }>>>;
  /** Address of the payment page. */
  readonly paymentPage?: string | undefined;
  /** With it the game server takes purchases from a phone's store that were made for trial. */
  readonly paymentsTestKey?: string | undefined;
  readonly defaultCacheValidityInMs?: number;
  readonly version: { readonly value: string; readonly token: string };
}

/** What a build carries; one that names no server, scheme or chat takes those of its page. */
export type BuildOptions = Omit<Configuration, OwnServer> & Partial<Pick<Configuration, OwnServer>>;
type OwnServer = "serverURL" | "serverURLProtocol" | "webSocketUrl";

declare const __OPTIONS__: BuildOptions;

const {
  serverURL = location.host,
  serverURLProtocol = location.protocol === "https:" ? "https" : "http",
  ...build
} = __OPTIONS__;

export const options: Configuration = {
  webSocketUrl: `${serverURLProtocol.replace("http", "ws")}://${serverURL}/ws`,
  ...build,
  serverURL,
  serverURLProtocol,
};
