import type { OptionsOfScreen, ScreenId } from "../../screens";
import type { CommonOptions } from "../../views/base/item-view";

/** What a link can carry: functions stay with the screen that opens another by itself. */
type Carried<Options> = {
  readonly [Name in keyof Options as Exclude<Name, keyof CommonOptions>]: Options[Name] extends
    | ((...args: never[]) => unknown)
    | undefined
    ? never
    : Options[Name];
};

type LinkOptions<Id extends ScreenId> =
  object extends Carried<OptionsOfScreen<Id>>
    ? [options?: Carried<OptionsOfScreen<Id>>]
    : [options: Carried<OptionsOfScreen<Id>>];

/** Where a tap leads, as the data of an element. */
export type Link = {
  readonly "screen-id": ScreenId;
  readonly options?: string | undefined;
  /** The one option that screens of the same group hand on. */
  readonly "screen-options"?: string | undefined;
};

/**
 * Names the screen that a hook leads to, with the options that it opens with:
 * `button({ hook: "js-goto-dialog", data: to("quests/quest", { questId: 7 }), text })`, or
 * `<button class="js-goto-dialog" ${data(to("job"))}>`.
 */
export const to = <Id extends ScreenId>(id: Id, ...[options]: LinkOptions<Id>): Link => ({
  "screen-id": id,
  options: options && JSON.stringify(options),
});
