import { join } from "node:path";
import {
  type CallExpression,
  type ClassLikeDeclaration,
  isCallExpression,
  isClassLikeDeclaration,
  isIdentifier,
  isPrivateIdentifier,
  isPropertyAssignment,
  isShorthandPropertyAssignment,
  type Node,
  type PropertyAssignment,
  type ShorthandPropertyAssignment,
  SyntaxKind,
} from "typescript/ast";
import { isExpression } from "typescript/ast/is";
import { API, type Symbol as Named, SymbolFlags, type Type } from "typescript/sync";

// The client's code, with what its names mean to the type check.

const root = join(import.meta.dirname, "../..");
export const scripts = join(root, "client/scripts/");

const api = new API({ cwd: root });
const [project] = api.createSnapshot({ openProjects: [join(root, "tsconfig.json")] }).getProjects();
if (!project) throw new Error("There is no code to read");
const { checker, program } = project;

/** Lets the type check go, once nothing more is asked. */
export const close = (): void => api.close();

/** A declaration, by its place: the same for all that mention it. */
type Declared = string;
/** What a name means: several things for a property of unlike objects in one list. */
export type Meaning = readonly Declared[];

type Given = PropertyAssignment | ShorthandPropertyAssignment;

const meanings = new Map<Node, Meaning>();
const mentions = new Map<Declared, Node[]>();
const declarations = new Map<Declared, Node[]>();
const classes: ClassLikeDeclaration[] = [];
/** What object literals give to properties, by the properties' names. */
const given = new Map<string, Given[]>();
export const calls: CallExpression[] = [];

function push<Value>(map: Map<string, Value[]>, key: string, value: Value): void {
  const values = map.get(key);
  if (values) values.push(value);
  else map.set(key, [value]);
}

/** The text of a name or of a literal. */
export const textOf = (node: Node | undefined): string =>
  node && "text" in node ? String(node.text) : "";

const hasName = (node: Node): node is Node & { readonly name: Node } =>
  "name" in node && node.name !== undefined;

export const nameOf = (node: Node): Node | undefined => (hasName(node) ? node.name : undefined);

function meaningOfSymbol(symbol: Named | undefined): Meaning {
  if (!symbol) return [];
  const named = symbol.flags & SymbolFlags.Alias ? checker.getAliasedSymbol(symbol) : symbol;
  return named.declarations.map(({ path, index }) => `${path}:${index}`);
}

function read(file: Node): void {
  const names: Node[] = [];
  const visit = (node: Node): void => {
    if (isIdentifier(node) || isPrivateIdentifier(node)) names.push(node);
    if (isClassLikeDeclaration(node)) classes.push(node);
    if (isCallExpression(node)) calls.push(node);
    if (isPropertyAssignment(node) || isShorthandPropertyAssignment(node))
      push(given, textOf(node.name), node);
    node.forEachChild(visit);
  };
  visit(file);
  const symbols = checker.getSymbolAtLocation(names);
  for (const [at, name] of names.entries()) {
    const { parent } = name;
    const declared = meaningOfSymbol(symbols[at]);
    if (nameOf(parent) === name) for (const one of declared) push(declarations, one, parent);
    // `{ title }` declares a property, and mentions a variable.
    const meaning = isShorthandPropertyAssignment(parent)
      ? meaningOfSymbol(checker.getShorthandAssignmentValueSymbol(parent))
      : declared;
    meanings.set(name, meaning);
    for (const one of meaning) push(mentions, one, name);
  }
}

const isOfClient = (file: string) =>
  file.startsWith(scripts) && !/\.(test|d)\.ts$|\/test-[\w-]+\.ts$/.test(file);

for (const name of program.getSourceFileNames().filter(isOfClient)) {
  const file = program.getSourceFile(name);
  if (file) read(file);
}

export const meaningOf = (name: Node): Meaning => meanings.get(name) ?? [];

export const mentionsOf = (meaning: Meaning): readonly Node[] =>
  meaning.flatMap((one) => mentions.get(one) ?? []);

/** All that declares what is meant, with what stands for it in related classes. */
export const declarationsOf = (meaning: Meaning): readonly Node[] =>
  meaning.flatMap((one) => declarations.get(one) ?? []).flatMap(versionsOf);

function baseOf({ heritageClauses }: ClassLikeDeclaration): Node | undefined {
  const clause = heritageClauses?.find(({ token }) => token === SyntaxKind.ExtendsKeyword);
  const [base] = clause?.types ?? [];
  const meaning = base && "expression" in base ? meaningOf(base.expression) : [];
  return meaning.flatMap((one) => declarations.get(one) ?? []).find(isClassLikeDeclaration);
}

const bases = new Map<Node, Node | undefined>(classes.map((one) => [one, baseOf(one)]));

function isDerived(one: Node, from: Node): boolean {
  const base = bases.get(one);
  return base !== undefined && (base === from || isDerived(base, from));
}

/** The members by one name of a class, of those that it is derived from, and of those derived from it. */
function versionsOf(declaration: Node): readonly Node[] {
  const { parent } = declaration;
  if (!isClassLikeDeclaration(parent)) return [declaration];
  const name = textOf(nameOf(declaration));
  return classes
    .filter((one) => one === parent || isDerived(one, parent) || isDerived(parent, one))
    .flatMap(({ members }) => [...members])
    .filter((member) => textOf(nameOf(member)) === name);
}

const propertyOf = (type: Type | undefined, name: string): Meaning =>
  type ? meaningOfSymbol(checker.getPropertyOfType(type, name)) : [];

/** The property that `{ name }` takes out of an object. */
export const takenBy = (pattern: Node, name: string): Meaning =>
  propertyOf(checker.getTypeAtLocation(pattern), name);

/** The properties that object literals stand for, by the types that are wanted of them. */
const wanted = new Map<Given, Meaning>();

function wantedFrom(one: Given): Meaning {
  const known = wanted.get(one);
  if (known) return known;
  const type = isExpression(one.parent) ? checker.getContextualType(one.parent) : undefined;
  const meaning = propertyOf(type, textOf(one.name));
  wanted.set(one, meaning);
  return meaning;
}

/** All that object literals give to a property, wherever they are written. */
export const givenTo = (property: Meaning, name: string): readonly Node[] =>
  (given.get(name) ?? []).filter((one) =>
    wantedFrom(one).some((place) => property.includes(place)),
  );
