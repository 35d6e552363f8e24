/*
 * Puts the measuring functions on the page's global object, where code that a test evaluates there
 * finds them.
 */
import { measureCloning, measureFirstDrawing, measureRedraw } from "./rows";
import { measureEntries, measureOpening, visit } from "./screens";

const bench = {
  measureCloning,
  measureEntries,
  measureFirstDrawing,
  measureOpening,
  measureRedraw,
  visit,
};

declare global {
  var clientBench: typeof bench;
}

globalThis.clientBench = bench;
