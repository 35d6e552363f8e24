import DOMPurify from "dompurify";
import { unsafeHTML } from "lit-html/directives/unsafe-html.js";
import { onServer } from "../models/server-address";

/** What formatted texts may use. No classes: they are the client's own hooks for taps. */
const formatting = {
  ALLOWED_TAGS: [
    "b",
    "br",
    "em",
    "font",
    "h1",
    "h2",
    "h3",
    "i",
    "li",
    "ol",
    "p",
    "strong",
    "u",
    "ul",
  ],
  ALLOWED_ATTR: ["color"],
  ALLOW_ARIA_ATTR: false,
  ALLOW_DATA_ATTR: false,
};

/**
 * Shows a text with its formatting, for the few texts that carry markup by their nature: the user
 * agreement, the game's rules and their like. All other texts go into templates as they are.
 */
export const markup = (text: string) => unsafeHTML(DOMPurify.sanitize(text, formatting));

const withWiki = DOMPurify(window);
withWiki.addHook("uponSanitizeAttribute", ({ localName }, attribute) => {
  if (attribute.attrName === "class")
    attribute.keepAttr = localName === "a" && attribute.attrValue === "js-goto-url-wiki";
});

/** Like `markup`, but the text may lead to the players' handbook. */
export const markupWithWiki = (text: string) =>
  unsafeHTML(
    withWiki.sanitize(text, {
      ...formatting,
      ALLOWED_TAGS: [...formatting.ALLOWED_TAGS, "a"],
      ALLOWED_ATTR: [...formatting.ALLOWED_ATTR, "class"],
    }),
  );

/** Where an address leads that may be written as on the game server's own pages. */
function addressFrom(written: string): URL | undefined {
  try {
    return new URL(written, onServer("/"));
  } catch {
    return undefined;
  }
}

/**
 * Where the game server has nothing but pictures. It could read an encoded slash or backslash as a way out of
 * there, and an encoded percent sign as the beginning of one.
 */
const pictureOnServer = /^\/(attachments|img|img_origin)\/([^%]|%(?!2[5Ff]|5[Cc])[\dA-Fa-f]{2})+$/;

/**
 * A picture asks with its reader's cookies, and some of the game server's actions take place for whoever just
 * asks. Cookies hold for a host's every port and scheme.
 */
function pictureFrom(written: string): URL | undefined {
  const address = addressFrom(written);
  if (address?.hostname !== new URL(onServer("/")).hostname) return address;
  // Where there is no such picture, the server may take what was asked for from here.
  address.search = "";
  return pictureOnServer.test(address.pathname) ? address : undefined;
}

const addresses = new Map([
  ["href", addressFrom],
  ["src", pictureFrom],
]);

const forArticles = DOMPurify(window);
forArticles.addHook("uponSanitizeAttribute", (_element, attribute) => {
  const read = addresses.get(attribute.attrName);
  if (!read) return;
  const address = read(attribute.attrValue);
  if (address) attribute.attrValue = address.href;
  else attribute.keepAttr = false;
});
forArticles.addHook("afterSanitizeAttributes", (element) => {
  // Whoever has put the picture there need not learn who reads the article where.
  if (element.tagName === "IMG") element.setAttribute("referrerpolicy", "no-referrer");
  if (element.tagName !== "A") return;
  if (!element.hasAttribute("href")) return element.replaceWith(...element.childNodes);
  // A link must not take the game away.
  element.setAttribute("target", "_blank");
  element.setAttribute("rel", "noopener noreferrer");
});

/** For what players write in newspapers: it may also quote, show pictures and lead to other pages. */
export const articleMarkup = (text: string) =>
  unsafeHTML(
    forArticles.sanitize(text, {
      ...formatting,
      ALLOWED_TAGS: [
        ...formatting.ALLOWED_TAGS,
        ...["a", "blockquote", "center", "div", "hr", "img", "pre", "s"],
        ...["dd", "dl", "dt", "h4", "h5", "h6"],
        ...["caption", "table", "tbody", "td", "tfoot", "th", "thead", "tr"],
      ],
      ALLOWED_ATTR: [...formatting.ALLOWED_ATTR, "alt", "colspan", "href", "rowspan", "src"],
      ALLOWED_URI_REGEXP: /^https?:/i,
      ADD_URI_SAFE_ATTR: ["colspan", "rowspan"],
    }),
  );
