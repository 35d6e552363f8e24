import { filterTags } from "../../models/tags";
import { type ArticleTexts, articleForm } from "../../templates/news/article-form";
import type { Content } from "../../templates/parts/content";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { followKeyboard } from "../components/keyboard";

/** The base of screens where players write articles: no redraw and no refusal costs them a word. */
export abstract class ArticleFormView<Extra extends object = object> extends QMItemView<Extra> {
  override className = "dont-reload";
  override get events(): EventMap {
    return { "input js-article-text": this.write, "click js-save": this.save };
  }

  /** What the button says that sends the article. */
  protected abstract readonly action: string;
  /** What there is to begin with. */
  protected abstract readonly written: ArticleTexts;
  #typed: Partial<ArticleTexts> = {};

  protected template(): Content {
    return articleForm({ texts: this.texts, action: this.action });
  }

  protected abstract sendArticle(texts: ArticleTexts): unknown;

  override initialize() {
    super.initialize();
    followKeyboard(this);
  }

  protected get texts(): ArticleTexts {
    return { ...this.written, ...this.#typed };
  }

  write(tap: Tap) {
    this.#typed = { ...this.#typed, [fieldName(tap)]: fieldValue(tap) };
  }

  save() {
    const { texts } = this;
    return this.sendArticle({ ...texts, tags: filterTags(texts.tags) });
  }
}
