import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { screenFooter } from "../parts/screen-layout";

/** What a proposal consists of, above the button that makes it. */
export const proposalForm = (content: Content, busy: string | undefined) => [
  content,
  screenFooter(button({ hook: "js-propose", text: tr("Make a suggestion"), isBig: true, busy })),
];
