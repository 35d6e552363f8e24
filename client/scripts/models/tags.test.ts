/*
 * Checks which characters tags keep; "ё" lies outside the range а-я and is dropped.
 */
import { expect, it } from "vitest";
import { filterTags } from "./tags";

it.each([
  ["war, peace,, Мир-2 ,ёж", "war,peace,Мир2,ж"],
  ["a,,,b,", "a,b,"],
  ["- !", ""],
])("makes tags of %j", (typed, tags) => {
  expect(filterTags(typed)).toBe(tags);
});
