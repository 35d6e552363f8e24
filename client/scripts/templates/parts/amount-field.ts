import { html, nothing } from "lit-html";
import { live } from "lit-html/directives/live.js";
import { round } from "../../formats/numbers";
import { sumIn } from "../../models/amount";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { frameOf, type Remarks, remarks } from "./field";
import { icon } from "./icon";

export interface AmountField extends Remarks {
  readonly label: Content;
  readonly name: string;
  /** Steps and "Max" raise the same events as typing: "input", then "change". */
  readonly hook: string;
  /** What stands in the field: the screen keeps it as it was typed. */
  readonly value: number | string;
  readonly min?: number;
  /** As much as there is, which "Max" fills in. */
  readonly max?: number | undefined;
  readonly step?: number;
  /** By how much minus and plus change it, where that is more than the smallest step. */
  readonly tapStep?: number;
  readonly maxHook?: string;
  /** What the amount costs or brings; it follows every change. */
  readonly result?: Content;
  /** Shows while the field is empty. */
  readonly placeholder?: string;
  readonly disabled?: boolean;
  readonly data?: Data;
}

const repeatAfter = 400;
const repeatEvery = 80;

/** The press that has changed the amount while it lasted does not do so once more at its end. */
let hasRepeated = false;

function change(button: Element, how: (input: HTMLInputElement) => void): void {
  const input = button.parentElement?.querySelector("input");
  // Whoever keeps players from typing keeps them from this, too.
  const typing = new InputEvent("beforeinput", { bubbles: true, cancelable: true });
  if (!input?.dispatchEvent(typing)) return;
  how(input);
  for (const type of ["input", "change"]) input.dispatchEvent(new Event(type, { bubbles: true }));
}

/** Fields for text can't step by themselves. */
function stepSum(input: HTMLInputElement, steps: number): void {
  const sum = round((sumIn(input.value) || 0) + steps * Number(input.step));
  const most = input.max === "" ? sum : Number(input.max);
  input.value = String(Math.max(Number(input.min), Math.min(sum, most)));
}

const stepBy = (button: HTMLButtonElement) =>
  change(button, (input) => {
    const steps = Number(button.value);
    if (input.type === "number") input.stepUp(steps);
    else stepSum(input, steps);
  });

function onTap({ currentTarget, detail }: MouseEvent): void {
  const isPress = detail > 0;
  if (!(isPress && hasRepeated)) stepBy(currentTarget as HTMLButtonElement);
}

/** Goes on stepping for as long as the finger stays. */
function onPress({ currentTarget }: PointerEvent): void {
  const button = currentTarget as HTMLButtonElement;
  hasRepeated = false;
  const repeat = () => {
    if (button.disabled || !button.isConnected) return;
    hasRepeated = true;
    stepBy(button);
    timer = setTimeout(repeat, repeatEvery);
  };
  let timer = setTimeout(repeat, repeatAfter);
  for (const end of ["pointerup", "pointercancel", "pointerleave"])
    button.addEventListener(end, () => clearTimeout(timer), { once: true });
}

const fillIn = ({ currentTarget }: Event) =>
  change(currentTarget as Element, (input) => {
    input.value = input.max;
  });

/** How much or how many: typed, stepped through, or all there is. */
export function amountField({
  label,
  name,
  hook,
  value,
  min = 0,
  max,
  step = 1,
  tapStep = step,
  maxHook = "",
  result,
  placeholder = "0",
  disabled = false,
  data: values,
  ...texts
}: AmountField) {
  // A comma never comes out of a field for numbers in some browsers.
  const isWhole = Number.isInteger(step);
  const amount = sumIn(String(value));
  const longest = (max ?? amount).toFixed(isWhole ? 0 : 2);
  const stepper = (by: -1 | 1, isAtEnd: boolean) => html`
    <button
      type="button"
      class="c-field__step"
      value=${by * Math.round(tapStep / step)}
      aria-label=${by < 0 ? `−${tapStep}` : `+${tapStep}`}
      ?disabled=${disabled || isAtEnd}
      @click=${onTap}
      @pointerdown=${onPress}
    >
      ${icon(by < 0 ? "minus" : "add-amount")}
    </button>
  `;
  return html`
    <div class=${frameOf(texts)}>
      <label class="c-field__label" for=${name}>${label}</label>
      <div class="c-amount">
        ${stepper(-1, amount <= min)}
        <input
          type=${isWhole ? "number" : "text"}
          id=${name}
          name=${name}
          class="c-field__input ${hook}"
          style="--longest: ${longest.length}"
          inputmode=${isWhole ? "numeric" : "decimal"}
          autocomplete="off"
          min=${min}
          max=${max ?? nothing}
          step=${step}
          placeholder=${placeholder}
          .value=${live(String(value))}
          ?disabled=${disabled}
          aria-invalid=${texts.error ? "true" : nothing}
          ${data(values)}
        />
        ${stepper(1, max !== undefined && amount >= max)}
        ${
          max === undefined
            ? nothing
            : html`
              <button
                type="button"
                class="c-field__step ${maxHook}"
                ?disabled=${disabled}
                @click=${fillIn}
              >
                ${tr("Max")}
              </button>
            `
        }
      </div>
      ${remarks(texts)}
      ${result === undefined ? nothing : html`<output class="c-amount__result" for=${name}>${result}</output>`}
    </div>
  `;
}
