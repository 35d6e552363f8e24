/*
 * Puts the settings together as a list of sections: language, profile, notifications, social
 * accounts and information, with the button to change the account last. Most rows only name a
 * dialog to open, through `change`. Networks and the language have hooks of their own. Current
 * values are shown in the rows but not edited here.
 */
import { html } from "lit-html";
import { type NetworkName, networkTitle } from "../models/social-networks";
import type { ShortInfo } from "../requests/player";
import type { Languages } from "../requests/replies/account";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card } from "./parts/card";
import { icon } from "./parts/icon";
import { type Link, to } from "./parts/links";
import { row } from "./parts/row";
import { section } from "./parts/section";

interface Shown {
  readonly info: ShortInfo;
  readonly email: { readonly email: string };
  /**
   * `locale` decides how the heading is worded, while `languages` gives the name to show for the
   * player's own `localization`.
   */
  readonly languages: Languages;
  /** The networks that the build knows. */
  readonly networks: readonly NetworkName[];
  /** What the player is called at those that are linked. */
  readonly accounts: ReadonlyMap<string, string>;
  readonly version: string;
}

/** Whoever reads no word of the screen must still find this. */
const languageTitle = (locale: string) =>
  locale === "eng" ? tr("Choose language") : `${tr("Choose language")} / Language select`;

/**
 * Without a value, or with an empty one, the row gets no `text` key at all. The nickname and the
 * address show theirs; the avatar and the password have none.
 */
const change = (text: string, data: Link, value?: string) =>
  row({ title: tr(text), ...(value && { text: value }), hook: "js-goto-dialog", data });

/**
 * An undefined name means not linked: the row says "Connect" and has an arrow. An empty name still
 * counts as linked, so the tick stands although the title falls back to "Connect". The ids are
 * built from the type, so a network may have only one row on the page.
 */
const network = (type: NetworkName, name: string | undefined) =>
  row({
    picture: html`<span class="c-network c-network--${type}">${icon(type)}</span>`,
    title: html`<span id="js-social-${type}-title">${name || tr("Connect")}</span>`,
    text: networkTitle(type),
    hook: "js-provider",
    data: { type },
    sign: html`
      <i
        id="js-social-${type}-toggle"
        class="o-icon o-icon--${name === undefined ? "right-arrow" : "check-green"}"
        aria-hidden="true"
      ></i>
    `,
  });

/**
 * Sets the order of the rows, whatever order `networks` has: google and vk come out as vk, google.
 * A network must be named here as well as in `networks` to get a row.
 */
const order = ["vk", "fb", "google"] as const;

export function settings({ info, email, languages, networks, accounts, version }: Shown) {
  const { User: user } = info.user;
  // The section for social accounts gives way to `null` when there are no networks, so its heading
  // never stands over an empty card.
  return [
    section(
      languageTitle(languages.locale),
      card([
        row({
          title: tr("Change language"),
          text: html`<span class="js-localization">${languages.languages[user.localization]}</span>`,
          hook: "js-select-language",
        }),
      ]),
    ),
    section(
      tr("Profile"),
      card([
        change("Change the nickname", to("settings/nickname"), user.username),
        change("Change avatar", to("settings/avatar")),
        change("Change the address", to("settings/email"), email.email),
        change("Change the password", to("settings/password")),
      ]),
    ),
    section(tr("Notifications"), card(change("Change", to("settings/notifications")))),
    networks.length > 0
      ? section(
          tr("Social accounts"),
          card(
            order
              .filter((type) => networks.includes(type))
              .map((type) => network(type, accounts.get(type))),
          ),
        )
      : null,
    section(
      tr("Information"),
      card([
        row({
          title: tr("Terms of use"),
          text: `${tr("Edition")} 01.01.2015`,
          hook: "js-policy js-goto-dialog",
          data: to("login/policy"),
        }),
        row({
          title: tr("GAME_RULES_PAGE_TITLE"),
          text: `${tr("Edition")} 01.01.2015`,
          hook: "js-rules js-goto-dialog",
          data: to("login/rules"),
        }),
        row({ title: tr("App version:"), value: version }),
      ]),
    ),
    button({ hook: "js-logout", kind: "secondary", text: tr("Change account") }),
  ];
}
