/*
 * Plays friendships and letters through from the outside, with calls made as a phone would make
 * them. Each test opens its own town with Irina signed in on the phone, and a second device signs
 * in as Anna where both sides matter. Townspeople answer only as time passes, so those tests move
 * the town's clock by hand instead of waiting.
 */
import { expect, it } from "vitest";
import { openTown, TestDevice } from "../test-device";

const minute = 60_000;

it("makes friends of players who want it, and tells both", async () => {
  const { address, phone, anna, irina } = await openTown("Irina");
  await phone.call("friends.add_request", { friendId: anna.id });
  // Asking the same player twice is refused, and so is accepting on the asker's side: only the
  // player who was asked can say yes.
  const twice = await phone.call("friends.add_request", { friendId: anna.id });
  expect(twice).toMatchObject({ error: 1 });
  expect(await phone.call("friends.accept_request", { friendId: anna.id })).toMatchObject({
    error: 1,
  });

  const other = new TestDevice(address);
  await other.call("auth", { login: "Anna", password: "sunrise" });
  expect(await other.call("user.notification_badges", {})).toMatchObject({
    friendshipRequestsCount: 1,
  });
  await other.call("friends.accept_request", { friendId: irina.id });
  // Anna's acceptance shows up in Irina's list, and her feed gains exactly one event for it.
  expect((await phone.call("friends.list", {})).friends).toMatchObject([{ User: { id: anna.id } }]);
  expect((await phone.call("groupFeed", { group: "communication" })).events).toHaveLength(1);
  await other.call("friends.remove_friend", { friendId: irina.id });
  // Anna ends the friendship, yet it is Irina's list that is checked: one side is enough to end it
  // for both.
  expect((await phone.call("friends.list", {})).friends).toEqual([]);
});

it("lets townspeople make up their minds", async () => {
  const { clock, phone, irina } = await openTown("Irina");
  // Pins the draw of luck, so that Ida's decision comes out the same on every run.
  irina.world.luck = () => 0.5;
  const ida = irina.world.townsperson("Ida");
  await phone.call("friends.add_request", { friendId: ida.id });
  clock.time += minute;
  expect((await phone.call("friends.list", {})).friends).toMatchObject([{ User: { id: ida.id } }]);
});

it("keeps letters until both have read them, and hides or burns conversations", async () => {
  const { address, phone, anna, irina } = await openTown("Irina");
  // Each letter is awaited before the next is sent, which fixes the order the later checks rely
  // on.
  for (const message of ["Hello", "Are you there?"])
    await phone.call("messages.send", { userId: anna.id, message });

  const other = new TestDevice(address);
  await other.call("auth", { login: "Anna", password: "sunrise" });
  expect(await other.call("messages", {})).toMatchObject({
    totalNewMessageCount: 2,
    messages: [{ Receiver: { id: irina.id }, 0: { last_message_body: "Are you there?" } }],
  });
  const { messages } = await other.call("messages.fromUser", { userId: irina.id, page: 1 });
  expect(messages.map(({ Body }) => Body.body)).toEqual(["Are you there?", "Hello"]);
  // Nothing marked the letters as read but fetching them with messages.fromUser, which took the
  // count from 2 to 0.
  expect((await other.call("messages", {})).totalNewMessageCount).toBe(0);

  await other.call("messages.hideDialog", { userId: irina.id });
  expect((await other.call("messages", {})).messages).toEqual([]);
  await phone.call("messages.send", { userId: anna.id, message: "Well?" });
  // Hiding lasts only until the next letter: "Well?" brings the conversation back. Deleting goes
  // further and takes it from Irina's list too, though Anna asked for it.
  expect((await other.call("messages", {})).messages).toHaveLength(1);
  await other.call("messages.deleteDialog", { userId: irina.id });
  expect((await phone.call("messages", {})).messages).toEqual([]);
});

it("gets letters in a row answered once by townspeople", async () => {
  const { clock, phone, irina } = await openTown("Irina");
  const { id: userId } = irina.world.townsperson("Old Piet");
  for (const message of ["Hello!", "Are you there?"])
    await phone.call("messages.send", { userId, message });
  clock.time += minute;
  const { messages } = await phone.call("messages.fromUser", { userId, page: 1 });
  // Newest first: one answer from Old Piet above Irina's two letters. An answer to each letter
  // would make four entries.
  expect(messages.map(({ User }) => User.id)).toEqual([userId, irina.id, irina.id]);
});
