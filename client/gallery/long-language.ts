/** No language needs a longer word on a button; what is longer was made up by a player, and may be split. */
export const longestWord = 20;

/** What no language translates: placeholders, tags, entities and names such as zGold. */
const codes = /(\{+[^}]*\}+|<[^>]*>|&\w+;|\p{Ll}\p{Lu}\p{L}+)/u;

const grown = (word: string): string =>
  word.length < 3 || word.length > longestWord
    ? word
    : (word + word.toLowerCase()).slice(0, Math.min(Math.ceil(word.length * 1.4), longestWord));

/**
 * A text in a made-up language in which everything takes more room than in most real ones: texts are longer
 * by 40 %, and labels of two or three words are one word.
 */
function inLongLanguage(text: string): string {
  const label = codes.test(text) ? null : /^(\s*)(\p{L}+(?: \p{L}+){0,2})(\W*)$/u.exec(text);
  const joined = label?.[2]?.replaceAll(" ", "") ?? "";
  if (label && joined.length <= longestWord) return `${label[1]}${grown(joined)}${label[3]}`;
  return text
    .split(codes)
    .map((part, index) => (index % 2 ? part : part.replace(/\p{L}+/gu, grown)))
    .join("");
}

/** What stands there in the long language already: its screen may be drawn again. */
const lengthened = new WeakMap<Node, string | null>();

/** Puts all texts of a page into the long language. */
export function lengthenTexts(page: Element): void {
  const texts = document.createTreeWalker(page, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode;
    if (lengthened.get(text) === text.nodeValue) continue;
    text.nodeValue = inLongLanguage(text.nodeValue ?? "");
    lengthened.set(text, text.nodeValue);
  }
}
