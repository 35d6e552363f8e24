/*
 * Registers, signs in and links by an account at a network, for which one fixed token stands. The
 * tests share the registration data and a helper that signs it as the client would.
 */
import { expect, it } from "vitest";
import { local } from "../../client/configurations";
import { registrationHash } from "../../client/scripts/models/registration-hash";
import { openTown } from "../test-device";

const [provider, token] = ["fb", "fb-501"];
const lena = { username: "Lena", email: "lena@town.example", city_id: 1, avatar: 4, ref_id: "" };

function sent(differences: Partial<typeof lena> = {}) {
  const user = { ...lena, ...differences };
  // The hash is made from the changed values, so that a wrong field gets past the hash check and
  // is refused for itself.
  const account = { username: user.username, email: user.email, passwd: provider + token };
  const hash = registrationHash(account, local.regSalt);
  return { hash, provider, token, user, socialUser: { user_id: "501" } };
}

it("lets a newcomer in by a network, once", async () => {
  const { phone } = await openTown();
  const ask = () => phone.call("social.auth", { provider, token, userId: "501" });
  expect(await ask()).toMatchObject({ error_code: "NO_USER", data: { username: "Lena" } });
  const { token: given } = await phone.call("social.register", sent());
  // The network now leads to the very token that registration gave.
  expect((await ask()).token).toBe(given);
  expect(await phone.call("auth_token", { auth_token: given })).toMatchObject({ level: 1 });
  expect(await phone.call("social.register", sent())).toMatchObject({ error_code: "USER_EXISTS" });
});

it.each([
  [{ username: "anna" }, "username"],
  [{ email: "lena" }, "email"],
  [{ city_id: 9 }, "city_id"],
  [{ ref_id: "999" }, "ref_id"],
])("makes no account of %j", async (differences, field) => {
  const { phone } = await openTown();
  const reply = await phone.call("social.register", sent(differences));
  expect(reply).toMatchObject({ error_code: "INVALID_FIELDS" });
  // An exact comparison: the spoiled field is reported and no other one.
  expect(reply.error_message).toEqual({ [field]: expect.any(String) });
});

it("links an account at a network to one player only", async () => {
  const { phone, marek } = await openTown();
  const link = () => phone.call("social.linkAccount", { provider, token, socialUser: {} });
  expect(await link()).toMatchObject({ provider, user_name: "Lena Sommer" });
  const { accounts } = await phone.call("social.getLinkedAccounts", {});
  expect(accounts).toEqual([{ type: provider, user_name: "Lena Sommer" }]);
  // The phone now speaks for Marek, while the network account stays with the player who linked it.
  await phone.call("auth", { login: marek.name, password: marek.password });
  expect(await link()).toMatchObject({ error_code: "ACCOUNT_LINKED" });
});
