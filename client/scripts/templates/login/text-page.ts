import { html } from "lit-html";
import { markup } from "../../formats/markup";
import type { TextPage } from "../../requests/texts";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { section } from "../parts/section";
import { tabStrip } from "../parts/tabs";

/** The text keys of the languages by locale; some of their texts end in the comma of a list. */
const languages = {
  rus: "Russian",
  eng: "English",
  pol: "Polski",
  tur: "Turkish",
  fr: "French",
  deu: "German",
  ro: "Romanian",
  ua: "Ukrainian",
};

export const textPage = (locale: string, page: TextPage | undefined) => html`
  ${tabStrip(
    Object.entries(languages).map(([language, name]) => ({
      text: tr(name).replace(/,\s*$/, ""),
      isCurrent: language === locale,
      hook: "js-policy-language",
      data: { language },
    })),
  )}
  ${page && section(markup(page.title), card(panel(markup(page.content))))}
`;
