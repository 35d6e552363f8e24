import { byKey, flag, type Lazy, optional, type Read, record, type Value, word } from "./read";

/** Anything that a request may carry; records and lists become one form field per member. */
export type RequestValue =
  | string
  | number
  | boolean
  | null
  | undefined
  | FormData
  | readonly RequestValue[]
  | { readonly [member: string]: RequestValue };

export type RequestValues = Readonly<Record<string, RequestValue>>;

/**
 * A form field takes an option by its name (`page=1` stands for 1 when the option is absent, null,
 * empty or 0), always the same text, or a setting of the build.
 */
export type FieldSource =
  string | { readonly constant: string } | { readonly setting: "clientToken" };

/** How a part of the frame loads anew: under the busy overlay, or without anyone noticing. */
export type Loading = "busy" | "quiet";

/**
 * One request to the game server, as data: the client sends by it, the local game answers by it.
 *
 * Addresses are templates:
 * - `{id}` takes the option `id`, percent-encoded; `{*rest}` takes it as it stands;
 * - `{page=1}` stands for 1 when the option is absent, null, empty or 0;
 * - `[/{id}]` is left out when `id` is absent or null, `[/{id!}]` also when it is empty or 0;
 *   with several options in the brackets, when any of them is.
 */
export interface RequestDescription {
  /** The path below the server's base address. */
  readonly url: string | readonly [string, string];
  /** Of two addresses, the first serves options with these values (null: not given), else the second. */
  readonly choose?: Readonly<Record<string, string | number | boolean | null>>;
  readonly method?: "POST";
  /** Whether it does no harm when it is sent twice: a GET unless it spends something, a POST that only asks or sets. */
  readonly isRepeatable?: boolean;
  /** The form's fields, or the name of the one option that is the whole body. */
  readonly data?: Readonly<Record<string, FieldSource>> | string;
  readonly required?: readonly string[];
  /** A fresh reply answers the next call of a GET that requires nothing, unless this is false. */
  readonly cache?: false;
  readonly cacheValidityInMs?: number;
  /**
   * Requests whose replies are out of date once this one has been answered, but for those of which its own screen
   * shows at once what has changed.
   */
  readonly invalidate?: readonly string[] | "everything";
  /** What the frame shows anew afterwards; `energy` names the option that tells what was spent. */
  readonly after?: {
    readonly menu?: Loading;
    readonly energy?: string;
    readonly header?: Loading;
  };
  /** False: the current screen reloads what became invalid without the busy overlay. */
  readonly showLoader?: false;
  /** A poll: every call is sent, and waits for news as long as the server likes. */
  readonly noRequestGrouping?: true;
  readonly googleAnalyticsIgnore?: true;
  /** The analytics page of a POST, an address template; else "/api/" and the pointer. */
  readonly vpageUrl?: string;
  /** Reads the reply, and so gives it its type. A reply without it is known to say yes or no. */
  readonly reply?: Read<object> | Lazy<Read<object>>;
}

/** Whether it matters that a request takes place once: it may spend something. */
export const isAction = ({
  method,
  isRepeatable = method !== "POST",
}: RequestDescription): boolean => !isRepeatable;

/** The requests whose replies are out of date once this one has been answered. */
export const outdatedBy = ({
  invalidate = [],
  after,
}: RequestDescription): readonly string[] | "everything" =>
  // What the frame loads anew afterwards.
  invalidate === "everything" || !after ? invalidate : [...invalidate, "user.info.short"];

/** The two currencies of the game: dAdizuro and zGold. */
export type Currency = "zd" | "zg";

export const currency: Read<Currency> = word;

/** What any reply may hold. `error` 1 marks a refused action, 0 none; `setFlash` is for the player. */
export interface Reply {
  readonly error?: number;
  readonly setFlash?: readonly { readonly msg: string }[];
  /** What is wrong with a form, by the names of its fields. */
  readonly validationErrors?: Readonly<Record<string, readonly string[]>>;
  /** Why something about social networks was refused: a code, and words for the player or by field. */
  readonly error_code?: string;
  readonly error_message?: unknown;
}

/** One page of a list tells in one of two ways that another exists; `paging` goes by model. */
export const paged = {
  has_next: optional(flag),
  paging: optional(byKey(record({ nextPage: optional(flag) }))),
};
const page = record(paged);
export type Paged = Value<typeof page>;

type Clean<Name extends string> = Name extends `${infer Option}=${string}`
  ? Option
  : Name extends `${infer Option}!`
    ? Option
    : Name extends `*${infer Option}`
      ? Option
      : Name;

type NamedIn<Template> = Template extends `${string}{${infer Name}}${infer Rest}`
  ? Clean<Name> | NamedIn<Rest>
  : never;

type NamedInForm<Data> = Data extends string ? Data : Clean<Extract<Data[keyof Data], string>>;

type NamesOf<Choice> = Choice extends unknown ? Extract<keyof Choice, string> : never;

type Field<Description, Name extends keyof RequestDescription> = Description extends {
  readonly [Key in Name]: infer Value;
}
  ? Value
  : never;

/** The names of all options of a request, read off its description. */
export type OptionNames<Description> =
  | NamedIn<
      Field<Description, "url"> extends readonly string[]
        ? Field<Description, "url">[number]
        : Field<Description, "url">
    >
  | NamedInForm<Field<Description, "data">>
  | NamesOf<Field<Description, "choose">>;

type RequiredNames<Description> = Extract<
  Field<Description, "required">,
  readonly string[]
>[number];

export type Options<Description> = [OptionNames<Description>] extends [never]
  ? Readonly<Record<string, never>>
  : {
      readonly [Name in Exclude<
        OptionNames<Description>,
        RequiredNames<Description>
      >]?: RequestValue;
    } & {
      readonly [Name in RequiredNames<Description>]: Exclude<RequestValue, null | undefined>;
    };

export type ReplyTo<Description> = Description extends { readonly reply: infer Reader }
  ? Value<Reader extends Lazy<infer Loaded> ? Loaded : Reader> & Reply
  : Reply;
