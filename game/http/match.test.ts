/*
 * Checks that `match` undoes what the client's `urlOf` and `formOf` do. Each known request is
 * built with telling option values, read back and compared, and the few that cannot be told apart
 * are listed by name. Two further tests cover nested values and an address that comes from an
 * option.
 */
import { expect, it } from "vitest";
import { descriptions, type Pointer } from "../../client/scripts/requests";
import { urlOf } from "../../client/scripts/requests/address";
import type { RequestValues } from "../../client/scripts/requests/contract";
import { formOf } from "../../client/scripts/requests/form";
import { match } from "./match";
import type { Received } from "./read-form";

/** Gives a value of its own to every option that a request reads, and keeps it in `read`. */
const everyOption = (given: RequestValues, read: Map<string, string>): RequestValues =>
  new Proxy(given, {
    get(_, name: string) {
      // The characters in the value have a meaning in paths, queries or forms, so a step that
      // forgets to encode or decode them shows up.
      const value = name in given ? given[name] : `${name}/a &b=ü+`;
      // Null stands for an option that is not given, so nobody can find it again.
      if (value !== null) read.set(name, String(value));
      return value;
    },
  });

it("finds every request and its options behind what the client sends", () => {
  const takenForAnother: Record<string, string | undefined> = {};
  for (const [pointer, description] of Object.entries(descriptions)) {
    // Requests with two addresses are built twice, once for each choice.
    for (const given of [{}, ...(description.choose ? [description.choose] : [])]) {
      const read = new Map<string, string>();
      const options = everyOption(given, read);
      const path = urlOf(description, options);
      const form = formOf(description, options, { clientToken: "BUILD" });
      // `match` reads only URL-encoded fields, so requests that send files are passed over.
      if (form instanceof FormData) continue;

      const url = new URL(path, "http://game");
      // A field that no route knows must not get in the way.
      url.searchParams.append("os", "browser");
      const found = match(description.method ?? "GET", url, form);

      const sent = decodeURIComponent(path) + [...(form?.values() ?? [])];
      // An option may be read without being sent; such a one can't be expected back.
      const told = [...read].filter(([name, value]) => name in given || sent.includes(value));
      if (found?.pointer !== pointer) takenForAnother[pointer] = found?.pointer;
      else expect(found, pointer).toEqual({ pointer, options: Object.fromEntries(told) });
    }
  }
  // These share their address with a request that is found first. The last has no route at all, as
  // its address is an option itself.
  expect(takenForAnother).toEqual({
    reauth: "auth",
    "tradeCenter.currencyZgLots": "tradeCenter.currencyLotsByType",
    "tradeCenter.currencyZdLots": "tradeCenter.currencyLotsByType",
    "cityHall.companyInfo": "business.companyInfo",
    "ratings.profile_rating": undefined,
  });
});

it.each<[Pointer, Record<string, Received>]>([
  ["party.parliament.reorder", { ids: ["3", "1"] }],
  ["business.updateLogistican", { companyId: "1", values: { 7: "20", 15: "0" } }],
  ["military.rebelWars.sendClones", { tactics: { defence: { type: "2", parameter_value: "5" } } }],
])("puts the lists and records of %s together again", (pointer, options) => {
  const url = new URL(urlOf(descriptions[pointer], options), "http://game");
  // Goes through text and back, as a form does on its way to the server.
  const form = formOf(descriptions[pointer], options, { clientToken: "BUILD" });
  expect(match("POST", url, new URLSearchParams(String(form)))?.options).toMatchObject(options);
});

it("knows the rating behind an address that the client picks itself", () => {
  const url = new URL(
    urlOf(descriptions["ratings.profile_rating"], { tab: "cities.json?timeFilter=2" }),
    "http://game",
  );
  expect(match("GET", url)).toEqual({ pointer: "ratings.cities", options: { timeFilter: "2" } });
});
