/*
 * Shows one article with its comments, and lets the player like, translate, comment and donate.
 * The template and the tools both read the article through #post, which lays the player's fresh
 * like and the translation over the loaded reply without changing it. The handlers set that state
 * and render again, so a new reply from the server can replace the article at any time.
 */
import type { Article } from "../../requests/replies/news";
import { article, articleTools } from "../../templates/news/article";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { Draft } from "../components/draft";

interface Options {
  readonly postId: number;
  readonly newspaperSlug?: string;
}

/** An article, and what its readers say of it. */
export default class ArticleView extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly writesOn = true;
  /**
   * Field initialisers run after the base constructor, which must have set the options by then.
   */
  override readonly data = load({
    post: { pointer: "news.post", postId: this.options.postId },
  });
  override get events(): EventMap {
    return {
      "click js-like": this.like,
      "click js-translate": this.translate,
      "click js-donate": this.donate,
      "submit js-comment-form": this.sendComment,
      "click js-edit": this.editComment,
    };
  }

  /** The player has just liked it. */
  #isLiked = false;
  /** In the player's language, as long as the article says what it said then. */
  #translation: { readonly of?: string; readonly text?: Partial<Article["NewspaperPost"]> } = {};
  readonly #comment = new Draft(this, { sent: () => this.loaded.post.NewspaperPostComment });

  protected template() {
    const { userId, currentLevel } = this.#post;
    // Without the right to comment the template gets no box at all, rather than an empty one.
    const canComment =
      currentLevel > 0 &&
      this.app.levelAccessConfig.isAvailable(currentLevel, "UserNewspapersComment");
    return article({
      article: this.#post,
      userId,
      box: canComment ? { text: this.#comment.text } : undefined,
    });
  }

  /**
   * #post reads the loaded reply, so it must not be touched before there is one.
   */
  protected override tools() {
    return this.isLoaded && !this.problem ? articleTools({ article: this.#post }) : undefined;
  }

  /**
   * The fresh like adds one only while the reply doesn't know of it: 24 becomes 25, but a reply
   * with user_likes set keeps its own count. The translation applies only while parsed_body equals
   * the text it was made from; otherwise `translation` is false or undefined, and spreading that
   * adds nothing.
   */
  get #post(): Article {
    const { post } = this.loaded;
    const { user_likes, NewspaperPost: text } = post;
    const likes = text.likes + (this.#isLiked && !user_likes ? 1 : 0);
    const translation = this.#translation.of === text.parsed_body && this.#translation.text;
    return {
      ...post,
      user_likes: user_likes || this.#isLiked,
      NewspaperPost: { ...text, ...translation, likes },
    };
  }

  override initialize() {
    super.initialize();
    // Heard also while the screen is locked.
    this.element.addEventListener("click", (event) => this.#openLink(event), {
      signal: this.signal,
    });
  }

  protected override sendGAView() {
    super.sendGAView(`${this.id}/${this.options.postId}`);
  }

  /** It counts at once, and no longer when the server doesn't take it. */
  async like() {
    this.#isLiked = true;
    const { postId } = this.options;
    const { error } = await this.outcomeOf("news.add_like", { postId });
    if (!error) return;
    this.#isLiked = false;
    this.render();
    this.showFailure(error);
  }

  async translate() {
    const { postId } = this.options;
    const reply = await this.send("news.post.translate", { postId });
    if (!reply) return;
    // A title or body that is missing or empty in the reply is left out, so the original shows in
    // its place.
    const text = {
      ...(reply.title && { title: reply.title }),
      ...(reply.body && { parsed_body: reply.body }),
    };
    // Remembers which text was translated, for #post to compare with later replies.
    this.#translation = { of: this.loaded.post.NewspaperPost.parsed_body, text };
    this.render();
  }

  /**
   * The popup gets the owner and the tax from the loaded article and needs no request of its own.
   */
  donate() {
    const { Newspaper: newspaper, donate_tax } = this.loaded.post;
    this.app.screens.modal("news/donate-popup", {
      newspaper_user_id: newspaper.user_id,
      donate_tax,
    });
  }

  async sendComment() {
    const { postId } = this.options;
    const body = this.#comment.text;
    if (body === "") return this.showMessage(tr("Comment cannot be empty"));
    await this.#comment.sendAndShow("news.addComment", { postId, body });
  }

  editComment({ element }: Tap) {
    const commentId = Number(element.dataset.commentId);
    this.app.screens.dialog("news/edit-comment", { commentId });
  }

  #openLink(event: MouseEvent) {
    // The click may land on an element inside the link, hence the search upwards.
    const link = event.target instanceof Element && event.target.closest("a");
    if (!link) return;
    // Without this the browser would also follow the link itself, in place of the game.
    event.preventDefault();
    this.app.bridge.openOutside(link.href);
  }
}
