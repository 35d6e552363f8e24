import { credentials } from "../platform/credentials";
import type { OptionsOf, Pointer, ReplyOf } from "../requests";
import type { Loading } from "../requests/contract";
import { attempt } from "./attempt";
import type { Host } from "./host";
import type { ServerRequest } from "./server-request";
import { tradeHooks } from "./trade-hooks";

/** What a request brings about in the client beyond what its description tells. */
export interface Hook<P extends Pointer> {
  /** Whatever was asked for before belongs to another player. */
  readonly startsSession?: true;
  /** Runs before the request is sent. */
  before?(options: OptionsOf<P>): void;
  /** Runs once the server has accepted the request. */
  after?(host: Host, reply: ReplyOf<P>, options: OptionsOf<P>): void;
}

const signInRecords = [
  "auth",
  "auth_token",
  "social_data_fb",
  "social_data_vk",
  "social_data_google",
] as const;

/** Only now: a sign-in that is refused concerns no other page. */
function entered(host: Host, { locale }: { readonly locale: string }): void {
  credentials.share();
  host.useLocale(locale);
}

export const hooks: { readonly [P in Pointer]?: Hook<P> } = {
  ...tradeHooks,
  auth: {
    startsSession: true,
    before: ({ login, password }) =>
      credentials.set("auth", { login: String(login), password: String(password) }),
    after: entered,
  },
  auth_token: {
    startsSession: true,
    after: entered,
  },
  logout: {
    startsSession: true,
    before() {
      for (const name of signInRecords) credentials.remove(name);
      credentials.share();
    },
    after: (host) => host.signedOut(),
  },
  "airport.flyToCity": {
    after: (host, { locale }) => locale && host.useLocale(locale),
  },
  "user.setLanguage": {
    after: (host, _reply, { localization }) => host.useLocale(String(localization)),
  },
  // The next silent sign-in must not fail for what the player has changed.
  "user.changePassword": {
    after(_host, _reply, { passwd }) {
      const auth = credentials.get("auth");
      if (auth) credentials.set("auth", { ...auth, password: String(passwd) });
      credentials.share();
    },
  },
  "user.changeUsername": {
    after(_host, _reply, { username }) {
      const auth = credentials.get("auth");
      const isAddress = auth?.login.includes("@");
      if (auth && !isAddress) credentials.set("auth", { ...auth, login: String(username) });
      credentials.share();
    },
  },
  "quests.completeQuest": { after: (host) => host.forgetQuests() },
  groupFeed: {
    after(host, _reply, { group }) {
      if (group === "personal") host.reloadMenu("busy");
    },
  },
};

/** Shows in the frame what the server has made of a request. */
export function refreshFrame(
  host: Host,
  { description, options }: ServerRequest,
  outcome: "accepted" | "refused" | "unknown",
): void {
  const { menu, energy, header } = description.after ?? {};
  // The busy overlay would cover the popup that tells why something did not work.
  const how = (loading: Loading) => (outcome === "accepted" ? loading : "quiet");
  if (menu) attempt(() => host.reloadMenu(how(menu)));
  if (energy && outcome === "accepted") attempt(() => host.changeEnergy(-Number(options[energy])));
  if (header) attempt(() => host.reloadHeader(how(header)));
}
