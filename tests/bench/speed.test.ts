import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openHome, startGame } from "../browser";
import { bundle } from "../bundle";
import type {} from "./page";

const ms = (time: number) => `${time.toFixed(2)} ms`;
const kB = (bytes: number) => `${(bytes / 1000).toFixed(1)} kB`;

/** The home screen, with a script that measures what happens on it. */
async function openBench(): Promise<Page> {
  const page = await openHome({ bypassCSP: true });
  await page.addScriptTag({ content: await bundle("bench/page.ts") });
  return page;
}

it("needs little script before the sign-in", async () => {
  const page = await newPage(await startGame());
  const scripts: Promise<Buffer>[] = [];
  page.on("response", (reply) => {
    if (reply.request().resourceType() === "script") scripts.push(reply.body());
  });
  await page.goto("/");
  await page.getByLabel("Password").fill("sunrise");
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  const size = sizes.reduce((sum, one) => sum + one, 0);
  console.log(`Script before the sign-in: ${kB(size)} compressed, at most 70 kB`);
  expect(size).toBeLessThanOrEqual(70_000);
});

it("opens a screen it knows in no more than twice the browser's time", async () => {
  const page = await openBench();
  const { opening, inserting } = await page.evaluate(() =>
    clientBench.measureOpening("job/job-center"),
  );
  console.log(`Opening a screen: ${ms(opening)}; inserting its markup: ${ms(inserting)}`);
  expect(opening / inserting).toBeLessThanOrEqual(2);
});

it("redraws one changed row of 1,000", async () => {
  const page = await openBench();
  const { redrawing, inserting } = await page.evaluate(() => clientBench.measureRedraw());
  console.log(`Redrawing one of 1,000 rows: ${ms(redrawing)}; inserting all: ${ms(inserting)}`);
  expect(redrawing / inserting).toBeLessThanOrEqual(0.1);
});

it("leaves nothing behind of 500 screens", async () => {
  const page = await openBench();
  const browser = await page.context().newCDPSession(page);
  const measure = async () => {
    await browser.send("HeapProfiler.collectGarbage");
    const { usedSize } = await browser.send("Runtime.getHeapUsage");
    const { nodes } = await browser.send("Memory.getDOMCounters");
    return { usedSize, nodes };
  };
  const visit = () => page.evaluate(() => clientBench.visit("job/job-center", 500));
  // The first round also warms up what the browser keeps for good.
  await visit();
  const before = await measure();
  await visit();
  const after = await measure();
  const [nodes, heap] = [after.nodes - before.nodes, after.usedSize - before.usedSize];
  console.log(`500 screens opened and closed left ${nodes} nodes and ${kB(heap)} behind`);
  expect(nodes).toBeLessThanOrEqual(0);
  expect(heap).toBeLessThan(200_000);
});
