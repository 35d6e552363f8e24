/** Whoever taps an amount wants another one: what they type takes its place. A second tap puts the caret. */
export function selectAmounts(): void {
  let focused: EventTarget | null = null;
  addEventListener("focusin", ({ target }) => {
    focused = target;
  });
  // Only then does the caret stand where the finger was.
  addEventListener("click", ({ target }) => {
    const isAmount = target instanceof HTMLInputElement && /numeric|decimal/.test(target.inputMode);
    if (isAmount && target === focused) target.select();
    focused = null;
  });
}
