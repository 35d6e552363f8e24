import { defineConfig } from "vitest/config";
import { local } from "./client/configurations.ts";

const options = { ...local, serverURL: "game.test", serverURLProtocol: "https" };

/** Patient, since all files play at the same time, on slow machines too. */
const browser = {
  globalSetup: "tests/setup.ts",
  testTimeout: 60_000,
  expect: { poll: { timeout: 10_000 } },
};

/** Tests that need a page's elements. They share one page a worker: to start anew takes longest. */
const withPage = "client/scripts/{controllers,server,templates,views}/**/*.test.ts";

export default defineConfig({
  define: { __OPTIONS__: options },
  test: {
    projects: [
      {
        extends: true,
        test: { name: "unit", include: ["{client,game,tools}/**/*.test.ts"], exclude: [withPage] },
      },
      {
        extends: true,
        test: { name: "page", include: [withPage], environment: "happy-dom", isolate: false },
      },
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
