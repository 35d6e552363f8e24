import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";
import { row } from "../parts/row";

interface Choice {
  readonly id: string | number;
  readonly title: Content;
  readonly picture?: Content;
}

/** Rows to pick one from; the current choice, where there is one, carries a sign. */
export const selectList = (hook: string, choices: readonly Choice[], selected?: string | number) =>
  card(
    choices.map(({ id, title, picture }) => {
      const sign = String(id) === String(selected) ? icon("check-green") : null;
      const tap = { hook, data: { id } };
      return picture ? row({ picture, title, sign, ...tap }) : panel([title, " ", sign], tap);
    }),
  );
