import { cp } from "node:fs/promises";
import { join } from "node:path";
import { defineConfig, type Plugin } from "vite";
import { deployment, local } from "./client/configurations.ts";
import { compressedFiles } from "./tools/compressed-files.ts";
import { dictionaries } from "./tools/dictionaries.ts";
import { localGame } from "./tools/local-game.ts";
import { serverDictionaries } from "./tools/server-dictionaries.ts";
import { startPage } from "./tools/start-page.ts";

const client = join(import.meta.dirname, "client");
const out = join(import.meta.dirname, process.env.OUT ?? "dist");

/**
 * Pictures keep their names: what lies in client/images/ is served and built as "./images/…", so a
 * template names a picture by its path. Pictures that a style sheet names are bundled with it.
 */
const pictures: Plugin = {
  name: "pictures",
  applyToEnvironment: ({ name }) => name === "client",
  async writeBundle({ dir = "" }) {
    for (const folder of ["images", "scripts/chat/icons"])
      await cp(join(client, folder), join(dir, folder), { recursive: true });
  },
};

/**
 * What always loads together is one script: first what asks for the texts, then the client with its first
 * screens. Of a later screen only its own part comes when it opens, and what it shares with others.
 */
const scripts = [
  { name: "start", tags: ["$initial" as const] },
  { name: "client", test: /scripts.app\.ts$/ },
  { name: "markup", test: /formats.markup\.ts$/ },
  { name: "shared", minShareCount: 2 },
];

/** `vite` by itself serves for development, the mode "play" builds for playing and for tests. */
function optionsOf(mode: string) {
  if (mode === "development") return { ...local, debug: true };
  if (mode === "play") return local;
  return deployment(process.env.CONFIGURATION ?? "", process.env);
}

export default defineConfig(({ mode }) => {
  const options = optionsOf(mode);
  const isDeployment = mode === "production";
  const isPhone = isDeployment && process.env.CONFIGURATION?.startsWith("phone-") === true;
  return {
    root: client,
    base: "./",
    publicDir: false,
    define: { __OPTIONS__: options },
    plugins: [
      startPage(options, isPhone),
      pictures,
      dictionaries(),
      serverDictionaries(),
      localGame(),
      // A phone's package has no web server that could choose among them.
      !isPhone && compressedFiles(),
    ],
    server: { port: Number(process.env.PORT ?? 8080), strictPort: true },
    build: {
      emptyOutDir: true,
      // A script that is asked for comes anyway: naming it again would lengthen the list of all screens.
      modulePreload: {
        resolveDependencies: (file, dependencies) =>
          dependencies.filter((dependency) => dependency !== file).sort(),
      },
      // Compressing takes most of the time of a build: that is no reason to warn those who want to play.
      rolldownOptions: { checks: { bundlerTimings: false } },
      // The content policy allows data addresses for pictures only. A scene waits until its place opens, and
      // so does what stands in for something else, but for a lost connection: that shows without one.
      assetsInlineLimit: (file) =>
        /\.(json|woff2)$|\Wscenes\W|\Wstand-ins\W(?!failed)/.test(file) ? false : undefined,
    },
    environments: {
      client: {
        build: {
          outDir: join(out, "client"),
          // The first that know `color-mix()` and `:has()`: the build rewrites syntax, but adds no functions.
          target: ["chrome111", "edge111", "firefox121", "ios16.2", "safari16.2"],
          rolldownOptions: { output: { codeSplitting: { groups: scripts } } },
        },
      },
      game: {
        consumer: "server",
        build: { outDir: join(out, "game"), rolldownOptions: { input: "game/main.ts" } },
      },
    },
    builder: {
      async buildApp({ build, environments: { client, game } }) {
        if (client) await build(client);
        if (game && !isDeployment) await build(game);
      },
    },
  };
});
