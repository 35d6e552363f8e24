import type { nothing, TemplateResult } from "lit-html";
import type { DirectiveResult } from "lit-html/directive.js";

/** What a shared block shows in its place: texts, numbers, other blocks, or nothing. */
export type Content =
  | string
  | number
  | TemplateResult
  | DirectiveResult
  | typeof nothing
  | null
  | undefined
  | readonly Content[];
