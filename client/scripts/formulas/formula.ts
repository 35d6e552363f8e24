import { parse } from "acorn";
import { Names } from "./names";
import { refuse } from "./run";
import { functionOf, isFunction } from "./statements";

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

function read(text: string) {
  // In brackets even what looks like a declaration is a value.
  const bracketed = `(${text.trim().replace(/;$/, "")}\n)`;
  const [only, ...rest] = parse(bracketed, { ecmaVersion: "latest" }).body;
  if (only?.type !== "ExpressionStatement" || rest.length > 0) return refuse("several parts");
  return isFunction(only.expression) ? only.expression : refuse("any form but a function's");
}

function resultOf(
  node: ReturnType<typeof read>,
  shared: Readonly<Record<string, unknown>>,
): (inputs: readonly unknown[]) => unknown {
  const names = new Names();
  return names.inFunction(() => {
    for (const name of Object.keys(shared)) names.declare(name, "const");
    const constants = Object.values(shared);
    const call = functionOf(node, names);
    return (inputs) =>
      call({ values: [...constants], turnsLeft: mostTurns, result: undefined }, inputs);
  });
}
