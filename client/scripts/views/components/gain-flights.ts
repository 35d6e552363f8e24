import type { Flight } from "../../templates/short-info";

const centre = (element: Element, { left, top }: { left: number; top: number }) => {
  const place = element.getBoundingClientRect();
  return { x: place.left + place.width / 2 - left, y: place.top + place.height / 2 - top };
};

const tilesIn = (screen: Element) => [
  ...screen.querySelectorAll<HTMLElement>(".c-gain[data-figure]"),
];

/** The ways of what was won from its pictures to its figures in the header. */
export function flightsBetween(screen: Element, header: Element): Flight[] {
  if (!screen.isConnected) return [];
  const origin = header.getBoundingClientRect();
  return tilesIn(screen).flatMap((tile) => {
    const picture = tile.querySelector("img");
    const figure = header.querySelector(`[data-figure="${tile.dataset.figure}"]`);
    if (!picture || !figure) return [];
    const { src } = picture;
    const flight = { src, from: centre(picture, origin), to: centre(figure, origin) };
    return Array.from({ length: tile.matches(".c-gain--main") ? 4 : 1 }, () => flight);
  });
}

/** Waits until the tiles lie where they belong, or puts them there at once when `hurry` settles. */
export async function landed(screen: Element, hurry: Promise<unknown>): Promise<void> {
  const landings = tilesIn(screen).flatMap((tile) => tile.getAnimations());
  // A screen that closes takes its landings back.
  await Promise.race([hurry, Promise.allSettled(landings.map(({ finished }) => finished))]);
  for (const landing of landings) landing.finish();
}
