import { noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";
import { type Drag, listenToDrags } from "../../platform/drag";

interface Sorting {
  /** A row has come to another place; by a key, more steps may follow. */
  moved(from: number, to: number, isStep: boolean): void;
  /** A row was swiped to the right. */
  swiped(row: HTMLElement): void;
}

/** In milliseconds: whoever scrolls lifts the finger earlier. */
const liftedAfter = 500;
/** In pixels. */
const swipeLength = 50;

const steps: Readonly<Record<string, number>> = { ArrowUp: -1, ArrowDown: 1 };

class Sortable extends Directive {
  #sorting: Sorting | undefined;
  #list: HTMLElement | undefined;
  #row: HTMLElement | undefined;
  #isLifted = false;
  #lift: ReturnType<typeof setTimeout> | undefined;

  render(_sorting: Sorting): typeof noChange {
    return noChange;
  }

  override update({ element }: ElementPart, [sorting]: [Sorting]) {
    this.#sorting = sorting;
    if (!this.#list && element instanceof HTMLElement) this.#listen(element);
    return noChange;
  }

  get #rows(): readonly HTMLElement[] {
    return [...(this.#list?.children ?? [])].filter((row) => row instanceof HTMLElement);
  }

  #listen(list: HTMLElement): void {
    this.#list = list;
    listenToDrags(list, {
      starts: ({ target }) => this.#take(target),
      moves: (drag) => this.#move(drag),
      ends: (drag) => this.#drop(drag),
      cancelled: () => this.#letGo(),
    });
    list.addEventListener("pointerup", () => this.#letGo());
    list.addEventListener("keydown", (event) => this.#step(event));
    // The browser would scroll, or drag a picture.
    for (const type of ["touchmove", "contextmenu"])
      list.addEventListener(type, (event) => this.#isLifted && event.preventDefault(), {
        passive: false,
      });
    list.addEventListener("dragstart", (event) => event.preventDefault());
  }

  #take(target: EventTarget | null): boolean {
    this.#letGo();
    const row = this.#rows.find((one) => target instanceof Node && one.contains(target));
    this.#row = row;
    this.#lift = setTimeout(() => {
      this.#isLifted = true;
      row?.classList.add("is-lifted");
    }, liftedAfter);
    return row !== undefined;
  }

  #move(drag: Drag): void {
    if (!this.#row) return;
    if (this.#isLifted) this.#makeRoom(drag);
    else {
      clearTimeout(this.#lift);
      const isSideways = Math.abs(drag.x) > Math.abs(drag.y);
      const way = isSideways ? Math.min(swipeLength, Math.max(0, drag.x)) : 0;
      this.#row.style.translate = `${way}px`;
    }
  }

  /** Shows where the row would come. */
  #makeRoom(drag: Drag): void {
    const [from, to] = this.#wayOf(drag);
    for (const [index, row] of this.#rows.entries()) {
      const height = this.#row?.offsetHeight ?? 0;
      const isBetween = index > Math.min(from, to) - 1 && index < Math.max(from, to) + 1;
      const shift = isBetween ? Math.sign(from - to) * height : 0;
      row.style.translate = `0 ${row === this.#row ? drag.y : shift}px`;
    }
  }

  #wayOf({ y }: Drag): [from: number, to: number] {
    const rows = this.#rows;
    const from = this.#row ? rows.indexOf(this.#row) : 0;
    const by = Math.round(y / (this.#row?.offsetHeight || 1));
    return [from, Math.min(rows.length - 1, Math.max(0, from + by))];
  }

  #drop(drag: Drag): void {
    const [from, to] = this.#wayOf(drag);
    const isSwipe = Math.abs(drag.x) > Math.abs(drag.y) && drag.x >= swipeLength;
    const [row, wasLifted] = [this.#row, this.#isLifted];
    this.#letGo();
    if (wasLifted && from !== to) this.#sorting?.moved(from, to, false);
    if (row && !wasLifted && isSwipe) this.#sorting?.swiped(row);
  }

  #letGo(): void {
    clearTimeout(this.#lift);
    this.#isLifted = false;
    this.#row?.classList.remove("is-lifted");
    this.#row = undefined;
    for (const row of this.#rows) row.style.translate = "";
  }

  #step(event: KeyboardEvent): void {
    const { key, target } = event;
    const step = steps[key];
    const from = this.#rows.findIndex((row) => target instanceof Node && row.contains(target));
    const to = from + (step ?? 0);
    if (!step || from < 0 || !this.#rows[to]) return;
    event.preventDefault();
    this.#sorting?.moved(from, to, true);
    // The row has taken another place in the page, and so lost the focus.
    if (target instanceof HTMLElement) target.focus();
  }
}

/**
 * Lets the player sort the rows of a list: by a drag after a hold, or by the arrow keys. A swipe to the
 * right asks to remove one. Each row needs a key, as `repeat` gives it.
 */
export const sortable = directive(Sortable);
