import type { QMItemView } from "../base/item-view";

type Screen = Pick<QMItemView, "app" | "element" | "signal">;

/** Tells the styles of a screen how much of it the phone's keyboard covers: `var(--keyboard)`. */
export function followKeyboard({ app, element, signal }: Screen): void {
  const cover = (height: number) => {
    element.style.setProperty("--keyboard", `${height}px`);
    element.classList.toggle("has-keyboard", height > 0);
  };
  app.vent.on("keyboard:show", cover, { signal });
  app.vent.on("keyboard:hide", () => cover(0), { signal });
}
