import { html, nothing } from "lit-html";
import { guard } from "lit-html/directives/guard.js";
import { tr } from "../../texts";
import type { PagedList } from "../../views/base/paged-list";
import { button } from "./button";
import type { Content } from "./content";
import { listLoader } from "./list-loader";
import { notice } from "./notice";

/** What shows of a `PagedList`. */
export type Pages<Item> = { readonly pages: readonly (readonly Item[])[] } & Pick<
  PagedList<never, unknown>,
  "hasNext" | "isLoading" | "isStartingAnew" | "failure"
>;

interface Parts<Item> {
  /** Tells the list apart from those of other screens. */
  readonly id?: string;
  readonly item: (item: Item) => Content;
  /** What else the items show. */
  readonly shows?: unknown;
  /** Stands there where the server has said that there is none. */
  readonly none: Content;
}

const moreHook = "js-list-load-more";

const loadMore = (page: number, isBusy = false) => html`
  <div class="c-list-end">
    ${button({
      hook: `${moreHook} js-main-list-load-more`,
      text: tr("Load More"),
      kind: "secondary",
      isBusy,
      data: { page },
    })}
  </div>
`;

function end<Item>({ pages, hasNext, isLoading, failure }: Pages<Item>, none: Content) {
  const next = pages.length + 1;
  if (isLoading) return hasNext ? loadMore(next, true) : listLoader(!pages[0]?.length);
  if (failure) return notice({ reason: failure, hook: moreHook });
  if (hasNext) return loadMore(next);
  return pages[0]?.length === 0 ? none : nothing;
}

/**
 * The pages of a list, and at its end what comes next. A page is drawn again only when its items
 * or what they `show` besides have changed.
 */
export const pagedList = <Item>(
  list: Pages<Item>,
  { id = "js-main-list-content", item, shows, none }: Parts<Item>,
) => html`
  <div
    id=${id}
    class="js-list-content ${list.isStartingAnew ? "is-leaving" : ""}"
    aria-busy=${list.isLoading ? "true" : "false"}
  >
    ${list.pages.map((page, index) =>
      guard(
        [page, shows],
        () => html`
          <div id="js-list-page-${index + 1}" class="c-list-page">
            ${page.map((one) => html`<div class="js-list-element">${item(one)}</div>`)}
          </div>
        `,
      ),
    )}
  </div>
  ${end(list, none)}
`;
