/*
 * Gives the header buttons of the news: search for everybody, and writing for those who may. When
 * canWrite is false it leaves a false in the list, which the filter takes out.
 */
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { to } from "../parts/links";
import { headerButton } from "../parts/screen-layout";

interface Shown {
  readonly canWrite: boolean;
  /**
   * Chooses where writing leads: to a new article, or first to opening a newspaper.
   */
  readonly hasNewspaper: boolean;
}

/** What the headers of the news offer. */
export const newsTools = ({ canWrite, hasNewspaper }: Shown): Content =>
  [
    headerButton({
      hook: "js-goto-dialog",
      icon: "search",
      label: tr("Search articles"),
      data: to("news/search-article"),
    }),
    canWrite &&
      headerButton({
        hook: "js-goto-dialog",
        icon: "write",
        label: tr(hasNewspaper ? "New article" : "New newspaper"),
        data: to(hasNewspaper ? "news/create-article" : "news/open-newspaper"),
      }),
  ].filter((tool) => tool !== false);
