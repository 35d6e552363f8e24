/*
 * Holds the client to limits on script size, waiting time and memory, measured in a real browser.
 * A bundled script is added to the page and does the timing there, so that messages between test
 * and browser don't count. Several limits are ratios to what the browser or the network needs for
 * the same job, because a slower machine lengthens both sides. The others are fixed numbers, taken
 * on an emulated slow phone where time is concerned.
 */
import { setTimeout as pause } from "node:timers/promises";
import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { newPage, openHome, signIn, startGame, tap } from "../browser";
import { bundle } from "../bundle";
import { FakePhone } from "../fake-phone";
import type {} from "./page";

const ms = (time: number) => `${time.toFixed(2)} ms`;
/**
 * Counts 1,000 bytes to the kB, as the limits below do: 71,000 bytes are 71.0 kB.
 */
const kB = (bytes: number) => `${(bytes / 1000).toFixed(1)} kB`;

const script = await bundle("bench/page.ts");

/** The home screen, with a script that measures what happens on it. */
async function openBench(): Promise<Page> {
  // A content security policy could otherwise refuse the script that is added next.
  const page = await openHome({ bypassCSP: true });
  await page.addScriptTag({ content: script });
  return page;
}

it("needs little script before the sign-in", async () => {
  const page = await newPage(await startGame());
  const scripts: Promise<Buffer>[] = [];
  // Listening starts before the page is opened, or the first scripts would be missed.
  page.on("response", (reply) => {
    if (reply.request().resourceType() === "script") scripts.push(reply.body());
  });
  await page.goto("/");
  await page.getByLabel("Password").fill("sunrise");
  // The bodies arrive unpacked, so each is compressed here, whatever encoding the server chose.
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  const size = sizes.reduce((sum, one) => sum + one, 0);
  console.log(`Script before the sign-in: ${kB(size)} compressed, at most 71 kB`);
  expect(size).toBeLessThanOrEqual(71_000);
});

async function slowDown(page: Page): Promise<void> {
  const phone = await page.context().newCDPSession(page);
  // The browser wants bytes, not bits: 1,600,000 / 8 = 200,000 a second, so 71 kB of script take
  // about 0.36 s besides the latency.
  const bytesPerSecond = 1_600_000 / 8;
  await phone.send("Network.emulateNetworkConditions", {
    offline: false,
    latency: 150,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
  await phone.send("Emulation.setCPUThrottlingRate", { rate: 4 });
}

/** Seconds until a tap on the password field of a page that nobody has opened before reaches it. */
async function openOnSlowPhone(address: string, locale: string): Promise<number> {
  const page = await newPage(address);
  await FakePhone.around(page, { locale });
  await slowDown(page);
  // Goes on as soon as the answer begins to arrive, so that the watching below starts while the
  // page still loads.
  await page.goto("/", { waitUntil: "commit" });
  const milliseconds = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = () => {
          // While there is no field, the point looked at is (9, 9), where no password field is
          // found, and the next frame tries again.
          const { x = 0, y = 0 } =
            document.querySelector("[type=password]")?.getBoundingClientRect() ?? {};
          // Asks for the topmost element a little inside the field's corner: a field that
          // something covers, or that lies outside the window, doesn't count yet.
          const isInReach = document.elementFromPoint(x + 9, y + 9)?.matches("[type=password]");
          // This clock starts with the navigation, so the time includes loading.
          if (isInReach) resolve(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
  );
  return milliseconds / 1000;
}

it.each(["en-US", "pl-PL", "ru-RU"])(
  "lets players sign in soon on a slow phone that speaks %s",
  async (locale) => {
    const address = await startGame();
    const times: number[] = [];
    // Each run has a browser context of its own, so nothing is cached from the run before.
    for (let run = 0; run < 7; run += 1) times.push(await openOnSlowPhone(address, locale));
    // Whatever else the machine does can only make it slower.
    const time = Math.min(...times);
    console.log(`First opening on a slow phone, ${locale}: ${time.toFixed(2)} s, at most 1.50 s`);
    expect(time).toBeLessThanOrEqual(1.5);
  },
);

it("shows what an entry of the menu leads to after one trip to the server, on a slow phone too", async () => {
  const page = await newPage(await startGame(), { bypassCSP: true });
  await slowDown(page);
  await page.goto("/");
  await signIn(page);
  await page.getByRole("heading", { name: "Quests" }).waitFor();
  await page.addScriptTag({ content: script });
  // The player reads.
  await pause(5000);
  await tap(page, "Menu");
  await tap(page, "Military");
  // The entries are tapped by the script within the page; the test has only opened the menu and
  // the group.
  const { opening, trip } = await page.evaluate(() =>
    clientBench.measureEntries(["hospital", "stadium", "military-base/pvp"]),
  );
  console.log(`From the menu to the content: ${ms(opening)}; one trip: ${ms(trip)}`);
  // With a trip of 160 ms the content must be there within 288 ms, which two trips in a row, 320
  // ms, would miss.
  expect(opening / trip).toBeLessThan(1.8);
});

it("opens a screen it knows in no more than twice the browser's time", async () => {
  const page = await openBench();
  const { opening, inserting } = await page.evaluate(() =>
    clientBench.measureOpening("job/job-center"),
  );
  console.log(`Opening a screen: ${ms(opening)}; inserting its markup: ${ms(inserting)}`);
  expect(opening / inserting).toBeLessThanOrEqual(2);
});

it("draws 1,000 rows for the first time nearly as fast as the browser copies them", async () => {
  const address = await startGame();
  // A first drawing happens only once in a page, so each measurement needs a new one. Waiting for
  // the password field keeps most of the client's own start out of the timing.
  const openFresh = async () => {
    const page = await newPage(address, { bypassCSP: true });
    await page.goto("/");
    await page.getByLabel("Password").waitFor();
    await page.addScriptTag({ content: script });
    return page;
  };
  const drawings: number[] = [];
  const insertions: number[] = [];
  const copies: number[] = [];
  for (let run = 0; run < 25; run += 1) {
    const page = await openFresh();
    const drawn = await page.evaluate(() => clientBench.measureFirstDrawing());
    drawings.push(drawn.drawing);
    insertions.push(drawn.inserting);
    const other = await openFresh();
    // The function is sent to the page as text and can't see variables of the test, so the markup
    // goes along as an argument.
    const cloning = (markup: string) => clientBench.measureCloning(markup);
    copies.push(await other.evaluate(cloning, drawn.markup));
    // Otherwise 50 pages would pile up until the test ends.
    await Promise.all([page.close(), other.close()]);
  }
  // Whatever else the machine does can only make it slower.
  const [drawing, inserting, copying] = [drawings, insertions, copies].map((times) =>
    Math.min(...times),
  ) as [number, number, number];
  console.log(
    `First drawing of 1,000 rows: ${ms(drawing)}; inserting their markup: ${ms(inserting)}; copying it: ${ms(copying)}`,
  );
  expect(drawing / inserting).toBeLessThanOrEqual(1);
  expect(drawing / copying).toBeLessThanOrEqual(1.6);
});

it("redraws one changed row of 1,000", async () => {
  const page = await openBench();
  const { redrawing, inserting } = await page.evaluate(() => clientBench.measureRedraw());
  console.log(`Redrawing one of 1,000 rows: ${ms(redrawing)}; inserting all: ${ms(inserting)}`);
  // If inserting all rows takes 20 ms, redrawing one may take 2 ms.
  expect(redrawing / inserting).toBeLessThanOrEqual(0.1);
});

it("leaves nothing behind of 500 screens", async () => {
  const page = await openBench();
  const browser = await page.context().newCDPSession(page);
  const measure = async () => {
    // Garbage goes first, so that what is counted is still held by something.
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
  // Spread over 500 visits, this allows about 400 bytes each, while not a single node may be left
  // over.
  expect(heap).toBeLessThan(200_000);
});
