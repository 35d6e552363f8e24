/*
 * Turns the syntax tree of a function into nested closures that work on a `Run`. Making ready
 * happens once: `functionOf` goes through the body in the order of the text, refuses what isn't
 * allowed and settles for each name a place in `run.values`. Running then only calls the closures.
 * Each statement answers with an `End`, which travels outwards until a loop or the function takes
 * it, while a returned value waits in `run.result`.
 */
import type {
  ArrowFunctionExpression,
  Expression,
  ForInStatement,
  ForOfStatement,
  ForStatement,
  FunctionExpression,
  Statement,
  VariableDeclaration,
} from "acorn";
import { expression, setter } from "./expressions";
import type { Names } from "./names";
import { type Call, countTurn, type Part, type Run, refuse } from "./run";

type FunctionNode = FunctionExpression | ArrowFunctionExpression;

/**
 * Functions declared as statements are not among these, so `statement` refuses them.
 */
export const isFunction = (node: Expression): node is FunctionNode =>
  node.type === "FunctionExpression" || node.type === "ArrowFunctionExpression";

/** Makes a function ready: the formula itself, or one that it has given a name. */
export function functionOf(node: FunctionNode, names: Names): Call {
  if (node.async || node.generator) refuse("functions that wait");
  // Places are handed out in ascending order, so all that this function declares, with the
  // functions inside it, lies from `first` up to `end`.
  const first = names.count;
  // Parameters come first, so that the body finds them declared. Defaults, rest parameters and
  // patterns are no identifiers and are refused.
  const [places, result] = names.inFunction(() => [
    node.params.map((param) =>
      param.type === "Identifier" ? names.declare(param.name).place : refuse(param.type),
    ),
    resultOf(node.body, names),
  ]);
  const end = names.count;
  return (run, inputs) => {
    countTurn(run);
    const { values } = run;
    // Whoever calls itself finds its own values again.
    const before = values.slice(first, end);
    // Without this, a `var` that has no value yet would show what an earlier call left there.
    for (let place = first; place < end; place++) values[place] = undefined;
    for (const [index, place] of places.entries()) values[place] = inputs[index];
    const given = result(run);
    // After `f(n - 1)` the caller's `own` is its old value again. Names of outer functions lie
    // outside the range, so changes to them last.
    for (const [index, value] of before.entries()) values[first + index] = value;
    return given;
  };
}

function resultOf(body: FunctionNode["body"], names: Names): Part {
  if (body.type !== "BlockStatement") return expression(body, names);
  const steps = statement(body, names);
  return (run) => {
    run.result = undefined;
    steps(run);
    const { result } = run;
    // Otherwise a function without a `return` would hand on the result of the last one it called.
    run.result = undefined;
    return result;
  };
}

/** How a statement ends, where the next one doesn't simply follow. */
type End = "break" | "continue" | "return" | undefined;

type Step = (run: Run) => End;

/** Makes a statement ready; all that is not named here is refused. */
function statement(node: Statement, names: Names): Step {
  switch (node.type) {
    case "EmptyStatement":
      return () => undefined;
    case "ExpressionStatement":
      return silently(expression(node.expression, names));
    case "VariableDeclaration":
      return declaration(node, names);
    case "BlockStatement":
      return names.inBlock(() => block(node.body, names));
    case "IfStatement": {
      const test = expression(node.test, names);
      const yes = statement(node.consequent, names);
      const no = node.alternate ? statement(node.alternate, names) : () => undefined;
      return (run) => (test(run) ? yes(run) : no(run));
    }
    case "ForStatement":
      return names.inBlock(() => counting(node, names));
    case "ForInStatement":
    case "ForOfStatement":
      return names.inBlock(() => goingThrough(node, names));
    case "BreakStatement":
    case "ContinueStatement": {
      if (node.label) refuse("labels");
      const end = node.type === "BreakStatement" ? "break" : "continue";
      return () => end;
    }
    case "ReturnStatement": {
      const result = node.argument ? expression(node.argument, names) : () => undefined;
      return (run) => {
        // The value is worked out before it is stored, as calls within it use `run.result`
        // themselves.
        run.result = result(run);
        return "return";
      };
    }
    default:
      return refuse(node.type);
  }
}

/**
 * Drops the value of an expression, which a block would otherwise take for an `End`.
 */
const silently =
  (part: Part): Step =>
  (run) => {
    part(run);
    return undefined;
  };

function block(nodes: readonly Statement[], names: Names): Step {
  const steps = nodes.map((node) => statement(node, names));
  return (run) => {
    for (const step of steps) {
      const end = step(run);
      if (end) return end;
    }
    return undefined;
  };
}

function declaration({ declarations, kind }: VariableDeclaration, names: Names): Step {
  const steps = declarations.map(({ id, init }): Part => {
    if (id.type !== "Identifier") return refuse(id.type);
    if (init && isFunction(init)) {
      // It may call itself.
      const declared = names.declare(id.name, "const");
      // The name is a constant even after `let` or `var`, and its place in the run stays unused:
      // `call` is what it stands for.
      declared.call = functionOf(init, names);
      return () => undefined;
    }
    // Made ready before the name is declared, so names in it stand for what was known until here.
    const value = init ? expression(init, names) : () => undefined;
    const { place } = names.declare(id.name, kind);
    // In a loop, a `var` without a value keeps that of the turn before.
    if (kind === "var" && !init) return () => undefined;
    // A `let` without a value is set to undefined in every turn. In the tests, `x = (x || 0) + i`
    // thus gives 0, 1, 2 with `let`, but 0, 1, 3 with `var`.
    return (run) => {
      run.values[place] = value(run);
    };
  });
  return (run) => {
    for (const step of steps) step(run);
    return undefined;
  };
}

/** A turn of a loop, which leaves the loop with "break" and "return". */
const turn =
  (body: Step): Step =>
  (run) => {
    // Counted before the body runs, so that even an empty loop comes to an end.
    countTurn(run);
    const end = body(run);
    return end === "continue" ? undefined : end;
  };

/**
 * A "break" is used up by its own loop; only "return" has to leave the outer ones too.
 */
const afterLoop = (end: End): End => (end === "return" ? end : undefined);

function counting(node: ForStatement, names: Names): Step {
  const { init } = node;
  const start =
    init?.type === "VariableDeclaration"
      ? declaration(init, names)
      : silently(init ? expression(init, names) : () => undefined);
  const goesOn = node.test ? expression(node.test, names) : () => true;
  const next = node.update ? expression(node.update, names) : () => undefined;
  const body = turn(statement(node.body, names));
  return (run) => {
    // "continue" still reaches `next`, while "break" skips it: a loop left at `i > 5` ends with
    // `i` at 6.
    for (start(run); goesOn(run); next(run)) {
      const end = body(run);
      if (end) return afterLoop(end);
    }
    return undefined;
  };
}

function goingThrough(node: ForInStatement | ForOfStatement, names: Names): Step {
  const { left } = node;
  // Worked out once per loop, before the first member is set.
  const whole = expression(node.right, names);
  const set = left.type === "VariableDeclaration" ? loopName(left, names) : setter(left, names);
  const body = turn(statement(node.body, names));
  const membersOf = node.type === "ForInStatement" ? keysOf : valuesOf;
  return (run) => {
    for (const member of membersOf(whole(run))) {
      set(run, member);
      const end = body(run);
      if (end) return afterLoop(end);
    }
    return undefined;
  };
}

function loopName({ declarations: [declared], kind }: VariableDeclaration, names: Names) {
  if (declared?.id.type !== "Identifier") return refuse("such a loop");
  const { place } = names.declare(declared.id.name, kind);
  // Writes straight to the place, so a `const` gets a new value in each turn.
  return ({ values }: Run, value: unknown) => {
    values[place] = value;
  };
}

/**
 * Like `for...in`, goes through nothing for null and undefined. Keys are texts, even where they
 * look like numbers.
 */
const keysOf = (whole: unknown) => Object.keys(whole ?? {});

/**
 * Anything else, null included, fails while running, so the formula has no result.
 */
function valuesOf(whole: unknown): Iterable<unknown> {
  if (Array.isArray(whole) || typeof whole === "string") return whole;
  throw new TypeError("only lists have an order");
}
