import { store } from "../../platform/store";
import type { ArticleTexts } from "../../templates/news/article-form";
import { blockedWriter } from "../../templates/news/blocked-writer";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { Tap } from "../base/taps";
import { deliver } from "../components/deliver";
import { ArticleFormView } from "./article-form-view";

const shortest = 52;

/** What there is to read, however the game server has set it. */
const lettersOf = (markup: string) =>
  new DOMParser().parseFromString(markup, "text/html").body.textContent?.replace(/\s+/g, "");

/** Publishes an article in the player's newspaper. */
export default class CreateArticle extends ArticleFormView {
  override title = "New article";
  override readonly data = load({
    blocks: "user.blocks",
    isPublished: () => this.#isPublished(),
  });
  protected readonly action = "Add an article";

  /** From before the form was left. */
  readonly #unfinished = this.#left;
  /** What was sent as it is, and has had no answer. */
  #sent = this.#unfinished?.isSent ? this.#unfinished.texts : undefined;

  get #left() {
    const left = store.get("unfinished_article");
    return left?.userId === this.app.userId ? left : undefined;
  }

  protected get written(): ArticleTexts {
    const left = this.loaded.isPublished ? undefined : this.#unfinished;
    return left?.texts ?? { title: "", body: "", tags: "" };
  }

  protected override template() {
    const { newspapers } = this.loaded.blocks.UserBlocks;
    return newspapers ? blockedWriter(newspapers.end_timestamp) : super.template();
  }

  override write(tap: Tap) {
    super.write(tap);
    this.#keep(false);
  }

  /** A phone may end the game at any time, and the game may close while somebody writes. */
  #keep(isSent: boolean) {
    const { texts } = this;
    this.#sent = isSent ? texts : undefined;
    store.set("unfinished_article", { userId: this.app.userId, texts, isSent });
  }

  protected async sendArticle(texts: ArticleTexts) {
    if (!texts.title) return this.showMessage(tr("The title can't be blank"));
    if (texts.body.length < shortest)
      return this.showMessage(tr("Article may not be shorter than 52 characters"));
    const article = { ...texts, shortBody: "", mainQuote: "" };
    this.#keep(true);
    const { hasArrived, error } = await deliver(this, "news.createArticle", article, {
      isShown: () => this.loaded.isPublished && this.#sent !== undefined,
    });
    // Whoever has left the form may have begun another article meanwhile.
    if (this.isDestroyed && !this.#left?.isSent) return;
    if (hasArrived) {
      store.remove("unfinished_article");
      this.back();
    } else if (!error?.isOutcomeUnknown) this.#keep(false);
  }

  /** Whether the player's newspaper holds the article that was sent. */
  async #isPublished(): Promise<boolean> {
    const sent = this.#sent;
    if (!sent) return false;
    const { server } = this.app;
    const { reply: own } = await server.ask("news.userNewspaper", { page: 1 });
    const alike = own?.newspaperPosts.filter(
      ({ NewspaperPost: { title } }) => title.trim() === sent.title.trim(),
    );
    const posts = (alike ?? []).map(({ NewspaperPost: { id: postId } }) =>
      server.ask("news.post", { postId }),
    );
    return (await Promise.all(posts)).some(({ reply }) => {
      if (!reply) return false;
      const { body, parsed_body } = reply.NewspaperPost;
      return lettersOf(body ?? parsed_body) === lettersOf(sent.body);
    });
  }
}
