/*
 * Plays conversations, their list and the player search through the whole app with scripted
 * replies. The replies are used up in order, so each paging, sending or news event must cause just
 * the loads that the script foresees. The tests then compare the drawn messages, the text in the
 * input and the open screens.
 */
import { expect, it } from "vitest";
import { fine, later } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

const player = (id: number, username: string) => ({ id, username, avatar: "1", has_profile: true });

/**
 * Builds one page of a conversation as the server would send it, newest message first. Every
 * message has the time 1, so the view tells pages apart only by their length: one message gives
 * "1", two give "1,1".
 */
const page = (bodies: readonly string[], older = false, newer = false) => ({
  body: {
    receiver: { User: { username: "Rosa" } },
    paging: { Message: { nextPage: older, prevPage: newer } },
    messages: bodies.map((body) => ({ User: player(7, "Rosa"), Body: { body, created: 1 } })),
  },
});

const info = { "user.info.short": [{ body: { user: { User: { avatar: "2" } } } }] };

it("keeps what was typed when a message is refused, and shows the latest page after one was sent", async () => {
  // Held back until say is called, so that the test can look at the screen while the older page is
  // still on its way.
  const older = later<"messages.fromUser">();
  const { app, actions } = await startApp({
    ...info,
    "messages.fromUser": [page(["new"], true), older.said, page(["newest", "new"])],
    "messages.send": [
      { raw: { setFlash: { 0: { msg: "Rosa doesn't want letters" }, error: 1 } } },
      fine,
    ],
  });
  app.screens.dialog("messages/conversations", { userId: 7 });
  await everythingOpened();
  await tap(".js-next-page");
  // Paging shows the busy sign, as the player has to wait for this page.
  expect(app.page.busy.hidden).toBe(false);
  older.say(page(["old"], false, true));
  await everythingOpened();
  expect(texts(".c-message-in")).toEqual([expect.stringMatching(/^old/)]);

  await type(".js-message", "Dear Rosa");
  await tap(".js-send-message");
  expect(texts(".c-popup")[0]).toContain("Rosa doesn't want letters");
  // Closes the refusal, to look at the input beneath it: the draft must have survived.
  app.screens.current?.close();
  expect(valueIn(".js-message")).toBe("Dear Rosa");

  // The second send is accepted. That empties the input and takes the player from page two back to
  // page one, which uses the third scripted page.
  await tap(".js-send-message");
  expect(valueIn(".js-message")).toBe("");
  expect(texts(".c-message-in")).toEqual([
    expect.stringMatching(/^new/),
    expect.stringMatching(/^newest/),
  ]);
  expect(actions()).toEqual(["messages.send", "messages.send"]);
});

it("shows what the other one answers, and keeps what the player is writing", async () => {
  const { app } = await startApp({
    ...info,
    "messages.fromUser": [page(["hello"]), page(["are you there?", "hello"])],
  });
  app.screens.dialog("messages/conversations", { userId: 7 });
  await everythingOpened();
  await type(".js-message", "Dear Rosa");
  // The count rises from 0 to 1 while the first page shows, so the view loads again. An equal or
  // smaller count would not do this.
  app.vent.trigger("User.messages.UnreadCount.update", 1);
  await everythingOpened();
  // Drawn in the reverse order of the reply, with the latest message at the bottom.
  expect(texts(".c-message-in")).toEqual([
    expect.stringMatching(/^hello/),
    expect.stringMatching(/^are you there/),
  ]);
  expect(valueIn(".js-message")).toBe("Dear Rosa");
});

it("lists conversations by their latest message, and leads to them and to profiles", async () => {
  // Each dialog claims to be new; only the status differs between those received and those sent.
  const dialog = (id: number, time: number, body: string, status = "received") => ({
    Receiver: player(id, `P${id}`),
    0: {
      last_message_body: body,
      last_message_timestamp: time,
      last_message_status: status,
      last_message_isNew: true,
    },
  });
  const { app, open } = await startApp({
    ...info,
    messages: [
      {
        body: {
          totalNewMessageCount: 1,
          messages: [dialog(4, 100, "first"), dialog(9, 200, "x".repeat(60), "sent")],
          user: { User: { avatar: "2" } },
        },
      },
    ],
    "messages.fromUser": [page(["hello"])],
  });
  app.screens.main("messages");
  await everythingOpened();
  // P9 comes first because its time, 200, is later than 100, although the reply lists it second.
  expect(texts(".js-message .c-row__texts > b")).toEqual(["P9", "P4"]);
  // Sixty letters are cut to 49 and an ellipsis, 50 characters in all.
  expect(texts(".c-message-wrapper__text")[0]).toBe(`${"x".repeat(49)}…`);
  // Of two dialogs marked as new, only the received one is highlighted: the player's own message
  // is no news.
  expect(shown(".c-message-wrapper--new")).toHaveLength(1);
  await tap(".js-message");
  expect(open()).toEqual(["messages", "messages/conversations"]);
});

it("writes to players who have no picture yet", async () => {
  // The null stands after the spread, so it replaces the avatar that player fills in.
  const stranger = { User: { ...player(7, "Rosa"), avatar: null }, City: { name: "Lindholm" } };
  const { app, open } = await startApp({
    ...info,
    "user.search": [{ raw: { users: [stranger] } }],
    "messages.fromUser": [page([])],
  });
  // The player's own id has to differ from the 7 of the one found.
  app.userId = 1;
  app.screens.main("messages/search");
  await everythingOpened();
  await type(".js-name", "Rosa");
  // The tap lands on the name inside the row and must still open the conversation, even with an
  // empty page of messages.
  await tap(".js-list-element b");
  expect(open()).toEqual(["messages/search", "messages/conversations"]);
});
