const known = new WeakSet<Element>();

/** What lies further down comes in out of sight. */
const rowsInSight = 12;

/**
 * Lets the rows of a new block come in one after the other. A style sheet would do so again each
 * time that the screen comes back into view.
 */
export function slideIn(block: Element): void {
  if (known.has(block)) return;
  known.add(block);
  if (matchMedia("(prefers-reduced-motion: reduce)").matches) return;
  for (const [index, row] of [...block.children].slice(0, rowsInSight).entries())
    row.animate(
      { opacity: [0, 1], transform: ["translateY(24px)", "none"] },
      { duration: 300, delay: 40 * index, easing: "ease-out", fill: "backwards" },
    );
}
