import { measureFirstDrawing, measureRedraw } from "./rows";
import { measureOpening, visit } from "./screens";

const bench = { measureFirstDrawing, measureOpening, measureRedraw, visit };

declare global {
  var clientBench: typeof bench;
}

globalThis.clientBench = bench;
