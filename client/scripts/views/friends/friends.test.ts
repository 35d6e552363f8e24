/*
 * Plays through the lists of friends, requests and search results in a started app with scripted
 * answers. The tests watch how a list changes after the server has agreed or refused, and while a
 * name is being typed.
 */
import { expect, it } from "vitest";
import { fine, refusal } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type } from "../../test-app";

const player = (id: number, username: string, more = {}) => ({
  User: { id, username, avatar: "1", has_profile: true, ...more },
  City: { name: "Lindholm" },
});

it("finds friends by the beginning of a name, and removes them once the server agrees", async () => {
  const friends = [player(1, "john_doe", { online: true }), player(2, "Jan"), player(3, "Mira")];
  const { app } = await startApp({
    "friends.list": [{ body: { friends, requests_count: 2 } }],
    "friends.remove_friend": [refusal("Stay together"), fine],
  });
  app.screens.main("friends");
  await everythingOpened();
  expect(texts(".js-requests-count")).toEqual(["2"]);
  await type(".js-name", "Jon");
  // Matching is looser than comparing letters: `Jon` finds both `john_doe` and `Jan`, and drops
  // `Mira`.
  expect(texts(".js-go-to-profile b")).toEqual(["john_doe", "Jan"]);
  await type(".js-name", "J");
  expect(texts(".js-go-to-profile b")).toEqual(["john_doe", "Jan"]);
  await type(".js-name", "");

  await tap(".js-remove");
  expect(texts(".c-popup")[0]).toContain("Stay together");
  app.screens.current?.close();
  // The first answer was a refusal, so all three friends are still there; the second one agrees,
  // and John goes.
  expect(shown(".js-remove")).toHaveLength(3);
  await tap(".js-remove");
  expect(texts(".js-go-to-profile b")).toEqual(["Jan", "Mira"]);
});

it("removes whom the player taps, though the tap itself narrows the list", async () => {
  const friends = [player(1, "Mira"), player(2, "Anna"), player(3, "Annette")];
  const { app } = await startApp({
    "friends.list": [{ body: { friends } }],
    "friends.remove_friend": [fine],
  });
  app.screens.main("friends");
  await everythingOpened();
  // The button is taken from the full list, where Anna is second. Once `Ann` is typed the second
  // is Annette, so a removal that went by position would hit the wrong friend.
  const [, anna] = shown(".js-remove");
  await type(".js-name", "Ann");
  anna?.click();
  await everythingOpened();
  expect(texts(".js-go-to-profile b")).toEqual(["Annette"]);
});

// The refusal must lead to a new load: the second answer holds no requests, which empties the
// list.
it("no longer shows a request that the other one has answered first", async () => {
  const { app } = await startApp({
    "friends.requests": [
      { body: { requests: [{ ...player(5, "Rosa"), UserFriend: { user_id: 1 } }] } },
      fine,
    ],
    "friends.revoke_request": [refusal("You are friends by now")],
  });
  // Set before the screen opens. It equals the `user_id` of the request, which makes it one that
  // the player sent and can revoke.
  app.userId = 1;
  app.screens.main("friends/requests");
  await everythingOpened();
  await tap(".js-revoke");
  expect(texts(".c-popup")[0]).toContain("You are friends by now");
  expect(shown(".js-revoke")).toEqual([]);
});

it("marks whom the player has asked, and tells a failed search from one without result", async () => {
  const { app } = await startApp({
    "friends.requests_count": [{ body: { requests_count: 0 } }],
    "friends.search": [{ body: { users: [player(5, "Rosa")] } }, refusal("Try later"), fine],
    "friends.add_request": [fine],
  });
  app.screens.main("friends/search");
  await everythingOpened();
  await type(".js-name", " rosa@town.example ");
  await tap(".js-add-friend");
  expect(app.screens.current?.id).toBe("friends/search");
  // The player stays on the search, where a disabled button takes the place of the one just
  // tapped.
  expect(shown(".js-add-friend")).toEqual([]);
  expect(shown(".c-round:disabled")).toHaveLength(1);

  await type(".js-name", "Greta");
  // A refused search has to give the server's reason, not look like a search that found nobody.
  expect(texts(".c-popup")[0]).toContain("Try later");
});
