/*
 * Checks which file each avatar name leads to, and that other paths are kept whole.
 */
import { expect, it } from "vitest";
import { avatar, media, minAvatar } from "./pictures";

/**
 * Keeps the file alone, whatever the server's address is.
 */
const fileOf = (address: string) => address.split("/img_origin/avatars/")[1];

// The large picture cuts a name at its first dot, the small one at the first dot or underscore:
// "5_x.y_z" gives 5_x and 5.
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
