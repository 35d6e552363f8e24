/*
 * Draws a gallery of the client's template parts with made-up contents, so that their looks can be
 * judged without a server's data. What is shown depends on the module's state alone: listeners on
 * the document change it and call draw(), which renders the whole screen again. The state starts
 * from the address, which can name a popup to lay over the gallery or a page to take its place.
 * Blocks are functions called on each draw; those that keep a state of their own get draw() to
 * call after changing it.
 */
import { html, render } from "lit-html";
import { watchWidth } from "../scripts/page";
import { connectionError } from "../scripts/server/call";
import { actions } from "../scripts/templates/parts/actions";
import { badge } from "../scripts/templates/parts/badge";
import { button } from "../scripts/templates/parts/button";
import { card, panel } from "../scripts/templates/parts/card";
import type { Content } from "../scripts/templates/parts/content";
import { emptyText } from "../scripts/templates/parts/empty-text";
import { energyChoice } from "../scripts/templates/parts/energy-choice";
import { energySlider, stopAt } from "../scripts/templates/parts/energy-slider";
import { areaField, field, selectField, stepField } from "../scripts/templates/parts/field";
import { figure } from "../scripts/templates/parts/figure";
import { fold } from "../scripts/templates/parts/fold";
import { goal } from "../scripts/templates/parts/goal";
import { head } from "../scripts/templates/parts/head";
import { type IconName, icon } from "../scripts/templates/parts/icon";
import { levelGate } from "../scripts/templates/parts/level-gate";
import { currencyIcon, money, shortMoney } from "../scripts/templates/parts/money";
import { notice } from "../scripts/templates/parts/notice";
import { type Pages, pagedList } from "../scripts/templates/parts/paged-list";
import { picture } from "../scripts/templates/parts/picture";
import { portraits } from "../scripts/templates/parts/portraits";
import { progressBar } from "../scripts/templates/parts/progress-bar";
import { row } from "../scripts/templates/parts/row";
import { scene } from "../scripts/templates/parts/scene";
import { screenFooter, screenLayout } from "../scripts/templates/parts/screen-layout";
import { section } from "../scripts/templates/parts/section";
import { switchControl } from "../scripts/templates/parts/switch-control";
import { tabStrip } from "../scripts/templates/parts/tabs";
import { tiles } from "../scripts/templates/parts/tiles";
import { translations } from "../scripts/texts";
import icons from "../styles/icons.json";
import { lengthenTexts } from "./long-language";
import { pages } from "./pages";
import { people } from "./people";
import { popups } from "./popups";
import { things } from "./things";

/**
 * One unbroken word, to show what the parts do with a text that has no space to wrap at.
 */
const longWord = "Donaudampfschifffahrtsgesellschaftskapitänswitwenrente";
/**
 * Still below Number.MAX_SAFE_INTEGER, so the number itself is exact and only its display is put
 * to the test.
 */
const fifteenDigits = 999_999_999_999_999;

/** The address can name what lies over the gallery, and ask for long texts: ?shown=Level-up&texts=long */
const address = new URLSearchParams(location.search);
/**
 * Shared by all blocks and listeners. A null in shown means that nothing lies over the gallery.
 */
const state = { shown: address.get("shown"), on: true, energy: 50 };

/**
 * Without a size the property is left out altogether, not passed as undefined.
 */
const avatar = (number: number, size?: number) =>
  picture({ src: `./images/avatars/${number}_avatar.png`, ...(size && { size }) });

/**
 * Shows each kind of button, also disabled and busy. The energy choice and the slider read the
 * same state.energy, so moving one moves the other; the second switch shows the opposite of the
 * first.
 */
const buttons = () =>
  card([
    panel(
      actions([
        button({ hook: "js-a", text: "Resign", kind: "danger" }),
        button({ hook: "js-a", text: "Work" }),
      ]),
    ),
    panel(
      actions([
        button({ hook: "js-a", text: "Skip", kind: "quiet" }),
        button({ hook: "js-a", text: "Back", kind: "secondary" }),
      ]),
    ),
    panel(
      actions([
        button({ hook: "js-a", text: "Work", disabled: true }),
        button({ hook: "js-a", text: "Work", isBusy: true }),
      ]),
    ),
    panel(button({ hook: "js-a", text: longWord })),
    panel(energyChoice({ energy: 60, chosen: state.energy })),
    panel(switchControl({ hook: "js-switch", text: "You lead the reception", on: state.on })),
    panel(switchControl({ hook: "js-switch", text: longWord, on: !state.on, disabled: true })),
    panel([
      energySlider({ hook: "js-slider", label: "Energy", value: state.energy }),
      String(state.energy),
    ]),
  ]);

/**
 * Ordinary rows beside the hard cases: a word that cannot wrap next to a large amount, and a
 * picture whose address leads nowhere. The fold at the end opens and closes by the same state.on
 * as the switches.
 */
const rows = () =>
  card([
    row({
      picture: avatar(3),
      title: "Ann Fischer",
      text: "Level 12 | Port Alba",
      value: badge(3),
      hook: "js-a",
    }),
    row({
      picture: picture({ src: "./images/menu/menu-business.png" }),
      title: longWord,
      text: longWord,
      value: shortMoney(fifteenDigits, "zd"),
      hook: "js-a",
    }),
    row({
      picture: picture({ src: "./images/nowhere.png" }),
      title: "A picture that could not be had",
      value: badge("Ended", "danger"),
    }),
    row({ title: "Your salary", value: money(1250.5, "zd") }),
    row({
      picture: avatar(7),
      title: "Doctor",
      text: "12 patients",
      value: button({ hook: "js-a", text: "Get well", kind: "secondary" }),
    }),
    fold({
      title: "City effects",
      count: 1,
      hook: "js-switch",
      isOpen: state.on,
      content: () => row({ title: "Festival", text: "Everybody works less", value: "-10%" }),
    }),
  ]);

/**
 * The last bar has a max of 0, where a plain value / max would divide by zero. The doubled
 * backslash is an escape: the text reads 120\300.
 */
const progress = () =>
  card([
    panel(progressBar({ value: 30, max: 100 })),
    panel(progressBar({ value: 120, max: 300, text: html`Lv. 5 <small>120\\300</small>` })),
    panel(progressBar({ value: 5, max: 0, text: "Nothing to reach" })),
  ]);

/**
 * Tiles in three states: done, open with a hook to tap, and open without one but with an overlong
 * text.
 */
const goals = () =>
  card([
    panel(goal({ title: "Win fights", value: 2, needed: 3 })),
    panel(
      tiles([
        { picture: picture({ src: "./images/quests/icon-1.png" }), text: "1/1", isDone: true },
        { picture: picture({ src: "./images/quests/icon-2.png" }), text: "0/1", hook: "js-a" },
        { picture: picture({ src: "./images/quests/icon-3.png" }), text: longWord },
      ]),
    ),
  ]);

/**
 * Starts from a loaded list of one page with two names and lets the caller change single fields,
 * so each list block names only what sets it apart. The parameter hides the module's state of the
 * same name.
 */
const list = (state: Partial<Pages<string>>) =>
  card(
    pagedList(
      {
        pages: [["Ann", "Ben"]],
        hasNext: false,
        isLoading: false,
        isStartingAnew: false,
        failure: undefined,
        ...state,
      },
      { item: (title) => row({ title }), none: emptyText("No users found") },
    ),
  );

/**
 * The amount given as a string has 21 digits, more than a number can hold exactly, so it must not
 * be turned into one here.
 */
const amounts = () =>
  card([
    panel(
      html`${money(0, "zd")} ${money(950, "zd")} ${shortMoney(15_990, "zd", 2)} ${money(45, "zg")}`,
    ),
    panel(html`${shortMoney(fifteenDigits, "zg")} ${shortMoney("123456789012345678901", "zd")}`),
    panel(html`Pay 100${currencyIcon("zg")}?`),
    panel(figure(html`${currencyIcon("zd")} +${state.energy}`, state.energy)),
  ]);

/**
 * Fields with a hint, with an error, disabled, and with nothing chosen yet. The portraits offer
 * the ids 1 to 24; their selection is passed as a string although the ids are numbers.
 */
const form = () =>
  card([
    panel(field({ label: "Username", input: { name: "a", value: "mayor" }, hint: "5 / 60" })),
    panel(
      field({
        label: "Price",
        input: { name: "b", type: "number", value: "0.001" },
        error: "The price cannot be less than 1 cent",
      }),
    ),
    panel(areaField({ label: "Description", name: "d", hook: "", value: "Cuts more than bread" })),
    panel(field({ label: "City", input: { name: "c", disabled: true, value: "Port Alba" } })),
    panel(
      selectField({
        label: "Sort by",
        hook: "js-a",
        choices: ["Price", "Name"].map((text) => ({ value: text, text })),
        selected: "Name",
      }),
    ),
    panel(
      stepField({
        label: "City",
        name: "d",
        stepHook: "js-a",
        placeholder: "Select a city",
        choices: [{ value: 1, text: "Port Alba" }],
        selected: undefined,
        error: "Choose a city",
      }),
    ),
    panel(
      portraits({
        name: "e",
        choices: Array.from({ length: 24 }, (_, index) => ({
          id: index + 1,
          img: `avatars/${index + 1}_avatar.png`,
          avatar_data: "",
          sex: "",
        })),
        selected: "2",
      }),
    ),
  ]);

/**
 * Reads the names from icons.json, so a new icon turns up here without a change. The cast is
 * needed because Object.keys gives plain strings.
 */
const signs = () =>
  card(
    panel(
      Object.keys(icons).map((name) => html`<span title=${name}>${icon(name as IconName)}</span> `),
    ),
  );

/**
 * The key of each entry travels in data.shown; the click listener puts it into state.shown, and
 * draw() looks it up again. A key must therefore stay the same in the table and in addresses that
 * name it.
 */
const links = (all: object) =>
  card(
    Object.keys(all).map((name) => row({ title: name, hook: "js-show", data: { shown: name } })),
  );

/**
 * The keys are the headings, and their order is the order on the screen. A key that also occurs in
 * things or people would replace the earlier entry without notice, so headings must differ across
 * the three tables.
 */
const blocks: Readonly<Record<string, (redraw: () => void) => Content>> = {
  "Buttons, choices and switches": buttons,
  "Rows and badges": rows,
  Progress: progress,
  "Goals and tiles": goals,
  Money: amounts,
  Fields: form,
  ...things,
  ...people,
  Icons: signs,
  "A list with more to come": () => list({ hasNext: true }),
  "A list on its way": () => list({ isLoading: true }),
  "A list whose next page failed": () => list({ failure: connectionError() }),
  "An empty list": () => list({ pages: [[]] }),
  "Nothing here, and what to do": () =>
    card(
      emptyText(
        "You do not have friends yet",
        "Players of your city are a good start",
        button({ hook: "js-a", text: "Find friends" }),
      ),
    ),
  "What could not be loaded": () => card(notice({ reason: connectionError(), hook: "js-a" })),
  "What the server refuses": () =>
    card(
      notice({
        reason: { error: 1, setFlash: [{ msg: "The city is content with its mayor" }] },
        hook: "js-a",
        wayOn: button({ hook: "js-a", text: "Back" }),
      }),
    ),
  "What opens later": () => card(levelGate({ level: 4, done: 0.64, from: 5 })),
  Popups: () => links(popups),
  "Pages outside the game": () => links(pages),
};

const canvas = document.querySelector<HTMLElement>("#js-canvas") ?? document.body;

/**
 * Builds everything anew from the state. lit-html compares the result with what it rendered before
 * and touches only the parts that changed, so calling this on each input is fine.
 */
function draw(): void {
  // Built on each draw, even if a page then takes its place; popups and pages, in contrast, are
  // only made when they are the one shown.
  const content = html`
    ${scene()}
    ${card([
      head({
        picture: picture({ src: "./images/avatars/10.png", size: 88 }),
        name: "Ann Fischer",
        text: longWord,
        value: badge(3),
      }),
      panel("The first card of a screen stands in its street"),
    ])}
    ${tabStrip(
      ["Job", "Cabinet", "Labor exchange", "Stadium", "Another one that does not fit"].map(
        (text, index) => ({ text, isCurrent: index === 0, hook: "" }),
      ),
    )}
    ${Object.entries(blocks).map(([title, block]) => section(title, block(draw)))}
    ${screenFooter(button({ hook: "js-a", text: "Apply changes" }))}
  `;
  // An unknown name, or none, finds nothing in either table, and the plain gallery is drawn.
  const popup = popups[state.shown ?? ""];
  const page = pages[state.shown ?? ""];
  // A page replaces the gallery's layout, while a popup is added after it and leaves the gallery
  // in place underneath.
  render(
    html`
      <div class="js-current-screen">
        <div class=${page?.className ?? ""}>
          ${page ? page.page() : screenLayout({ leadsToMenu: true, title: "Gallery", unread: 1, content })}
        </div>
      </div>
      ${popup && html`<div class="js-modal"><div>${popup()}</div></div>`}
    `,
    canvas,
  );
  // Has to follow render(), because it changes the text nodes that render() made. A text that
  // lit-html leaves alone on a later draw is recognised as lengthened and skipped; one it writes
  // anew is lengthened again.
  if (address.get("texts") === "long") lengthenTexts(canvas);
}

// One listener on the document serves all buttons, also those that a later draw adds. A tap may
// hit an icon or a text within a button, hence the search upwards with closest().
document.addEventListener("click", ({ target }) => {
  const tapped = target instanceof Element ? target.closest<HTMLElement>("button") : null;
  // Taps beside buttons change nothing, so a popup stays open when its text is tapped.
  if (!tapped) return;
  // Each remaining button ends in the last branch: with data-shown it opens that entry, without it
  // shown becomes null, which closes whatever popup or page is open.
  if (tapped.classList.contains("js-switch")) state.on = !state.on;
  else if (tapped.classList.contains("js-energy-choice"))
    state.energy = Number(tapped.dataset.value);
  else state.shown = tapped.dataset.shown ?? null;
  draw();
});
document.addEventListener("input", ({ target }) => {
  if (!(target instanceof HTMLInputElement && target.classList.contains("js-slider"))) return;
  // If the slider yields no stop, the energy chosen before is kept.
  state.energy = stopAt(target) ?? state.energy;
  draw();
});
watchWidth(canvas);
// The first draw waits for the texts. If this promise is rejected, the module ends here and the
// line below never runs.
await translations.setLocaleAndFetch("eng");
draw();
