import { store } from "../../platform/store";
import type { ArticleTexts } from "../../templates/news/article-form";
import { blockedWriter } from "../../templates/news/blocked-writer";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { Tap } from "../base/taps";
import { ArticleFormView } from "./article-form-view";

const shortest = 52;

const nothingWritten: ArticleTexts = { title: "", body: "", tags: "" };

/** Publishes an article in the player's newspaper. */
export default class CreateArticle extends ArticleFormView {
  override title = "New article";
  override readonly data = load({ blocks: "user.blocks" });
  protected readonly action = "Add an article";

  /** What was there before the form was left. */
  protected get written(): ArticleTexts {
    const left = store.get("unfinished_article");
    return left?.userId === this.app.userId ? left.texts : nothingWritten;
  }

  protected override template() {
    const { newspapers } = this.loaded.blocks.UserBlocks;
    return newspapers ? blockedWriter(newspapers.end_timestamp) : super.template();
  }

  /** A phone may end the game at any time, and the game may close while somebody writes. */
  override write(tap: Tap) {
    super.write(tap);
    store.set("unfinished_article", { userId: this.app.userId, texts: this.texts });
  }

  protected async sendArticle(texts: ArticleTexts) {
    if (!texts.title) return this.showMessage(tr("The title can't be blank"));
    if (texts.body.length < shortest)
      return this.showMessage(tr("Article may not be shorter than 52 characters"));
    const sent = this.written;
    const article = { ...texts, shortBody: "", mainQuote: "" };
    if (!(await this.send("news.createArticle", article))) return;
    // Whoever has left the form may have opened it anew, or begun another article there.
    if (JSON.stringify(this.written) === JSON.stringify(sent)) store.remove("unfinished_article");
    this.app.screens.fullScreen?.render();
    this.back();
  }
}
