import { defineConfig } from "vitest/config";
import { local } from "./client/configurations.ts";

const options = { ...local, serverURL: "game.test", serverURLProtocol: "https" };

/** Patient, since all files play at the same time, on slow machines too. */
const browser = {
  globalSetup: "tests/setup.ts",
  testTimeout: 60_000,
  expect: { poll: { timeout: 10_000 } },
};

export default defineConfig({
  define: { __OPTIONS__: options },
  test: {
    projects: [
      { extends: true, test: { name: "unit", include: ["{client,game,tools}/**/*.test.ts"] } },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["tests/*.test.ts", "tests/roads/*.test.ts"],
          ...browser,
        },
      },
      { extends: true, test: { name: "bench", include: ["tests/bench/*.test.ts"], ...browser } },
    ],
  },
});
