import { once } from "node:events";
import { rmSync, writeFileSync } from "node:fs";
import { createServer, type RequestListener } from "node:http";
import { type AddressInfo, connect, type Server } from "node:net";
import { join } from "node:path";
import { createServer as createSecureServer } from "node:tls";
import { getCertificate } from "@vitejs/plugin-basic-ssl";
import sirv from "sirv";
import { onTestFinished } from "vitest";
import { local } from "../client/configurations";
import { startGame } from "./browser";
import { build } from "./build";

/** Gives the port on which a server listens until the test has ended. */
async function listen(server: Server): Promise<number> {
  await once(server.listen(0, "localhost"), "listening");
  onTestFinished(async () => {
    await once(server.close(), "close");
  });
  return (server.address() as AddressInfo).port;
}

/** Puts https before a port of this machine, and gives its host under a name that the browser knows. */
async function secure(name: string, port: number): Promise<string> {
  const pem = await getCertificate("dist/certificate");
  const front = createSecureServer({ cert: pem, key: pem }, (outside) => {
    const inside = connect(port, "localhost");
    outside.on("error", () => inside.destroy()).pipe(inside);
    inside.on("error", () => outside.destroy()).pipe(outside);
  });
  return `${name}:${await listen(front)}`;
}

/**
 * The client as a phone's package brings it: built for a deployment, and its page from another site than
 * the game server's. Gives the page's address.
 */
export async function startPhoneApp(): Promise<string> {
  let folder: string | undefined;
  // What has been asked for last may still be on its way: this ends after the servers.
  onTestFinished(() => {
    if (folder) rmSync(folder, { recursive: true });
  });
  let files: RequestListener = (_, response) => response.end();
  const page = createServer((request, response) => files(request, response));
  const origin = `https://${await secure("phone.test", await listen(page))}`;
  const game = new URL(await startGame({ pageOrigin: origin }));
  const server = await secure("game.test", Number(game.port));
  const network = `https://${server}/__networks/fb`;
  folder = build("production", {
    CONFIGURATION: "phone-release",
    SERVER_HOST: server,
    FACEBOOK_APP_ID: "local",
    NETWORK_HOSTS: JSON.stringify({ fb: { sign: network, api: network, web: network } }),
    REGISTRATION_SALT: local.regSalt,
    CLIENT_TOKEN: local.version.token,
  });
  // The test's own phone takes its place.
  writeFileSync(join(folder, "client/phone-shell.js"), "");
  files = sirv(join(folder, "client"));
  return origin;
}
