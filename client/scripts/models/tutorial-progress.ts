/*
 * Keeps one tutorial position in the device's store as three entries that are written and removed
 * together. Only the user id it was saved under gets it back, and saving for another player
 * replaces it.
 */
import { store } from "../platform/store";

/** Where a player has left the tutorial; this device remembers it of one player. */
export const tutorialProgress = {
  of(userId: number): { readonly family: string; readonly step: number } | undefined {
    const family = store.get("tutorial_active_tutorial");
    if (!family || store.get("tutorial_user_id") !== userId) return undefined;
    return { family, step: store.get("tutorial_step") ?? 0 };
  },

  save(userId: number, family: string, step: number): void {
    store.set("tutorial_active_tutorial", family);
    store.set("tutorial_user_id", userId);
    store.set("tutorial_step", step);
  },

  forget(): void {
    store.remove("tutorial_active_tutorial");
    store.remove("tutorial_user_id");
    store.remove("tutorial_step");
  },
};
