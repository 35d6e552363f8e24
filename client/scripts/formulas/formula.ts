import { type ArrowFunctionExpression, type FunctionExpression, parse } from "acorn";
import { expression } from "./expressions";
import { Names } from "./names";
import { type Part, type Run, refuse } from "./run";
import { statement } from "./statements";

/** Gives nothing where it can't be worked out. */
export type Formula = (...inputs: readonly unknown[]) => number | undefined;

/** Far more than any formula needs; a phone has gone through them before anybody wonders. */
const mostTurns = 200_000;

/**
 * Makes a calculation of a text of the game server that is written like a function of JavaScript. The
 * text never runs as code: it can reckon with its inputs and with what is `shared` by all formulas,
 * and reaches nothing else. Whoever wants to know why there is no result is told by `failed`.
 */
export function formula(
  text: string,
  shared: Readonly<Record<string, unknown>> = {},
  failed: (reason: unknown) => void = () => {},
): Formula {
  try {
    const result = resultOf(read(text), shared);
    return (...inputs) => {
      try {
        const value = Number(result(inputs));
        return Number.isFinite(value) ? value : 0;
      } catch (error) {
        failed(error);
        return undefined;
      }
    };
  } catch (error) {
    failed(error);
    return () => undefined;
  }
}

function read(text: string): FunctionExpression | ArrowFunctionExpression {
  // In brackets even what looks like a declaration is a value.
  const bracketed = `(${text.trim().replace(/;$/, "")}\n)`;
  const [only, ...rest] = parse(bracketed, { ecmaVersion: "latest" }).body;
  if (only?.type !== "ExpressionStatement" || rest.length > 0) return refuse("several parts");
  const { expression: node } = only;
  const isFunction = node.type === "FunctionExpression" || node.type === "ArrowFunctionExpression";
  return isFunction && !node.async && !node.generator ? node : refuse(node.type);
}

function resultOf(
  { params, body }: ReturnType<typeof read>,
  shared: Readonly<Record<string, unknown>>,
): (inputs: readonly unknown[]) => unknown {
  const names = new Names();
  for (const name of Object.keys(shared)) names.declare(name);
  const constants = Object.values(shared);
  const places = params.map((param) =>
    param.type === "Identifier" ? names.declare(param.name).place : refuse(param.type),
  );
  const part = partOf(body, names);
  names.refuseStrangers();
  return (inputs) => {
    const values = [...constants];
    for (const [index, place] of places.entries()) values[place] = inputs[index];
    return part({ values, turnsLeft: mostTurns, result: undefined });
  };
}

function partOf(body: ReturnType<typeof read>["body"], names: Names): Part {
  if (body.type !== "BlockStatement") return expression(body, names);
  const steps = statement(body, names);
  return (run: Run) => {
    steps(run);
    return run.result;
  };
}
