import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";

interface Choice {
  readonly id: string | number;
  readonly title: Content;
}

/** Rows to pick one from; the current choice, where there is one, carries a sign. */
export const selectList = (hook: string, choices: readonly Choice[], selected?: string | number) =>
  card(
    choices.map(({ id, title }) =>
      panel([title, String(id) === String(selected) ? [" ", icon("check-green")] : null], {
        hook,
        data: { id },
      }),
    ),
  );
