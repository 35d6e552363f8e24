import { html, render } from "lit-html";
import { money } from "../../client/scripts/templates/parts/money";
import { row } from "../../client/scripts/templates/parts/row";
import { median, timed } from "./median";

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

/** A processor that has been waiting is slow at first. */
function wakeUp() {
  const end = performance.now() + 50;
  while (performance.now() < end);
}

/**
 * Milliseconds to draw a long list in a page that has never drawn one, and to insert the same markup with
 * all of it laid out.
 */
export async function measureFirstDrawing() {
  wakeUp();
  const list = document.body.appendChild(document.createElement("div"));
  const drawing = await timed(() => draw(list));
  const markup = list.innerHTML;
  const everything = document.head.appendChild(document.createElement("style"));
  everything.textContent = "* { content-visibility: visible !important }";
  const copy = document.createElement("div");
  list.replaceWith(copy);
  const inserting = await timed(() => {
    copy.innerHTML = markup;
  });
  return { drawing, inserting, markup };
}

/** Milliseconds to copy each of those rows from its ready markup, in a page that has never shown one either. */
export async function measureCloning(markup: string) {
  wakeUp();
  const ready = document.createElement("template");
  ready.innerHTML = markup;
  const rows = [...ready.content.children];
  const list = document.body.appendChild(document.createElement("div"));
  return timed(() => list.append(...rows.map((row) => document.importNode(row, true))));
}

/** Milliseconds to redraw a long list in which one row changed, and to insert it anew. */
export async function measureRedraw() {
  const list = document.body.appendChild(document.createElement("div"));
  draw(list);
  const redrawing = await median(() => {
    salaries[500] = (salaries[500] ?? 0) + 1;
    draw(list);
  });
  const markup = list.innerHTML;
  const copy = document.createElement("div");
  list.replaceWith(copy);
  const inserting = await median(() => {
    copy.innerHTML = markup;
  });
  return { redrawing, inserting };
}
