import { html, noChange, nothing } from "lit-html";
import { live } from "lit-html/directives/live.js";
import { tr } from "../../texts";
import { attributes, type Data, data } from "./attributes";
import type { Content } from "./content";
import { icon } from "./icon";
import { textBox } from "./text-box";

export interface Remarks {
  readonly hint?: Content;
  /** Why what was typed can't be taken. */
  readonly error?: Content;
}

interface Field extends Remarks {
  readonly label: Content;
  /** Attributes of the input: name, type, value, maxlength and their like. */
  readonly input: Readonly<Record<string, string | number | boolean | undefined>>;
  readonly hook?: string;
  /** What stands in it, for a screen that corrects what is typed. */
  readonly value?: string;
}

export const frameOf = ({ error }: Remarks) => `c-field ${error ? "c-field--wrong" : ""}`;

export const remarks = ({ hint, error }: Remarks) => html`
  ${error ? html`<span class="c-field__error" role="alert">${error}</span>` : nothing}
  ${hint ? html`<span class="c-field__hint">${hint}</span>` : nothing}
`;

export const field = ({ label, input, hook = "", value, ...texts }: Field) => html`
  <label class=${frameOf(texts)}>
    <span class="c-field__label">${label}</span>
    <input
      class="c-field__input ${texts.error ? "field-error" : ""} ${hook}"
      aria-invalid=${texts.error ? "true" : nothing}
      ${attributes(input)}
      .value=${value === undefined ? noChange : live(value)}
    />
    ${remarks(texts)}
  </label>
`;

/**
 * For a sum of money. A field for numbers would hide what can't be read as one, and in some browsers a comma
 * never comes out of it.
 */
export const sumField = ({ input, ...rest }: Field) =>
  field({
    ...rest,
    input: { type: "text", inputmode: "decimal", autocomplete: "off", ...input },
  });

interface AreaField extends Remarks {
  readonly label: Content;
  readonly name: string;
  readonly hook: string;
  /** What stands in it: the screen keeps it as it was typed. */
  readonly value: string;
  /** True: it may take the whole screen, for which the screen calls `followKeyboard`. */
  readonly isLong?: boolean;
}

/** For a text of several lines; it grows with them. */
export const areaField = ({ label, name, hook, value, isLong, ...texts }: AreaField) => html`
  <label class="${frameOf(texts)} ${isLong ? "c-field--long" : ""}">
    <span class="c-field__label">${label}</span>
    ${textBox({
      text: value,
      hook,
      input: { name, "aria-invalid": texts.error ? "true" : undefined },
    })}
    ${remarks(texts)}
  </label>
`;

interface Choices {
  readonly selected: string | undefined;
  readonly choices: readonly {
    readonly value: string | number;
    readonly text: string;
    readonly data?: Data;
  }[];
}

const options = ({ choices, selected }: Choices) =>
  choices.map(
    ({ value, text, data: values }) => html`
      <option value=${value} .selected=${live(String(value) === selected)} ${data(values)}>${text}</option>
    `,
  );

interface SelectField extends Choices {
  readonly label: Content;
  readonly hook: string;
}

/** A choice from a list that opens at a tap. */
export const selectField = ({ label, hook, ...choice }: SelectField) => html`
  <label class="c-field">
    <span class="c-field__label">${label}</span>
    <select class="c-field__input ${hook}">${options(choice)}</select>
    ${icon("down-arrow")}
  </label>
`;

interface StepField extends Remarks, Choices {
  readonly label: Content;
  readonly name: string;
  /** Its name, if not given. */
  readonly id?: string;
  /** What it says while nothing is chosen. */
  readonly placeholder: string;
  readonly hook?: string;
  /** The hook of its arrows, whose `data-step` is -1 or 1. */
  readonly stepHook: string;
}

/** The same with two arrows that step through the list. */
export const stepField = ({
  label,
  name,
  id = name,
  hook = "",
  stepHook,
  ...choice
}: StepField) => html`
  <div class=${frameOf(choice)}>
    <label class="c-field__label" for=${id}>${label}</label>
    <div class="c-field__steps">
      <button type="button" class="c-field__step ${stepHook}" data-step="-1" aria-label=${tr("Previous")}>
        ${icon("right-arrow")}
      </button>
      <select
        id=${id}
        name=${name}
        class="c-field__input ${hook}"
        aria-invalid=${choice.error ? "true" : nothing}
      >
        <option value="" disabled hidden .selected=${live(!choice.selected)}>${choice.placeholder}</option>
        ${options(choice)}
      </select>
      <button type="button" class="c-field__step ${stepHook}" data-step="1" aria-label=${tr("Next")}>
        ${icon("right-arrow")}
      </button>
    </div>
    ${remarks(choice)}
  </div>
`;
