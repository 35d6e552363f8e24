/*
 * Answers for three social networks, from the sign-in page to what they tell of a person.
 * `playNetworks` takes the callback page first, then addresses under `/__networks/`, where the
 * query decides between a shared link, the sign-in, a script call and plain JSON. A choice on the
 * sign-in page sends a token to the address in `redirect_uri`, and `answerOf` later finds the
 * person by the token in a request. No state is kept here between requests.
 */
import type { ServerResponse } from "node:http";
import { people, personBehind } from "../world/network-people";
import { send } from "./reply";
import { escaped, sendPage } from "./small-page";

// The local game plays three social networks: their sign-in, and what they tell of their people.

const names = { fb: "Facebook", vk: "Vkontakte", google: "Google+" };
type Type = keyof typeof names;
/**
 * `Object.hasOwn` turns down inherited names such as "constructor", which `in` would let through.
 * The default admits a path that has no such part.
 */
const isNetwork = (type = ""): type is Type => Object.hasOwn(names, type);

/** Asks who is there, and sends them back to the game with a token or without. */
function askWhoIsThere(response: ServerResponse, type: Type, asked: URLSearchParams): void {
  const state = asked.get("state") ?? "";
  // `state` is spread last, so acceptance and refusal both carry it back unchanged.
  // `URLSearchParams` encodes the values, then `escaped` turns each `&` between them into `&#38;`,
  // which the browser reads as `&` again in the link.
  const back = (result: Record<string, string>) =>
    escaped(`${asked.get("redirect_uri")}?${new URLSearchParams({ ...result, state })}`);
  const choices = people.map(({ id, first, last, email }) => {
    // The person with id 7 gets the token "fb-7" from Facebook. `answerOf` passes tokens to
    // `personBehind`, so both must agree on this form.
    const result = { access_token: `${type}-${id}`, expires_in: "3600", user_id: id, email };
    return `<a href="${back(result)}">I am ${first} ${last} and agree</a>`;
  });
  const refusal = back({ error_code: "access_denied", error_msg: "The player has said no" });
  sendPage(
    response,
    names[type],
    `<h1>${names[type]}</h1><p>The city asks for your name, address and friends.</p>
    ${choices.join("")}<a href="${refusal}">No, thank you</a>`,
  );
}

/**
 * Where networks send the player: it hands what they say to the client, in whichever way that hears. The
 * game server's own page knows no more fields than these.
 */
const callback = `<p>You can close this window.</p><script>
  const said = new URLSearchParams(location.search);
  const result = said.has("error_code")
    ? { error_code: said.get("error_code"), error_msg: said.get("error_msg") }
    : {
        access_token: said.get("access_token"),
        refresh_token: said.get("refresh_token"),
        expires_in: Number(said.get("expires_in")),
        user_id: said.get("user_id"),
        email: said.get("email"),
      };
  localStorage.setItem("postMessage", JSON.stringify(result));
  opener?.postMessage(result, location.origin);
</script>`;

/** What each network tells, in its own words, by the end of the address. */
function answerOf(type: Type, path: string, token: string): unknown {
  const person = personBehind(token);
  // This goes out with status 200, like any other answer: a caller has to look for `error`.
  if (!person) return { error: { code: 190, message: "This token is not good anymore" } };
  const { id, email, first, last, sex, friends } = person;
  const scope = ["plus.login", "plus.me", "userinfo.email", "userinfo.profile"];
  const answers: Record<Type, Record<string, unknown>> = {
    fb: {
      me: { id, email, first_name: first, last_name: last, gender: sex },
      permissions: {
        data: ["public_profile", "email", "user_friends"].map((permission) => ({
          permission,
          status: "granted",
        })),
      },
      friends: { summary: { total_count: friends.length }, data: friends.map((id) => ({ id })) },
    },
    vk: {
      "users.get": {
        response: [{ id, first_name: first, last_name: last, sex: sex === "female" ? 1 : 2 }],
      },
      "account.getAppPermissions": { response: 4194304 + 2 + 65536 },
      "friends.get": { response: friends.map((user_id) => ({ user_id })) },
    },
    google: {
      me: {
        id,
        emails: [{ value: email }],
        name: { givenName: first, familyName: last },
        displayName: `${first} ${last}`,
        gender: sex,
      },
      tokeninfo: { scope: scope.map((one) => `https://www.googleapis.com/auth/${one}`).join(" ") },
      visible: { totalItems: friends.length, items: friends.map((id) => ({ id })) },
    },
  };
  // "/__networks/vk/users.get" picks "users.get". An ending such as "feed" gives an empty record,
  // which `send` writes as `[]` and the script call as `{}`. Numbers differ likewise: `send` makes
  // them texts, the script call keeps them.
  return answers[type][path.slice(path.lastIndexOf("/") + 1)] ?? {};
}

/** False when the address is none of the networks'. */
export function playNetworks({ pathname, searchParams }: URL, response: ServerResponse): boolean {
  // Compared before the path is split, because this address does not begin with `__networks` and
  // would be turned away below.
  if (pathname === "/social/api/clientCallback") {
    sendPage(response, "Network", callback);
    return true;
  }
  // "/__networks/fb/me" splits into an empty part, "__networks", "fb" and "me".
  const [, root, type] = pathname.split("/");
  if (root !== "__networks" || !isNetwork(type)) return false;
  const token = searchParams.get("access_token") ?? "";
  const shared = searchParams.get("link") ?? searchParams.get("url");
  // A shared link wins over the other fields, and an empty one counts as none.
  if (shared)
    sendPage(
      response,
      names[type],
      `<h1>Your friends can read it now</h1><p>${escaped(shared)}</p>`,
    );
  else if (searchParams.has("redirect_uri")) askWhoIsThere(response, type, searchParams);
  else if (searchParams.has("callback"))
    response.end(`__(${JSON.stringify(answerOf(type, pathname, token))});`);
  else send(response, answerOf(type, pathname, token) as object);
  return true;
}
