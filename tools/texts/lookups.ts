import {
  type CallExpression,
  isCallExpression,
  isIdentifier,
  isStringLiteral,
  isTemplateExpression,
  type Node,
} from "typescript/ast";
import { calls, scripts } from "./code.ts";
import { Values } from "./values.ts";

/** Where a key is written that the client looks up. */
export interface Use {
  /** From the client's scripts on. */
  readonly file: string;
  readonly line: number;
  /** What is said around the text, which stands there as "[]"; nothing where it stands alone. */
  readonly sentence: string | undefined;
}

const isLookup = (node: Node): node is CallExpression =>
  isCallExpression(node) && isIdentifier(node.expression) && node.expression.text === "tr";

function placeOf(node: Node): Pick<Use, "file" | "line"> {
  const file = node.getSourceFile();
  const line = file.text.slice(0, node.getStart(file)).split("\n").length;
  return { file: file.fileName.slice(scripts.length), line };
}

/** What a value says in a template: a text its key, and all else the code that gives it, if that is short. */
function wordsOf(value: Node, lookup: Node): string {
  if (value === lookup) return "[]";
  const [key] = isLookup(value) ? value.arguments : [];
  if (key && isStringLiteral(key)) return key.text;
  const code = value.getText();
  return code.length > 50 || /^(icon|picture)\(/.test(code) ? "" : `{${code.replaceAll('"', "'")}}`;
}

const tagsWithinSentences = /<\/?(?:b|br|i|small|span|strong)\b[^>[]*>/g;

function sentenceAround(lookup: Node): string | undefined {
  const template = lookup.parent.parent;
  if (!isTemplateExpression(template)) return undefined;
  const spans = template.templateSpans.map(
    ({ expression, literal }) => wordsOf(expression, lookup) + literal.text,
  );
  const sentence = [template.head.text, ...spans]
    .join("")
    .replaceAll(tagsWithinSentences, " ")
    .split(/[<>"]|\w=/)
    .find((words) => words.includes("[]"))
    ?.replaceAll(/\s+/g, " ")
    .trim();
  return sentence === "[]" ? undefined : sentence;
}

/** All keys that can reach `tr`, with their uses, and the lookups whose keys no code names. */
export function readLookups() {
  const keys = new Map<string, Use[]>();
  const unnamed: string[] = [];
  for (const lookup of calls.filter(isLookup)) {
    const { texts, composed } = new Values(lookup.arguments[0]);
    const sentence = sentenceAround(lookup);
    for (const [node, key] of texts)
      keys.set(key, [...(keys.get(key) ?? []), { ...placeOf(node), sentence }]);
    if (texts.size === 0 || composed.length > 0)
      unnamed.push(`${placeOf(lookup).file}: ${lookup.getText()}`);
  }
  return { keys, unnamed };
}
