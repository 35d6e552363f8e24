/*
 * Puts together the options of a client build from two sources: a fixed table of how the
 * deployments differ, and the environment, which brings hosts, keys and tokens. deployment() looks
 * up the name, refuses a test key for payments outside debug deployments, and only then lets
 * settings() read the environment. The options for the local game are a constant that needs no
 * environment; they share the payments table and the client version with the others.
 */
import packageFile from "../package.json" with { type: "json" };
import type { BuildOptions, NetworkHosts } from "./scripts/options";

const payments = {
  platform: { devices: ["android", "ios", "windows"] },
  xsolla: { devices: ["browser", "windows phone"] },
};

/** In what the deployments differ. A build that names no scheme takes the page's own. */
const deployments: Record<string, Partial<BuildOptions>> = {
  "phone-release": {
    serverURLProtocol: "https",
    patcher: true,
    redeemCodesEnabled: true,
    payments,
  },
  "phone-debug": {
    serverURLProtocol: "https",
    debug: true,
    patcher: true,
    redeemCodesEnabled: true,
    payments: { ...payments, xsolla: { devices: ["browser", "android", "windows phone"] } },
  },
  "browser-debug": { serverURLProtocol: "https", debug: true, payments },
  "browser-deploy": { patcher: true, payments },
  web: { patcher: true, payments },
  developer: { debug: true, patcher: true },
};

/**
 * Keeps the first two parts of the package version: 2.7.13 would give 2.7, so a change of the
 * third part alone leaves the client version as it is.
 */
const clientVersion = packageFile.version.split(".").slice(0, 2).join(".");

/** Where the networks lie unless a deployment names a stand-in. */
const networkHosts = {
  fb: {
    sign: "https://www.facebook.com",
    api: "https://graph.facebook.com",
    web: "https://www.facebook.com",
  },
  vk: { sign: "https://oauth.vk.com", api: "https://api.vk.com", web: "https://vk.com" },
  google: {
    sign: "https://accounts.google.com",
    api: "https://www.googleapis.com",
    web: "https://plus.google.com",
  },
} as const satisfies Record<string, NetworkHosts>;

/** The local game plays the networks, too. */
const localNetwork = (type: string) => {
  const place = `/__networks/${type}`;
  return { app_id: "local", hosts: { sign: place, api: place, web: place } };
};

/** Plays against the local game, which lies on the page's own server. */
export const local: BuildOptions = {
  social: { fb: localNetwork("fb"), vk: localNetwork("vk"), google: localNetwork("google") },
  regSalt: "salt of the local game.",
  payments,
  paymentPage: "/paystation2/",
  redeemCodesEnabled: true,
  version: { value: clientVersion, token: "L0CALCL1ENTL0CALCL1ENTL0CALCL1EN" },
};

type Environment = Readonly<Record<string, string | undefined>>;

/** README.md tells what each setting is. */
function settings(environment: Environment): BuildOptions {
  // An empty string counts as missing, too. All missing names are gathered first, so that one
  // error tells everything there is to set.
  const missing = ["SERVER_HOST", "REGISTRATION_SALT", "CLIENT_TOKEN"].filter(
    (name) => !environment[name],
  );
  if (missing.length > 0)
    throw new Error(`The environment lacks settings of this deployment: ${missing.join(", ")}`);
  // The check above has thrown already if the salt or the token is missing, so their empty
  // defaults only satisfy the types. The defaults of "{}" do matter: they let JSON.parse run when
  // the variable is unset. Text that is not JSON makes the whole call throw.
  const {
    SERVER_HOST: serverURL,
    REGISTRATION_SALT: regSalt = "",
    CLIENT_TOKEN: token = "",
    CHAT_SOCKET: webSocketUrl,
    SCRIPT_KEY: scriptKey,
    ANALYTICS_PROPERTY: googleAnalyticsTrackingCode,
    ANALYTICS_LIBRARY: googleAnalyticsLibrary,
    PUSH_SENDER_ID: pushSenderId,
    ATTRIBUTION_TOKEN: adjustApiKey,
    ATTRIBUTION_EVENTS: milestones = "{}",
    WIKI_URL: wikiURL,
    FACEBOOK_GROUP_URL: fbGroupURL,
    VK_GROUP_URL: vkGroupURL,
    FACEBOOK_APP_ID: fb,
    VK_APP_ID: vk,
    GOOGLE_CLIENT_ID: google,
    NETWORK_HOSTS: standIns = "{}",
    XSOLLA_HOST: paymentHost,
    PAYMENTS_TEST_KEY: paymentsTestKey,
  } = environment;
  const otherHosts = JSON.parse(standIns);
  const network = (type: keyof typeof networkHosts, app_id: string) => ({
    [type]: { app_id, hosts: { ...networkHosts[type], ...otherHosts[type] } },
  });
  // Optional features follow from their keys: without a tracking code or an attribution token the
  // matching flag is false, and a network without an app id gets no entry in social at all.
  return {
    serverURL,
    regSalt,
    version: { value: clientVersion, token },
    webSocketUrl,
    scriptKey,
    pushSenderId,
    googleAnalyticsEnabled: Boolean(googleAnalyticsTrackingCode),
    googleAnalyticsTrackingCode,
    googleAnalyticsLibrary,
    adjustEnabled: Boolean(adjustApiKey),
    adjustApiKey,
    adjustTokens: JSON.parse(milestones),
    wikiURL,
    fbGroupURL,
    vkGroupURL,
    paymentPage: paymentHost && `https://${paymentHost}/paystation2/`,
    paymentsTestKey,
    social: {
      ...(fb && network("fb", fb)),
      ...(vk && network("vk", vk)),
      ...(google && network("google", google)),
    },
  };
}

export function deployment(name: string, environment: Environment): BuildOptions {
  const differences = deployments[name];
  if (!differences)
    throw new Error(`CONFIGURATION must be one of ${Object.keys(deployments).join(", ")}`);
  // Decided by the debug flag and not by the name, so a new deployment without debug is covered at
  // once. It runs before settings(), hence this error comes first even if other settings are
  // missing.
  if (environment.PAYMENTS_TEST_KEY && !differences.debug)
    throw new Error("PAYMENTS_TEST_KEY would let anyone who reads the client buy without paying");
  // The deployment's own fields come last and would win over a setting of the same name.
  return { ...settings(environment), ...differences };
}
