import type { RequestDescription } from "../../client/scripts/requests/contract";

/** An option as it arrives: text, or lists and records of it. */
export type Received = string | readonly Received[] | { readonly [member: string]: Received };

export type ReceivedOption = readonly [name: string, value: Received];

type FormField = readonly [keys: readonly string[], value: string];

/**
 * The options that a request's form tells, the inverse of `formOf`. None when the form is another
 * request's: when it holds a field that this one does not send, or lacks one of its constants.
 */
export function readForm(
  data: RequestDescription["data"] = {},
  form: URLSearchParams,
): ReceivedOption[] | undefined {
  if (typeof data === "string") return form.size ? [[data, Object.fromEntries(form)]] : [];
  const options: ReceivedOption[] = [];
  const strangers = new Set(form.keys());
  for (const [name, source] of Object.entries(data)) {
    const fields = [...form].filter(([key]) => key === name || key.startsWith(`${name}[`));
    for (const [key] of fields) strangers.delete(key);
    if (typeof source !== "string") {
      if ("constant" in source && form.get(name) !== source.constant) return undefined;
    } else if (fields.length > 0) {
      const values = fields.map(([key, text]): FormField => [keysIn(key.slice(name.length)), text]);
      options.push([source.replace(/=.*/, ""), gather(values)]);
    }
  }
  return strangers.size > 0 ? undefined : options;
}

/** `[a][b][]` gives `a`, `b` and the empty key of a list. */
const keysIn = (brackets: string) => (brackets ? brackets.slice(1, -1).split("][") : []);

/** Puts the fields of one option together again. */
function gather(fields: readonly FormField[]): Received {
  const [[[firstKey] = [], text] = [[], ""]] = fields;
  if (firstKey === undefined) return text;
  if (firstKey === "") return fields.map(([, value]) => value);
  const members = new Map<string, FormField[]>();
  for (const [[member = "", ...keys], value] of fields) {
    members.set(member, [...(members.get(member) ?? []), [keys, value]]);
  }
  return Object.fromEntries([...members].map(([member, inner]) => [member, gather(inner)]));
}
