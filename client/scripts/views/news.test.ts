/*
 * Drives the news screens through the whole app against scripted server replies, and checks what
 * the player then sees. Each test gives startApp a list of replies per request, opens a screen by
 * its path, then taps and types by selector. The replies of a list are used in order, so a screen
 * that asks once more or once less than before shifts what later steps receive. What was sent is
 * checked through actions().
 */
import { expect, it, vi } from "vitest";
import { fine, later, type Part, refusal } from "../controllers/test-server";
import { store } from "../platform/store";
import type { Article } from "../requests/replies/news";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../test-app";

/**
 * The fields in `more` replace those of NewspaperPost alone. The player is user 5, who also wrote
 * the comment, while the newspaper belongs to user 7.
 */
const post = (title: string, more: Part<Article["NewspaperPost"]> = {}) => ({
  body: {
    Newspaper: {
      name: "Harbour Courier",
      slug: "hc",
      user_id: 7,
      User: { id: 7, username: "Rosa" },
    },
    NewspaperPost: {
      title,
      parsed_body: '<p>Bread</p><a href="https://town.example/">more</a>',
      created_string: "22.12",
      likes: 24,
      newspaper_post_comment_count: 1,
      tags: "bread",
      ...more,
    },
    NewspaperPostComment: [
      { id: 3, user_id: 5, body: "<b>Own</b>", censored: false, User: { username: "Anna" } },
    ],
    user_likes: false,
    userId: 5,
    currentLevel: 9,
    donate_tax: { city_tax: 10, comission: 5 },
  },
});

it("takes a refused like back, and keeps a refused comment in its field", async () => {
  const { app, actions } = await startApp({
    "news.post": [post("Bread"), post("Bread, once more")],
    "news.add_like": [refusal("Not today"), fine],
    "news.addComment": [refusal("Too rude"), fine],
  });
  app.screens.dialog("news/article", { postId: 12 });
  await everythingOpened();
  await tap(".js-like");
  expect(texts(".c-popup")[0]).toContain("Not today");
  app.screens.current?.close();
  // The refusal cleared the flag that like() had set, so the count is the server's 24 again.
  expect(texts(".js-like")).toEqual(["24"]);
  await tap(".js-like");
  // The replies still say user_likes: false, so 25 is their 24 plus the one that the view adds for
  // a fresh like.
  expect(texts(".js-like")).toEqual(["25"]);

  await type("textarea", "Who pays?");
  await tap(".js-add-comment");
  expect(texts(".c-popup")[0]).toContain("Too rude");
  app.screens.current?.close();
  expect(valueIn("textarea")).toBe("Who pays?");

  // Nothing is typed in between: the second try sends the text that the refusal left in the field.
  await tap(".js-add-comment");
  expect(valueIn("textarea")).toBe("");
  // This title stands only in the second news.post reply, so the article has been loaded again by
  // now.
  expect(texts(".c-article h2")).toEqual(["Bread, once more"]);
  // Refused requests count too, hence each action twice.
  expect(actions()).toEqual([
    "news.add_like",
    "news.add_like",
    "news.addComment",
    "news.addComment",
  ]);
});

// All three replies have the same title, and the first two also the same parsed_body. A
// translation holds while parsed_body is what it was at translating, so only the third reply drops
// it.
it("leaves a translated article as it is while others comment on it, until it says something else", async () => {
  const rewritten = post("Хлеб", { parsed_body: "<p>Ржаной</p>" });
  const translation = later<"news.post.translate">();
  const { app } = await startApp({
    "news.post": [post("Хлеб"), post("Хлеб"), rewritten],
    "news.post.translate": [translation.said],
    "news.addComment": [fine],
  });
  app.screens.dialog("news/article", { postId: 12 });
  await everythingOpened();
  await tap(".js-translate");
  // The reply is held back until say(), which leaves time to see the busy sign.
  expect(app.page.busy.hidden).toBe(false);
  translation.say({ body: { title: "Bread", body: "<p>Wheat</p>" } });
  await everythingOpened();
  // Titles are gathered after translating and then after each of the two comments, three in all.
  const titles = texts(".c-article h2");
  for (const comment of ["Tasty", "Is it?"]) {
    await type("textarea", comment);
    await tap(".js-add-comment");
    titles.push(...texts(".c-article h2"));
  }
  expect(titles).toEqual(["Bread", "Bread", "Хлеб"]);
});

it("opens an article's links outside, and shows as text what is no article", async () => {
  const { app } = await startApp({ "news.post": [post("<b>Bread</b>")] });
  // Mocked so that no link really opens and the address can be checked.
  const openOutside = vi.spyOn(app.bridge, "openOutside").mockReturnValue();
  app.screens.dialog("news/article", { postId: 12 });
  await everythingOpened();
  // The tags read back as characters, so the title was not parsed as markup. The same goes for the
  // comment below.
  expect(texts(".c-article h2")).toEqual(["<b>Bread</b>"]);
  expect(texts(".c-comment__text")).toEqual(["<b>Own</b>"]);
  const [body] = shown(".c-article__body");
  body?.querySelector("a")?.click();
  expect(openOutside).toHaveBeenCalledWith("https://town.example/");
  // The only comment is by the player, so it can be edited.
  expect(shown(".js-edit")).toHaveLength(1);
});

it("keeps every word of an article through refusals and redraws", async () => {
  // 34 characters taken 200 times make 6800, far above the minimum of 52.
  const body = "Three ovens were lit on the quay. ".repeat(200);
  const { app, actions, open } = await startApp({
    "user.blocks": [fine],
    "news.createArticle": [refusal("The press is jammed"), fine],
  });
  app.screens.dialog("news/create-article");
  await everythingOpened();
  await type("[name=title]", "Bread");
  await type("[name=body]", "Too short");
  await tap(".js-save");
  // Nine characters are too few, so the form answers by itself and sends nothing. Both actions
  // counted at the end come from the long text.
  expect(texts(".c-popup")[0]).toContain("shorter than 52");
  app.screens.current?.close();
  await type("[name=body]", body);
  await type("[name=tags]", "war, peace,, Мир-2 ,ёж");
  await tap(".js-save");
  expect(texts(".c-popup")[0]).toContain("The press is jammed");
  app.screens.current?.close();
  app.screens.current?.reload();
  await everythingOpened();
  // The tags come back exactly as typed, stray commas included: save() filters them only for the
  // request.
  expect(["title", "body", "tags"].map((name) => valueIn(`[name=${name}]`))).toEqual([
    "Bread",
    body,
    "war, peace,, Мир-2 ,ёж",
  ]);
  await tap(".js-save");
  expect(open()).toEqual(["login"]);
  expect(actions()).toEqual(["news.createArticle", "news.createArticle"]);
});

it("keeps an unfinished article when the connection breaks, and when the game closes", async () => {
  const { app } = await startApp({
    "user.blocks": [fine, undefined, fine],
    "news.createArticle": [undefined],
    "news.userNewspaper": [fine],
  });
  app.screens.dialog("news/create-article");
  await everythingOpened();
  // Twice 34 characters make 68, enough to pass the minimum of 52 and reach the request.
  const body = "Three ovens were lit on the quay. ".repeat(2);
  await type("[name=title]", "Bread");
  await type("[name=body]", body);
  await tap(".js-save");
  app.screens.closeCurrentModals();
  expect(valueIn("[name=body]")).toBe(body);
  // Another main screen takes over here, so the form opened next has to get its text from the
  // store.
  app.screens.main("app_locked");
  app.screens.main("news/create-article");
  await everythingOpened();
  expect(valueIn("[name=body]")).toBe(body);
  // Otherwise a form opened in a later test could begin with this text.
  store.remove("unfinished_article");
});

// A reply with a body puts that into the form; one without it falls back on parsed_body.
it.each([
  [{ body: "As typed" }, "As typed"],
  [{}, "<p>As made</p>"],
])(
  "changes an article from what its author wrote where the server tells it: %j",
  async (more, written) => {
    const { app } = await startApp({
      "news.post": [post("Bread", { parsed_body: "<p>As made</p>", ...more })],
    });
    app.screens.dialog("news/edit-article", { postId: 12, newspaperSlug: "hc" });
    await everythingOpened();
    expect(valueIn("[name=body]")).toBe(written);
  },
);

it("comes back from an article to its place, and loads anew all pages that it shows", async () => {
  const page = (ids: readonly number[]) => ({
    body: {
      newspaperPosts: ids.map((id) => ({
        Newspaper: { slug: "hc", name: "HC" },
        NewspaperPost: { id, title: String(id) },
      })),
      paging: { NewspaperPost: { nextPage: true } },
      currentLevel: 3,
    },
  });
  // Three replies serve the way in, three the way back. By then article 7 is new at the top and
  // article 3 is gone.
  const { app } = await startApp({
    "news.userSubscriptions": [
      [1, 2],
      [3, 4],
      [5, 6],
      [7, 1],
      [2, 4],
      [5, 6],
    ].map(page),
    "news.post": [post("Post 3")],
  });
  app.screens.main("news");
  await everythingOpened();
  await tap(".js-list-load-more");
  await tap(".js-list-load-more");
  await tap("#js-list-page-2 .c-news__article");
  app.screens.back();
  await everythingOpened();
  // Had only page 2 been loaded anew, the list would still begin with 1, 2.
  expect(texts(".c-news__title")).toEqual(["7", "1", "2", "4", "5", "6"]);
  expect(shown(".js-tutor-news-latest")).toHaveLength(1);
});

it("shows what players have left once they have paid for a newspaper, and for an article", async () => {
  // The balances are scripted to fit the prices: 9000 less 5000 for the newspaper is 4000, less
  // 1000 for the author is 3000.
  const purse = (zd_balance: number) => ({ body: { user: { User: { zd_balance } } } });
  const { app } = await startApp({
    "user.info.short": [purse(9000), purse(4000), purse(3000)],
    "news.getOpenPrice": [{ body: { open_newspaper: { dadizuro: 5000 } } }],
    "user.blocks": [fine],
    "news.openNewspaper": [fine],
    "news.post": [post("Bread")],
    "news.donate": [fine],
  });
  app.shortInfo.init();
  await everythingOpened();
  const left = () => document.querySelector("[data-figure=zd] .js-currency")?.textContent;
  expect(left()).toBe("9000");
  app.screens.dialog("news/open-newspaper");
  await everythingOpened();
  await type(".js-name", "Quay Post");
  await tap(".js-open");
  expect(left()).toBe("4000");
  app.screens.closeCurrentModals();
  app.screens.dialog("news/article", { postId: 12 });
  await everythingOpened();
  // The first tap opens the popup, the second sends the money from there.
  await tap(".js-donate");
  await type("[name=zdollar]", "1000");
  await tap(".js-donate");
  expect(left()).toBe("3000");
});

it("tells a search without a result from one that has not run", async () => {
  const { app } = await startApp({
    "news.postSearch": [{ body: { newspaperPosts: [] } }, refusal("Too many searches")],
  });
  app.screens.main("news/search-article");
  await everythingOpened();
  const search = async () => {
    await type("[name=title]", "Zebra");
    // The event must bubble to reach listeners above the form, and be cancelable for
    // preventDefault to have an effect.
    shown("form")[0]?.dispatchEvent(new Event("submit", { bubbles: true, cancelable: true }));
    await everythingOpened();
    return texts(".c-stand-in__title");
  };
  expect(texts(".c-stand-in__title")).toEqual(["Need to find an article"]);
  expect(await search()).toEqual(["Nothing found"]);
  // A refused search must not pass for an empty one: the screen shows its first text again, not
  // "Nothing found".
  await search();
  app.screens.current?.close();
  expect(texts(".c-stand-in__title")).toEqual(["Need to find an article"]);
});
