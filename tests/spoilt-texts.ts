/**
 * What players can't read as it is written: words that are cut off, split in the middle, or under something else.
 * Runs in the page.
 */
export function spoiltTexts(longestWord: number): string[] {
  interface Box {
    readonly name: string;
    readonly owner: Element;
    /**
     * Null for what simply moves with the page. Only boxes of the same layer are compared.
     */
    readonly layer: Element | null;
    readonly rect: DOMRect;
  }
  const spoilt = new Set<string>();
  const ancestors = function* (element: Element | null) {
    for (let at = element; at; at = at.parentElement) yield at;
  };

  /** Things of different layers may pass each other when the player scrolls. */
  const layerOf = (element: Element) => {
    // The walk begins with the element itself, so a sticky element is its own layer.
    for (const at of ancestors(element)) {
      const { position, overflowY } = getComputedStyle(at);
      if (/sticky|fixed/.test(position) || /auto|scroll/.test(overflowY)) return at;
    }
    return null;
  };
  const isCut = (element: Element, { left, right, top, bottom }: DOMRect) => {
    // Once an ancestor scrolls in a direction, the player can bring the text into view, so nothing
    // from there outwards counts as cutting it in that direction.
    let [isReachedAside, isReachedBelow] = [false, false];
    for (const at of ancestors(element)) {
      const { overflowX, overflowY, position } = getComputedStyle(at);
      const box = at.getBoundingClientRect();
      isReachedAside ||= /auto|scroll/.test(overflowX);
      isReachedBelow ||= /auto|scroll/.test(overflowY);
      const cutsAside = !isReachedAside && overflowX !== "visible";
      const cutsBelow = !isReachedBelow && overflowY !== "visible";
      if (cutsAside && (left < box.left - 1 || right > box.right + 1)) return true;
      // Four pixels may be lost above or below: in a box that starts at 100, a line from 96 passes
      // and one from 95 is cut. Sideways only one pixel is allowed.
      if (cutsBelow && (top + 4 < box.top || bottom - 4 > box.bottom)) return true;
      // The overflow of ancestors further out does not normally clip a fixed element.
      if (position === "fixed") break;
    }
    return false;
  };

  const boxes: Box[] = [];
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode;
    const owner = text.parentElement;
    if (!owner || !isShown(owner) || owner.closest("[inert], option, textarea")) continue;
    const layer = layerOf(owner);
    // Words end where a line may break anyway: "well-known/old" gives "well", "known" and "old".
    for (const { 0: name, index } of (text.nodeValue ?? "").matchAll(/[^\s\-–/|]+/g)) {
      const range = document.createRange();
      range.setStart(text, index);
      range.setEnd(text, index + name.length);
      const lines = [...range.getClientRects()].filter(({ width }) => width > 0);
      // Pieces at different heights mean that the word runs over two lines. Words longer than
      // longestWord may do so.
      if (new Set(lines.map(({ top }) => Math.round(top))).size > 1 && name.length <= longestWord)
        spoilt.add(`split: ${name}`);
      for (const rect of lines) {
        if (isCut(owner, rect)) spoilt.add(`cut: ${name}`);
        boxes.push({ name, owner, layer, rect });
      }
    }
  }
  // Controls count with their whole area, so text that runs into an empty part of a button is
  // found too.
  for (const owner of document.querySelectorAll("button, select, textarea")) {
    if (!isShown(owner) || owner.closest("[inert]")) continue;
    const name = owner.className;
    boxes.push({ name, owner, layer: layerOf(owner), rect: owner.getBoundingClientRect() });
  }

  // Letters are lower than their line.
  const meet = (one: DOMRect, other: DOMRect) =>
    one.left + 1 < other.right &&
    other.left + 1 < one.right &&
    one.top + one.height / 4 < other.bottom - other.height / 4 &&
    other.top + other.height / 4 < one.bottom - one.height / 4;
  // With the boxes in order of their tops, the inner loop can stop at the first one that starts
  // below the current box.
  boxes.sort((one, other) => one.rect.top - other.rect.top);
  for (const [index, one] of boxes.entries())
    for (let next = index + 1; next < boxes.length; next++) {
      const other = boxes[next];
      if (!other || other.rect.top > one.rect.bottom) break;
      if (one.layer !== other.layer || !meet(one.rect, other.rect)) continue;
      // An element contains itself, so words of one element are never compared, nor is a button
      // with its own label.
      if (one.owner.contains(other.owner) || other.owner.contains(one.owner)) continue;
      spoilt.add(`overlapping: ${one.name} / ${other.name}`);
    }
  return [...spoilt];
}
