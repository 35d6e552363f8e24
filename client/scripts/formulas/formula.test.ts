/*
 * Holds what `formula` makes of a text against JavaScript itself. Where a text is allowed,
 * `node:vm` runs it as real code with the same `shared` values and the same inputs, so no expected
 * number has to be written down. The other tables fix the remaining outcomes: 0 for a result that
 * is no finite number, `undefined` for a text that is refused or fails on its inputs, and a
 * RangeError told to `failed` where a calculation goes on too long. The last test shows that one
 * calculation leaves nothing behind for the next.
 */
import { runInNewContext } from "node:vm";
import { expect, it, vi } from "vitest";
import { formula } from "./formula";

const shared = { levels: ["1", "1.5", "2.25"], food: { 5: "0.5" } };

/** As PHP sends it: numbers are texts. */
const things = {
  101: { id: "101", level: "1", price: "12.50", category_id: "5" },
  102: { id: "102", level: "3", price: "40", category_id: "6" },
  205: { id: "205", level: 2, price: 7.25, category_id: 6 },
};
/**
 * Numbers, a text and a 0 are mixed, so that sums show whether texts are converted. The long
 * formula with `hasOwnProperty` comes to 3 * 12.5 * 1 + 2 * 40 * 2.25 + 0 = 217.5 for 5 pieces,
 * which is 43.5 each and rounds to 44.
 */
const chosen = { 101: 3, 102: "2", 205: 0 };

/** What each of them gives in JavaScript itself is right. */
it.each([
  // Its form.
  "function (a) { return 2; }",
  "function named(a) { return 2 };",
  "(a) => 2",
  "a => { return 2 }",
  "() => 0.5 // half",
  "function () { 'use strict'; ; return 1 }",
  // Operators.
  "() => 7 % 4 + 2 ** 3 ** 2 - -6 / 4",
  "() => (7 | 8) + (6 & 3) + (5 ^ 1) + (1 << 4) + (-9 >> 1) + (-1 >>> 28) + ~5",
  "() => '5' * '2' + +'3'",
  "() => '5' + 2",
  "() => 1 + +('5' == 5) + (null == undefined) + ('5' === 5) + ('a' != 'b') + (1 !== 1)",
  "() => ('10' < '9') + 2 * ('10' < 9) + 4 * (3 >= 3) + 8 * (2 <= 1) + 16 * (2 > 1)",
  "() => (0 || 3) + (2 && 4) + (0 ?? 5) + (null ?? 6) + (!0 ? 7 : 8)",
  "(list, chosen) => typeof chosen[999] === 'undefined' ? 1 : 2",
  "() => { let i = 3, n = i++ * 10 + ++i; n -= i-- - --i; n *= 2; n /= 3; n %= 7; n **= 2; return n + i }",
  "() => { var text = '4'; text++; return text + 1 }",
  // Names.
  "(a, chosen) => { a = 5; let b = a; { let b = 7; a += b; } return a * b }",
  "() => { if (true) { var later = 4; } return later }",
  "() => { early = 2; var early; return early + 1 }",
  "function () { var n = 0; for (var i = 0; i < 3; i++) { var x; x = (x || 0) + i; n += x; } return n }",
  "function () { let n = 0; for (let i = 0; i < 3; i++) { let x; x = (x || 0) + i; n += x; } return n }",
  "(a, levels) => levels[101] * 1",
  "(a, chosen, things) => levels[things[102].level - 1] * food['5']",
  "() => { const Math = 3; return Math }",
  // Functions of its own.
  "(a, chosen) => { const twice = (x) => 2 * x; return twice(twice(chosen[101])) }",
  "() => { var n = 1, sum = 0; var add = function (x) { var n = 10; sum += x * n; }; add(2); add(3); return sum + n }",
  "() => { const power = (x, n) => (n ? x * power(x, n - 1) : 1); return power(2, 10) }",
  "() => { const f = (n) => { let own = n; if (n > 0) f(n - 1); return own }; return f(5) }",
  "() => { const none = () => {}; const f = () => { none(); }; return f() === undefined ? 1 : 2 }",
  // Statements.
  "(a) => { if (a) return 1; else if (a === undefined) return 2; return 3 }",
  "() => { for (;;) { return 5 } }",
  "() => { var n = 0; for (var i = 0, j = 9; i < j; i++) { if (i == 2) continue; if (i > 5) break; n += i } return n * i }",
  "() => { let n = 0; for (let i = 0; i < 3; i++) for (let j = 0; ; j++) { if (j > i) break; n += 1 } return n }",
  "(a, chosen) => { let n = 0; for (const id in chosen) n += id * chosen[id]; return n }",
  "(a, chosen) => { let id, n = 0; for (id in chosen) { if (chosen[id] > 2) continue; n += +id } return n + +id }",
  "(a, chosen) => { for (const id in chosen) { for (const other in chosen) if (other > id) return other } }",
  "() => { let n = 0; for (const level of levels) n += parseFloat(level); for (const c of '12') n += +c; return n }",
  "() => { for (const x in null) return 1; for (const x in undefined) return 2; return 3 }",
  // Values.
  "(a, chosen, things) => things[101].price * chosen['101'] + things['205']['price']",
  "(a, chosen, things) => (things[7] || things[102]).level",
  "(list) => list.length + 'four'.length",
  "(a, chosen) => chosen.hasOwnProperty('101') + 2 * chosen.hasOwnProperty(7)",
  "(a, chosen) => Object.keys(chosen).length",
  "(a, chosen, things) => { var sum = 0, count = 0; for (var id in chosen) { if (!things.hasOwnProperty(id)) continue; var n = Number(chosen[id]); sum += n * things[id].price * levels[things[id].level - 1]; count += n } return count ? Math.round(sum / count) : 0 }",
  // Functions.
  "() => Number('1.5') + Number('') + parseInt('12px') + parseInt('ff', 16) + parseFloat('1.5.2')",
  "() => Math.max(1, '7', 3) + Math.min(4, 2) + Math.floor(-1.5) + Math.ceil(1.2) + Math.round(2.5)",
  "() => Math.pow(2, 0.5) + Math.sqrt(9) + Math.log(10) + Math.abs(-3) + Math.trunc(2.7) + Math.sign(-4)",
])("gives what JavaScript gives for %s", (text) => {
  // Given by position: a formula that names only `(a, chosen)` finds the empty list in `a`, which
  // counts as true in a condition.
  const inputs = [[], chosen, things];
  // The line break before the closing bracket ends a comment such as `// half`, which would
  // otherwise swallow the bracket. `Number` is applied because `formula` converts its result too:
  // '5' + 2 is the text "52" and becomes 52.
  const right = Number(runInNewContext(`(${text.replace(/;$/, "")}\n)`, shared)(...inputs));
  // `formula` turns NaN into 0, so a case whose right answer is NaN belongs in the next table.
  expect(right).not.toBeNaN();
  expect(formula(text, shared)(...inputs)).toBe(right);
});

// `null` differs from the rest: `Number(null)` is already 0, while the others become NaN or
// Infinity and are replaced by 0.
it.each([
  "() => 0 / 0",
  "() => 1 / 0",
  "() => {}",
  "() => { return }",
  "() => 'much'",
  "() => null",
])("gives 0 where %s is no number", (text) => {
  expect(formula(text)()).toBe(0);
});

// In plain JavaScript most of these names lead from any object to something inherited. A formula
// has to see `undefined` there, as only what a value holds itself counts.
it.each(["constructor", "__proto__", "toString", "valueOf", "hasOwnProperty", "prototype"])(
  "finds no %s in what was not sent with one",
  (name) => {
    // Each comparison that is true adds 1, so 2 means that neither the point nor the brackets
    // found anything.
    const isMissing = `(a) => (a.${name} === undefined) + (a['${name}'] === undefined)`;
    for (const value of [{}, [], "text", 5, true]) expect(formula(isMissing)(value)).toBe(2);
  },
);

// The last cases concern the form as a whole: `() => 1); (() => 2` closes the added bracket early
// and becomes two statements, and `() => 1, 2` is a sequence instead of a function.
it.each([
  // Ways out.
  "() => window",
  "() => globalThis.length",
  "() => this",
  "() => arguments[0]",
  "() => new Date()",
  "() => import('x')",
  "() => eval('1')",
  "() => Function('return 1')()",
  "(a) => a.constructor('return 1')()",
  "(a) => a.map(Number)",
  "(a) => a['hasOwnProperty'](1)",
  "() => (() => 1)()",
  "() => Math.random()",
  "() => Math['floor'](1.5)",
  "() => Object.assign(1)",
  "() => Math.constructor(1)",
  "() => { const floor = Math.floor; return floor(1.5) }",
  "() => { var Math = { floor: 1 }; return Math.floor(1.5) }",
  "() => `1`",
  "() => /1/ ? 1 : 2",
  "() => 1n",
  // Changes.
  "(a) => { a.x = 1; return 1 }",
  "(a) => { a[0]++; return 1 }",
  "(a) => { delete a.x; return 1 }",
  "(a) => { for (a.x in a) return 1 }",
  "() => { stranger = 1; return 1 }",
  "() => { const a = 1; a = 2; return a }",
  // Other statements and forms.
  "() => { while (true) return 1 }",
  "() => { do { return 1 } while (true) }",
  "() => { try { return 1 } catch {} }",
  "() => { throw 1 }",
  "() => { out: for (;;) break out; return 1 }",
  "() => { switch (1) { default: return 1 } }",
  "() => { function f() {} return 1 }",
  "() => { let f = () => 1; f = 2; return 1 }",
  "() => { let [a] = 'b'; return 1 }",
  "({ a }) => 1",
  "(...a) => 1",
  "(a = 1) => 1",
  "(a) => Math.max(...a)",
  "async () => 1",
  "function* () { return 1 }",
  "() => 1); (() => 2",
  "() => 1, 2",
  "1 + 1",
  "return 1",
  "",
])("refuses %s", (text) => {
  // The input is a real list, on which `a.x = 1` and `a[0]++` would work in JavaScript.
  // `undefined` also tells a refusal from the 0 of a result that is no number.
  expect(formula(text)([])).toBeUndefined();
});

// These have an allowed form and fail only on their inputs: `a.x` is undefined and has no `y`, `b`
// gets no input, and an object has no order to go through.
it.each([
  "(a) => a.x.y",
  "(a, b) => b.x",
  "(a) => { for (const x of a) return 1 }",
  "(a) => Object.keys(null)",
])("has no result where %s fails", (text) => {
  expect(formula(text)({})).toBeUndefined();
});

// The limit is 200,000 turns, and calls count as well as loops. The nested loops use it up during
// the second outer turn. The text of 4 letters would have 16,384 after 12 doublings, past the
// 10,000 allowed. `f(50)` is never more than 51 calls deep, but would need 2 ** 51 - 1 of them.
it.each([
  "() => { for (;;); }",
  "() => { for (let i = 0; i < 10; i--) {} return 1 }",
  "() => { for (let i = 0; i < 1e5; i++) for (let j = 0; j < 1e5; j++) {} return 1 }",
  "() => { let text = 'much'; for (;;) text += text }",
  "() => { const f = () => f(); return f() }",
  "() => { const f = (n) => (n ? f(n - 1) + f(n - 1) : 1); return f(50) }",
])("stops %s", (text) => {
  const failed = vi.fn();
  expect(formula(text, {}, failed)()).toBeUndefined();
  // A refused text gives `undefined` too, but tells of a SyntaxError; the RangeError proves that
  // the calculation began and was stopped.
  expect(failed).toHaveBeenCalledWith(expect.any(RangeError));
});

it("starts every calculation anew", () => {
  const count = formula("() => { var n; n = (n || 0) + 1; return n }");
  expect([count(), count()]).toEqual([1, 1]);
  // One run takes 150,001 turns with the call itself and fits into the limit; two runs that shared
  // a count would not.
  const loop = formula("() => { let n = 0; for (; n < 150000; ) n++; return n }");
  expect([loop(), loop()]).toEqual([150_000, 150_000]);
});
