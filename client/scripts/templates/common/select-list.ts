import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { row } from "../parts/row";

interface Choice {
  readonly id: string | number;
  readonly title: Content;
  readonly picture?: Content;
}

/** Rows to pick one from. */
export const selectList = (hook: string, choices: readonly Choice[]) =>
  card(choices.map(({ id, ...shown }) => row({ ...shown, hook, data: { id } })));
