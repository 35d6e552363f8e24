import { beforeEach, expect, it } from "vitest";
import type { App } from "../app";
import type { ChatNews } from "../chat/frames";
import { TestSocket } from "../chat/test-socket";
import { everythingOpened, shown, startApp } from "../test-app";

let app: App;

beforeEach(async () => {
  ({ app } = await startApp());
});

async function enter(userId: number): Promise<void> {
  app.session.setUserId(userId);
  app.chat.start();
  app.screens.main("settings");
  await everythingOpened();
  TestSocket.latest.opens();
}

const message: ChatNews = {
  type: "message",
  id: 1,
  from: { id: 7, username: "Marek", avatar: null },
  to: { id: 1 },
  text: "Hello",
};

const field = () => document.querySelector<HTMLTextAreaElement>(".js-chat-input");
function write(text: string): void {
  const input = field();
  if (input) input.value = text;
  input?.dispatchEvent(new Event("input", { bubbles: true }));
}

const badge = () => shown(".js-chat .c-header__news")[0];

it("tells in the headers what is unread, until the window has shown it", async () => {
  await enter(1);
  expect(badge()?.hidden).toBe(true);
  TestSocket.latest.brings(message);
  expect(badge()?.hidden).toBe(false);

  app.chat.show();
  await everythingOpened();
  expect(badge()?.hidden).toBe(true);
  expect(document.querySelector("#chat-screen")?.textContent).toContain("Hello");
  app.chat.hide();
  expect(app.chat.isChatOpen).toBe(false);
  expect(badge()?.hidden).toBe(true);
});

it("shows what is on its way until the room repeats it, or the connection breaks", async () => {
  await enter(1);
  await app.chat.show();
  const said = () => [...document.querySelectorAll("#chat-screen p")].map((one) => one.textContent);
  const say = async (text: string) => {
    write(text);
    document.querySelector<HTMLFormElement>(".js-chat-form")?.requestSubmit();
    await everythingOpened();
  };
  await say("Hello");
  expect([said(), field()?.value]).toEqual([["Hello"], ""]);
  TestSocket.latest.brings({ ...message, to: { id: 7 } });
  await say("Anybody?");
  expect(said()).toEqual(["Hello", "Anybody?"]);
  TestSocket.latest.breaks();
  await expect.poll(() => [said(), field()?.value]).toEqual([["Hello"], "Anybody?"]);
});

it("keeps what the player was writing while the window is closed", async () => {
  await enter(1);
  await app.chat.show();
  expect(field()?.value).toBe("");
  write("Does anybody");
  app.chat.hide();
  await app.chat.show();
  expect(field()?.value).toBe("Does anybody");
});

it("starts from nothing in the room of another city", async () => {
  await enter(1);
  const { latest: former } = TestSocket;
  former.brings(message);
  app.chat.reconnect();
  await everythingOpened();
  expect(former.readyState).toBe(3);
  expect(TestSocket.latest).not.toBe(former);
  expect(app.chat.unread).toBe(0);
});

it("leaves nothing to the next player", async () => {
  await enter(1);
  const { latest: former } = TestSocket;
  former.brings(message);
  expect(app.chat.unread).toBe(1);

  app.screens.main("login");
  await everythingOpened();
  expect(former.readyState).toBe(3);
  expect(app.chat.unread).toBe(0);

  await enter(2);
  expect(TestSocket.latest).not.toBe(former);
  former.brings(message);
  expect(app.chat.unread).toBe(0);

  TestSocket.latest.brings(message);
  await enter(3);
  expect(app.chat.unread).toBe(0);
});

it("leaves the way on from a closed game in view", async () => {
  await enter(1);
  await app.chat.show();
  app.server.trigger("app:locked");
  await everythingOpened();
  expect(app.screens.current?.id).toBe("app_locked");
  expect(document.querySelector("#chat-screen")).toBeNull();
});
