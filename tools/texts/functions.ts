import {
  isArrowFunction,
  isBlock,
  isCallExpression,
  isFunctionLikeDeclaration,
  isPropertyAccessExpression,
  isReturnStatement,
  type Node,
} from "typescript/ast";
import { hasInitializer } from "typescript/ast/utils";
import { declarationsOf, meaningOf, mentionsOf, nameOf } from "./code.ts";

/** What a function or a getter gives back. */
export function resultsOf(one: Node): readonly Node[] {
  if (!isFunctionLikeDeclaration(one) || !one.body) return [];
  if (isArrowFunction(one) && !isBlock(one.body)) return [one.body];
  const results: Node[] = [];
  const visit = (node: Node): void => {
    if (isReturnStatement(node) && node.expression) results.push(node.expression);
    if (!isFunctionLikeDeclaration(node)) node.forEachChild(visit);
  };
  one.body.forEachChild(visit);
  return results;
}

/** The functions that an expression can be. */
export function functionsOf(expression: Node): readonly Node[] {
  if (isFunctionLikeDeclaration(expression)) return [expression];
  const name = isPropertyAccessExpression(expression) ? expression.name : expression;
  return declarationsOf(meaningOf(name)).flatMap((one) => {
    if (isFunctionLikeDeclaration(one)) return [one];
    return hasInitializer(one) && one.initializer ? functionsOf(one.initializer) : [];
  });
}

/** The whole `list.title` that a name belongs to. */
export const accessOf = (name: Node): Node =>
  isPropertyAccessExpression(name.parent) && name.parent.name === name ? name.parent : name;

const functionAround = (node: Node): Node =>
  isFunctionLikeDeclaration(node) || !node.parent ? node : functionAround(node.parent);

/** Where a function stands, or its name: there it is called, or handed to others. */
export function usesOf(one: Node): readonly Node[] {
  const { parent } = one;
  const isValue = hasInitializer(parent) && parent.initializer === one;
  const name = nameOf(one) ?? (isValue ? nameOf(parent) : undefined);
  if (name)
    return declarationsOf(meaningOf(name))
      .flatMap((version) => mentionsOf(meaningOf(nameOf(version) ?? version)))
      .map(accessOf);
  const maker = isReturnStatement(parent) ? functionAround(parent) : parent;
  if (!resultsOf(maker).includes(one)) return [one];
  // A function that another one makes: it stands wherever that one is called.
  return usesOf(maker)
    .filter((use) => isCallExpression(use.parent) && use.parent.expression === use)
    .flatMap((use) => usesOf(use.parent));
}
