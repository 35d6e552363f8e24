/*
 * Turns the syntax tree of a formula's expression into a function from a run to a value. The tree
 * is walked once: each node prepares its inner parts, then returns a closure over them, and names
 * become places in the run's values. Node types that the switch does not name, unknown operators
 * and unknown calls go to `refuse` during this preparation, even in a branch that no run would
 * take. The code counts on `refuse` not returning, as some calls to it have no return behind them.
 */
import type {
  AssignmentExpression,
  CallExpression,
  Expression,
  Literal,
  MemberExpression,
  Pattern,
} from "acorn";
import { functions, has, read } from "./functions";
import type { Names } from "./names";
import { operators, signs } from "./operators";
import { type Part, type Run, refuse } from "./run";

/** What the operators work on; see there. */
type Operand = (run: Run) => number;

/** Makes an expression ready; all that is not named here is refused. */
export function expression(node: Expression, names: Names): Part {
  const part = (inner: Expression) => expression(inner, names);
  // The cast only satisfies the types; nothing is converted to a number here.
  const operand = (inner: Expression) => part(inner) as Operand;
  switch (node.type) {
    case "Literal":
      return literal(node);
    case "Identifier": {
      // To the parser `undefined` is an ordinary identifier, so it is answered before the names
      // are searched.
      if (node.name === "undefined") return () => undefined;
      const { place } = names.find(node.name);
      return ({ values }) => values[place];
    }
    case "MemberExpression": {
      const [owner, name] = member(node, names);
      return (run) => read(owner(run), name(run));
    }
    case "CallExpression":
      return call(node, names);
    case "UnaryExpression": {
      const sign = signs.get(node.operator) ?? refuse(node.operator);
      const value = operand(node.argument);
      return (run) => sign(value(run));
    }
    case "BinaryExpression": {
      const operator = operators.get(node.operator) ?? refuse(node.operator);
      const one = operand(node.left as Expression);
      const other = operand(node.right);
      return (run) => operator(one(run), other(run));
    }
    case "LogicalExpression": {
      const [one, other] = [part(node.left), part(node.right)];
      // The right side runs only when the left one does not settle the result, and the value
      // itself is passed on, not a boolean.
      if (node.operator === "&&") return (run) => one(run) && other(run);
      if (node.operator === "||") return (run) => one(run) || other(run);
      return (run) => one(run) ?? other(run);
    }
    case "ConditionalExpression": {
      const [test, yes, no] = [part(node.test), part(node.consequent), part(node.alternate)];
      return (run) => (test(run) ? yes(run) : no(run));
    }
    case "AssignmentExpression":
      return assignment(node, names);
    case "UpdateExpression": {
      const value = operand(node.argument);
      const set = setter(node.argument as Pattern, names);
      const step = node.operator === "++" ? 1 : -1;
      return (run) => {
        // Converted first, so that adding 1 to the text "5" gives 6 and not "51". With `x++` the 6
        // is stored and 5 returned.
        const before = Number(value(run));
        set(run, before + step);
        return node.prefix ? before + step : before;
      };
    }
    default:
      return refuse(node.type);
  }
}

function literal({ value, regex, bigint }: Literal): Part {
  // `null` passes as a plain value; regular expressions and big integers carry these extra fields.
  if (regex || bigint) refuse("such a value");
  return () => value;
}

/**
 * Gives the owner and the name as two parts: in `a[b]` the name is worked out at each run, in
 * `a.b` it is fixed.
 */
function member({ object, property, computed }: MemberExpression, names: Names): [Part, Part] {
  const owner = expression(object as Expression, names);
  if (computed) return [owner, expression(property as Expression, names)];
  if (property.type !== "Identifier") return refuse(property.type);
  const { name } = property;
  return [owner, () => name];
}

/** Writes into a name; what the formula was given stays as it is. */
export function setter(target: Pattern, names: Names): (run: Run, value: unknown) => void {
  if (target.type !== "Identifier") return refuse("a change of anything but its own names");
  const { place, isConst } = names.find(target.name);
  // Found while preparing, so a constant cannot be changed even in code that does not run.
  if (isConst) refuse(`a change of ${target.name}`);
  return ({ values }, value) => {
    values[place] = value;
  };
}

function assignment({ operator, left, right }: AssignmentExpression, names: Names): Part {
  const set = setter(left, names);
  // `+=` without its last character is `+`, looked up like any binary operator.
  const change = operators.get(operator.slice(0, -1));
  if (!change && operator !== "=") refuse(operator);
  const before = expression(left as Expression, names) as Operand;
  const value = expression(right, names) as Operand;
  return (run) => {
    // The old value is read before the right side runs: with x at 1, `x += (x = 5)` gives 6.
    const after = change ? change(before(run), value(run)) : value(run);
    set(run, after);
    return after;
  };
}

/** The name under which a function of JavaScript is called: `Number`, or `Math.max`. */
function nameOf({ callee }: CallExpression, names: Names): string | undefined {
  if (callee.type === "Identifier") return callee.name;
  if (callee.type !== "MemberExpression" || callee.computed) return undefined;
  const { object, property } = callee;
  if (object.type !== "Identifier" || property.type !== "Identifier") return undefined;
  // A formula's own name hides the object of JavaScript, so its own `Math` does not lead to
  // `Math.max`.
  return names.known(object.name) ? undefined : `${object.name}.${property.name}`;
}

/**
 * Tries the formula's own names first, then the listed functions of JavaScript, and last
 * `hasOwnProperty`. Arguments are prepared before the choice and run from left to right; a spread
 * is refused.
 */
function call(node: CallExpression, names: Names): Part {
  const values = node.arguments.map((value) =>
    value.type === "SpreadElement" ? refuse(value.type) : (expression(value, names) as Operand),
  );
  const { callee } = node;
  const own = callee.type === "Identifier" && names.known(callee.name);
  if (own)
    return (run) => {
      // Checked at each run, before the arguments are worked out, so a failed call leaves their
      // effects undone.
      if (!own.call) throw new TypeError("only functions can be called");
      const inputs = values.map((value) => value(run));
      return own.call(run, inputs);
    };
  const called = functions.get(nameOf(node, names) ?? "");
  if (called) return (run) => called(...values.map((value) => value(run)));
  const [name] = values;
  const asksForOwn =
    callee.type === "MemberExpression" &&
    callee.property.type === "Identifier" &&
    callee.property.name === "hasOwnProperty";
  // Only the form `owner.hasOwnProperty(name)` gets through, with at least one argument; further
  // ones are prepared but not run.
  if (!asksForOwn || callee.computed || !name) return refuse("such a call");
  const owner = expression(callee.object as Expression, names);
  return (run) => has(owner(run), name(run));
}
