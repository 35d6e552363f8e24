/*
 * Builds the form for a new poll as an array of parts: the question with its answer fields and
 * limit, one setting, and the footer with the button. The question and the limit are handed in by
 * the caller, while the answer fields and the switch start from values fixed here.
 */
import { replace } from "../../formats/strings";
import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { areaField, field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { switchControl } from "../parts/switch-control";

/**
 * Each number makes one field and serves twice: 2 gives the name `answer_2` and replaces
 * `{number}` in the label.
 */
const answers = [1, 2, 3];

/** As they were typed. */
interface Shown {
  readonly question: string;
  readonly limit: string;
}

export const createPoll = ({ question, limit }: Shown) => [
  card(
    panel([
      areaField({
        label: tr("Question"),
        name: "question",
        hook: "js-question",
        value: question,
        hint: tr("Enter your question"),
      }),
      answers.map((number) =>
        field({
          label: replace({ "{number}": number }, tr("Answer options {number}")),
          input: { name: `answer_${number}`, value: 10 },
        }),
      ),
      amountField({ label: tr("Answers limit"), name: "limit", hook: "js-limit", value: limit }),
    ]),
  ),
  section(
    tr("Settings"),
    card(panel(switchControl({ hook: "", text: tr("Your answer variants"), on: false }))),
  ),
  screenFooter(button({ hook: "", text: tr("Create Poll"), isBig: true })),
];
