import { html } from "lit-html";
import { App } from "../client/scripts/app";
import type { ScreenKind } from "../client/scripts/controllers/screen-stack";
import { type ScreenId, screens } from "../client/scripts/screens";
import { button } from "../client/scripts/templates/parts/button";
import { popup } from "../client/scripts/templates/parts/popup";
import { load } from "../client/scripts/views/base/data-map";
import { QMItemView } from "../client/scripts/views/base/item-view";
import type { EventMap, Tap } from "../client/scripts/views/base/taps";
import styles from "../client/styles/index.css?inline";

/** What the test screens have done, in order. */
const done: string[] = [];

/** A long screen that shows where the player works, with something to type and to tap. */
class Place extends QMItemView<{ readonly needed?: { readonly name: string } }> {
  override readonly title: string = this.id;
  override readonly data = load({ job: "work.current" });
  override get events(): EventMap {
    return {
      "submit js-form": this.work,
      "click js-own": ({ element }: Tap) => void done.push(`own ${element.textContent?.trim()}`),
      "click js-profile": () => void done.push("own profile"),
      "click js-fault": () => done.push(this.options.needed?.name ?? this.missing()),
    };
  }

  protected template() {
    return html`
      <form class="js-form">
        <input name="text" aria-label="Text" />
        ${button({ hook: "js-work", type: "submit", text: "Work" })}
      </form>
      <form><input name="filter" aria-label="Filter" /></form>
      <button class="js-goto-dialog js-own" data-screen-id="b">Open</button>
      <button class="js-profile" data-user-id="7">Profile</button>
      <button class="js-fault">Fault</button>
      <a class="js-own" href="/elsewhere">Link</a>
      <label class="js-own"><input type="checkbox" /> Box</label>
      <p style="padding-bottom: 3000px">Works at ${this.loaded.job.company_name}</p>
    `;
  }

  async work() {
    const reply = await this.send("work.work", { energy: 10, companyId: 1 });
    done.push(reply ? "worked" : "not worked");
  }

  missing(): never {
    throw new Error("A needed option is missing");
  }
}

class Popup extends QMItemView {
  protected template() {
    return popup({
      content: this.id,
      actions: [
        button({ hook: "js-back", text: "Back" }),
        button({ hook: "js-close", text: "Close" }),
      ],
    });
  }
}

class NewsPopup extends Popup {
  override isNews = true;
}

class JobPopup extends Popup {
  override readonly data = load({ job: "work.current" });
}

class Faulty extends Place {
  readonly length = (this.options.needed as { name: string }).name.length;
}

/** Modules that arrive when the test says so, by screen id. */
const arrivals: Record<string, (isLost?: boolean) => void> = {};

const late = (id: string, View: unknown) => () =>
  new Promise<{ default: unknown }>((resolve, reject) => {
    arrivals[id] = (isLost) => (isLost ? reject(new Error("lost")) : resolve({ default: View }));
  });

Object.assign(screens, {
  a: { default: Place },
  b: { default: Place },
  c: { default: Place },
  popup: { default: Popup },
  popup2: { default: Popup },
  "popup-news": { default: NewsPopup },
  "job-popup": { default: JobPopup },
  faulty: { default: Faulty },
  late: late("late", Place),
  late2: late("late2", Place),
  "common/level-up-first-popup": late("level-up", Popup),
  "military-base/at-round-result-popup": { default: Popup },
});

document.head.append(Object.assign(document.createElement("style"), { textContent: styles }));
const app = new App();
app.page.hideCover();

/** Screens that are or were on the stack. */
const views: Record<string, QMItemView> = {};
app.screens.on("view:render", (view) => {
  views[view.id] = view;
});

/** What the tests reach from outside the page. */
const parts = {
  app,
  done,
  arrivals,
  views,

  /** "dialog b" opens a screen, "close" leaves the top one, and "back b" is what b does to leave. */
  act(step: string, options = {}) {
    const [verb, id = ""] = step.split(" ");
    if (verb === "back" || verb === "close") app.screens[verb](views[id]);
    else if (verb === "overlay") void app.modalDialog.screen(id as ScreenId);
    else app.screens[verb as ScreenKind | "tab"](id as ScreenId, options);
  },

  /** What can be seen, from the bottom up, with what can be reached in brackets: "a [popup]". */
  shown: () =>
    app.screens.stack
      .filter(({ region }) => region.checkVisibility({ visibilityProperty: true }))
      .map(({ id, region }) => (region.inert ? id : `[${id}]`))
      .join(" "),
};

declare global {
  var core: typeof parts;
}

globalThis.core = parts;
