/*
 * Opens the game's pages in a browser and lists the texts whose colour stands out too little from
 * their ground. The function that looks for them runs within the page, so it can use nothing from
 * outside itself and gives back plain strings. The test gathers these from one screen after
 * another and expects none, so a failure names the texts.
 */
import { expect, it } from "vitest";
import { inks } from "../tools/scenes/inks.mjs";
import { openHome, tap } from "./browser";

/** Texts on which the page has less than 4.5 to 1 between ink and ground: in sunlight they are gone. */
function paleTexts(): string[] {
  const canvas = new OffscreenCanvas(1, 1).getContext("2d", { willReadFrequently: true });
  if (!canvas) throw new Error("There is no canvas to mix colours on");

  // Paints the colours over one another on one pixel, so that the browser itself reads and blends
  // them. The opacity holds for the last colour alone.
  const mixed = (colours: readonly string[], opacity = 1) => {
    canvas.globalAlpha = 1;
    for (const [index, colour] of colours.entries()) {
      if (index === colours.length - 1) canvas.globalAlpha = opacity;
      canvas.fillStyle = colour;
      canvas.fillRect(0, 0, 1, 1);
    }
    return canvas.getImageData(0, 0, 1, 1).data;
  };
  const luminance = ([red = 0, green = 0, blue = 0]: Uint8ClampedArray) => {
    // Undoes the screen's gamma: 0 gives 0, 255 gives 1.
    const [r = 0, g = 0, b = 0] = [red, green, blue].map((part) =>
      part <= 10 ? part / 3294 : ((part / 255 + 0.055) / 1.055) ** 2.4,
    );
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };

  const pale: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const element = texts.currentNode.parentElement;
    const text = texts.currentNode.nodeValue?.trim();
    if (!text || !element?.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
      continue;
    if (element.closest(":disabled, option, [inert]")) continue;
    const grounds: string[] = [];
    let opacity = 1;
    // Outer grounds go first, as they are painted first. Opacities multiply: 0.5 within 0.5 leaves
    // 0.25.
    for (let at: Element | null = element; at; at = at.parentElement) {
      const style = getComputedStyle(at);
      grounds.unshift(style.backgroundColor);
      opacity *= Number(style.opacity);
    }
    // The opaque black wipes what the former call left on the pixel.
    const ground = luminance(mixed(["black", ...grounds]));
    const ink = luminance(mixed(["black", ...grounds, getComputedStyle(element).color], opacity));
    // Grey #777 on white gives 1.05 / 0.234, or 4.48: too pale, though listed as 4.5.
    const contrast = (Math.max(ground, ink) + 0.05) / (Math.min(ground, ink) + 0.05);
    if (contrast < 4.5) pale.push(`${text}: ${contrast.toFixed(1)}`);
  }
  return pale;
}

it("keeps every text readable in the light of every place", async () => {
  const page = await openHome();
  const pale = () => page.evaluate(paleTexts);
  const all = await pale();
  await tap(page, "Menu");
  all.push(...(await pale()));
  await tap(page, "Economy");
  await tap(page, "Job");
  await tap(page, "Labor exchange");
  await tap(page, "Baker");
  await tap(page, "Apply for a job");
  await page.getByText("Quit").waitFor();
  for (const place of Object.keys(inks)) {
    await page.evaluate((name) => {
      document.body.dataset.place = name;
    }, place);
    all.push(...(await pale()).map((text) => `${place}: ${text}`));
  }
  await tap(page, "Work");
  await page.getByRole("dialog").waitFor();
  all.push(...(await pale()));
  expect(all).toEqual([]);
});
