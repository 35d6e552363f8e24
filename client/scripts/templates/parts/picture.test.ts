/*
 * Drives the picture's error handling with fake timers and hand-made error events, to check when
 * the fallback gives way to the real address.
 */
import { render } from "lit-html";
import { expect, it, onTestFinished, vi } from "vitest";
import { picture } from "./picture";

function showPicture() {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // It has to be in the document: a retry skips an image that isn't connected.
  const place = document.body.appendChild(document.createElement("div"));
  onTestFinished(() => place.remove());
  const image = () => place.querySelector("img");
  return {
    draw: (src: string) => render(picture({ src, fallback: "none.png" }), place),
    src: () => image()?.getAttribute("src"),
    fail: () => image()?.dispatchEvent(new Event("error")),
  };
}

it("asks again for what could not be had, ever less often, and never for what it no longer shows", () => {
  const { draw, src, fail } = showPicture();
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

  // This third failure would wait 8000 ms, but the cake's own failure starts again at 2000, and
  // the bread's timer then finds another wait in its place.
  fail();
  draw("cake.png");
  fail();
  vi.advanceTimersByTime(2000);
  expect(src()).toBe("cake.png");
  vi.advanceTimersByTime(60_000);
  expect(src()).toBe("cake.png");
});

it("asks again once there is a connection, however long there was none", () => {
  const { draw, src, fail } = showPicture();
  const onLine = vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  onTestFinished(() => onLine.mockRestore());
  draw("bread.png");
  // The waits double from 2 to 64 seconds; the next, 128, is over the limit of 120 and sets no
  // timer, so only the event can end it.
  for (let minute = 0; minute < 10; minute += 1) {
    if (src() === "bread.png") fail();
    vi.advanceTimersByTime(60_000);
  }
  fail();
  expect(src()).toBe("none.png");
  dispatchEvent(new Event("online"));
  expect(src()).toBe("bread.png");
});
