/*
 * Runs Social and the providers it hands out against invented networks: fetch is replaced by a
 * table of answers, and pages by small objects that fire the loaded, said and exit signals. The
 * phone helper plays a whole visit to a network by itself, while in the browser cases each test
 * speaks for the windows and closes them. Both kinds share the answers and the credentials.
 * Credentials are made afresh before each test, but answers keep their last value, so a test that
 * reaches fetch sets them first. What is checked is the outcome, the stored token and the
 * addresses that were opened.
 */
import { beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import type { PageSignals } from "../platform/bridge";
import { Credentials } from "../platform/credentials";
import { Social } from "./social";
import { scopes } from "./social/scopes";

const callback = "https://game.test/social/api/clientCallback";
const place = "https://network.test";
const hosts = { sign: place, api: place, web: place };
const configs = {
  fb: { app_id: 7, hosts },
  vk: { app_id: 8, hosts },
  google: { app_id: "nine", hosts },
};
/**
 * It carries no state, which a sign-in accepts; a state that differs from the one sent makes it
 * fail.
 */
const token = { access_token: "new", expires_in: "3600", user_id: "5", email: "a@town.example" };

/** What the networks say, by the end of the address. */
let answers: Record<string, object | string>;
let credentials: Credentials;

beforeEach(() => {
  credentials = new Credentials({ secrets: undefined });
  // The last part of the path picks the answer, so "/v2.4/me/permissions" reads
  // answers.permissions. A name without an answer throws as a broken connection does, which the
  // provider turns into "XHR error". With a callback parameter the answer comes wrapped, so the
  // unwrapping is tested too.
  vi.stubGlobal("fetch", async (address: string) => {
    const url = new URL(address);
    const said = answers[url.pathname.split("/").at(-1) ?? ""];
    if (said === undefined) throw new TypeError("Failed to fetch");
    const json = typeof said === "string" ? said : JSON.stringify(said);
    return new Response(url.searchParams.has("callback") ? `__(${json});` : json);
  });
  // Vitest runs a function returned from beforeEach as the cleanup after the test.
  return () => vi.unstubAllGlobals();
});

/** A phone, on which the player gives this answer to every network, or leaves it. */
function phone(handedBack: object | null = token) {
  const opened: URL[] = [];
  // The storage begins with a stranger's token. If a sign-in took what was there before it began,
  // the tests would see "somebody's" instead of "new".
  let left: string | null = JSON.stringify({ ...token, access_token: "somebody's" });
  const openPage = (address: string, { loaded, exit }: PageSignals) => {
    const storage = {
      getItem: () => left,
      removeItem: () => {
        left = null;
      },
    };
    const place = {
      replace(network: string) {
        opened.push(new URL(network));
        // This address lies on another host than the callback, so the window must go on waiting.
        loaded?.("https://network.test/agree");
        if (!handedBack) return exit();
        // An empty object writes nothing, so the callback page finds the storage as the opening
        // page left it.
        if (Object.keys(handedBack).length > 0) left = JSON.stringify(handedBack);
        // The callback address lacks the "?begin" of the first page. That difference tells the
        // window that the player is back.
        loaded?.(callback);
      },
    };
    // The signal has to wait until openPage has returned, because the loaded handler uses the page
    // that this call gives back.
    queueMicrotask(() => loaded?.(address));
    // Scripts meant for the page run here with the two fakes in place of the globals, so the real
    // script texts are put to the test.
    const run = async (script: string) => [
      new Function("localStorage", "location", `return ${script}`)(storage, place),
    ];
    return { run, close: () => {} };
  };
  return { opened, social: new Social(configs, { isPhoneShell: true, openPage }, credentials) };
}

const person = { first_name: "Ann", last_name: "", birth_date: null, full_name: "Ann" };
const google = "https://www.googleapis.com/auth/";

/**
 * Each entry pairs raw answers, keyed by the last part of the path, with what must come of them.
 * The answers hold the awkward cases: a numeric id, a declined permission, a banned friend, a
 * missing name, and a friend listed beside a total of 0. In the first entry public_profile stands
 * for five scopes and user_friends for one, which gives the six bits of 0xeb; the declined email
 * adds none.
 */
const networks = [
  {
    type: "fb",
    said: {
      me: { id: 5, first_name: "Ann", gender: "female" },
      permissions: {
        data: [
          { permission: "public_profile", status: "granted" },
          { permission: "email", status: "declined" },
          { permission: "user_friends", status: "granted" },
        ],
      },
      friends: { summary: { total_count: 2 }, data: [{ id: "1" }, { id: "2" }] },
    },
    scope: "public_profile,email,user_friends",
    forced: { auth_type: "rerequest" },
    user: { ...person, user_id: "5", email: null, sex: "female" },
    scopeMask: 0xeb,
    friendIds: ["1", "2"],
  },
  {
    type: "vk",
    said: {
      "users.get": { response: [{ first_name: "Ann", sex: 2 }] },
      "account.getAppPermissions": { response: 4194304 + 2 + 65536 + 1 },
      "friends.get": {
        response: [{ user_id: 1 }, { user_id: 2, deactivated: "banned" }, { user_id: 3 }],
      },
    },
    scope: "email,friends,offline",
    forced: { revoke: "1" },
    user: { ...person, user_id: "5", email: "a@town.example", sex: "male" },
    scopeMask: 0x124,
    friendIds: ["1", "3"],
  },
  {
    type: "google",
    said: {
      me: { id: "5", name: { givenName: "Ann" }, displayName: " Ann ", emails: [] },
      tokeninfo: { scope: `${google}plus.login ${google}userinfo.email openid` },
      visible: { totalItems: 0, items: [{ id: "1" }] },
    },
    scope: ["plus.login", "plus.me", "userinfo.email", "userinfo.profile"]
      .map((name) => google + name)
      .join(" "),
    forced: { include_granted_scopes: "true", approval_prompt: "force" },
    user: { ...person, last_name: null, user_id: "5", email: null, sex: "male" },
    scopeMask: 0xd,
    friendIds: [],
  },
] as const;

describe.each(networks)("at $type", ({ type, said, scope, forced, user, ...known }) => {
  beforeEach(() => {
    answers = said;
  });

  it("learns who the player is, what is allowed and who the friends are", async () => {
    const { opened, social } = phone();
    const provider = await social.getProvider(type);
    // Nothing is stored yet, so this opens the network's page with the base scope and without
    // forcing a dialog.
    const signedIn = await provider?.auth();
    expect(signedIn).toMatchObject({ status: "success", user: user });
    // This signs in again inside, but token and user are known by now. The single scope expected
    // below proves that no second page was opened.
    expect(await provider?.getFriendIds()).toEqual({
      status: "success",
      friendIds: known.friendIds,
    });
    expect(credentials.get(`social_data_${type}`)).toMatchObject({
      token: "new",
      user_id: "5",
      scopeMask: known.scopeMask,
    });
    expect(opened.map(({ searchParams }) => searchParams.get("scope"))).toEqual([scope]);
    // For google include_granted_scopes is sent in any case; the match fails because
    // approval_prompt is absent.
    expect(Object.fromEntries(opened[0]?.searchParams ?? [])).not.toMatchObject(forced);
  });

  it("asks anew when that is wanted", async () => {
    const { opened, social } = phone();
    await (await social.getProvider(type))?.reauth(true);
    expect(Object.fromEntries(opened[0]?.searchParams ?? [])).toMatchObject({
      client_id: String(configs[type].app_id),
      response_type: "token",
      redirect_uri: callback,
      ...forced,
    });
  });

  it("says what the network refuses", async () => {
    const error = { code: 190, message: "Expired" };
    // The page still hands back a token, but the first question about it, for the permissions, is
    // refused. The numeric code must come out as a string.
    answers = Object.fromEntries(Object.keys(said).map((name) => [name, { error }]));
    const provider = await phone().social.getProvider(type);
    expect(await provider?.auth()).toEqual({
      status: "error",
      error: { code: "190", msg: "Expired" },
    });
  });
});

/**
 * Expiry times are in seconds, whereas Date.now gives milliseconds.
 */
const now = Math.floor(Date.now() / 1000);
const saved = { token: "old", refresh_token: null, user_id: "5", email: null };

// The last column is the local judgement alone: it wants a token, a user id, and an end that is 0
// or still to come. Even where that says no, auth first tries the stored token at the network, and
// an answer about permissions is enough to keep it.
it.each([
  ["a good token", { ...saved, expires: now + 60 }, true],
  ["a token without an end", { ...saved, expires: 0 }, true],
  ["a token whose time is over", { ...saved, expires: now - 1 }, false],
  ["nobody's token", { ...saved, expires: now + 60, user_id: null }, false],
])("takes %s as long as the network does, without a window", async (_, session, isGood) => {
  answers = networks[0].said;
  credentials.set("social_data_fb", session);
  const { opened, social } = phone();
  const provider = await social.getProvider("fb");
  expect(provider?.isAuthenticated()).toBe(isGood);
  expect(await provider?.auth()).toMatchObject({ status: "success" });
  expect([opened, provider?.getCurrentToken()]).toEqual([[], "old"]);
});

it("asks for what was allowed before when the network has forgotten the token", async () => {
  // Without answers each request fails. The old token cannot be verified, a page opens, and the
  // new token fails in the same way, which is the error expected below.
  answers = {};
  const scopeMask = scopes.SCOPE_EMAIL | scopes.SCOPE_FRIENDS;
  credentials.set("social_data_fb", { ...saved, expires: 0, scopeMask });
  const { opened, social } = phone();
  const provider = await social.getProvider("fb");
  expect(await provider?.auth()).toEqual({
    status: "error",
    error: { code: "FATAL_ERROR", msg: "XHR error" },
  });
  // The request repeats the stored mask, not the base scope, which would also name public_profile.
  expect(opened[0]?.searchParams.get("scope")).toBe("email,user_friends");
});

it.each([
  ["leaves", null, "FATAL_ERROR"],
  ["says no", { error_code: "access_denied" }, "access_denied"],
  ["comes back without a word", {}, "FATAL_ERROR"],
  ["comes back with a stranger's token", { ...token, state: "theirs" }, "FATAL_ERROR"],
])("links nobody who %s, whatever was allowed before", async (_, handedBack, code) => {
  answers = networks[0].said;
  credentials.set("social_data_fb", { ...saved, expires: 0 });
  const provider = await phone(handedBack).social.getProvider("fb");
  expect(await provider?.reauth(true)).toMatchObject({ status: "error", error: { code } });
  // A new token is stored after the checks on what was handed back, so each of these four endings
  // leaves the old one in place.
  expect(provider?.getCurrentToken()).toBe("old");
});

it("fails soon after the player has closed a page that answers no more", async () => {
  // The clock has to be faked before the window starts its wait of a second, or advancing it would
  // not end that wait.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const openPage = (address: string, { loaded, exit }: PageSignals) => {
    queueMicrotask(() => {
      loaded?.(address);
      // The exit follows the first load, so the window tries to read the page. The script there
      // does not finish, and the time limit alone can end the sign-in.
      exit();
    });
    return { run: () => new Promise(() => {}), close: () => {} };
  };
  const social = new Social(configs, { isPhoneShell: true, openPage }, credentials);
  // The sign-in is not awaited here, since it cannot end before the clock is moved.
  const signedIn = (await social.getProvider("fb"))?.auth();
  await vi.advanceTimersByTimeAsync(1000);
  expect(await signedIn).toMatchObject({ status: "error" });
});

it("has the network ask the player for another token once the game has refused one", async () => {
  answers = networks[0].said;
  credentials.set("social_data_fb", { ...saved, expires: 0 });
  const { opened, social } = phone();
  // Forgetting stores an empty token instead of removing the entry. The next provider reads that
  // "" as a refusal and forces the dialog; with no entry at all it would ask without force.
  (await social.getProvider("fb"))?.forgetToken();
  const provider = await social.getProvider("fb");
  expect(provider?.isAuthenticated()).toBe(false);
  expect(await provider?.auth()).toMatchObject({ status: "success" });
  expect([opened[0]?.searchParams.get("auth_type"), provider?.getCurrentToken()]).toEqual([
    "rerequest",
    "new",
  ]);
});

// Every object inherits "toString", so a plain lookup in the configs would find it; the search
// goes through their own keys.
it.each(["ok", "toString", undefined])("knows no network called %s", async (name) => {
  const { opened, social } = phone();
  expect([await social.getProvider(name), opened]).toEqual([undefined, []]);
});

describe("in a browser", () => {
  /** Windows, which the test closes and speaks for. */
  async function startInBrowser() {
    answers = networks[0].said;
    const windows: (PageSignals & { isClosed: boolean })[] = [];
    const openPage = (_: string, signals: PageSignals) => {
      // A copy is kept because goTo later replaces the signals in it, as one window serves several
      // questions.
      const opened = { ...signals, isClosed: false };
      windows.push(opened);
      const goTo = (_: string, asked: PageSignals) => {
        if (!opened.isClosed) Object.assign(opened, asked);
        // False tells the caller that the window is gone, and it then decides whether another may
        // open.
        return !opened.isClosed;
      };
      const close = () => {
        opened.isClosed = true;
      };
      return { run: async () => undefined, goTo, close };
    };
    const social = new Social(configs, { isPhoneShell: false, openPage }, credentials);
    const asking = social.getProvider("fb");
    // Browsers open no window once the tap is over.
    expect(windows).toHaveLength(1);
    const provider = await asking;
    if (!provider) throw new Error("The network is unknown");
    return { provider, windows };
  }
  const said = (access_token: string) => ({ ...token, access_token });
  const server = "https://game.test";

  it("hears only what the game server's own page says", async () => {
    const { provider, windows } = await startInBrowser();
    // Up to the point where the window has its new signals, auth runs without a pause, so the test
    // can speak right after the call.
    const signedIn = provider.auth();
    // These differ from the server in host, scheme and port. The first accepted message settles
    // the sign-in, so "theirs" would stay if one of them counted.
    for (const origin of ["https://evil.test", "http://game.test", "https://game.test:8443"])
      windows[0]?.said?.(said("theirs"), origin);
    windows[0]?.said?.(said("new"), server);
    expect(await signedIn).toMatchObject({ status: "success" });
    expect(provider.getCurrentToken()).toBe("new");
    provider.close();
    expect(windows).toMatchObject([{ isClosed: true }]);
  });

  it("asks again in another window where the last page has closed itself", async () => {
    const { provider, windows } = await startInBrowser();
    const [first] = windows;
    const signedIn = provider.auth();
    first?.said?.(said("bad"), server);
    await signedIn;
    if (first) first.isClosed = true;
    // The closed window refuses the address. As it has answered once before, a second one opens
    // within this call.
    const again = provider.reauth(true);
    // The browser notices only now.
    first?.exit();
    windows[1]?.said?.(said("good"), server);
    expect(await again).toMatchObject({ status: "success" });
    expect(provider.getCurrentToken()).toBe("good");
  });

  it("leaves a window closed that the player has closed", async () => {
    const { provider, windows } = await startInBrowser();
    if (windows[0]) windows[0].isClosed = true;
    expect(await provider.auth()).toMatchObject({ status: "error" });
    // No answer had come from the window, so its closing counts as the player's own and no other
    // opens.
    expect(windows).toHaveLength(1);
  });
});
