/*
 * Checks which servers the page's content policy lets it connect to, by building a deployment from
 * a configuration's name and server settings.
 */
import { expect, it } from "vitest";
import { deployment } from "../client/configurations";
import { contentPolicy } from "./start-page";

const settings = { REGISTRATION_SALT: "salt", CLIENT_TOKEN: "TOKEN" };

it.each([
  ["phone-release", { SERVER_HOST: "game.test" }, "https://game.test wss://game.test"],
  [
    "phone-release",
    { SERVER_HOST: "game.test", CHAT_SOCKET: "wss://chat.test:81/ws" },
    "https://game.test wss://game.test https://chat.test:81 wss://chat.test:81",
  ],
  [
    "phone-release",
    { SERVER_HOST: "localhost:9000" },
    "https://localhost:9000 wss://localhost:9000 http://localhost:9000 ws://localhost:9000",
  ],
  // Its page may come in the clear.
  [
    "web",
    { SERVER_HOST: "game.test" },
    "https://game.test wss://game.test http://game.test ws://game.test",
  ],
])("lets %s with %j speak with %s", (configuration, servers, allowed) => {
  // The row's servers are spread last, so they win over the common settings. The expected text
  // runs from one semicolon to the next, so an additional source or another order fails too.
  const policy = contentPolicy(deployment(configuration, { ...settings, ...servers }));
  expect(policy).toContain(`; connect-src 'self' ${allowed}; `);
});
