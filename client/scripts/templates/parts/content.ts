import type { TemplateResult } from "lit-html";
import type { DirectiveResult } from "lit-html/directive.js";

/**
 * What a shared block shows in its place: texts, numbers, other blocks, or nothing. No truth values:
 * they would show as words.
 */
export type Content =
  | string
  | number
  | TemplateResult
  // Lists have types of their own.
  | (DirectiveResult & { readonly length?: never } & object)
  // `nothing`, whose own type lists forget.
  | symbol
  | null
  | undefined
  | readonly Content[];
