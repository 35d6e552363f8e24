import { render } from "lit-html";
import { expect, it, onTestFinished, vi } from "vitest";
import { picture } from "./picture";

it("asks again for what could not be had, ever less often, and never for what it no longer shows", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const place = document.body.appendChild(document.createElement("div"));
  onTestFinished(() => place.remove());
  const draw = (src: string) => render(picture({ src, fallback: "none.png" }), place);
  const image = () => place.querySelector("img");
  const src = () => image()?.getAttribute("src");
  const fail = () => image()?.dispatchEvent(new Event("error"));

  draw("bread.png");
  for (const wait of [2000, 4000]) {
    fail();
    // The fallback may be out of reach, too.
    fail();
    vi.advanceTimersByTime(wait - 1);
    expect(src()).toBe("none.png");
    vi.advanceTimersByTime(1);
    expect(src()).toBe("bread.png");
  }

  fail();
  draw("cake.png");
  fail();
  vi.advanceTimersByTime(2000);
  expect(src()).toBe("cake.png");
  vi.advanceTimersByTime(60_000);
  expect(src()).toBe("cake.png");
});
