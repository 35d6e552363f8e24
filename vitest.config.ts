import { defineConfig } from "vitest/config";
import { local } from "./client/configurations.ts";
import { dictionaries } from "./tools/dictionaries.ts";

const options = { ...local, serverURL: "game.test", serverURLProtocol: "https" };

/** The files of a worker share what they import: to load it anew takes longer than most tests. */
const isolate = false;

/** Tests that need a page's elements. */
const withPage = "client/scripts/{controllers,server,templates,tutorial,views}/**/*.test.ts";

export default defineConfig({
  define: { __OPTIONS__: options },
  plugins: [dictionaries()],
  test: {
    // Patient, since all files play at the same time, on slow machines too.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    expect: { poll: { timeout: 30_000 } },
    // A busy machine may let a page answer too late once.
    retry: 1,
    projects: [
      {
        extends: true,
        test: {
          name: "unit",
          include: ["{client,game,tools}/**/*.test.ts"],
          exclude: [withPage],
          isolate,
        },
      },
      {
        extends: true,
        test: { name: "page", include: [withPage], environment: "happy-dom", isolate },
      },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["tests/*.test.ts", "tests/roads/*.test.ts"],
          globalSetup: "tests/setup.ts",
          // After the quick ones, which say at once what is wrong.
          sequence: { groupOrder: 1 },
        },
      },
      {
        extends: true,
        test: { name: "bench", include: ["tests/bench/*.test.ts"], globalSetup: "tests/setup.ts" },
      },
    ],
  },
});
