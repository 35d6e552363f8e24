/*
 * Turns choices into a card of rows that share one hook, or into a short text when there are none;
 * the `id` in a row's data tells them apart.
 */
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { emptyText } from "../parts/empty-text";
import { row } from "../parts/row";

/**
 * All fields but `id` are spread into `row`, so they need names that it takes.
 */
interface Choice {
  readonly id: string | number;
  readonly title: Content;
  readonly picture?: Content;
}

/** Rows to pick one from. */
export const selectList = (hook: string, choices: readonly Choice[]) =>
  card(
    choices.length > 0
      ? choices.map(({ id, ...shown }) => row({ ...shown, hook, data: { id } }))
      : emptyText(tr("There is nothing to choose from")),
  );
