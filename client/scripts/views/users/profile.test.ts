/*
 * Tests the public profile of player 7: how many invitations to friendship are shown to whom, and
 * what tapping does.
 */
import { expect, it } from "vitest";
import { fine, type Part } from "../../controllers/test-server";
import type { PublicProfile } from "../../requests/replies/public-profile";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const profile = {
  userId: 7,
  username: "Rosa",
  party_name: "NO_PARTY",
  political_status: "CITIZEN",
};

/**
 * What is sent replaces whole top-level fields of the basic profile. The last argument is the id
 * of the one who looks, set before the dialog opens because the template reads it.
 */
async function open(sent: Part<PublicProfile>, options = {}, userId = 1) {
  const { app } = await startApp({
    "user.profile": [{ body: { ...profile, ...sent } }],
    "friends.add_request": [fine],
  });
  app.userId = userId;
  app.screens.dialog("users/profile", { userId: 7, ...options });
  await everythingOpened();
}

const invitations = () => shown(".js-add-friend").length;

// The last two values are who looks and how many invitations they see. In the last row player 7
// looks at their own profile.
it.each([
  ["a stranger", {}, {}, 1, 2],
  ["somebody who has been asked", { UserFriend: { user_id: 1 } }, {}, 1, 1],
  ["a friend", { UserFriend: { user_id: 7 } }, { isFriend: true }, 1, 0],
  ["the player", {}, {}, 7, 1],
])(
  "offers friendship to %s as far as it makes sense",
  async (_, friendship, options, me, count) => {
    await open({ user: { DoctorLicence: [], ...friendship } }, options, me);
    expect(invitations()).toBe(count);
  },
);

it("asks once, and opens one kind of statistics at a time", async () => {
  await open({ user: { DoctorLicence: [] }, profession: [{ name: "Baker", level: 2 }] });
  await tap(".js-add-friend");
  expect(invitations()).toBe(0);
  shown(".js-select-combatstats")[0]?.click();
  shown(".js-select-profstats")[0]?.click();
  // Opening the professions has closed the combat statistics.
  expect([shown(".js-combatstats").length, shown(".js-profstats").length]).toEqual([0, 1]);
  expect(texts(".js-profstats")[0]).toContain("Baker");
});
