import { expect, it } from "vitest";
import { urlOf } from "./address";
import type { RequestDescription, RequestValues } from "./contract";
import { formOf } from "./form";
import { descriptions } from "./index";

const all = Object.entries(descriptions);

function optionsReadBy(description: RequestDescription) {
  const read = new Set<string>();
  const options = new Proxy<RequestValues>({}, { get: (_, name: string) => read.add(name).size });
  urlOf(description, options);
  formOf(description, options, { clientToken: "" });
  return read;
}

it("invalidates only requests that exist", () => {
  const known = ["everything", ...Object.keys(descriptions)];
  const unknown = all.flatMap(([pointer, { invalidate = [] }]) =>
    [invalidate]
      .flat()
      .filter((name) => !known.includes(name))
      .map((name) => `${pointer}: ${name}`),
  );
  expect(unknown).toEqual([]);
});

it("requires and counts only options that a request reads", () => {
  const unread = all.flatMap(([pointer, description]) => {
    const { required = [], after } = description;
    const read = optionsReadBy(description);
    const named = after?.energy ? [...required, after.energy] : required;
    return named.filter((name) => !read.has(name)).map((name) => `${pointer}: ${name}`);
  });
  expect(unread).toEqual([]);
});
