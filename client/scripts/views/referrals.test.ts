/*
 * Checks both referral screens through a running app: the invitation, which copies and shares an
 * address, and the list of friends who came. The two helpers start the app with a scripted reply
 * and return once the screen is ready, so that each test begins with its first tap.
 */
import { expect, it, vi } from "vitest";
import { fine, type Part } from "../controllers/test-server";
import type { Referral, ShareData } from "../requests/replies/referrals";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

async function openInvitation(reply: Part<ShareData>) {
  const client = await startApp({ "user.get_referrals_share_data": [{ body: reply }] });
  client.app.screens.main("referrals");
  await everythingOpened();
  return client;
}

/**
 * It has a query already, so the language has to be joined to it with an ampersand.
 */
const url = "https://api2.game.example/join?id=7";

it("shows a short address and copies the whole one", async () => {
  const { app } = await openInvitation({ code: "7", share: { url } });
  // The first copy fails and later ones succeed, so one test sees both outcomes in turn.
  const copy = vi.spyOn(app.bridge, "copy").mockResolvedValueOnce(false).mockResolvedValue(true);
  // The api2 part is left out of what is shown, while the copy below gets the address in full.
  expect(texts(".js-copy-code")).toEqual(["https://game.example/join?id=7"]);
  shown(".js-copy-code")[0]?.click();
  await everythingOpened();
  expect(texts("#js-message")).toEqual([""]);
  await tap(".js-copy-code");
  expect(copy).toHaveBeenCalledWith(url);
  expect(texts("#js-message")).not.toEqual([""]);
});

// One address with a query and one without: the first gains &ln=en, the second ?ln=en.
it.each([
  [url, `${url}&ln=en`],
  ["https://game.example/7", "https://game.example/7?ln=en"],
])("shares %s in the player's language", async (address, shared) => {
  const { app } = await openInvitation({ code: "7", share: { url: address, title: "Come!" } });
  const goTo = vi.fn<(address: string) => boolean>().mockReturnValue(true);
  vi.spyOn(app.bridge, "openPage").mockReturnValue({ goTo, run: vi.fn(), close: vi.fn() });
  await tap(".js-share[data-type=google]");
  // The defaults turn a missing call into an empty page, so the test fails at the expectation and
  // not while unpacking.
  const [[page = ""] = []] = goTo.mock.calls;
  // Reading the parameter undoes its encoding, so it compares with the plain address.
  expect(new URL(page, "https://game.test").searchParams.get("url")).toBe(shared);
});

// The code and the address are both needed; the last row has a share that holds no address.
it.each([
  ["a code", { share: { url } }],
  ["an address", { code: "7" }],
  ["either", { code: "7", share: {} }],
])("has nothing to share without %s", async (_, reply) => {
  await openInvitation(reply);
  expect(texts(".js-copy-code")).toEqual([]);
  // The tabs stay, so the list of friends can still be reached.
  expect(texts(".c-tabs__tab")).toHaveLength(2);
});

/**
 * Given in an order that no sorting below yields, so an unsorted list fails each row. Cleo has no
 * time of last activity.
 */
const friends = [
  { id: 8, username: "Bea", level: 2, provider: 1, updated: 100 },
  { id: 3, username: "Abel", level: 2, provider: 0, updated: 300 },
  { id: 5, username: "Cleo", level: 9, provider: 3 },
];

async function openList(users: readonly Part<Referral>[]) {
  const client = await startApp({
    "user.get_referrals": [{ body: { users } }],
    "work.vacancies": [fine],
  });
  client.app.screens.main("referrals/referrals-list");
  await everythingOpened();
  return client;
}

// Registration goes by rising id (3, 5, 8) and source by rising provider (0, 1, 3). Level puts 9
// first, then Abel before Bea, who share level 2. Last activity puts Cleo, who has no time, before
// 300 and 100.
it.each([
  ["registration", ["Abel", "Cleo", "Bea"]],
  ["source", ["Abel", "Bea", "Cleo"]],
  ["level", ["Cleo", "Abel", "Bea"]],
  ["last_activity", ["Cleo", "Abel", "Bea"]],
])("puts friends in order by %s", async (order, names) => {
  await openList(friends);
  shown(".chosen-single")[0]?.click();
  expect(shown(".chosen-with-drop")).toHaveLength(1);
  shown(`.js-sort[data-sort-type=${order}]`)[0]?.click();
  // Choosing an order also closes the list of orders.
  expect(shown(".chosen-with-drop")).toEqual([]);
  expect(texts(".js-profile b")).toEqual(names);
});

it("leads on where nobody has come yet", async () => {
  const { open } = await openList([]);
  await tap(".js-goto-tab[data-screen-id='job/job-center']");
  expect(open()).toEqual(["job/job-center"]);
});
