import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { type IconName, icon } from "./icon";

interface Header {
  /** True: to the side menu; all other screens lead back to where the player came from. */
  readonly leadsToMenu: boolean;
  readonly title: Content;
  /** Chat messages that the player has not seen; undefined for visitors, who have no chat. */
  readonly unread: number | undefined;
  /** The way out of the tutorial stands in the place of the chat. */
  readonly canSkipTutorial?: boolean;
  /** What is new on a main screen, counted at its menu button. */
  readonly news?: number | undefined;
  /** Stands before the chat; a screen without a title has room for nothing else. */
  readonly tools?: Content;
}

interface HeaderButton {
  readonly hook: string;
  readonly icon: IconName;
  readonly label: string;
  readonly data?: Data;
}

/** One of the tools of a screen. */
export const headerButton = ({ hook, icon: sign, label, data: values }: HeaderButton) => html`
  <button type="button" class="c-header__button ${hook}" aria-label=${label} title=${label} ${data(values)}>
    ${icon(sign)}
  </button>
`;

/** In large letters it would not fit on a phone, and a long word could not be wrapped. */
const isLong = (title: Content) =>
  typeof title === "string" && (title.length >= 20 || /\S{16}/.test(title));

const chatButton = (unread: number) => html`
  <button type="button" class="c-header__button js-chat" aria-label=${tr("Chat")}>
    ${icon("chat")}
    <span id="chat-outer-msg-count" class="c-header__news chat_outer_msg_count" ?hidden=${!unread}></span>
  </button>
`;

const skipButton = () => html`
  <button type="button" class="c-header__button c-skip-tutor-btn" aria-label=${tr("skip tutorial")}>
    X
  </button>
`;

const screenHeader = ({ leadsToMenu, title, unread, news, tools, canSkipTutorial }: Header) => html`
  <header class="c-header-wrapper">
    ${
      leadsToMenu
        ? html`
          <button type="button" class="c-header__button c-header__menu-button js-back" aria-label=${tr("Menu")}>
            ${icon("menu")}
            ${news ? html`<span class="c-badge message_count">${news}</span>` : nothing}
          </button>
        `
        : html`
          <button type="button" class="c-header__button c-header__menu-button js-back js-tutor-back" aria-label=${tr("Back")}>
            ${icon("back")}
          </button>
        `
    }
    <h1 class="c-header__title ${isLong(title) ? "c-header__title--long" : ""}">${title}</h1>
    ${tools ? html`<div class="c-header__tools">${tools}</div>` : nothing}
    ${
      canSkipTutorial
        ? skipButton()
        : unread === undefined || (tools && !title)
          ? nothing
          : chatButton(unread)
    }
  </header>
`;

/** What all screens but popups and those before the sign-in share: only the content scrolls. */
export const screenLayout = ({
  content,
  ...header
}: Header & { readonly content: Content }) => html`
  ${screenHeader(header)}
  <div class="c-content-wrapper js-tutor-content-wrapper">${content}</div>
`;

/** Keeps the buttons of a screen in view below its content. */
export const screenFooter = (actions: Content) =>
  html`<footer class="c-footer c-actions">${actions}</footer>`;
