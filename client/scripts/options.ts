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
  readonly googleAnalyticsEnabled?: boolean;
  readonly googleAnalyticsTrackingCode?: string;
  readonly wikiURL?: string;
  readonly fbGroupURL?: string;
  readonly vkGroupURL?: string;
  readonly adjustEnabled?: boolean;
  readonly adjustApiKey?: string;
  /** Attribution event tokens by milestone, issued by the attribution service. */
  readonly adjustTokens?: Readonly<Record<string, string>>;
  readonly webSocketUrl?: string;
  readonly social?: Readonly<Partial<Record<"vk" | "fb" | "google", { app_id: string | number }>>>;
  readonly redeemCodesEnabled?: boolean;
  readonly payments?: Readonly<Partial<Record<"platform" | "xsolla", { devices: string[] }>>>;
  readonly defaultCacheValidityInMs?: number;
  readonly version: { readonly value: string; readonly token: string };
}

declare const __OPTIONS__: Configuration;

export const options: Configuration = __OPTIONS__;
