/*
 * Lays out the form of an article, with its title, body and tags, above a button whose text the
 * caller names. The fields show the texts they are given, so whoever renders the form again has to
 * pass back what was typed.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { areaField, field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

export interface ArticleTexts {
  readonly title: string;
  readonly body: string;
  readonly tags: string;
}

interface Shown {
  /** As they were typed. */
  readonly texts: ArticleTexts;
  /** What the button says that sends the article: a text key. */
  readonly action: string;
}

/**
 * All three fields share this hook, so only their input names, equal to the keys of ArticleTexts,
 * tell them apart.
 */
const hook = "js-article-text";

const line = (label: string, name: keyof ArticleTexts, value: string) =>
  field({ label: tr(label), hook, input: { name, type: "text", autocomplete: "off" }, value });

export const articleForm = ({ texts: { title, body, tags }, action }: Shown) => [
  card(
    panel([
      line("Title", "title", title),
      areaField({
        label: tr("The text of the article"),
        name: "body",
        hook,
        value: body,
        isLong: true,
      }),
      line("Tags", "tags", tags),
    ]),
  ),
  screenFooter(button({ hook: "js-save", text: tr(action), isBig: true })),
];
