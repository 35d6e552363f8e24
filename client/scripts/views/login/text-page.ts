import type { TextPage } from "../../requests/texts";
import { textPage } from "../../templates/login/text-page";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Source {
  /** The keys of the text in the player's own language. */
  readonly title: string;
  readonly content: string;
  /** What brings the text in another language. */
  readonly request: "translations.agreement" | "translations.rules";
}

/** The base of screens with a long text, which the player may read in any language that it has. */
export abstract class TextPageView extends QMItemView {
  protected abstract readonly source: Source;
  override get events(): EventMap {
    return { "click js-policy-language": this.changeLanguage };
  }

  #language = this.app.translations.getLocale() ?? "eng";
  /** The texts at hand, by language. */
  readonly #pages = new Map<string, TextPage>();

  override initialize() {
    const { title, content } = this.source;
    this.#pages.set(this.#language, { title: tr(title), content: tr(content) });
    super.initialize();
  }

  protected template() {
    return textPage(this.#language, this.#pages.get(this.#language));
  }

  async changeLanguage({ element }: Tap) {
    const { language = "" } = element.dataset;
    if (!this.#pages.has(language)) await this.#load(language);
    if (!this.#pages.has(language)) return;
    this.#language = language;
    this.render();
  }

  async #load(language: string) {
    const page = await this.send(this.source.request, { locale: language });
    if (page?.content) this.#pages.set(language, page);
  }
}
