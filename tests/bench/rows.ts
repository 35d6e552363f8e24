import { html, render } from "lit-html";
import { money } from "../../client/scripts/templates/parts/money";
import { row } from "../../client/scripts/templates/parts/row";

const runs = 50;
const salaries = Array.from({ length: 1000 }, (_, number) => 100 + number);

const draw = (list: HTMLElement) => {
  const rows = salaries.map((salary, number) =>
    row({
      title: `Company ${number}`,
      text: "Engineer, level 3",
      value: money(salary, "zd"),
      hook: "js-vacancy",
      data: { "vacancy-id": number },
    }),
  );
  render(html`${rows}`, list);
};

function median(work: () => void, list: HTMLElement): number {
  const times = Array.from({ length: runs }, () => {
    const start = performance.now();
    work();
    // Asking for the height lays the page out.
    list.getBoundingClientRect();
    return performance.now() - start;
  });
  return times.toSorted((a, b) => a - b)[runs / 2] ?? Number.NaN;
}

/** Milliseconds to redraw a long list in which one row changed, and to insert it anew. */
const measure = () => {
  const list = document.body.appendChild(document.createElement("div"));
  draw(list);
  const redraw = median(() => {
    salaries[500] = (salaries[500] ?? 0) + 1;
    draw(list);
  }, list);
  const markup = list.innerHTML;
  const copy = document.createElement("div");
  list.replaceWith(copy);
  const insert = median(() => {
    copy.innerHTML = markup;
  }, copy);
  copy.remove();
  return { redraw, insert };
};

declare global {
  var measureRows: typeof measure;
}

globalThis.measureRows = measure;
