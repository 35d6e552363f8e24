import { html } from "lit-html";
import type { LogLine } from "../../requests/replies/military";
import { tr } from "../../texts";
import { buttonGroup } from "../parts/button-group";
import { type IconName, icon } from "../parts/icon";
import { section } from "../parts/section";

/** What a line can be about; those of other kinds show whatever is chosen. */
const signs: Readonly<Record<string, IconName>> = {
  move: "dodge",
  attack: "sword",
  use: "injury",
  die: "skull",
};

const signOf = (type: string) => icon(signs[type] ?? "info");

interface Shown {
  readonly log: readonly LogLine[];
  /** The kind of lines that the player wants to see alone. */
  readonly filter: string | undefined;
}

/** A fight blow by blow. */
export const battleLog = ({ log, filter }: Shown) =>
  section(
    tr("The battle log"),
    html`
      ${buttonGroup({
        label: tr("The battle log"),
        hook: "js-select-filter",
        selected: filter,
        choices: ["attack", "use", "die"].map((type) => ({
          value: type,
          text: html`<span role="img" aria-label=${tr(type)}>${signOf(type)}</span>`,
        })),
      })}
      <ol class="c-log">
        ${log
          .filter(({ type }) => !filter || type === filter || !Object.hasOwn(signs, type))
          .map(
            ({ side, type, message }) => html`
              <li class="c-log__line c-log__line--${side}"><i class="c-log__sign">${signOf(type)}</i> ${message}</li>
            `,
          )}
      </ol>
    `,
  );
