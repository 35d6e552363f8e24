import type { QMItemView } from "../base/item-view";

/** Whether the player has a passport; whoever has none is told why that matters. */
export async function hasPassport(screen: QMItemView): Promise<boolean> {
  let isThere = false;
  const ask = () =>
    screen.app.quests.doIfCompleted("social_passport", () => {
      isThere = true;
    });
  await screen.act(ask, { isQuestion: true });
  return isThere;
}
