/*
 * Runs a PagedList against a scripted server and reads its public state once the replies are in.
 * The answers handed to `startList` are for the list's requests in their order, so they follow the
 * steps of the test. What the list looks for is the shared `name`, read anew for each page that is
 * asked for; a test can thus change it between two starts. The page numbers come from the fetched
 * addresses and show what was asked for, once or again.
 */
import { beforeEach, expect, it, vi } from "vitest";
import {
  type Answer,
  later,
  refusal,
  type Said,
  settled,
  startServer,
} from "../../controllers/test-server";
import type { Paged } from "../../requests/contract";
import { type CallError, wordsOf } from "../../server/call";
import { PagedList } from "./paged-list";

const page = (names: readonly string[], more: Paged = {}): Said<"user.search"> => ({
  body: { users: names.map((username) => ({ User: { username } })), ...more },
});
const first = page(["Ann", "Anna"], { has_next: true });

/**
 * `showFailure` puts the words of a failure into `told`, which stands for the popup; an empty
 * `name` makes the source ask for nothing.
 */
function startList(...answers: Answer<"user.search">[]) {
  const { server } = startServer({ "user.search": answers });
  const fetch = vi.spyOn(globalThis, "fetch");
  const told: string[] = [];
  const showFailure = (reason: CallError) => void told.push(wordsOf(reason));
  const host = { app: { server }, isDestroyed: false, render() {}, showFailure };
  const list = new PagedList(host, {
    request: (page) => (name ? { pointer: "user.search", page, name } : undefined),
    items: ({ users = [] }) => users.map(({ User }) => User.username),
  });
  /** The page numbers that the server was asked for. */
  const asked = () =>
    // Not all that is fetched meanwhile is asked for by the list.
    fetch.mock.calls.flatMap(
      ([address]) => Number(/[?&]page=(\d+)/.exec(String(address))?.[1]) || [],
    );
  return { host, list, told, asked };
}

/** What the player looks for. */
let name: string;
beforeEach(() => {
  name = "Ann";
});

it.each([
  ["by has_next", { has_next: true }, { has_next: false }],
  ["by model", { paging: { User: { nextPage: true } } }, { paging: { User: { nextPage: false } } }],
])("adds pages for as long as the server names a next one %s", async (_, more, last) => {
  const { list, asked } = startList(page(["Ann"], more), page(["Bob"], last));
  list.start();
  await settled();
  const [earlier] = list.pages;
  list.more();
  await settled();
  // Goes nowhere: the second page named no next one, so `hasNext` is false.
  list.more();
  await settled();
  expect(list.pages).toEqual([["Ann"], ["Bob"]]);
  // `toBe` asks for the very same array, since redraws pass over a page by its identity.
  expect(list.pages[0]).toBe(earlier);
  expect(asked()).toEqual([1, 2]);
});

it("has one page on its way at a time", async () => {
  const { list, asked } = startList(first);
  list.start();
  // Ignored, because `start` has set `isLoading` before it returns.
  list.more();
  await settled();
  list.more();
  list.more();
  await settled();
  expect(asked()).toEqual([1, 2]);
});

it("loads all that it shows anew, and what has gone from its end is gone", async () => {
  const more = { has_next: true };
  const { list, asked } = startList(
    ...[page(["Ann"], more), page(["Bob"], more), page(["Cid"], more)],
    ...[page(["Anna"], more), page(["Bo"], more), page([])],
  );
  list.start();
  await settled();
  list.more();
  await settled();
  list.more();
  await settled();
  list.reload();
  expect(list.pages).toEqual([["Ann"], ["Bob"], ["Cid"]]);
  await settled();
  // The third reply is empty, so `end` is 2: two pages stay, and nothing follows.
  expect(list).toMatchObject({ pages: [["Anna"], ["Bo"]], hasNext: false });
  expect(asked()).toEqual([1, 2, 3, 1, 2, 3]);
});

// Items are compared by their JSON text, so Anna, pushed from page 1 to page 2, is filtered out of
// the second.
it("shows nobody twice whom a newcomer has pushed on to the next page", async () => {
  const { list } = startList(first, page(["Anna", "Annabel"]));
  list.start();
  await settled();
  list.more();
  await settled();
  expect(list.pages).toEqual([["Ann", "Anna"], ["Annabel"]]);
});

it("drops the page on its way when it starts anew", async () => {
  const late = later<"user.search">();
  const { list, asked } = startList(first, late.said, page(["Bob"]));
  list.start();
  await settled();
  list.more();
  // Set before `start`, which reads it at once; the late Annabel belongs to the search for Ann.
  name = "Bob";
  list.start();
  await settled();
  late.say(page(["Annabel"]));
  await settled();
  expect(list.pages).toEqual([["Bob"]]);
  expect(asked()).toEqual([1, 2, 1]);
});

it.each([
  ["lost", undefined, /connection/],
  ["refused", refusal("Too many searches"), /Too many searches/],
])("keeps its pages and asks again when one was %s", async (_, failure, reason) => {
  const { list, told, asked } = startList(first, failure, page(["Bob"]));
  list.start();
  await settled();
  list.more();
  await settled();
  expect(list.pages).toEqual([["Ann", "Anna"]]);
  expect(list.failure && wordsOf(list.failure)).toMatch(reason);
  // No popup: page 2 was asked for, and the list shows that failure at its own end.
  expect(told).toEqual([]);
  list.more();
  await settled();
  expect(list).toMatchObject({ pages: [["Ann", "Anna"], ["Bob"]], failure: undefined });
  expect(asked()).toEqual([1, 2, 2]);
});

it("tells in a popup why a list that shows did not start anew, and then starts at its head", async () => {
  const { list, told, asked } = startList(first, refusal("Too many searches"), page(["Bob"]));
  list.start();
  await settled();
  list.start();
  await settled();
  expect(list.pages).toEqual([["Ann", "Anna"]]);
  expect(told).toEqual(["Too many searches"]);
  // Repeats the failed start, so page 1 replaces the old pages instead of being added to them.
  list.more();
  await settled();
  expect(list.pages).toEqual([["Bob"]]);
  expect(asked()).toEqual([1, 1, 1]);
});

it("tells nothing once its screen has gone", async () => {
  const { host, list, told } = startList(first, refusal("Too many searches"));
  list.start();
  await settled();
  list.start();
  // Set while the reply is on its way, as the list looks at it when the failure arrives.
  host.isDestroyed = true;
  await settled();
  expect(told).toEqual([]);
});

it("empties without a request when there is nothing to look for", async () => {
  const { list, asked } = startList(first);
  list.start();
  await settled();
  name = "";
  // No entry comes of an empty name, so no replies are taken: the pages become empty and `hasNext`
  // false.
  list.start();
  await settled();
  expect(list).toMatchObject({ pages: [], hasNext: false, isLoading: false });
  expect(asked()).toEqual([1]);
});

it("ends at an empty page, whatever that promises", async () => {
  const { list } = startList(page([], { has_next: true }));
  list.start();
  await settled();
  // An empty first page is kept, as the search for the end skips index 0; its length of 0
  // overrules `has_next`.
  expect(list).toMatchObject({ pages: [[]], hasNext: false });
});
