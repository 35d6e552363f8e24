import type { RequestDescription } from "../../requests/contract";
import { isOutdatedBy } from "./data-map";
import type { QMItemView } from "./item-view";
import type { LoadedView } from "./loaded-view";

/** What a player has begun on a screen, as far as that tells where its outcome shows. */
export interface Begun {
  /** What is sent, where that is a request of the table. */
  readonly request?: RequestDescription | undefined;
  /** What the action loads anew. */
  readonly shownBy?: Pick<LoadedView<object>, "loadEnds"> | undefined;
  /** The full screen on which the player was then. */
  readonly from: QMItemView | undefined;
}

/** Whether what has come of it is to be seen on the screen itself, rather than on the one below. */
function showsOutcome(screen: QMItemView, { shownBy, request }: Begun): boolean {
  const changes = (view?: QMItemView) =>
    request !== undefined && isOutdatedBy(request, view?.data ?? {});
  return shownBy === screen || (changes(screen) && !changes(screen.app.screens.below(screen)));
}

/**
 * The action may have taken place: the player goes on from what the server has now, and finds no form
 * still filled in, which would make them pay twice.
 */
export async function learnOutcome(screen: QMItemView, begun: Begun): Promise<void> {
  const { screens, shortInfo } = screen.app;
  const isPopup = screen.type === "modal";
  const isElsewhere = screens.fullScreen !== begun.from;
  const stays = !isPopup && (screen.holdsWriting || showsOutcome(screen, begun));
  if (!stays && screen.type !== "main") screen.close();
  const shown = screen.isDestroyed ? screens.fullScreen : screen;
  shortInfo.view?.reload(false);
  // What the player has begun elsewhere meanwhile is no part of it.
  if ((shown === screen || !isElsewhere) && !shown?.holdsWriting) return screens.renew(shown);
  shown?.reload(false);
  await shown?.loadEnds();
}
