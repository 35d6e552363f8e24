/*
 * Tests how `DataLoad` runs a data map against a scripted server: which load wins, when its
 * replies count as stale or outdated, and what stands in for a reply that failed. `startLoad`
 * builds the server and the loader and notes how loads end. A test then starts loads, lets them
 * settle and compares the noted outcomes with the loader's state.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import {
  type Answer,
  fine,
  later,
  refusal,
  type Said,
  type Script,
  settled,
  startServer,
} from "../../controllers/test-server";
import { DataLoad } from "./data-load";
import { type DataMap, dispensable, load } from "./data-map";

/**
 * The script replaces the default answers by request name; a list of answers is used up in order,
 * one for each time the server is asked.
 */
function startLoad(script: Script) {
  const { server, host, sent } = startServer({
    "work.current": [fine],
    "user.blocks": [fine],
    ...script,
  });
  // Renewing the session empties the cache, so the restarted load can't be served with replies of
  // the lost session.
  host.signedInAgain = () => server.invalidateAllCache();
  const data = new DataLoad(server);
  // Holds, in order, the replies of a completed load or the bare error of a failed one. A load
  // that was overtaken leaves no entry.
  const outcomes: unknown[] = [];
  const start = (map: DataMap) =>
    data.start(map, {
      completed: () => outcomes.push(data.replies),
      failed: ({ error }) => outcomes.push(error),
    });
  return { server, sent, data, outcomes, start };
}

const map = load({ job: "work.current", blocks: "user.blocks" });
const job = (company_name: string) => ({ body: { worker: true, company_name } });
const jobRequest = "work.current";

it("keeps what it has until the newest load is complete", async () => {
  const slow = later<"work.current">();
  const { server, data, outcomes, start } = startLoad({
    "work.current": [job("mine"), slow.said, job("bakery")],
  });
  start(map);
  await settled();
  const first = data.replies;
  // With the cache emptied, the next load has to ask the server and so meets the slow answer.
  server.invalidateAllCache();
  start(map);
  await settled();
  // `toBe` compares identity: while the second load waits, the very object of the first one stays
  // in place.
  expect(data.replies).toBe(first);
  server.invalidateAllCache();
  start(map);
  await settled();
  // This answer belongs to the second load, but the third is the latest by now, so "shop" never
  // reaches the outcomes.
  slow.say(job("shop"));
  await settled();
  expect(outcomes).toMatchObject([
    { job: { company_name: "mine" } },
    { job: { company_name: "bakery" } },
  ]);
});

it("is out of date when somebody else has got a later answer", async () => {
  const { server, data, start } = startLoad({ "work.current": [job("mine"), job("bakery")] });
  start(map);
  await settled();
  expect(data.isStale).toBe(false);
  server.invalidateCache(jobRequest);
  // Asks past the loader, so the cache gets an answer that the loader has not taken over.
  await server.ask(jobRequest, {});
  expect(data.isStale).toBe(true);
  start(map);
  await settled();
  expect(data.isStale).toBe(false);
  expect(data.replies).toMatchObject({ job: { company_name: "bakery" } });
});

// Versions are noted when a load starts, not when its replies come, so the three states of the
// answer must make no difference.
it.each<[string, Answer<"user.blocks">]>([
  ["is on its way", later().said],
  ["has failed", undefined],
  ["is there", fine],
])("is out of date once an action has changed what %s, and not by its age", async (_, answer) => {
  const { server, data, start } = startLoad({ "user.blocks": [answer] });
  start(map);
  await settled();
  server.invalidateCache("user.status");
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Neither the change to another request nor 100 seconds of age counts here, as `isOutdated`
  // compares only the versions of what was asked for.
  vi.advanceTimersByTime(100_000);
  expect(data.isOutdated).toBe(false);
  server.invalidateCache("user.blocks");
  expect(data.isOutdated).toBe(true);
});

it("loads once more, and only once, after the session had to be renewed", async () => {
  const lost: Said = { ...refusal("Sign in first"), status: 403 };
  const { sent, outcomes, start } = startLoad({
    reauth: [{ body: { userId: 7 } }],
    "work.current": [job("mine"), job("bakery")],
    "user.blocks": [lost, fine],
  });
  start(map);
  await settled();
  expect(outcomes).toMatchObject([{ job: { company_name: "bakery" }, blocks: {} }]);
  // Two requests for the job are the first round and its one restart. The first round's "mine" is
  // dropped without a word, which is why there is a single outcome.
  expect(sent.filter((line) => line === jobRequest)).toHaveLength(2);
});

it.each<[string, Said | undefined]>([
  ["is out of order", { status: 500 }],
  ["cannot be reached", undefined],
])("does without a side list that %s, and keeps the one it had", async (_, failure) => {
  const { server, data, start } = startLoad({
    "work.current": [job("mine"), job("bakery"), job("shop")],
    "user.blocks": [failure, { raw: { shown: 1 } }, failure],
  });
  const withList = load({ job: jobRequest, list: dispensable("user.blocks") });
  const seen = [];
  for (let turn = 0; turn < 3; turn += 1) {
    server.invalidateAllCache();
    start(withList);
    await settled();
    seen.push([data.replies?.list, data.gaps.length, data.refusal]);
  }
  // Turn by turn: the first failure has nothing before it, so an empty reply stands in; the second
  // turn brings the list; the third fails again and keeps that list, but still counts one gap.
  // There is no refusal, since the job is there each time.
  const list = { shown: 1 };
  expect(seen).toMatchObject([
    [{}, 1, undefined],
    [list, 0, undefined],
    [list, 1, undefined],
  ]);
  expect(data.replies).toMatchObject({ job: { company_name: "shop" } });
});

it("takes what methods of the screen give, and an exception for a failure", async () => {
  const errors = vi.spyOn(console, "error").mockImplementation(() => {});
  const { outcomes, start } = startLoad({});
  start({});
  await settled();
  start({ own: async () => "value" });
  await settled();
  start({ price: { pointer: "airport.price", cityId: "" } });
  await settled();
  // The third request throws within the client, so it ends as error 1 and is logged once; the
  // first two loads complete.
  expect(outcomes).toEqual([{}, { own: "value" }, 1]);
  expect(errors).toHaveBeenCalledOnce();
  errors.mockRestore();
});
