/*
 * Puts the game in front of the development server's own handling of requests. Requests, socket
 * upgrades and the sign-in hint all get the game from one function, so they share one world. It is
 * created on first use, at the latest when the server listens.
 */
import type { Plugin } from "vite";
import type { createGame, Game } from "../game/index";

interface GameModule {
  createGame: typeof createGame;
}

/** Plays the game server within the development server; a change to the game starts a new world. */
export const localGame = (): Plugin => ({
  name: "local-game",
  apply: "serve",
  configureServer(server) {
    let running: { code: GameModule; game: Game } | undefined;
    const game = async () => {
      const code = (await server.ssrLoadModule("/../game/index.ts")) as GameModule;
      // Vite returns the same module object until the code changes. No await stands between check
      // and assignment, so simultaneous requests cannot create two worlds.
      if (running?.code !== code) running = { code, game: code.createGame() };
      return running.game;
    };
    server.middlewares.use(async (request, response, next) => {
      try {
        // What the game does not handle goes on to Vite.
        if (!(await (await game()).handle(request, response))) next();
      } catch (error) {
        next(error);
      }
    });
    server.httpServer?.once("listening", async () => {
      const [player] = (await game()).players;
      server.config.logger.info(
        `  Sign in as ${player?.name} with the password ${player?.password}`,
      );
    });
    server.httpServer?.on("upgrade", async (request, socket, head) => {
      (await game()).upgrade(request, socket, head);
    });
  },
});
