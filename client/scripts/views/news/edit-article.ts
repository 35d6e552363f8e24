/*
 * Fills the article form with a loaded article and sends the changed text back under the same
 * postId. The base class keeps what is typed and filters the tags before sendArticle gets them.
 */
import type { ArticleTexts } from "../../templates/news/article-form";
import { load } from "../base/data-map";
import { ArticleFormView } from "./article-form-view";

interface Options {
  readonly postId: number;
  readonly newspaperSlug: string;
}

/** Changes an article of the player's newspaper. */
export default class EditArticle extends ArticleFormView<Options> {
  override title = "Edit article";
  override readonly data = load({ post: { pointer: "news.post", postId: this.options.postId } });
  protected readonly action = "Save";

  protected get written() {
    const { title, body, parsed_body, tags } = this.loaded.post.NewspaperPost;
    // Only a missing body falls back on parsed_body; an empty one stays empty.
    return { title, body: body ?? parsed_body, tags };
  }

  protected async sendArticle(texts: ArticleTexts) {
    const { postId } = this.options;
    const article = { ...texts, postId, shortBody: "", mainQuote: "" };
    const reply = await this.send("news.editArticle", article, { doesNotReload: true });
    // Without a reply the form stays open with the typed text.
    if (!reply) return;
    this.back();
    this.showSuccess(reply, "Changes took place");
  }
}
