import { describe, expect, it } from "vitest";
import {
  avatar,
  declOfNum,
  filterUsername,
  matchName,
  media,
  minAvatar,
  replace,
  stringReplace,
  truncate,
} from "./strings";

const fileOf = (address: string) => address.split("/img_origin/avatars/")[1];

describe("pictures on the game server", () => {
  it.each([
    [123, "123.png", "123_avatar.png"],
    ["123.png.bak", "123.png", "123_avatar.png"],
    ["77_big.png", "77_big.png", "77_avatar.png"],
    ["5_x.y_z", "5_x.png", "5_avatar.png"],
    [null, "0.png", "0_min.png"],
    ["", ".png", "_avatar.png"],
  ])("names the files of avatar %j", (name, large, small) => {
    expect(fileOf(avatar(name))).toBe(large);
    expect(fileOf(minAvatar(name))).toBe(small);
  });

  it("adds the path of other pictures as it stands", () => {
    expect(media("img/quest.png")).toMatch(/^https?:\/\/[^/]+\/img\/quest\.png$/);
  });
});

it.each([
  ["12345", 5, "12345"],
  ["123456", 5, "1234…"],
  ["123456", 1, "…"],
  ["123456", 0, "…"],
  ["Hi 👋 you", 5, "Hi …"],
])("truncates %j to %i characters", (text, length, short) => {
  expect(truncate(text, length)).toBe(short);
});

it("fills placeholders one after the other, and literally", () => {
  expect(replace({ "{{a}}": "{{b}}", "{{b}}": "x" }, "{{a}} {{b}} {{c}}")).toBe("x x {{c}}");
  expect(replace({ ":amount:": "$&", ":icon:": "zg" }, ":amount: :icon:")).toBe("$& zg");
  expect(stringReplace("", "-", "abc")).toBe("a-b-c");
});

it.each([
  ["one", [1, 21, 101, 1021]],
  ["few", [2, 3, 4, 22, 104]],
  ["many", [0, 5, 11, 12, 14, 19, 20, 25, 111, 114]],
])("takes the form for %s", (form, counts) => {
  for (const count of counts) expect(declOfNum(count, ["one", "few", "many"])).toBe(form);
});

it.each([
  ["Dmitry", "dmi", 0, true],
  ["Dmitry", "dmx", 0, false],
  ["Aleks", "alex", 1, true],
  ["Żółw", "żół", 0, true],
  ["Bob", "Bobb", 1, true],
  ["Bob", "bx", 1, false],
  ["Bob", "", 1, false],
])("compares the name %s with the typed %j", (name, typed, maxDiff, matches) => {
  expect(matchName(name, typed, maxDiff)).toBe(matches);
});

it.each([
  ["  Jan_Kowalski-2  ", "JanKowalski2"],
  ["Żółć Ёлка", "Żółć Ёлка"],
  ["O'Neil (ї) v1.5", "ONeil  v1.5"],
])("cleans the typed name %j", (typed, name) => {
  expect(filterUsername(typed)).toBe(name);
});
