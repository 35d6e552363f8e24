import type { nothing, TemplateResult } from "lit-html";
import type { DirectiveResult } from "lit-html/directive.js";

/**
 * What a shared block shows in its place: texts, numbers, other blocks, or nothing. No truth values:
 * they would show as words.
 */
export type Content =
  | string
  | number
  | TemplateResult
  | (DirectiveResult & object)
  | typeof nothing
  | null
  | undefined
  | readonly Content[];
