/*
 * Checks that a new amount updates the element already there, and that places drawn from the same
 * template keep their own figures.
 */
import { render } from "lit-html";
import { expect, it } from "vitest";
import { money } from "./money";

it("tells one amount after the other in the same place, each in its currency", () => {
  const [place, other] = [document.createElement("p"), document.createElement("p")];
  const shown = () => [place.textContent, place.querySelector("i")?.getAttribute("aria-label")];
  render(money(1254, "zd"), place);
  const block = place.firstElementChild;
  render(money(12400.5, "zd"), place);
  expect(shown()).toEqual(["12 400.50", "dAdizuro"]);
  expect(place.firstElementChild).toBe(block);
  render(money(7, "zgold"), place);
  // Both places share the gold template, yet this 8 must not replace the 7.
  render(money(8, "zgold"), other);
  expect(shown()).toEqual(["7", "zGold"]);
});
