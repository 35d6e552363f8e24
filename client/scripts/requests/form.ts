import type { FieldSource, RequestDescription, RequestValue, RequestValues } from "./contract";

/** What the build knows and the server wants to hear. */
interface FormSettings {
  readonly clientToken: string;
}

/** The body of a request: its form, or the multipart body that the caller built. */
export function formOf(
  { data }: RequestDescription,
  options: RequestValues,
  settings: FormSettings,
): URLSearchParams | FormData | undefined {
  if (data === undefined) return undefined;
  if (typeof data === "string") {
    const body = options[data];
    return body instanceof FormData ? body : undefined;
  }
  const form = new URLSearchParams();
  for (const [name, source] of Object.entries(data)) {
    append(form, name, fieldValue(source, options, settings));
  }
  return form;
}

function fieldValue(source: FieldSource, options: RequestValues, settings: FormSettings) {
  if (typeof source !== "string") {
    return "constant" in source ? source.constant : settings[source.setting];
  }
  const [name = "", standIn] = source.split("=");
  return standIn ? options[name] || standIn : options[name];
}

/** Records and lists of records are sent as `name[member]`, lists of plain values as `name[]`. */
function append(form: URLSearchParams, name: string, value: RequestValue) {
  if (!isNested(value)) {
    form.append(name, String(value ?? ""));
    return;
  }
  for (const [member, inner] of Object.entries(value)) {
    append(form, `${name}[${Array.isArray(value) && !isNested(inner) ? "" : member}]`, inner);
  }
}

const isNested = (value: RequestValue) => typeof value === "object" && value !== null;
