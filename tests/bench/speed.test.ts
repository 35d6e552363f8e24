import { gzipSync } from "node:zlib";
import { expect, it } from "vitest";
import { newPage, startGame } from "../browser";
import { bundle } from "../bundle";
import type {} from "./rows";

const ms = (time: number) => `${time.toFixed(2)} ms`;

it("needs little script before the sign-in", async () => {
  const page = await newPage(await startGame());
  const scripts: Promise<Buffer>[] = [];
  page.on("response", (reply) => {
    if (reply.request().resourceType() === "script") scripts.push(reply.body());
  });
  await page.goto("/");
  await page.getByLabel("Username").fill("Anna");
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  const size = sizes.reduce((sum, one) => sum + one, 0) / 1000;
  console.log(`Script before the sign-in: ${size.toFixed(1)} kB compressed, at most 70 kB`);
  expect(size).toBeLessThanOrEqual(70);
});

it("redraws one changed row of 1,000", async () => {
  const page = await newPage(await startGame(), { bypassCSP: true });
  await page.goto("/");
  await page.addScriptTag({ content: await bundle("bench/rows.ts") });
  const { redraw, insert } = await page.evaluate(() => measureRows());
  console.log(`Redrawing one of 1,000 rows: ${ms(redraw)}; inserting them anew: ${ms(insert)}`);
  expect(redraw / insert).toBeLessThanOrEqual(0.1);
});
