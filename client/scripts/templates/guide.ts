/*
 * Lays out a guide as one article: title, introduction, then the paragraphs and pictures of each
 * section. The texts go in as the `Guide` object has them, without a lookup through `tr`, so each
 * language needs an object of its own.
 */
import { html, nothing } from "lit-html";
import { card } from "./parts/card";

interface Section {
  readonly title: string;
  readonly texts: readonly string[];
  /** What they show, by their names; `tools/guide-pictures.mjs` draws them. */
  readonly pictures: Readonly<Record<string, string>>;
}

export interface Guide {
  /** Where its pictures lie, which show the game in its language. */
  readonly folder: string;
  readonly title: string;
  readonly introduction: string;
  readonly sections: readonly Section[];
}

/**
 * Each key of `pictures` is a file name and its value the alternative text: with the folder
 * "./images/guide", the key `start` loads ./images/guide/start.png. Renaming a key therefore means
 * renaming the picture in that folder.
 */
const section = (folder: string, { title, texts, pictures }: Section) => html`
  <section>
    <h3>${title}</h3>
    ${texts.map((text) => html`<p>${text}</p>`)}
    <div class="c-article__pictures">
      ${Object.entries(pictures).map(
        ([name, shown]) => html`
          <img src="${folder}/${name}.png" alt=${shown} width="390" height="640" loading="lazy" />
        `,
      )}
    </div>
  </section>
`;

interface Shown {
  readonly guide: Guide;
  /** The address of the players' handbook. */
  readonly wiki: string | undefined;
}

export const guide = ({ guide: { folder, title, introduction, sections }, wiki }: Shown) =>
  card(html`
    <article id="guide-container" class="c-article">
      <h2>${title}</h2>
      <p class="c-article__opening">${introduction}</p>
      ${sections.map((one) => section(folder, one))}
      ${wiki ? html`<p><button type="button" class="c-link js-goto-url-wiki">${wiki}</button></p>` : nothing}
    </article>
  `);
