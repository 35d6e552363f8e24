/*
 * Lists an event's players in the order given, without sorting, each with a face, a name and a
 * score.
 */
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { face, personRow } from "../parts/person";
import { section } from "../parts/section";

interface TopPlayer {
  readonly avatar: string;
  readonly name: string;
  /**
   * Marks the face and adds "Your score" under the name.
   */
  readonly isOwn: boolean;
  /**
   * Ready to draw, so each event formats its own scores.
   */
  readonly score: Content;
}

/** Who has done most in an event. */
export const topPlayers = (all: readonly TopPlayer[]) =>
  section(
    tr("Top Players"),
    card(
      all.map(({ avatar, name, isOwn, score }) =>
        personRow({
          picture: face({ avatar, size: 48, isOwn }),
          name,
          text: isOwn ? tr("Your score") : undefined,
          value: score,
        }),
      ),
    ),
  );
