import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { to } from "../parts/links";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { type StandIn, standIn } from "../parts/stand-in";

interface Group<Person> {
  /** A text key. */
  readonly title: string;
  readonly people: readonly Person[];
}

interface Shown<Person> {
  /** How many there are, whatever name is looked for. */
  readonly total: number;
  /** Says so when there are none. */
  readonly none: StandIn;
  readonly groups: readonly Group<Person>[];
  readonly row: (person: Person) => Content;
}

const findFriend = () =>
  button({
    hook: "js-goto-tab",
    text: tr("Find friend"),
    isBig: true,
    data: to("friends/search"),
  });

/** People under a title for each group that has any; a name narrows them all. */
export function peopleGroups<Person>({ total, none, groups, row }: Shown<Person>) {
  if (total === 0) return card(standIn({ ...none, action: findFriend() }));
  return html`
    ${searchField({ label: tr("name"), hook: "js-name", needsThreeLetters: true })}
    <div id="list-container">
      ${groups
        .filter(({ people }) => people.length > 0)
        .map(({ title, people }) => section(tr(title), card(people.map(row)), `${people.length}`))}
    </div>
  `;
}
