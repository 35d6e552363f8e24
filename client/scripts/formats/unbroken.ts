/**
 * What stays on one line, by locale: French signs with their words, Polish words of one letter with the next
 * one, and the short words of Romanian.
 */
const joints: Readonly<Record<string, (text: string) => string>> = {
  fr: (text) => text.replaceAll(/ (?=[?!:;»])|(?<=«) /g, "\u00a0"),
  pol: (text) => text.replaceAll(/(?<=(?:^|[\s(>"„])[aiouwz]) (?=[^\s|<])/gi, "\u00a0"),
  ro: (text) => text.replaceAll(/(?<=\p{L}-)(?=\p{L})/gu, "\u2060"),
};

/** A text of that language as screens show it: no line begins or ends where nobody would break it. */
export const unbroken = (text: string, locale: string): string => joints[locale]?.(text) ?? text;
