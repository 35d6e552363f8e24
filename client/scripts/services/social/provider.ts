import type { NetworkHosts } from "../../options";
import type { Bridge, OpenedPage } from "../../platform/bridge";
import { now } from "../../platform/clock";
import type { Credentials, SocialToken } from "../../platform/credentials";
import { randomId } from "../../platform/random-id";
import { timeLimit } from "../../platform/time-limit";
import { json, partsOf, text } from "../../requests/read";
import type { Fields, Invitation, Network, Question, SocialUser } from "./network";
import { type HandedBack, NetworkWindow, redirectPage } from "./network-window";
import { baseScope, scopeListToMask, scopeMaskToList } from "./scopes";

interface SocialError {
  readonly code: string;
  readonly msg: string;
}

/** How a question to a network has ended. */
type Outcome<Result extends object> =
  | ({ readonly status: "success" } & Result)
  | { readonly status: "error"; readonly error: SocialError };

type UserOutcome = Outcome<{ readonly user: SocialUser }>;

const failure = (code: string, msg: string) => ({ status: "error", error: { code, msg } }) as const;
const fatal = (msg: string) => failure("FATAL_ERROR", msg);

/** A token that a network says is good, until its time is over. */
const isValid = ({ token, user_id, expires }: Partial<SocialToken>) =>
  Boolean(token && user_id) && (expires === 0 || Number(expires) > now());

const noToken: SocialToken = {
  token: "",
  refresh_token: null,
  expires: 0,
  user_id: null,
  email: null,
};

const query = (fields: Fields) =>
  new URLSearchParams(
    Object.entries(fields).map(([name, value]) => [name, String(value ?? "")]),
  ).toString();

/** Some networks wrap what they say in a call: `__({…});`. */
const unwrapped = (said: string) => said.replace(/^\w+\(|\);?\s*$/g, "");

interface Access {
  readonly appId: string;
  readonly hosts: NetworkHosts;
  readonly bridge: Pick<Bridge, "isPhoneShell" | "openPage">;
  /** A window for the network's pages, where that had to open before. */
  readonly page: OpenedPage | undefined;
  readonly credentials: Pick<Credentials, "get" | "set">;
}

/** One sign-in at a network: its token, whom it belongs to, and what the player has allowed. */
export class SocialProvider {
  readonly #type: string;
  readonly #network: Network;
  readonly #access: Access;
  readonly #window: NetworkWindow;
  #session: Partial<SocialToken>;
  #needAuth: boolean;
  #isVerified = false;
  #user: SocialUser | undefined;

  constructor(type: string, network: Network, access: Access) {
    this.#type = type;
    this.#network = network;
    this.#access = access;
    this.#window = new NetworkWindow(access.bridge, access.page);
    this.#session = access.credentials.get(network.storageKey) ?? {};
    this.#needAuth = !isValid(this.#session);
  }

  getType(): string {
    return this.#type;
  }

  isAuthenticated(): boolean {
    return !this.#needAuth;
  }

  getCurrentUserId(): string | null {
    const known = this.#user?.user_id ?? this.#session.user_id;
    return known ? String(known) : null;
  }

  getCurrentToken(): string {
    return this.#session.token ?? "";
  }

  getCurrentUserData(): Promise<UserOutcome> {
    return this.auth();
  }

  /** To be called whatever has come of it: the window that opened for the sign-in is of no more use. */
  close(): void {
    this.#window.close();
  }

  /** Takes the token that is there as long as the network agrees, else asks the player. */
  async auth(): Promise<UserOutcome> {
    if (!this.#needAuth && this.#isVerified) return this.#whoIsIt();
    const { token } = this.#session;
    const wasRefused = token === noToken.token;
    if (this.#isVerified || !token) return this.#requestToken(baseScope, wasRefused);
    const verified = await this.#verify();
    return verified.status === "success" ? this.#whoIsIt() : this.reauth(false);
  }

  /** The game server has refused the token: nobody gets it again, and the network asks the player anew. */
  forgetToken(): void {
    this.#session = {};
    this.#save(noToken);
    this.#needAuth = true;
    this.#isVerified = false;
  }

  /** With a dialog the network asks the player, whatever it knows already. */
  reauth(withDialog: boolean): Promise<UserOutcome> {
    return this.#requestToken(this.#session.scopeMask || baseScope, withDialog);
  }

  async getFriendIds(): Promise<Outcome<{ readonly friendIds: readonly string[] }>> {
    const signedIn = await this.auth();
    if (signedIn.status === "error") return signedIn;
    const friends = await this.#ask(this.#network.friends, "Failed to load friendIds");
    return friends.status === "error" ? friends : { status: "success", friendIds: friends.answer };
  }

  share(invitation: Invitation): Promise<HandedBack | undefined> {
    const { sharePath, shareFields } = this.#network;
    const { appId, hosts } = this.#access;
    const common = { appId, redirect: redirectPage() };
    return this.#window.ask(`${hosts.web}${sharePath}?${query(shareFields(invitation, common))}`);
  }

  async #requestToken(mask: number, isForced = false): Promise<UserOutcome> {
    const { signPath, scopeNames, scopeDelimiter = ",", ...network } = this.#network;
    const { appId, hosts } = this.#access;
    const state = randomId();
    const fields = {
      scope: scopeMaskToList(mask, scopeNames).join(scopeDelimiter),
      client_id: appId,
      display: "popup",
      response_type: "token",
      redirect_uri: redirectPage(),
      state,
      ...network.tokenData,
      ...(isForced && network.forceTokenData),
    };
    const result = await this.#window.ask(`${hosts.sign}${signPath}?${query(fields)}`);
    if (!result) return fatal("Fatal error");
    if (result.error_code) return failure(result.error_code, result.error_msg ?? "");
    // Any page can lead to the last one of a sign-in, with a stranger's token. The game server need not
    // tell for which sign-in a token is, but where it does, that must be this one.
    const isForThis = result.state === undefined || result.state === state;
    if (!result.access_token || !isForThis) return fatal("Fatal error");
    this.#keep(result.access_token, result);
    const verified = await this.#verify();
    return verified.status === "success" ? this.#whoIsIt() : verified;
  }

  #keep(token: string, { refresh_token, expires_in, user_id, email }: HandedBack): void {
    this.#session = {};
    // The player may have chosen another account.
    this.#user = undefined;
    this.#save({
      token,
      refresh_token: refresh_token ?? null,
      expires: now() + Number(expires_in),
      user_id: user_id ?? null,
      email: email ?? null,
    });
    this.#needAuth = false;
  }

  #save(changes: Partial<SocialToken>): void {
    const session = { ...noToken, ...this.#session, ...changes };
    this.#session = session;
    this.#access.credentials.set(this.#network.storageKey, session);
  }

  async #verify(): Promise<Outcome<object>> {
    const allowed = await this.#ask(this.#network.permissions, "");
    if (allowed.status === "error") return allowed;
    this.#isVerified = true;
    this.#save({ scopeMask: scopeListToMask(allowed.answer, this.#network.scopeNames) });
    return { status: "success" };
  }

  async #whoIsIt(): Promise<UserOutcome> {
    if (this.#user) return { status: "success", user: this.#user };
    const asked = await this.#ask(this.#network.user, "Failed to load userData");
    if (asked.status === "error") return asked;
    this.#user = asked.answer;
    this.#save({ user_id: asked.answer.user_id, email: asked.answer.email });
    return { status: "success", user: asked.answer };
  }

  async #ask<Answer>(
    question: Question<Answer>,
    problem: string,
  ): Promise<Outcome<{ readonly answer: Answer }>> {
    const { apiPath, isWrapped } = this.#network;
    const session = { ...noToken, ...this.#session };
    const asked = query({
      ...question.fields?.(session),
      access_token: session.token,
      ...(isWrapped && { callback: "__" }),
    });
    let reply: unknown;
    try {
      const response = await fetch(
        `${this.#access.hosts.api}${apiPath}${question.method}?${asked}`,
        {
          signal: timeLimit(20_000),
        },
      );
      const said = await response.text();
      reply = json(isWrapped ? unwrapped(said) : said);
      if (!response.ok && !partsOf(reply).error) return fatal("XHR error");
    } catch {
      return fatal("XHR error");
    }
    const { error } = partsOf(reply);
    if (error) return failure(text(partsOf(error).code), text(partsOf(error).message));
    const answer = question.read(reply, session);
    return answer === undefined ? fatal(problem) : ({ status: "success", answer } as const);
  }
}
