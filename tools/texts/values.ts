/*
 * Traces an expression backwards through the syntax tree to the string literals it can come from,
 * without running the code. The state handed from step to step is a path: the names or positions
 * still to be taken out of the node at hand, outermost first. Reading a property or an element
 * puts a step in front, and an object or array literal takes it off again. Names lead to
 * declarations, assignments and call arguments, and calls lead to what the called function
 * returns. Constructing the class does the whole walk, so its results are complete from then on.
 */
import {
  type BindingElement,
  type CallExpression,
  isArrayBindingPattern,
  isArrayLiteralExpression,
  isAsExpression,
  isAwaitExpression,
  isBinaryExpression,
  isBindingElement,
  isCallExpression,
  isConditionalExpression,
  isElementAccessExpression,
  isForOfStatement,
  isFunctionLikeDeclaration,
  isGetAccessorDeclaration,
  isIdentifier,
  isNonNullExpression,
  isNoSubstitutionTemplateLiteral,
  isNumericOrStringLikeLiteral,
  isObjectLiteralExpression,
  isParameterDeclaration,
  isParenthesizedExpression,
  isPropertyAccessExpression,
  isSatisfiesExpression,
  isShorthandPropertyAssignment,
  isSpreadAssignment,
  isSpreadElement,
  isStringLiteral,
  isTemplateExpression,
  type Node,
  type ParameterDeclaration,
  SyntaxKind,
} from "typescript/ast";
import { hasInitializer } from "typescript/ast/utils";
import {
  declarationsOf,
  givenTo,
  type Meaning,
  meaningOf,
  mentionsOf,
  nameOf,
  takenBy,
  textOf,
} from "./code.ts";
import { accessOf, functionsOf, resultsOf, usesOf } from "./functions.ts";

/** Where in a list or an object a value stands: at a name or a number, or at any. */
type Path = readonly string[];
const any = "*";
/** The name itself, instead of what stands there. */
const key = "#";

/** Methods that hand over the elements of a list one by one. */
const perElement = new Set(["map", "flatMap", "filter", "forEach", "find", "some", "every"]);
const givesElement = new Set(["find", "findLast", "at", "get"]);
const givesElements = new Set(["filter", "slice", "toSorted", "toReversed", "concat", "values"]);

/** An expression without what only says how to take it. */
function bare(node: Node): Node {
  const isWrapped =
    isParenthesizedExpression(node) ||
    isAsExpression(node) ||
    isSatisfiesExpression(node) ||
    isNonNullExpression(node) ||
    isAwaitExpression(node);
  // Recursive because the wrappers nest, as in `(await x)!`. A promise is thereby treated like the
  // value it resolves to.
  return isWrapped ? bare(node.expression) : node;
}

/** Follows a value back through the code, to all texts that it can be. */
export class Values {
  /** The texts by the places where they are written. */
  readonly texts = new Map<Node, string>();
  /** Where a text is put together only while the client runs. */
  readonly composed: Node[] = [];
  /**
   * The paths each node was already followed with, joined to one text. The node alone would not
   * do: the same object has to be visited once for "title" and again for "name".
   */
  readonly #seen = new Map<Node, Set<string>>();

  constructor(expression: Node | undefined) {
    this.#follow(expression, []);
  }

  /** Values go in circles: lists of lists of themselves, for example. */
  #isKnown(node: Node, path: Path): boolean {
    const paths = this.#seen.get(node) ?? new Set();
    this.#seen.set(node, paths);
    // The limit ends circles in which the path grows with each round. For `x = x.next` it becomes
    // "next", then "next,next" and so on, which would be new each time.
    const isKnown = paths.has(path.join()) || path.length > 7;
    paths.add(path.join());
    return isKnown;
  }

  #follow(expression: Node | undefined, path: Path): void {
    const node = expression && bare(expression);
    if (!node || this.#isKnown(node, path)) return;
    if (isStringLiteral(node) || isNoSubstitutionTemplateLiteral(node)) {
      // With steps left over, something inside the string is wanted and not the string itself, so
      // it does not count. Empty strings are left out too.
      if (path.length === 0 && node.text) this.texts.set(node, node.text);
    } else if (isTemplateExpression(node)) this.composed.push(node);
    else if (isConditionalExpression(node)) {
      this.#follow(node.whenTrue, path);
      this.#follow(node.whenFalse, path);
    } else if (isBinaryExpression(node)) {
      const { kind } = node.operatorToken;
      if (kind === SyntaxKind.PlusToken) this.composed.push(node);
      // The left side of `a && b` is the result only if it is falsy, so no text worth recording is
      // lost. With `||` and `??` either side can be the result.
      if (kind !== SyntaxKind.AmpersandAmpersandToken) this.#follow(node.left, path);
      this.#follow(node.right, path);
    } else if (isPropertyAccessExpression(node)) {
      // Two ways lead on: from the property's own name to wherever it is declared or assigned, and
      // into the object with one more step. `menu.title` with an empty path follows `menu` with
      // ["title"].
      this.#followName(node.name, path);
      this.#follow(node.expression, [node.name.text, ...path]);
    } else if (isElementAccessExpression(node)) {
      const at = node.argumentExpression;
      // `list[0]` gives the step "0". The index in `list[i]` is not worked out, so all elements
      // are meant.
      const step = isNumericOrStringLikeLiteral(at) ? at.text : any;
      this.#follow(node.expression, [step, ...path]);
    } else if (isIdentifier(node)) this.#followName(node, path);
    else if (isCallExpression(node)) this.#followCall(node, path);
    else this.#followInto(node, path);
  }

  /** Into a list or an object. */
  #followInto(node: Node, [step = "", ...rest]: Path): void {
    const isMeant = (name: string) => step === any || step === name;
    if (isArrayLiteralExpression(node))
      for (const [at, element] of node.elements.entries()) {
        // Where a spread element ends up depends on the lengths before it, so any element of the
        // spread list may be the one.
        if (isSpreadElement(element)) this.#follow(element.expression, [any, ...rest]);
        else if (isMeant(String(at))) this.#follow(element, rest);
      }
    if (isObjectLiteralExpression(node))
      for (const property of node.properties) {
        const name = textOf(nameOf(property));
        // Spreading an object keeps its names, so the step stays on the path, unlike with a plain
        // property.
        if (isSpreadAssignment(property)) this.#follow(property.expression, [step, ...rest]);
        else if (step === key) this.texts.set(property, name);
        else if (isMeant(name)) this.#followDeclaration(property, rest);
      }
  }

  #followName(name: Node, path: Path): void {
    this.#followMeaning(meaningOf(name), textOf(name), path);
  }

  /** To all that a variable or a property is ever given. */
  #followMeaning(meaning: Meaning, name: string, path: Path): void {
    for (const one of declarationsOf(meaning)) this.#followDeclaration(one, path);
    for (const one of givenTo(meaning, name)) this.#followDeclaration(one, path);
    for (const mention of mentionsOf(meaning).map(accessOf)) {
      const { parent } = mention;
      // Only a mention on the left is being given a value; on the right it is merely read.
      if (!isBinaryExpression(parent) || parent.left !== mention) continue;
      if (parent.operatorToken.kind === SyntaxKind.EqualsToken) this.#follow(parent.right, path);
    }
  }

  #followDeclaration(one: Node, path: Path): void {
    // These checks do not exclude each other: a parameter with a default value takes both the
    // default and what its callers pass.
    if (hasInitializer(one)) this.#follow(one.initializer, path);
    if (isShorthandPropertyAssignment(one)) this.#followName(one.name, path);
    if (isGetAccessorDeclaration(one)) this.#followResults([one], path);
    if (isBindingElement(one)) this.#followPattern(one, path);
    if (isParameterDeclaration(one)) this.#followParameter(one, path);
    // In `for (const x of list)` the declaration sits in a declaration list, whose parent is the
    // loop. The variable has no initializer there, so its value is any element of the list.
    const loop = one.parent.parent;
    if (loop && isForOfStatement(loop)) this.#follow(loop.expression, [any, ...path]);
  }

  /** To what `{ name }` or `[name]` is taken out of. */
  #followPattern(one: BindingElement, path: Path): void {
    const { parent: pattern } = one;
    const name = textOf(one.propertyName ?? one.name);
    const isList = isArrayBindingPattern(pattern);
    if (!isList) this.#followMeaning(takenBy(pattern, name), name, path);
    const step = isList ? String(pattern.elements.indexOf(one)) : name;
    // The pattern belongs to a variable, a parameter or an outer pattern's element, so nested
    // patterns add their steps from the inside out. For `b` in `const { a: [b] } = x`, first "0"
    // and then "a" is put in front, and `x` is followed with ["a", "0"].
    this.#followDeclaration(pattern.parent, [step, ...path]);
  }

  /** To what a function is called with. */
  #followParameter(one: ParameterDeclaration, path: Path): void {
    const { parent: receiver } = one;
    if (!isFunctionLikeDeclaration(receiver)) return;
    const at = receiver.parameters.indexOf(one);
    for (const use of usesOf(receiver)) {
      const { parent: call } = use;
      if (!isCallExpression(call)) continue;
      const { expression: callee } = call;
      // A call with fewer arguments gives undefined here, which ends the walk. If the function is
      // itself handed to a method such as `map`, only its first parameter receives the elements.
      if (callee === use) this.#follow(call.arguments[at], path);
      else if (at === 0 && isPropertyAccessExpression(callee) && perElement.has(callee.name.text))
        this.#follow(callee.expression, [any, ...path]);
    }
  }

  #followCall({ expression, arguments: [first] }: CallExpression, path: Path): void {
    const callee = bare(expression);
    const [list, method] = isPropertyAccessExpression(callee)
      ? [callee.expression, callee.name.text]
      : [undefined, ""];
    // The path without its first step, which picks an element from the list that `map` returns.
    // For `list.map(f)[0].title` the path is ["0", "title"], so the results of `f` are followed
    // with ["title"]. A `flatMap` callback returns a list itself and therefore gets the whole
    // path.
    const [, ...inElement] = path;
    // Has to come before the method sets: "values" is also in one of them, and `Object.values(x)`
    // would then lead to `Object` instead of `x`.
    if (textOf(list) === "Object") this.#follow(first, inObject(method, path));
    else if (givesElement.has(method)) this.#follow(list, [any, ...path]);
    else if (givesElements.has(method)) this.#follow(list, path);
    else if (method === "map" && first) this.#followResults(functionsOf(first), inElement);
    else if (method === "flatMap" && first) this.#followResults(functionsOf(first), path);
    else this.#followResults(functionsOf(callee), path);
  }

  #followResults(functions: readonly Node[], path: Path): void {
    for (const result of functions.flatMap(resultsOf)) this.#follow(result, path);
  }
}

/** Where in an object stands what `Object.entries` and its like give at a path. */
function inObject(method: string, path: Path): Path {
  // The first step picks a pair by its position, which says nothing about the property's name, so
  // it is dropped. `Object.entries(o)[2][1].title` has the path ["2", "1", "title"] and follows
  // `o` with ["*", "title"]; with place "0" the names themselves are wanted.
  const [, place, ...rest] = path;
  if (method === "keys" || (method === "entries" && place === "0")) return [key];
  if (method === "entries") return [any, ...rest];
  // The reverse way: a property of the built object is the second part of some pair, so ["name",
  // "x"] becomes ["*", "1", "x"].
  return method === "fromEntries" ? [any, "1", ...path.slice(1)] : path;
}
