import { expect, it } from "vitest";
import { deployment } from "../client/configurations";
import { contentPolicy } from "./start-page";

const settings = { REGISTRATION_SALT: "salt", CLIENT_TOKEN: "TOKEN" };

it.each([
  [{ SERVER_HOST: "game.test" }, "https://game.test wss://game.test"],
  [
    { SERVER_HOST: "game.test", CHAT_SOCKET: "wss://chat.test:81/ws" },
    "https://game.test wss://game.test https://chat.test:81 wss://chat.test:81",
  ],
  [
    { SERVER_HOST: "localhost:9000" },
    "https://localhost:9000 wss://localhost:9000 http://localhost:9000 ws://localhost:9000",
  ],
])("lets a deployment with %j speak with %s", (servers, allowed) => {
  const policy = contentPolicy(deployment("web", { ...settings, ...servers }));
  expect(policy).toContain(`; connect-src 'self' ${allowed}; `);
});
