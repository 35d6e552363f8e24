import { html, nothing } from "lit-html";
import { wordsOf } from "../../server/call";
import { tr } from "../../texts";
import { dispensable, load } from "./data-map";
import { typedIn } from "./forms";
import { QMItemView } from "./item-view";
import { ListView } from "./list-view";
import { PagedList } from "./paged-list";

/** The shared blocks by their names: `button`, `card`, `row` and so on. */
const blocks: Record<string, unknown> = Object.assign(
  {},
  ...Object.values(
    import.meta.glob<object>(["../../templates/parts/*.ts", "!**/*.test.ts"], { eager: true }),
  ),
);

/**
 * What a newer screen from the game server is built with. Such a screen is a single module that can
 * import nothing of the client; its default export takes this and gives the screen's class:
 *
 *     export default ({ QMItemView, html, tr, button }) =>
 *       class extends QMItemView {
 *         title = "Job";
 *         template() {
 *           return html`${button({ hook: "js-back", text: tr("Back") })}`;
 *         }
 *       };
 *
 * For the client 3.90 the screen "job" lies at /mobile/3.90/views/job.js, its signature beside it with
 * ".sig" added, and /mobile/3.90/list.js names it: [{"id":"job"}].
 *
 * Where it opens another screen, ids in the options are numbers, as they are in replies.
 */
export const patchKit = {
  ...blocks,
  dispensable,
  html,
  ListView,
  load,
  nothing,
  PagedList,
  QMItemView,
  tr,
  typedIn,
  wordsOf,
};

export type PatchKit = typeof patchKit;
