import { html } from "lit-html";
import { markup } from "../../formats/markup";
import type { TextPage } from "../../requests/texts";
import { tr } from "../../texts";
import { card } from "../parts/card";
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

const hasBlocks = /<(p|h\d|[ou]l)\b/i;
/** All bold, or numbered and no sentence. */
const isHeading = /^(<b>.*<\/b>|\d+\. .*[^.:;?!])$/i;

function blockOf(line: string): string {
  if (isHeading.test(line)) return `<h3>${line}</h3>`;
  return line.startsWith("- ") ? `<li>${line.slice(2)}</li>` : `<p>${line}</p>`;
}

/** Gives headings, paragraphs and lists to a text that only breaks its lines, as these texts do. */
function articleFrom(text: string): string {
  if (hasBlocks.test(text)) return text;
  const lines = text.split(/<br\s*\/?>/i).map((line) => line.trim());
  const blocks = lines.filter((line) => line !== "").map(blockOf);
  return blocks.join("").replace(/(<li>.*?<\/li>)+/gs, "<ul>$&</ul>");
}

export const textPage = (locale: string, page: TextPage | undefined) => html`
  ${tabStrip(
    Object.entries(languages).map(([language, name]) => ({
      text: tr(name).replace(/,\s*$/, ""),
      isCurrent: language === locale,
      hook: "js-policy-language",
      data: { language },
    })),
  )}
  ${
    page &&
    section(
      markup(page.title),
      card(html`<article class="c-article">${markup(articleFrom(page.content))}</article>`),
    )
  }
`;
