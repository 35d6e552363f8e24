import { html } from "lit-html";
import { markup } from "../../formats/markup";
import type { TextPage } from "../../requests/texts";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { tabStrip } from "../parts/tabs";

/** The languages of the long texts by their locale codes; the text keys of their tabs. */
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
      text: tr(name),
      isCurrent: language === locale,
      hook: "js-policy-language",
      data: { language },
    })),
  )}
  ${page && card(panel([html`<h2>${markup(page.title)}</h2>`, markup(page.content)]))}
`;
