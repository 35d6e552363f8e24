import { expect, it } from "vitest";
import { withIcons } from "./with-icons";

/** The text as a player sees it, an icon written as its currency in brackets. */
const seen = (text: string) =>
  withIcons(text)
    .map((piece) =>
      typeof piece === "string"
        ? piece
        : `[${piece.strings[0]?.includes("zgold") ? "gold" : "dollar"}]`,
    )
    .join("");

it.each([
  ["Pay 100zg or 5zd?", "Pay 100[gold] or 5[dollar]?"],
  ["Buy Mazda for 5 zg?", "Buy Mazda for 5 [gold]?"],
  ["5zg now, 5zg later", "5[gold] now, 5zg later"],
  ["5 zd, 1.50zg", "5 [dollar], 1.50[gold]"],
  ["Hire Mazda?", "Hire Mazda?"],
  ["Żzg, Яzdа, R2zd2, 5zgoda and zgzg", "Żzg, Яzdа, R2zd2, 5zgoda and zgzg"],
  ["10 zGold <b>", "10 zGold <b>"],
])("shows %j with icons", (text, shown) => {
  expect(seen(text)).toBe(shown);
});
