import { html } from "lit-html";
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { field } from "../parts/field";
import { section } from "../parts/section";

interface Group<Person> {
  /** A text key. */
  readonly title: string;
  readonly people: readonly Person[];
}

interface Shown<Person> {
  readonly groups: readonly Group<Person>[];
  readonly row: (person: Person) => Content;
}

/** People under a title for each group that has any; a name narrows them all. */
export const peopleGroups = <Person>({ groups, row }: Shown<Person>) => html`
  ${field({ label: tr("name"), hook: "js-name", input: { type: "search", placeholder: tr("name") } })}
  <div id="list-container">
    ${groups
      .filter(({ people }) => people.length > 0)
      .map(({ title, people }) => section(tr(title), card(people.map(row)), `${people.length}`))}
  </div>
`;
