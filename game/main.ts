import { createServer } from "node:http";
import { join } from "node:path";
import { finished } from "node:stream";
import sirv from "sirv";
import { createGame } from "./index";

const port = Number(process.env.PORT ?? 8080);
const game = createGame({ pageOrigin: process.env.PAGE_ORIGIN });

const client = sirv(join(import.meta.dirname, "../client"), {
  brotli: true,
  gzip: true,
  etag: true,
  // Looks each file up anew: a later build may have replaced them all.
  dev: true,
  setHeaders(response, path) {
    const hasHashedName = path.startsWith("/assets/");
    response.setHeader(
      "Cache-Control",
      hasHashedName ? "public, max-age=31536000, immutable" : "no-cache",
    );
  },
});

const server = createServer(async (request, response) => {
  // A range that ends before it begins would leave the request unanswered, so files are always sent whole.
  delete request.headers.range;
  // The file of an answer that is cut off would stay open.
  response.on("pipe", (file) => finished(response, () => file.destroy()));
  if (!(await game.handle(request, response))) client(request, response);
});

server.on("upgrade", (request, socket, head) => {
  if (!game.upgrade(request, socket, head)) socket.destroy();
});

server.on("error", (error: NodeJS.ErrnoException) => {
  if (error.code !== "EADDRINUSE") throw error;
  console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`);
  process.exit(1);
});

server.listen(port, "localhost", () => {
  // The world is only in memory: it goes on whatever goes wrong, even when nobody reads its output any more.
  process.on("uncaughtException", (failure) => console.error(failure));
  for (const output of [process.stdout, process.stderr]) output.on("error", () => {});
  const address = server.address();
  const [player] = game.players;
  console.log(`
  The game runs on http://localhost:${typeof address === "object" ? address?.port : port}
  Sign in as ${player?.name} with the password ${player?.password}
`);
});
